import type { Values } from '../../../protocol/enums/values';

/** From the lowest to the highest. */
export const LogLevel = {
  Debug: 'debug',
  Log: 'log',
  Trace: 'trace',
  Info: 'info',
  Warn: 'warn',
  Error: 'error',
} as const;
export type LogLevel = Values<typeof LogLevel>;
