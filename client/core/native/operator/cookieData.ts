import { DAY } from '../../utils/durations';
import { miniGame } from '../miniGame/platform';

const TEN_YEARS = 3650 * DAY;

/** The start of a day, 0 for today, in the player's time. */
export const midnight = (daysAhead = 0): number => new Date().setHours(24 * daysAhead, 0, 0, 0);

/** Values in the platform's storage that end by themselves. What cannot be read is not there. */
export const cookieData = {
  get<Data>(key: string): Data | undefined {
    try {
      const { data, expired_at } = JSON.parse(String(miniGame().getStorageSync(key)));
      return Date.now() < expired_at ? data : undefined;
    } catch {
      return undefined;
    }
  },
  set(key: string, data: unknown, expired_at = midnight() + TEN_YEARS): void {
    try {
      miniGame().setStorageSync(key, JSON.stringify({ data, expired_at }));
    } catch (error) {
      console.warn('[operator]', key, error);
    }
  },
};
