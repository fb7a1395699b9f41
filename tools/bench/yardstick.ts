/**
 * The milliseconds that this thread needs for a fixed piece of work, the kind that a game is made of: objects, lists,
 * looking up and sorting, text made and read. What a bench finds is told in such yards too, and so can be compared with
 * another machine. It uses nothing from outside, so that a page can run it as well: `page.evaluate(yardstick)`.
 */
export function yardstick(): number {
  function work(): number {
    let luck = 1;
    const draw = (limit: number) => {
      luck = (Math.imul(luck, 1664525) + 1013904223) >>> 0;
      return luck % limit;
    };
    const heroes = Array.from({ length: 3000 }, (_, id) => ({ id, level: draw(200), equips: [draw(9), draw(9)] }));
    heroes.sort((a, b) => b.level - a.level || a.id - b.id);
    const read = JSON.parse(JSON.stringify(heroes)) as typeof heroes;
    const byId = new Map(read.map((hero) => [`hero/${hero.id}`, hero]));
    return heroes.reduce((sum, { id, equips }) => sum + byId.get(`hero/${id}`)!.level * equips[0]!, 0);
  }
  let shortest = Number.POSITIVE_INFINITY;
  // The first runs warm the compiler up, and whatever else the machine does disturbs some.
  for (let run = 0; run < 60; run++) {
    const start = performance.now();
    work();
    shortest = Math.min(shortest, performance.now() - start);
  }
  return shortest;
}
