/** Where the tours of the raid's pop-ups begin. */
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import { isRaidEnemy, type WuchaoEventType } from '../../../../../protocol/enums/raid';
import type { WuchaoUIResponse } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { raidUntil } from './tourRaid';

/** Raids until such an event lies on the floor. */
export async function findEvent(hand: Hand, wanted: WuchaoEventType) {
  const isWanted = ({ type }: { type: number }) => type === wanted;
  // raidUntil returns only once the record holds such an event, so the second search always finds
  // it.
  return (await raidUntil(hand, ({ event }) => event.some(isWanted))).event.find(isWanted)!;
}

/**
 * Plays until the record fits and shows the map with that very record. With no condition given,
 * the first record after the start will do.
 */
export async function openMap(hand: Hand, holds: (record: WuchaoUIResponse) => boolean = () => true): Promise<void> {
  await ServiceHub.ui.showView('QxwcMainLayer', await raidUntil(hand, holds));
  // Comes after showView, because the controller belongs to the shown map.
  (await hand.view('QxwcMainLayer')).ctrl.prepareToPickDropRewards(true);
}

/** For `middle`: one hero is dead, and somebody is wounded. */
export async function openHardFloor(hand: Hand): Promise<void> {
  // Sent before openMap, which begins the run, so that the fights start with its effect.
  await hand.gm('levelUp_70');
  // The wounded one may be a hero or stand among the events, as both lists are searched: an hp of
  // 0 or of FULL_LIFE does not count. An enemy must also be left to fight.
  await openMap(
    hand,
    ({ hps, event }) =>
      hps.some(({ hp }) => hp === 0) &&
      [...hps, ...event].some(({ hp }) => hp > 0 && hp < FULL_LIFE) &&
      event.some(isRaidEnemy),
  );
}

/**
 * Call it only after openMap, as it expects the map to be on the stage.
 */
export const shownMap = () => layerIsInStage('QxwcMainLayer')!;
