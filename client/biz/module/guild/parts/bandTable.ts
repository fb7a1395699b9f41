import { box, lab } from '../../../../engine/pages/elements';
import { list } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/panel';
import { bandRow } from '../../../../ui/parts/ranks';
import { Words } from '../../../../ui/parts/Words';

/** What the places are paid, only to look at: a cover takes the taps. `showBands` fills its `list_bands`. */
export const bandTable = (title: string, [rankTitle, rewardTitle]: readonly [string, string], tip: string) =>
  panel(
    title,
    { height: 850 },
    lab('', { ...Words.note, text: rankTitle, x: 40, y: 56, width: 120, align: 'center' }),
    lab('', { ...Words.note, text: rewardTitle, x: 230, y: 56 }),
    list(
      'list_bands',
      { x: 26, y: 90, width: 548, height: 692, repeatX: 1 },
      bandRow(box('', { width: 548, height: 100, mouseEnabled: true })),
    ),
    lab('', { ...Words.note, text: tip, centerX: 0, y: 794 }),
  );
