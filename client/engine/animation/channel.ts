/** How the way from one key to the next is taken: straight, not at all, or by a table of the curve. */
type Curve = 'straight' | 'stepped' | Float32Array;
export type CurveFile = 'stepped' | readonly number[] | undefined;

/** Numbers that change together over time, `width` of them a key. */
export interface Channel {
  width: number;
  times: readonly number[];
  values: readonly number[];
  curves: readonly Curve[];
}

const STEPS = 16;
const tables = new Map<string, Float32Array>();

/** The curve's height at even steps of time. Files use few different curves, so tables are shared. */
function table(points: readonly number[]): Float32Array {
  const key = points.join();
  const known = tables.get(key);
  if (known) return known;
  const [x1 = 0, y1 = 0, x2 = 1, y2 = 1] = points;
  const on = (a: number, b: number, s: number) => 3 * (1 - s) ** 2 * s * a + 3 * (1 - s) * s * s * b + s ** 3;
  const made = Float32Array.from({ length: STEPS + 1 }, (_, step) => {
    let low = 0;
    let high = 1;
    for (let i = 0; i < 20; i++) {
      const middle = (low + high) / 2;
      if (on(x1, x2, middle) < step / STEPS) low = middle;
      else high = middle;
    }
    return on(y1, y2, high);
  });
  tables.set(key, made);
  return made;
}

export function readCurve(file: CurveFile): Curve {
  if (file === undefined) return 'straight';
  return file === 'stepped' ? 'stepped' : table(file);
}

function along(curve: Curve, part: number): number {
  if (curve === 'straight') return part;
  if (curve === 'stepped') return 0;
  const step = Math.min(STEPS - 1, Math.floor(part * STEPS));
  return curve[step]! + (curve[step + 1]! - curve[step]!) * (part * STEPS - step);
}

/** The last key that is not later than the time; -1 before the first. */
export function keyAt(times: readonly number[], time: number): number {
  let low = 0;
  let high = times.length;
  while (low < high) {
    const middle = (low + high) >> 1;
    if (times[middle]! <= time) low = middle + 1;
    else high = middle;
  }
  return low - 1;
}

/** Writes the channel's numbers at a time into `into`; before the first key they are the first key's. */
export function sample({ width, times, values, curves }: Channel, time: number, into: number[]): void {
  const key = Math.max(0, keyAt(times, time));
  const from = key * width;
  const start = times[key]!;
  if (key === times.length - 1 || time <= start) {
    for (let i = 0; i < width; i++) into[i] = values[from + i]!;
    return;
  }
  const part = along(curves[key]!, (time - start) / (times[key + 1]! - start));
  for (let i = 0; i < width; i++) {
    const value = values[from + i]!;
    into[i] = value + (values[from + width + i]! - value) * part;
  }
}
