/*
 * Lays out a dialog whose text lies in a scroll panel, centred on a sheet inside an outer frame.
 * Widths are settled here, while setContent of the layer sets the heights of board, frame, sheet
 * and panel, so the 300 is only a start.
 */
import { html, img, scroll } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose } from '../../parts/controls/buttons';
import { frame, titlePlate } from '../../parts/layout/panel';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * Frame and sheet share it.
 */
const WIDTH = 552;

/** The board is as high as its text, up to a limit. */
export const UI_shuoming = DialogPage(
  'view/xiangqing/UI_shuoming',
  {},
  frame(
    'img_board',
    { height: 300 },
    titlePlate('说明', 260),
    btnClose(),
    img(
      'img_frame',
      { x: 24, y: 44, width: WIDTH },
      img(
        'img_frame2',
        { width: WIDTH, centerY: 0 },
        img('', { ...Kit.sheet, left: 0, right: 0, top: -14, bottom: -14 }),
      ),
      scroll(
        'panel_info',
        { x: 24, width: WIDTH - 44, centerY: 0 },
        html('html_info', { ...Words.note, width: WIDTH - 48, leading: 5, mouseEnabled: false }),
      ),
    ),
  ),
);
