/** Where the prizes of a progress bar stand, in parts of its length. */
export const evenPlaces = (count: number) => Array.from({ length: count }, (_, index) => (index + 1) / count);

/** How far the bar is filled. It reaches each prize's place with the step that the prize asks for. */
export function partOf(
  progress: number,
  steps: readonly number[],
  places: readonly number[] = evenPlaces(steps.length),
): number {
  const next = steps.findIndex((step) => step > progress);
  if (next < 0) return places[steps.length - 1] ?? 1;
  const from = steps[next - 1] ?? 0;
  const start = places[next - 1] ?? 0;
  return start + ((progress - from) / (steps[next]! - from)) * (places[next]! - start);
}
