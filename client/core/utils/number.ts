export function clamp(value: number, min: number, max: number): number {
  return Math.min(max, Math.max(value, min));
}

/** A whole number of steps above `min`. Both ends come half as often as the numbers between them. */
export function random(min: number, max: number): number {
  return min + Math.round(Math.random() * (max - min));
}
