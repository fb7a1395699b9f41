/** The page of a ranking by damage, under its champion; `showDamage.ts` fills it. */
import { UIText } from '../../../core/text/UIText';
import { img, lab, skeleton } from '../../../engine/pages/elements';
import { type AnyEl, list } from '../../../engine/pages/page';
import { headCell } from '../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../ui/parts/layout/hints';
import { panel } from '../../../ui/parts/layout/panel';
import { ownRankRow, rankRow } from '../../../ui/parts/players/ranks';
import { Words } from '../../../ui/parts/Words';

/**
 * The left edge of the champion's picture, the list and the player's own row. `columnTitle` adds
 * it to its `x`, so titles are given in a row's own measure: 150 stands at 176 in the panel, and
 * moves along when this changes. Picture and list are both 548 wide and end at 574. What lies
 * inside the picture counts from the picture's corner and does not use it. Downwards, the picture
 * ends at 48 + 210 = 258, the titles follow at 268, the list runs from 298 to 702, and the own row
 * begins at 720.
 */
const LEFT = 26;

/** Stands over a column of a panel's rows. */
export const columnTitle = (text: string, x: number, width: number, y = 58) =>
  lab('', { ...Words.note, text, x: LEFT + x, y, width, align: 'center' });

/** `more` stands in the champion's picture, which is 548 x 210. */
export const damageRanking = <const K extends readonly AnyEl[]>(
  [title, rankTitle, nameTitle, damageTitle]: readonly [string, string, string, string],
  ...more: K
) =>
  panel(
    title,
    { height: 850 },
    img(
      'img_champion',
      { skin: 'boss/champion.png', x: LEFT, y: 48, width: 548, height: 210 },
      img('img_vacant', { skin: 'contest/vacant.png', x: 70, y: 30, width: 120, height: 163 }),
      lab('lab_vacant', { ...Words.art, fontSize: 28, text: UIText.TEXT_TIANTI_LAB_7, x: 330, y: 86 }),
      skeleton('sk_champion', { x: 130, y: 194, scaleX: -0.6, scaleY: 0.6 }),
      headCell({ size: 80, x: 262, y: 30 }, 'First'),
      lab('lab_nameFirst', { ...Words.art, fontSize: 28, x: 356, y: 54 }),
      ...more,
    ),
    columnTitle(rankTitle, 4, 100, 268),
    columnTitle(nameTitle, 150, 160, 268),
    columnTitle(damageTitle, 392, 144, 268),
    list('list_rank', { x: LEFT, y: 298, width: 548, height: 404, repeatX: 1 }, rankRow()),
    emptyHint('box_empty', UIText.TEXT_GANG_BOSS_TIP3, { centerX: 0, y: 400 }),
    ownRankRow('', { x: LEFT, y: 720, visible: false }),
  );
