import { UIText } from '../text/UIText';

/** Counts from 100,000 on in short: 12万, 3亿. Below that the number itself. */
export function formatNum(number: number | null | undefined): number | string {
  const tenThousands = Math.floor((number ?? 0) / 10_000);
  if (tenThousands < 10) return number ?? 0;
  const hundredMillions = Math.floor(tenThousands / 10_000);
  return hundredMillions >= 1 ? `${hundredMillions}${UIText.TEXT_YI}` : `${tenThousands}${UIText.TEXT_WAN}`;
}

/** One side of "1.6万/2万": what stands beside another number has half the room, so it is short from 10,000 on. */
export function formatSide(number: number): string {
  const text = formatNum(number);
  if (typeof text === 'string' || text < 10_000) return `${text}`;
  return `${Math.floor(text / 1000) / 10}${UIText.TEXT_WAN}`;
}

/** How far something is on its way to a goal, which it never passes. */
export const progressText = (done: number, goal: number): string =>
  `${formatNum(Math.min(done, goal))}/${formatNum(goal)}`;

/** Chances are kept to many places, so that they add up. */
export const chanceText = (percent: number): string => `${Math.round(percent * 100) / 100}%`;

const DIGITS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'];

/** 1 to 99 in Chinese numerals. */
export function changeToCN(number: number): string {
  const whole = Math.floor(number);
  if (whole < 1) return '零';
  if (whole > 99) return String(whole);
  const tens = Math.floor(whole / 10);
  return (tens > 1 ? DIGITS[tens]! : '') + (tens ? UIText.TEXT_NUM_COMPANY[1] : '') + DIGITS[whole % 10]!;
}
