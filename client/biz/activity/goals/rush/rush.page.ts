/*
 * Lays out the race's main page, its ranking pop-up and its reward pop-up. The names given to the
 * elements become the fields through which the view classes fill them, so a renamed element has to
 * be renamed there too.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list, Page } from '../../../../engine/pages/page';
import { btnSmallGold, btnSmallGreen, btnSmallWood } from '../../../../ui/parts/controls/buttons';
import { panel } from '../../../../ui/parts/layout/panel';
import { bandRow, ownBand, ownRankRow, rankRow } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { banner, board, boardList, SCREEN, timeLeft } from '../../parts/scene';
import { goalRow, ROW_BUTTON } from '../goalRow';

/**
 * Both texts serve twice, as a button label on the main page and as the title of the pop-up.
 */
const { TEXT_ACT_CBMB_RANK_INFO0: RANKING, TEXT_ACT_CBMB_REWARD_INFO0: REWARDS } = UIText;
const { TEXT_ACT_CBMB_REWARD_INFO1: PLACE, TEXT_ACT_CBMB_REWARD_INFO3: OWN_PLACE } = UIText;

export const UI_chongbang = Page(
  'view/huodong/changzhu/UI_chongbang',
  SCREEN,
  banner(
    'chongbang_dianjin',
    img('img_title', { x: 16, y: 170, width: 360, height: 96 }),
    btnSmallGold('btn_rank', RANKING, { x: 30, y: 270, width: 140 }),
    btnSmallWood('btn_reward', REWARDS, { x: 180, y: 270, width: 140 }),
    timeLeft({ y: 339 }),
  ),
  board(boardList('list_array', goalRow(btnSmallGreen('btn_go', '', ROW_BUTTON)))),
);

/**
 * Centres a heading 160 wide on middle by starting 80 to its left: middle 260 gives x 180 to 340.
 * The const type parameter keeps the name as a literal type.
 */
const column = <const N extends string>(name: N, text: string, middle: number, y = 52) =>
  lab(name, { ...Words.note, text, x: middle - 80, y, width: 160, align: 'center' });

/**
 * The heading lab_info3 is empty because it depends on the kind of race; ActionCBMB_RankLayer sets
 * it when it is built.
 */
export const UI_chongbang_paihang = DialogPage(
  'view/huodong/changzhu/UI_chongbang_paihang',
  {},
  panel(
    RANKING,
    { height: 820 },
    column('lab_info1', PLACE, 80),
    column('lab_info2', UIText.TEXT_ACT_CBMB_RANK_INFO2, 260),
    column('lab_info3', '', 490),
    list('list_array', { x: 26, y: 82, width: 548, height: 572, repeatX: 1 }, rankRow()),
    ownRankRow('', { x: 26, y: 682 }),
  ),
);

/**
 * The list ends at y 658 (82 + 576), 10 above the own band at 668, so a change of its height has
 * to move the band as well.
 */
export const UI_paihang_jiangli = DialogPage(
  'view/UI_paihang_jiangli',
  {},
  panel(
    REWARDS,
    { height: 820 },
    column('lab_info1', PLACE, 100),
    column('lab_info2', UIText.TEXT_ACT_CBMB_REWARD_INFO2, 290),
    list('list_array', { x: 26, y: 82, width: 548, height: 576, repeatX: 1 }, bandRow()),
    ownBand([OWN_PLACE, UIText.TEXT_ACT_CBMB_REWARD_INFO2], { x: 26, y: 668 }),
  ),
);
