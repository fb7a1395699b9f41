import { box, img, lab } from '../../../engine/pages/elements';
import { nested } from '../../../engine/pages/page';
import { UI_readyChest } from '../../../ui/parts/progress/readyChest.page';
import { Words } from '../../../ui/parts/Words';

/** `WeeklyChests` places it by its middle along a bar, which lies at y 80. */
export const weeklyChest = (index: number, size: number) =>
  box(
    '',
    { name: `box_${index}`, y: 78 - size, width: size, height: size + 44, anchorX: 0.5 },
    img('', { skin: 'arena/chest_mark.png', centerX: 0, y: size - 4, width: 26, height: 30 }),
    img('', { name: 'img_box', width: size, height: size }),
    nested('', UI_readyChest, {
      name: 'ui_effect',
      mouseEnabled: false,
      visible: false,
      scaleX: size / 100,
      scaleY: size / 100,
    }),
    lab('', { ...Words.note, name: 'lab_need', fontSize: 18, centerX: 0, y: size + 27 }),
  );
