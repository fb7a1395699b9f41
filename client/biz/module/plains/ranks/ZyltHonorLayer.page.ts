/*
 * Lays out the hall as a scene with five pedestals, and below them a frame with a reward list, a
 * fallback label and a preview button. One helper builds all the pedestals, so each carries the
 * same badge and like button. The names given here are how the layer class that extends this page
 * reaches the parts.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../ui/parts/layout/panel';
import { scene } from '../../../../ui/parts/layout/scene';
import { pedestal } from '../../../../ui/parts/players/pedestal';
import { Words } from '../../../../ui/parts/Words';
import { badge, sceneTitle } from '../parts';

type Stone = 'gold' | 'silver' | 'bronze' | 'jade';

/**
 * The const type parameter keeps the literal name, so `box_statue1` becomes a known field of the
 * page. The inner names repeat in all five statues, which is why the layer looks them up with
 * `find` inside one statue. The button stays hidden until an entry with a player fills the statue.
 */
const statue = <const N extends string>(name: N, stone: Stone, x: number, y: number, scale: number) =>
  pedestal(
    name,
    { stone, x, y, scaleX: scale, scaleY: scale },
    badge('', 76, { name: 'img_tier', x: 8, y: 226 }),
    btnSmallGreen(
      '',
      '',
      { name: 'btn_like', x: 50, y: 324, width: 120, visible: false },
      img('', { skin: 'arena/like.png', x: 14, y: 14, width: 30, height: 30 }),
      lab('', { ...Words.button2, name: 'lab_fans', x: 44, width: 66, align: 'center', centerY: -3 }),
    ),
  );

export const UI_zyltrongyao = DialogPage(
  'view/zylt/UI_zyltrongyao',
  {},
  scene(
    'res/ui/zylt_rongyao_bg.jpg',
    sceneTitle(UIText.TEXT_ZYLT_HONOR_TITLE),
    statue('box_statue2', 'silver', 110, 412, 0.74),
    statue('box_statue3', 'bronze', 534, 412, 0.74),
    statue('box_statue1', 'gold', 320, 384, 0.88),
    statue('box_statue4', 'jade', 206, 730, 0.72),
    statue('box_statue5', 'jade', 434, 730, 0.72),
    frame(
      '',
      { x: 20, y: 860, height: 148 },
      lab('', { ...Words.body, fontSize: 20, text: UIText.TEXT_ZYLT_HONOR_LAB_1, x: 42, y: 26 }),
      rewardList('list_reward', { x: 42, y: 54, width: 340, height: 68, size: 66 }),
      lab('lab_none', { ...Words.note, text: UIText.TEXT_ZLZY_MAIN_RANK_LAB_1, x: 42, y: 76 }),
      btnSmallGreen('btn_preview', UIText.TEXT_ZYLT_HONOR_BTN_LAB, { x: 416, y: 46, width: 146 }),
    ),
    btnClose({ right: 18, top: 110 }),
  ),
);
