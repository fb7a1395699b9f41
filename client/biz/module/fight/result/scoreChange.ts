/** By how much a contest changed a score: a number with an arrow before it. */
import type { Picture } from '../../../../engine/nodes/picture';
import { img, lab } from '../../../../engine/pages/elements';
import type { Props } from '../../../../engine/pages/page';
import type { Label } from '../../../../engine/text/label';
import { Words } from '../../../../ui/parts/Words';
import { UISkin } from '../../../../ui/tables/UISkin';

const COLOURS = { up: '#7dff5a', down: '#ff6a54' };

export const scoreChange = <const N extends string>(name: N, props: Props<Label>) =>
  lab(
    name,
    { ...Words.count, fontSize: 24, ...props },
    img('', { name: 'img_arrow', width: 21, height: 24, x: -25, centerY: 0 }),
  );

/** No change has no arrow, and the colour of the battle's outcome. */
export function showScoreChange(label: Label, change: number, hasWon: boolean, { up, down } = COLOURS): void {
  const isGood = change === 0 ? hasWon : change > 0;
  label.text = `${change}`;
  label.color = isGood ? up : down;
  const arrow = label.find<Picture>('img_arrow')!;
  arrow.visible = change !== 0;
  arrow.skin = isGood ? UISkin.ARROW_UP_PATH : UISkin.ARROW_DOWN_PATH;
}
