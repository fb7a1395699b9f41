/** A weight of 1 is this part of a percent. */
const GRAIN = 10_000;

/** Shares a chance in percent out by proportions, so that the shown probabilities add up to it without a rest. */
export function sharedOut(percent: number, proportions: readonly number[]): { weight: number; probability: number }[] {
  const total = proportions.reduce((sum, part) => sum + part, 0);
  const upTo = (parts: number) => Math.round((percent * GRAIN * parts) / total);
  let before = 0;
  return proportions.map((part) => {
    const weight = upTo(before + part) - upTo(before);
    before += part;
    return { weight, probability: weight / GRAIN };
  });
}
