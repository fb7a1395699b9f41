/*
 * Lays out the success dialog: the hero before and after with an arrow between, then a framed list
 * of changed values and one of skills. successShow yields several parts, which are spread into the
 * page. lab_noskill lies within the area of list_skill, so the layer shows it when that list is
 * empty.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../../engine/pages/page';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { frame, heading } from '../../../../../../ui/parts/layout/panel';
import { changeRow } from '../../../../../../ui/parts/progress/changes';
import { successShow } from '../../../../../../ui/parts/progress/successShow';
import { Words } from '../../../../../../ui/parts/Words';
import { skillCell } from '../../../../../../ui/popups/hero/skillCell';

/**
 * The two heroes differ in size but share a middle line with the arrow: 28 + 58, 16 + 70 and 64 +
 * 22 all come to 86. Changing a size means moving its y as well.
 */
export const UI_shengxingchenggong = DialogPage(
  'view/chenggong/UI_shengxingchenggong',
  {},
  ...successShow(
    { title: 'tongyong/img_shengxingchenggong.png', height: 620, lightY: 80 },
    itemGrid({ size: 116, x: 130, y: 28 }, 'item_before'),
    img('', { skin: 'tongyong/img_jiantou.png', x: 280, y: 64, width: 62, height: 44 }),
    itemGrid({ size: 140, x: 374, y: 16 }, 'item_after'),
    frame(
      '',
      { x: 50, y: 196, width: 540, height: 420 },
      heading(UIText.TEXT_ROLE_ADVANCEUP_SHOW_INFO1, { centerX: 0, y: 34 }),
      list('list_values', { x: 62, y: 72, width: 440, height: 160, repeatX: 1 }, changeRow()),
      heading(UIText.TEXT_ROLE_STARUO_SHOW_INFO2, { centerX: 0, y: 244 }),
      list('list_skill', { x: 72, y: 290, width: 396, height: 96, repeatX: 4, repeatY: 1, spaceX: 20 }, skillCell()),
      lab('lab_noskill', { ...Words.note, fontSize: 22, text: UIText.TEXT_ROLE_STARUO_SHOW_INFO3, centerX: 0, y: 320 }),
    ),
  ),
);
