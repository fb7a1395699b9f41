/** Long soft bodies: tails, snakes, tentacles. */

const fixed = (value: number) => value.toFixed(1);

/** A bushy tail: narrow at the root, widest at two thirds, pointed; bent sideways. */
export function brush(x0: number, y0: number, x1: number, y1: number, width: number, bend = 0): string {
  const dx = x1 - x0;
  const dy = y1 - y0;
  const length = Math.hypot(dx, dy) || 1;
  const nx = -dy / length;
  const ny = dx / length;
  const at = (along: number, side: number) => {
    const out = bend * 4 * along * (1 - along) + side * width;
    return `${fixed(x0 + dx * along + nx * out)},${fixed(y0 + dy * along + ny * out)}`;
  };
  return (
    `M${at(0, 0.16)} C${at(0.3, 0.3)} ${at(0.5, 0.62)} ${at(0.72, 0.5)} Q${at(0.9, 0.34)} ${at(1, 0)} ` +
    `Q${at(0.9, -0.34)} ${at(0.72, -0.5)} C${at(0.5, -0.62)} ${at(0.3, -0.3)} ${at(0, -0.16)} Z`
  );
}

/** A place on a long body: its middle, half its width there, and the direction to its side. */
export interface Section {
  x: number;
  y: number;
  w: number;
  nx: number;
  ny: number;
}

const STEPS = 12;

function curve(points: readonly number[]): [x: number, y: number][] {
  const middle: [number, number][] = [];
  for (let from = 0; from + 6 < points.length; from += 6)
    for (let step = from ? 1 : 0; step <= STEPS; step++) {
      const t = step / STEPS;
      const rest = 1 - t;
      const weights = [rest ** 3, 3 * rest * rest * t, 3 * rest * t * t, t ** 3];
      const sum = (axis: number) => weights.reduce((all, weight, i) => all + weight * points[from + 2 * i + axis]!, 0);
      middle.push([sum(0), sum(1)]);
    }
  return middle;
}

/** A body along curves (points x, y: a start, then two handles and an end each) that changes its width; round ends. */
export function taper(points: readonly number[], width0: number, width1: number): { at: Section[]; d: string } {
  const middle = curve(points);
  const last = middle.length - 1;
  const at = middle.map(([x, y], i): Section => {
    const [ax, ay] = middle[Math.max(0, i - 1)]!;
    const [bx, by] = middle[Math.min(last, i + 1)]!;
    const length = Math.hypot(bx - ax, by - ay) || 1;
    return { x, y, w: (width0 + ((width1 - width0) * i) / last) / 2, nx: -(by - ay) / length, ny: (bx - ax) / length };
  });
  const side = (sign: number) => at.map((s) => `${fixed(s.x + sign * s.nx * s.w)},${fixed(s.y + sign * s.ny * s.w)}`);
  const end = at[last]!;
  const tip = `${fixed(end.x + end.ny * end.w * 1.6)},${fixed(end.y - end.nx * end.w * 1.6)}`;
  return { at, d: `M${side(1).join(' L')} Q${tip} ${side(-1).reverse().join(' L')} Z` };
}
