/*
 * Defines the two wish pages, which differ only in path and backdrop, and the dialog that previews
 * their prizes. The stage itself comes from heroStage, so a change there reaches both pages.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list, Page } from '../../../../engine/pages/page';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { heading, popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { SCREEN } from '../../parts/scene';
import { heroStage } from '../favourite/heroStage';

export const UI_fanpai_qifuxunxian = Page(
  'view/huodong/fanpai/UI_fanpai_qifuxunxian',
  SCREEN,
  heroStage('fanpai_stage'),
);
/**
 * gachaPage takes its page type from this one, so the flip-card page has to offer the same named
 * elements.
 */
export const UI_qifuxunxian = Page('view/huodong/zhouka/UI_qifuxunxian', SCREEN, heroStage('zhouka_stage'));

/**
 * Starts 6 below a slot 100 high, so it fits both the large slot and the 138 high cells of the
 * list.
 */
const RATE = { ...Words.body, centerX: 0, y: 106 };
const SLOT = { width: 100, height: 100 };

/**
 * img_bigreward and img_add share one place, and the layer shows one of them at a time. The list's
 * width holds four cells exactly: 4 × 100 + 3 × 16 = 448.
 */
export const UI_zk_chakan = DialogPage(
  'view/huodong/zhouka/UI_zk_chakan',
  {},
  popup(
    UIText.TEXT_ZHUGONGFU_YULAN_INFO1,
    { height: 620 },
    heading(UIText.TEXT_ACT_ZK_LUCKDRAW_INFO1, { centerX: 0, y: 56 }),
    box(
      '',
      { centerX: 0, y: 102, ...SLOT },
      itemGrid({}, 'img_bigreward'),
      img(
        'img_add',
        { ...Kit.cell_empty, ...SLOT },
        img('', { skin: UISkin.ICON_NONE, centerX: 0, centerY: 0, width: 56, height: 56 }),
      ),
      lab('lab_bigrate', RATE),
    ),
    heading(UIText.TEXT_ACT_ZK_LUCKDRAW_INFO2, { centerX: 0, y: 250 }),
    list(
      'list_reward',
      { x: 46, y: 296, width: 448, height: 290, repeatX: 4, spaceX: 16, spaceY: 8 },
      cell({ width: 100, height: 138 }, itemGrid(), lab('lab_rate', RATE)),
    ),
  ),
);
