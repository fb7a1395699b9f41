/** From 0..1 of the time to 0..1 of the way; a back ease leaves that range on purpose. */
export type Ease = (t: number) => number;

const BACK = 1.70158;

export const linear: Ease = (t) => t;
export const backIn: Ease = (t) => t * t * ((BACK + 1) * t - BACK);
export const backOut: Ease = (t) => 1 - backIn(1 - t);
export const cubicIn: Ease = (t) => t ** 3;
export const cubicOut: Ease = (t) => 1 - (1 - t) ** 3;
export const cubicInOut: Ease = (t) => (t < 0.5 ? 4 * t ** 3 : 1 - 4 * (1 - t) ** 3);
export const strongOut: Ease = (t) => 1 - (1 - t) ** 5;
export const circOut: Ease = (t) => Math.sqrt(1 - (1 - t) ** 2);
