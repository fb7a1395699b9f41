import { RewardType } from '../../../../protocol/enums/reward';
import type { Picture } from '../../../engine/nodes/picture';

/** Titles are plates. In a cell, which is square, they lie across its middle. */
const PLATE = 48 / 190;

/** Shows the picture of a reward in a cell. */
export function setIcon(icon: Picture | null | undefined, skin: string, type: unknown): void {
  if (!icon) return;
  icon.skin = skin;
  icon.scaleY = type === RewardType.TYPE_称号 ? PLATE : 1;
}
