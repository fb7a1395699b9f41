/** Whoever holds a place: the head on a page, and how it is filled. */
import type { RankedPlayer } from '../../../../protocol/messages';
import { getHeadByPlayerInfo } from '../../../core/general/widgets/heads';
import { onTap } from '../../../core/general/widgets/taps';
import { UIText } from '../../../core/text/UIText';
import type { Node } from '../../../engine/nodes/node';
import type { Picture } from '../../../engine/nodes/picture';
import { box, img, lab } from '../../../engine/pages/elements';
import type { Label } from '../../../engine/text/label';
import { Words } from '../../../ui/parts/Words';
import { openPlayerCard } from '../../../ui/popups/player/openPlayerCard';
import { Kit } from '../../../ui/tables/Kit';

/** Several on a page are told apart by a word within their names: `img_oneicon`. */
export const holderHead = <const W extends string = ''>(x: number, y: number, size: number, who: W = '' as W) =>
  box(
    `img_${who}frame`,
    { x, y, width: 100, height: 100, scaleX: size / 100, scaleY: size / 100 },
    img('', { ...Kit.cell_empty }),
    img(`img_${who}icon`, { x: 3, y: 3, width: 94, height: 94 }),
    img(`img_${who}circle`, { width: 100, height: 100 }),
    lab(`lab_${who}lv`, { ...Words.count, fontSize: 26, right: 6, bottom: 2 }),
  );

export interface Holder {
  img_frame: Node;
  img_icon: Picture;
  img_circle: Picture;
  lab_lv: Label;
  lab_name: Label;
}

/** Without a player the place is vacant. A tap on the head opens the player's profile. */
export function showHolder(
  { img_frame, img_icon, img_circle, lab_lv, lab_name }: Holder,
  player?: RankedPlayer | null,
): void {
  lab_name.text = player?.nickname ?? UIText.TEXT_TIANTI_LAB_7;
  lab_lv.text = `${player?.level ?? ''}`;
  img_icon.visible = img_circle.visible = Boolean(player);
  img_frame.offPointer();
  if (!player) return;
  getHeadByPlayerInfo(img_icon, img_circle, player);
  onTap(img_frame, null, openPlayerCard, [player.playerCode]);
}
