/*
 * Lays out the window of seven login days: six small tiles in two rows of three, a tall one for
 * the seventh day beside them, and below these the rewards and the claim button. `tile` builds all
 * seven with the same inner names, so that code can treat the days alike and find them as img_day1
 * to img_day7. The marks for taken, available and selected start hidden.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnGold } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';

const SIZE = { width: 600, height: 880 };
const TOP = 274;
const SMALL = { skin: 'qiandao/day.png', width: 128, height: 168 };
/**
 * As tall as the two rows beside it: 168 + 6 + 168 = 342. Its x is where a fourth column would
 * begin, 24 + 3 × 132 = 420.
 */
const LARGE = { skin: 'qiandao/day_last.png', width: 156, height: 342, x: 420, y: TOP };

function tile(day: number, face: typeof LARGE, icon = {}) {
  // The middle is measured from the bottom edge, which keeps icon and name equally far apart on
  // both sizes: y is 80 on a small tile and 254 on the large one.
  const middle = { anchorX: 0.5, anchorY: 0.5, x: face.width / 2, y: face.height - 88 };
  // The rims reach 4 beyond the tile on each side, hence 8 more in width and height.
  const around = { x: -4, y: -4, width: face.width + 8, height: face.height + 8, visible: false };
  const rim = { skin: 'qiandao/chosen.png', sizeGrid: '22,22,22,22', ...around };
  return img(
    '',
    { ...face, name: `img_day${day}` },
    img('', { name: 'img_light', skin: 'tongyong/img_guangmang.png', ...middle, width: 150, height: 150 }),
    img('', { name: 'img_icon', ...middle, width: 88, height: 88, ...icon }),
    lab('', { ...Words.art, name: 'lab_day', centerX: 0, y: 10 }),
    lab('', {
      ...Words.note,
      name: 'lab_name',
      fontSize: 17,
      leading: 0,
      x: 8,
      width: face.width - 16,
      height: 40,
      bottom: 7,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
    }),
    img('', { name: 'img_complete', skin: 'qiandao/taken.png', ...middle, width: 88, height: 88, visible: false }),
    img('', { name: 'effect_available', ...rim, alpha: 0.55 }, redDot({ visible: true, right: -2, top: -2 })),
    img('', { name: 'img_select', ...rim }),
  );
}

/**
 * Day 5 has index 4, so it stands in column 1 of row 1, at x 24 + 132 = 156 and y 274 + 174 = 448.
 */
const firstSix = Array.from({ length: 6 }, (_, index) =>
  tile(index + 1, { ...SMALL, x: 24 + (index % 3) * 132, y: TOP + Math.floor(index / 3) * 174 }),
);

/**
 * The tiles end at 274 + 342 = 616, and the label follows at 625. The seventh day passes its own
 * place and size for the icon, which override the centred defaults of `tile`.
 */
export const UI_qitiandenglu = DialogPage(
  'view/UI_qitiandenglu',
  {},
  img(
    '',
    { skin: 'res/ui/qitiandenglu_bg.png', ...SIZE },
    img('', { skin: 'res/ui/denglong1.png', x: -14, y: 110, width: 91, height: 150 }),
    img('', { skin: 'res/ui/denglong2.png', x: 523, y: 110, width: 91, height: 150 }),
    box('box_days', {}, ...firstSix, tile(7, LARGE, { x: 120, y: 264, width: 50, height: 50 })),
    lab('lab_info1', { ...Words.power, centerX: 0, y: 625 }),
    rewardList('list_array', { x: 74, y: 667, width: 452, height: 82, size: 82, repeatX: 5 }),
    btnGold('btn_get', UIText.TEXT_TASK_INFO3[0]!, { x: 190, y: 776, width: 220 }),
    btnClose({ right: 0, top: 30 }),
  ),
);
