import { box, lab } from '../../../engine/pages/elements';
import { list } from '../../../engine/pages/page';
import { panel } from '../layout/panel';
import { Words } from '../Words';
import { bandRow } from './ranks';

/** A panel of what the places are paid; `showBands` fills its `list_bands`. */
export const bandTable = (
  title: string,
  [rankTitle, rewardTitle]: readonly [string, string],
  tip: string,
  { opensRewards = false } = {},
) =>
  panel(
    title,
    { height: 850 },
    lab('', { ...Words.note, text: rankTitle, x: 40, y: 56, width: 120, align: 'center' }),
    lab('', { ...Words.note, text: rewardTitle, x: 176, y: 56 }),
    list(
      'list_bands',
      { x: 26, y: 90, width: 548, height: 692, repeatX: 1 },
      // A cover takes the taps from rewards that are only to be looked at.
      bandRow(box('', { width: 548, height: 100, mouseEnabled: true, visible: !opensRewards })),
    ),
    lab('', { ...Words.note, text: tip, centerX: 0, y: 794 }),
  );
