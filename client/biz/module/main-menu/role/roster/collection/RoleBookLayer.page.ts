/*
 * Lays out a hero's page in the book: the stand with the hero's stages, and below it a frame with
 * four value ranges, the skills and a strip for the reward. The texts of the ranges, the lists and
 * the status are left empty here and filled by the class that extends the page.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../../engine/pages/page';
import { btnGold } from '../../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { frame, heading } from '../../../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../../../ui/parts/Words';
import { skillCell } from '../../../../../../ui/popups/hero/skillCell';
import { Kit } from '../../../../../../ui/tables/Kit';
import { stagePips } from '../../hero/parts/stagePips';
import { heroStand } from '../../heroStand';

/** From the first level to the last. */
const range = <const N extends string>(name: N, text: string, skin: string, place: number) =>
  img(
    '',
    { ...Kit.field, x: 42 + (place % 2) * 272, y: 34 + Math.floor(place / 2) * 46, width: 264, height: 40 },
    img('', { skin, x: 8, y: 5, width: 30, height: 30 }),
    lab('', { ...Words.note, leading: 0, text, x: 44, centerY: 0 }),
    lab(name, { ...Words.body, leading: 0, right: 12, centerY: 0 }),
  );

/**
 * The ranges fill a grid of two columns by their last argument: place 3 gives column 1 and row 1,
 * so x 42 + 272 = 314 and y 34 + 46 = 80. Its right edge, 578, is also that of the strip below. In
 * that strip btn_get and lab_status share the right-hand end, which works because showStatus shows
 * only one of them at a time.
 */
export const UI_tujianxiangqing = DialogPage(
  'view/yingxiong/UI_tujianxiangqing',
  { openEffect: null },
  ...heroStand(
    img(
      '',
      { ...Kit.glass, x: 204, y: 556, width: 232, height: 38 },
      lab('', { ...Words.art, text: UIText.TEXT_ROLE_INFO2, x: 14, centerY: 0 }),
      stagePips('list_stage', 24, { x: 76, y: 7 }),
    ),
    frame(
      '',
      { x: 10, y: 604, width: 620, height: 416 },
      range('lab_attack', '攻击', 'tongyong/gongji.png', 0),
      range('lab_defence', '防御', 'tongyong/wufang.png', 1),
      range('lab_speed', '速度', 'tongyong/sudu.png', 2),
      range('lab_life', '生命', 'tongyong/shengming.png', 3),
      heading(UIText.TEXT_ROLE_INFO1, { centerX: 0, y: 128, width: 500 }),
      list('list_skill', { centerX: 0, y: 168, height: 96, spaceX: 44, direction: 'horizontal' }, skillCell()),
      box(
        '',
        { x: 42, y: 276, width: 536, height: 104 },
        img('', { ...Kit.sheet, width: 536, height: 104 }),
        itemGrid({ size: 84, x: 14, y: 10 }, 'img_reward'),
        lab('', { ...Words.head, fontSize: 24, text: '首次获得奖励', x: 114, centerY: 0 }),
        btnGold('btn_get', '', { x: 342, y: 16 }),
        lab('lab_status', { ...Words.body, color: BROWN, right: 30, centerY: 0 }),
      ),
    ),
  ),
);
