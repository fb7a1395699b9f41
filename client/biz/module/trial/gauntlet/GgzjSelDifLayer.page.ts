/*
 * Lays out the choice among three difficulties as three cards, one below the other, with a tip at
 * the foot. GgzjSelDifLayer fills in the rewards, locks and power by the numbered names of the
 * elements.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnSmallGold } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../ui/parts/layout/panel';
import { ON_DARK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * The index is a literal type, so that names such as btn_select0 stay known to the compiler. Cards
 * start at y 56, 282 and 508; each is 214 high, which leaves a gap of 12. Button and power plate
 * share one corner, which works because the view shows at most one of them.
 */
const card = <const I extends 0 | 1 | 2>(index: I) =>
  img(
    `img_${index}`,
    { skin: `ggzj/nandu_${index + 1}.png`, x: 28, y: 56 + index * 226, width: 544, height: 214 },
    lab('', {
      ...Words.banner,
      fontSize: 50,
      stroke: 9,
      text: UIText.TEXT_GGZJ_INFO_LAB_3[index]!.trim(),
      x: 22,
      y: 14,
    }),
    lab(`lab_lock${index}`, { ...Words.art, x: 26, y: 80 }),
    rewardList(`lst_reward${index}`, { size: 68, spaceX: 6, x: 16, y: 130, width: 364, height: 72 }),
    btnSmallGold(`btn_select${index}`, UIText.TEXT_GGZJ_SELDIF_BTN_LAB, { x: 392, y: 132, width: 138 }),
    img(
      `img_power${index}`,
      { ...Kit.glass, x: 388, y: 142, width: 144, height: 46 },
      img('', { skin: 'tongyong/zhanli.png', x: 8, y: 6, width: 34, height: 34 }),
      lab(`lab_power${index}`, {
        ...Words.count,
        shades: ON_DARK,
        fontSize: 22,
        x: 42,
        width: 94,
        align: 'center',
        centerY: 0,
      }),
    ),
  );

export const UI_xuanzenandu = DialogPage(
  'view/fuben/guoguanzhanjiang/UI_xuanzenandu',
  {},
  panel(
    UIText.TEXT_GGZJ_SELDIF_TITLE,
    { height: 800 },
    card(0),
    card(1),
    card(2),
    lab('', { ...Words.note, text: UIText.TEXT_GGZJ_SELDIF_TIP, centerX: 0, y: 738 }),
  ),
);
