/*
 * Lays out the dialog for the records of a floor: a titled panel with a one-column list, whose row
 * has portrait, tag, name, value and a button to watch. The layer fills these parts by their
 * names, so a renamed part has to be renamed there too.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Portrait and frame lie exactly on each other.
 */
const HEAD = { x: 22, y: 22, width: 88, height: 88 };

/**
 * The list is 276 high, enough for the two rows of 130 that the layer adds at most.
 */
export const UI_xiuliantazhanbao = DialogPage(
  'view/xiulianta/UI_xiuliantazhanbao',
  {},
  panel(
    UIText.TEXT_XIULIANTA_LOG_TITLE,
    { height: 364 },
    list(
      'list_log',
      { x: 26, y: 56, width: 548, height: 276, repeatX: 1 },
      listRow(
        130,
        img('img_head', HEAD),
        img('img_headFrame', HEAD),
        img(
          '',
          { ...Kit.tag, x: 10, y: 10, width: 58 },
          lab('lab_tag', { ...Words.art, fontSize: 17, stroke: 3, x: 8, centerY: -2 }),
        ),
        lab('lab_name', { ...Words.head, x: 128, y: 28 }),
        lab('lab_value', { ...Words.note, x: 128, y: 74 }),
        btnSmallGreen('btn_look', UIText.TEXT_XIULIANTA_LOG_BTN_LAB, { x: 406, y: 33, width: 124 }),
      ),
    ),
  ),
);
