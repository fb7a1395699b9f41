/*
 * Lays out the bag: a row of tabs above a sheet on which three lists and a hint share one space.
 * The list of empty squares comes first and takes no taps, so that the things drawn over it can be
 * tapped. Which list is seen, and when the hint shows, is left to BagLayer.
 */
import { UIText } from '../../../../core/text/UIText';
import { img } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { barText, progressBar } from '../../../../ui/parts/controls/bars';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { panel } from '../../../../ui/parts/layout/panel';
import { screen } from '../../../../ui/parts/layout/scene';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { Kit } from '../../../../ui/tables/Kit';

const SIZE = 96;
/** Red dots and stars reach beyond a square, and a list cuts off what leaves it. */
const square = { x: 6, y: 12, size: SIZE };
/**
 * Five cells of 107 make 535, which fits the width of 540. The empty squares and the things share
 * these numbers, or they would not lie over each other.
 */
const grid = { x: 6, width: 540, top: 4, bottom: 8, repeatX: 5 };
/**
 * A square ends at 6 + 96 = 102 across and 12 + 96 = 108 down, so it stays inside its cell. Shards
 * need 146, since their bar starts at 118.
 */
const place = { width: 107, height: 114 };

/** The frame stands between the bar above and the menu below, and grows with the phone. */
export const UI_beibao = DialogPage(
  'view/beibao/UI_beibao',
  {},
  screen(
    'res/ui/beibao_bg.jpg',
    panel(
      '背包',
      { x: 20, top: 164, bottom: 140, height: 832 },
      tabRow('list_type', UIText.TEXT_BAG_INFO1, { x: 26, y: 48 }),
      img(
        '',
        { ...Kit.sheet, x: 24, width: 552, top: 110, bottom: 28 },
        list(
          'list_places',
          { ...grid, mouseEnabled: false },
          cell(place, img('', { ...Kit.cell_empty, x: square.x, y: square.y, width: SIZE, height: SIZE })),
        ),
        list(
          'list_normal',
          grid,
          cell(place, itemGrid({ ...square, scripts: [['biz/module/main-menu/bag/BagItemCtrl']] })),
        ),
        list(
          'list_special',
          grid,
          cell(
            { ...place, height: 146 },
            itemGrid({ ...square, scripts: [] }),
            progressBar('prg_count', { x: square.x, y: 118, width: SIZE }, barText('lab_count', { fontSize: 16 })),
          ),
        ),
        emptyHint('box_empty', '这里还空空如也', { centerX: 0, centerY: -20 }),
      ),
    ),
  ),
);
