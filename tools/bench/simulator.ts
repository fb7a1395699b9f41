/** Measures what it costs to fight a battle out. One may take 2 ms. */
import { type Battle, simulate } from '../../server/battle/simulate';
import { heaviestBattle, randomBattle } from '../../server/battle/testBattles';

/** The median of some runs, in milliseconds. */
function time(battle: Battle): number {
  const runs = Array.from({ length: 9 }, () => {
    const start = performance.now();
    simulate(battle);
    return performance.now() - start;
  });
  return runs.sort((a, b) => a - b)[4]!;
}

// The first runs only warm the compiler up.
for (let seed = 0; seed < 300; seed++) simulate(randomBattle(seed));
const times = Array.from({ length: 300 }, (_, seed) => time(randomBattle(seed))).sort((a, b) => a - b);
const [median, longest, heaviest] = [times[150]!, times.at(-1)!, time(heaviestBattle())].map((ms) => ms.toFixed(2));
console.log(`a simulated battle ${median} ms, the longest of 300 ${longest} ms, the heaviest ${heaviest} ms`);
