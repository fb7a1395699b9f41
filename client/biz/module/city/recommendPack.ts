import { ActType } from '../../../../protocol/enums/activity';
import { GameEvent, SpecialEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';

const BEGUN = 1;

/** Recommends a pack that the player's level or heroes have just unlocked. */
export function recommendPack(record?: { acttype: number; state: number }): void {
  if (record?.state !== BEGUN) return;
  if (record.acttype === ActType.TYPE_等级礼包限时 || record.acttype === ActType.TYPE_养成礼包)
    SystemEvents.event(GameEvent.SPECIAL_EVENTS, { name: SpecialEvent.ACTIVITY_RECOMMEND, args: record });
}
