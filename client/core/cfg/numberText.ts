import { UIText } from '../text/UIText';

/** Counts from 100,000 on in short: 12万, 3亿. Below that the number itself. */
export function formatNum(number: number | null | undefined): number | string {
  const tenThousands = Math.floor((number ?? 0) / 10_000);
  if (tenThousands < 10) return number ?? 0;
  const hundredMillions = Math.floor(tenThousands / 10_000);
  return hundredMillions >= 1 ? `${hundredMillions}${UIText.TEXT_YI}` : `${tenThousands}${UIText.TEXT_WAN}`;
}

const DIGITS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'];

/** 1 to 99 in Chinese numerals. */
export function changeToCN(number: number): string {
  const whole = Math.floor(number);
  if (whole < 1) return '零';
  if (whole > 99) return String(whole);
  const tens = Math.floor(whole / 10);
  return (tens > 1 ? DIGITS[tens]! : '') + (tens ? UIText.TEXT_NUM_COMPANY[1] : '') + DIGITS[whole % 10]!;
}
