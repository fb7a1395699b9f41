import { img } from '../../../../../engine/pages/elements';
import { Page, timeLine } from '../../../../../engine/pages/page';
import { CELL_PULSE_TIME } from '../../stage/timing';
import { SanxiaoConst } from '../model/SanxiaoConst';
import { BoardSkin } from './boardFiles';

const SIZE = { width: SanxiaoConst.CELL_WIDTH, height: SanxiaoConst.CELL_HEIGHT };
const MIDDLE = { anchorX: 0.5, anchorY: 0.5, centerX: 0, centerY: 0 };

/** Only the gem within pulses, so that a selected cell takes no taps from its neighbours. */
export const UI_sanxiao_cell = Page(
  'view/zhandou/sanxiao_cell',
  { ...SIZE, anchorX: 0.5, anchorY: 0.5, mouseEnabled: true },
  img('img_chosen', { ...MIDDLE, skin: BoardSkin.chosen, visible: false }),
  img('img_gem', { ...SIZE, ...MIDDLE }, img('img_glow', { ...SIZE, blend: 'add', visible: false })),
  timeLine('ani_chosen', [
    { node: 'img_gem', at: 0, values: { scaleX: 1, scaleY: 1 } },
    { node: 'img_gem', at: CELL_PULSE_TIME, values: { scaleX: 1.3, scaleY: 1.3 }, ease: 'cubicOut' },
    { node: 'img_gem', at: 2 * CELL_PULSE_TIME, values: { scaleX: 1, scaleY: 1 } },
  ]),
  timeLine('ani_glow', [
    { node: 'img_glow', at: 0, values: { alpha: 0.2 } },
    { node: 'img_glow', at: 2 * CELL_PULSE_TIME, values: { alpha: 0.8 } },
    { node: 'img_glow', at: 4 * CELL_PULSE_TIME, values: { alpha: 0.2 } },
  ]),
);
