import { GameData } from '../state/GameData';
import { UIText } from '../text/UIText';
import { format } from '../utils/string';

/** The server's time in milliseconds; 0 while there is no connection. */
export function getTimeNow(): number {
  return GameData.webManager?.getServerTime() ?? 0;
}

const HOUR = 3600;
const DAY = 24 * HOUR;
const WEEK = 7 * DAY;

/** How long ago a time was: 5分钟前 */
export function getTimeStatus(time: number): string {
  const [minutesAgo, hoursAgo, daysAgo, longAgo] = UIText.TEXT_FRIEND_INFO21;
  const seconds = Math.floor((getTimeNow() - time) / 1000);
  if (seconds < HOUR) return format(minutesAgo!, Math.max(1, Math.floor(seconds / 60)));
  if (seconds < DAY) return format(hoursAgo!, Math.floor(seconds / HOUR));
  return seconds < WEEK ? format(daysAgo!, Math.floor(seconds / DAY)) : longAgo!;
}
