import type { Picture } from '../../../../engine/nodes/picture';

const [VICTORY, DEFEAT] = ['tongyong/img_shengli.png', 'tongyong/img_shibai.png'];

/** Marks the left and the right side of a row. */
export function showOutcome(row: Record<`img_outcome${'A' | 'B'}`, Picture>, leftHasWon: boolean): void {
  row.img_outcomeA.skin = leftHasWon ? VICTORY : DEFEAT;
  row.img_outcomeB.skin = leftHasWon ? DEFEAT : VICTORY;
}
