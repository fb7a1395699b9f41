/*
 * Lays out the popup that shows who holds a gauntlet stage. A landscape plate on top carries the
 * portrait, level, name and power, and below it stand a row of enemies, a row of rewards and the
 * button to the formation. The texts, skins and lists that depend on the stage stay blank here,
 * and the view class that extends this page fills them by the names given.
 */
import { UIText } from '../../../../../core/text/UIText';
import { digits, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemTemplate, rewardList } from '../../../../../ui/parts/goods/itemCell';
import { heading, panelNamed } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../ui/tables/UISkin';

/**
 * The enemy list is 540 wide for six cells of 90, so a full row fits exactly. `lst_reward` gets no
 * width here: the view works it out from the number of rewards, and `centerX: 0` keeps the row
 * centred whatever comes out.
 */
export const UI_guankaxiangqing = DialogPage(
  'view/fuben/guoguanzhanjiang/UI_guankaxiangqing',
  {},
  panelNamed(
    'lab_title',
    300,
    { height: 716 },
    img(
      'img_land',
      { x: 28, y: 56, width: 544, height: 214 },
      img(
        '',
        { skin: UISkin.COLOR_FRAME[5], x: 26, y: 22, width: 100, height: 100 },
        img('img_head', { width: 100, height: 100 }),
        img('', { skin: UISkin.COLOR_CIRCLE[5], width: 100, height: 100 }),
        img(
          '',
          { ...Kit.head_level, centerX: 0, bottom: -12 },
          lab('lab_level', { ...Words.count, centerX: 0, centerY: -1 }),
        ),
      ),
      lab('lab_name', { ...Words.art, fontSize: 34, stroke: 6, x: 142, y: 48 }),
      img('', { skin: 'tongyong/zhanli.png', x: 26, y: 152, width: 42, height: 42 }),
      digits('fot_power', { skin: 'res/fnt_shuzi_huang.png', x: 76, y: 154, scaleX: 0.9, scaleY: 0.9 }),
    ),
    heading(UIText.TEXT_GGZJ_INFO_LAB_1, { x: 80, y: 286 }),
    img('', { ...Kit.glass, x: 24, y: 322, width: 552, height: 130 }),
    list(
      'lst_enemy',
      { x: 30, y: 328, width: 540, height: 128, repeatX: 6, repeatY: 1 },
      itemTemplate({ size: 78, width: 90, named: 'picture', y: 4 }),
    ),
    heading(UIText.TEXT_GGZJ_INFO_LAB_2, { x: 80, y: 464 }),
    rewardList('lst_reward', { size: 80, centerX: 0, y: 508, height: 84 }),
    btnGold('btn_buzhen', UIText.TEXT_GGZJ_INFO_BTN_LAB_1, { width: 220, centerX: 0, bottom: 32 }),
  ),
);
