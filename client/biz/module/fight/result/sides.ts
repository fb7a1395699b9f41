/** The heroes of both sides in two columns, as the statistics and the list of buffs show them. */
import { RewardType } from '../../../../../protocol/enums/reward';
import type { PlaybackPlayer } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { getRoleColorIndex } from '../../../../core/general/widgets/heroLook';
import { Res } from '../../../../core/res/Res';
import type { Node } from '../../../../engine/nodes/node';
import { box, img, lab } from '../../../../engine/pages/elements';
import { type AnyEl, cell, list } from '../../../../engine/pages/page';
import type { Label } from '../../../../engine/text/label';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../ui/parts/goods/namePlate';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { ItemGridCtrl } from '../../../common/component/ItemGridCtrl';
import type { FighterEntry } from '../stage/HeroObject';

/**
 * The columns stand at x 26 and 302, so the left one ends at 26 + 272 = 298 and leaves a gap of 4.
 */
const WIDTH = 272;
/**
 * Six rows make 624, and with the 56 of the ribbon they fill the column's height of 680. The
 * picture behind a row is 4 lower than the row, which keeps neighbours apart.
 */
const ROW = 104;

/** A player's name over six rows: 680 high. The rest of a row begins at x 96, below y 50. */
export const sideColumn = <const S extends 'left' | 'right', const K extends readonly AnyEl[]>(
  side: S,
  y: number,
  ...kids: K
) =>
  box(
    '',
    { width: WIDTH, height: 680, x: side === 'left' ? 26 : 302, y },
    img(
      '',
      { ...(side === 'left' ? Kit.ribbon_blue : Kit.ribbon), width: WIDTH, height: 56 },
      lab(`lab_${side}`, { ...Words.art, centerX: 0, centerY: -5 }),
    ),
    list(
      `list_${side}`,
      { y: 56, width: WIDTH, height: 6 * ROW },
      cell(
        { width: WIDTH, height: ROW },
        img('', { ...Kit.row, width: WIDTH, height: ROW - 4 }),
        itemGrid({ size: 76, x: 12, y: 10 }),
        lab('lab_level', { ...Words.count, fontSize: 15, stroke: 4, right: WIDTH - 86, y: 11 }),
        namePlate('lab_hero', { fontSize: 19, x: 110, y: 18 }),
        ...kids,
      ),
    ),
  );

/**
 * The order decides the side: the first player goes left, the second right, and further ones are
 * ignored. A player who is missing leaves an empty name.
 */
export function showPlayers(
  view: { lab_left: Label; lab_right: Label },
  [left, right]: readonly PlaybackPlayer[],
): void {
  view.lab_left.text = left?.name ?? '';
  view.lab_right.text = right?.name ?? '';
}

/**
 * Fills the part of a row that both users of the columns share; what a caller adds through `kids`
 * it has to fill itself. A fighter without stars counts as 0 stars, for the picture and for the
 * colour of the name alike.
 */
export function showFighter(
  { img_bg, lab_level, lab_hero }: { img_bg: Node; lab_level: Label; lab_hero: Label },
  { dataId, star = 0, level }: FighterEntry,
): void {
  img_bg.script(ItemGridCtrl)?.setData({ type: RewardType.TYPE_HERO, dataId, star }, 0);
  lab_level.text = `Lv.${level}`;
  // A hero that the table does not know gets an empty name, while the level and the picture are
  // still set.
  lab_hero.text = CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(dataId)?.name ?? '';
  // The stars choose the colour through an index, and `COLOR_FONT` must have an entry for each
  // index that can come back.
  lab_hero.color = UISkin.COLOR_FONT[getRoleColorIndex(star)]!;
}
