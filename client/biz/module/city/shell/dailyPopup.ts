/*
 * Loads and saves one setting per player in the device's storage, next to the time of saving that
 * decides whether it still counts.
 */
import { getTimeNow } from '../../../../core/general/clock';
import { GameData } from '../../../../core/state/GameData';
import { isToday } from '../../../../core/utils/time';
import { storage } from '../../../../engine/loading/storage';
import { DailyPopupSetting } from '../../../../ui/helper/autoPopups';

const keys = () => {
  const { code } = GameData.gameData.player;
  return { shown: `todayShow_${code}`, time: `todayShowTime_${code}` };
};

/** What the player chose holds for the day on which it was chosen. */
export function loadDailyPopup(): void {
  const { shown, time } = keys();
  // With no time stored, now stands in, which passes as today; the flag then falls back to 1 if it
  // is missing too.
  const saved = Number(storage.get(time) ?? getTimeNow());
  DailyPopupSetting.todayShow = isToday(saved) ? Number(storage.get(shown) ?? 1) : 1;
}

export function saveDailyPopup(): void {
  const { shown, time } = keys();
  storage.set(shown, `${DailyPopupSetting.todayShow}`);
  storage.set(time, `${getTimeNow()}`);
}
