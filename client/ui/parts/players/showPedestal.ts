import { getAvatar } from '../../../core/general/widgets/heads';
import { UIText } from '../../../core/text/UIText';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { fitFigure } from '../heroes/fitFigure';

/** A raised weapon ends below the sign of one who stands higher up. */
const HEADROOM = 226;

interface Lines {
  /** In place of the nickname. */
  name?: string;
  above?: string;
  note?: string;
}

/** Lets a player's figure stand and breathe; without an id the own one. */
export function showAvatar(figure: Skeleton, avatar?: number): void {
  getAvatar(figure, avatar);
  figure.play('ani_stand', true, false);
}

/** Fills a `pedestal`. Without a player a shadow stands on it. Returns the figure. */
export function showPedestal(
  pedestal: Node,
  player?: { nickname: string; avatar: number } | null,
  { name = player?.nickname ?? UIText.TEXT_TIANTI_LAB_7, above = '', note = '' }: Lines = {},
): Skeleton {
  const figure = pedestal.find<Skeleton>('sk_figure')!;
  figure.visible = Boolean(player);
  if (player) showAvatar(figure, player.avatar);
  fitFigure(figure, HEADROOM);
  pedestal.find('img_vacant')!.visible = !player;
  const sign = pedestal.find('img_sign')!;
  const nameLabel = sign.find<Label>('lab_name')!;
  nameLabel.text = name;
  nameLabel.y = note ? 6 : 19;
  pedestal.find<Label>('lab_above')!.text = above;
  sign.find<Label>('lab_note')!.text = note;
  return figure;
}
