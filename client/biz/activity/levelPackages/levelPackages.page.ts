/*
 * Lays out the level packages twice, as a dialog and as a page of the hub, with the same row in
 * both. The parts that levelPackagePage uses carry the same names in the two layouts; only the
 * stamp is named differently, and that name must match the one each view passes on.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab } from '../../../engine/pages/elements';
import { DialogPage, list, Page } from '../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../parts/scene';

/**
 * The stamp lies over the button's place, as a row shows a claimed package there instead of a
 * button. The rewards end at 18 + 370 = 388, just before the button at 394.
 */
const packageRow = (stamp: string) =>
  listRow(
    132,
    lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    lab('lab_num', { ...Words.note, right: 22, y: 18 }),
    rewardList('list_reward', { x: 18, y: 50, width: 370, height: 68, size: 68 }),
    btnSmallGreen('btn_go', '', { x: 394, y: 56, width: 136, height: 60 }),
    img('', { ...Kit.stamp_got, name: stamp, x: 408, y: 52 }),
  );

/**
 * The list ends at 334 + 522 = 856, inside the picture's 880.
 */
export const UI_baichoushengdian = DialogPage(
  'view/huodong/UI_baichoushengdian',
  {},
  img(
    '',
    { skin: 'res/ui/baichou_bg.png', width: 600, height: 880 },
    lab('lab_title', { ...Words.banner, text: UIText.TEXT_ACT_DJLB_INFO0, fontSize: 76, x: 36, y: 52 }),
    slogan('lab_info2', UIText.TEXT_ACT_DJLB_INFO2, { y: 206, width: 290 }),
    timeLeft({ y: 274 }),
    list('list_array', { x: 26, y: 334, width: 548, height: 522, repeatX: 1 }, packageRow('imgComplete')),
    btnHelp('btn_info', { x: 514, y: 254 }),
    btnClose(),
  ),
);

export const UI_dengjilibao = Page(
  'view/huodong/changzhu/UI_dengjilibao',
  SCREEN,
  banner(
    'dengjilibao',
    slogan('lab_info2', UIText.TEXT_ACT_DJLB_INFO2),
    timeLeft(),
    btnHelp('btn_info', { x: 564, y: 310 }),
  ),
  board(boardList('list_array', packageRow('img_received'))),
);
