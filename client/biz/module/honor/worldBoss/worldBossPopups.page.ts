/*
 * Lays out four dialogs around the world boss: the damage ranking with its worship button, the
 * rewards by rank, the rewards by damage, and the shop. They are built from shared parts and hold
 * no behaviour. The names given to lists, labels and buttons are the handles by which other code
 * reaches them, so renaming one here breaks its users.
 */
import { UIText } from '../../../../core/text/UIText';
import { digits, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { headScene, panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { rankPlate } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { cabinet, goodsList, purse } from '../../../common/shop/shelves';
import { columnTitle, damageRanking } from '../../boss/damageRanking';

/**
 * The frame shared by both reward lists. It is spread first, so a list can override single values,
 * as `list_bands` does with its `y`.
 */
const ROWS = { x: 26, y: 92, width: 548, repeatX: 1 };
/**
 * The height of a rank band, shared by the list rows and the player's own strip so that both look
 * alike.
 */
const BAND = 140;

/**
 * The worship button starts hidden, so it stays out of sight until code makes it visible.
 */
export const UI_menghuo_paihang = DialogPage(
  'view/zhucheng/rongyaozhanchang/qiqinmenghuo/UI_menghuo_paihang',
  {},
  damageRanking(
    [
      UIText.TEXT_GANG_BOSS_RANK_TITLE,
      UIText.TEXT_WORLDBOSS_RANK_INFO1,
      UIText.TEXT_WORLDBOSS_RANK_INFO2,
      UIText.TEXT_WORLDBOSS_RANK_INFO3,
    ],
    lab('lab_fans', { ...Words.power, fontSize: 24, x: 264, y: 146 }),
    btnSmallGold('btn_worship', UIText.TEXT_RANK_INFO7, { x: 404, y: 128, width: 124, visible: false }),
  ),
);

/**
 * The `const` type parameter keeps the name as a literal type instead of widening it to `string`.
 * The height leaves 14 pixels of the band free: 140 - 14 = 126.
 */
const namedRewards = <const N extends string>(name: N) =>
  rewardList(name, { x: 166, y: 12, width: 376, height: BAND - 14, size: 86, named: 'paper', spaceX: 0 });

/**
 * The list ends at 178 + 494 = 672, and the player's own strip runs from 680 to 820 inside the
 * panel of 850. The strip's plate sits at `y` 56 instead of 40 to leave room for its caption, and
 * its reward list has a name of its own so that it does not clash with the one in the rows.
 */
export const UI_menghuo_paihangjiangli = DialogPage(
  'view/zhucheng/rongyaozhanchang/qiqinmenghuo/UI_menghuo_paihangjiangli',
  {},
  panel(
    UIText.TEXT_WORLDBOSS_RANK_REWARD_TITLE,
    { height: 850 },
    headScene('demon'),
    columnTitle(UIText.TEXT_WORLDBOSS_RANK_REWARD_LAB_1, 38, 100, 148),
    columnTitle(UIText.TEXT_WORLDBOSS_RANK_REWARD_LAB_2, 166, 244, 148),
    list(
      'list_bands',
      { ...ROWS, y: 178, height: 494 },
      listRow(BAND, rankPlate({ x: 38, y: 40 }), namedRewards('list_reward')),
    ),
    img(
      '',
      { ...Kit.row_on, x: ROWS.x, y: 680, width: ROWS.width, height: BAND },
      lab('lab_ownReward', { ...Words.note, text: UIText.TEXT_WORLDBOSS_RANK_REWARD_LAB_3, x: 48, y: 22 }),
      rankPlate({ x: 38, y: 56 }, 'Own'),
      namedRewards('list_ownReward'),
    ),
  ),
);

/**
 * The digits are held by their right edge, so a longer number grows to the left, away from the
 * unit. In a row of 548 they end at 548 - 450 = 98, just before the 亿 at 100. Since that unit is
 * fixed text, `fot_damage` has to be given in hundreds of millions.
 */
export const UI_menghuo_shanghaijiangli = DialogPage(
  'view/zhucheng/rongyaozhanchang/qiqinmenghuo/UI_menghuo_shanghaijiangli',
  {},
  panel(
    UIText.TEXT_WORLDBOSS_REWARD_TITLE,
    { height: 850 },
    columnTitle(UIText.TEXT_WORLDBOSS_REWARD_LAB_1, 38, 100),
    columnTitle(UIText.TEXT_WORLDBOSS_REWARD_LAB_2, 200, 230),
    list(
      'list_goals',
      { ...ROWS, height: 684 },
      listRow(
        100,
        digits('fot_damage', { skin: 'res/fnt_shuzi_hong.png', right: 450, y: 28, spaceX: -6 }),
        lab('', { ...Words.head, text: '亿', x: 100, y: 38 }),
        rewardList('list_reward', { x: 200, y: 15, width: 340, height: 70, size: 70 }),
      ),
    ),
    lab('', { ...Words.note, text: UIText.TEXT_WORLDBOSS_REWARD_LAB_3, centerX: 0, y: 792 }),
  ),
);

export const UI_menghuo_shangdian = DialogPage(
  'view/zhucheng/rongyaozhanchang/qiqinmenghuo/UI_menghuo_shangdian',
  {},
  panel(
    UIText.TEXT_WORLDBOSS_TITLE,
    { height: 830 },
    purse({ x: 215, y: 50 }),
    cabinet('', { y: 114, height: 688 }, goodsList('list_shop')),
  ),
);
