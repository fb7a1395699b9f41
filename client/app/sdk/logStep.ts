import { withoutSecrets } from '../../core/log/safeText';

/** A step of the login or of a purchase. An app shell finds it in its log under the flag. */
export function logStep(level: 'info' | 'warn' | 'error', message: string, flag: string, data: object = {}): void {
  console[level](message, { _flag: flag, ...(withoutSecrets(data) as object) });
}
