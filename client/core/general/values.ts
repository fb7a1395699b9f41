import type { CallbackRecord } from '../utils/func';

export function randomRange(min: number, max: number): number {
  return min + Math.random() * (max - min);
}

export function getJsonLength(record: object): number {
  return Object.keys(record).length;
}

/** Whether a text is a decimal number. Nothing is below zero by no amount, so "-0" is none. */
export function isNumber(text: string): boolean {
  return /^(\d+|-(?!0+(\.0+)?$)\d+)(\.\d+)?$/.test(text);
}

export function isCallbackBtn(value: unknown): value is CallbackRecord {
  return typeof value === 'object' && Boolean((value as CallbackRecord | null)?.func);
}

/** What a mini-game host was started with; it leaves that on the page. */
export function getWxParmas(): Readonly<Record<string, unknown>> | null {
  const page = globalThis as { enterOption?: Record<string, unknown>; LaunchOption?: Record<string, unknown> };
  return page.enterOption ?? page.LaunchOption ?? null;
}
