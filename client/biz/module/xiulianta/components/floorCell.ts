/*
 * Lays out one storey for the tower list: a background for any kind of storey and, over it,
 * box_floor with all that only a real floor has, so that the script can hide it as a whole. The
 * guardian comes first in that box, and the plate, rewards and buttons lie over it. The plate
 * takes clicks on more than its own 160 by 46, which brings in the magnifying glass standing out
 * at its right edge.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import { cell } from '../../../../engine/pages/page';
import { btnSmallGreen, btnSmallRed } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Cell, background and box_floor share this size, so a change moves them together.
 */
export const STOREY = { width: 640, height: 200 };
/**
 * One place for both the fight and the sweep button. They never show together, since stateOf lets
 * a floor be fought only above the passed level and swept only at it.
 */
const BUTTON = { x: 392, y: 118, width: 124 };
/**
 * Shared in the same way by the guardian's power and the sweep counter.
 */
const TAG = { ...Kit.glass, x: 379, y: 76, width: 150, height: 40 };
/** It faces the stairs. */
const GUARDIAN = { x: 320, y: 186, scaleX: -0.56, scaleY: 0.56 };

/** One storey of the tower; `XltFloorCtrl` fills it. */
export const floorCell = () =>
  cell(
    { ...STOREY, scripts: [['biz/module/xiulianta/components/XltFloorCtrl']] },
    // A point too high, so that no sky shows between two storeys.
    img('img_floor', { ...STOREY, height: STOREY.height + 1 }),
    box(
      'box_floor',
      STOREY,
      skeleton('sk_enemy', GUARDIAN),
      img(
        'img_plate',
        {
          skin: 'xiulianta/img_biane.png',
          x: 240,
          y: 4,
          width: 160,
          height: 46,
          hitArea: { x: -10, y: -4, width: 200, height: 64 },
        },
        lab('lab_floor', { ...Words.power, fontSize: 24, stroke: 4, centerX: 0, centerY: -1 }),
        img('img_look', {
          skin: 'xiulianta/img_fangdajing.png',
          x: 162,
          y: 26,
          width: 40,
          height: 40,
          anchorX: 0.5,
          anchorY: 0.5,
        }),
      ),
      img('img_status', { centerX: 0, centerY: 32 }),
      box(
        'box_first',
        { x: 162, y: 80, width: 82, height: 82 },
        itemGrid({ size: 82 }),
        img(
          '',
          { ...Kit.tag, x: -10, y: -12, width: 56 },
          lab('', { ...Words.art, fontSize: 17, stroke: 3, text: '首通', x: 8, centerY: -2 }),
        ),
      ),
      img(
        'box_power',
        TAG,
        lab('', { ...Words.art, fontSize: 18, text: '战力', x: 12, centerY: 0 }),
        lab('lab_power', { ...Words.power, fontSize: 20, stroke: 4, x: 54, centerY: 0 }),
      ),
      btnSmallRed('btn_fight', UIText.TEXT_XIULIANTA_DETAIL_BTN_LAB_1, BUTTON),
      img(
        'box_sweep',
        TAG,
        img('img_cost', { skin: Kit.cur_gem.skin, x: 14, y: 4, width: 32, height: 32 }),
        lab('lab_sweep', { ...Words.art, centerX: 0, centerY: 0 }),
      ),
      btnSmallGreen('btn_sweep', UIText.TEXT_XIULIANTA_LAB_5, BUTTON),
    ),
  );
