/*
 * Fills one slot of the ladder's stair and words the time at which the ladder opens. While the
 * ladder is closed, a slot is drawn empty with that time as its note, even if the reply has an
 * opponent for it.
 */
import type { StairwayUIResponse } from '../../../../../protocol/messages';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { formatUnixtimestamp } from '../../../../core/utils/time';
import type { Node } from '../../../../engine/nodes/node';
import type { Label } from '../../../../engine/text/label';
import { showPedestal } from '../../../../ui/parts/players/showPedestal';

/** "03月09日08:00开启". */
export function openingText(time: number): string {
  // The leading year is skipped. This relies on single characters between the numbers, as two in a
  // row would add an empty part and shift the rest.
  const [, month, day, hour, minute] = formatUnixtimestamp(time).split(/\D/);
  return format(UIText.TEXT_TIANTI_LAB_9, month!, day!, `${hour}:${minute}`);
}

export function showSlot(slot: Node, index: number, { open, show, updateTime }: StairwayUIResponse): void {
  const entry = open ? show[index] : undefined;
  const place = slot.find<Label>('lab_place')!;
  // An entry without player info is drawn like a missing one.
  if (entry?.playerInfo) {
    place.text = format(UIText.TEXT_TIANTI_LAB_8, entry.rank);
    showPedestal(slot, entry.playerInfo, { note: UIText.TEXT_FRIEND_INFO4 + entry.playerInfo.power });
    return;
  }
  place.text = UIText.TEXT_TIANTI_REWARD_LAB_4;
  const note = open ? '' : openingText(updateTime);
  showPedestal(slot, null, { note });
}
