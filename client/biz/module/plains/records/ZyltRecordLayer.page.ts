/*
 * Builds a panel with a list of fights, a hint for when there are none and a note at the foot.
 * Each row sets two fighter boxes to the left and right of a narrow column with the time, an icon
 * and the detail button.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';

/**
 * The side letter ends each name, and `headCell` gets it too, so the layer can fill both boxes in
 * one loop over A and B.
 */
const fighter = <const S extends string>(side: S, x: number) =>
  box(
    '',
    { x, y: 10, width: 200, height: 170 },
    img(`img_outcome${side}`, { x: 96, y: 0, width: 90, height: 50 }),
    headCell({ size: 78, x: 6, y: 46 }, side),
    lab(`lab_server${side}`, { ...Words.note, x: 6, y: 16, width: 78, align: 'center' }),
    lab(`lab_level${side}`, { ...Words.note, fontSize: 18, x: 94, y: 62 }),
    lab(`lab_rank${side}`, { ...Words.note, fontSize: 18, x: 94, y: 92 }),
    lab(`lab_name${side}`, { ...Words.body, x: 6, y: 136 }),
  );

/**
 * The boxes span 12 to 212 and 338 to 538. The time label between them is only 110 wide, hence the
 * wrapping and the line break that the layer puts in.
 */
const row = () =>
  listRow(
    184,
    fighter('A', 12),
    fighter('B', 338),
    lab('lab_time', { ...Words.note, fontSize: 17, x: 219, y: 14, width: 110, align: 'center', wordWrap: true }),
    img('', { skin: 'tongyong/zhanli.png', width: 44, height: 44, centerX: 0, y: 62 }),
    btnSmallGreen('btn_detail', UIText.TEXT_ZYLT_RECORD_BTN_LAB, { x: 222, y: 110, width: 104 }),
  );

/**
 * The hint lies over the area of the list; the layer shows it when a reply holds no records.
 */
export const UI_zyltjilu = DialogPage(
  'view/zylt/UI_zyltjilu',
  {},
  panel(
    UIText.TEXT_ZYLT_RECORD_TITLE,
    { height: 850 },
    list('list_records', { x: 26, y: 52, width: 548, height: 730, repeatX: 1 }, row()),
    emptyHint('box_none', '暂无战斗记录', { centerX: 0, y: 300 }),
    lab('', { ...Words.note, text: UIText.TEXT_ZYLT_RECORD_LAB, centerX: 0, y: 792 }),
  ),
);
