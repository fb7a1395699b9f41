/*
 * Lays out the announcement dialog, whose text and final height AnnouncementLayer sets when it is
 * constructed.
 */
import { UIText } from '../../core/text/UIText';
import { html, img, scroll } from '../../engine/pages/elements';
import { DialogPage } from '../../engine/pages/page';
import { btnClose } from '../../ui/parts/controls/buttons';
import { frame, titlePlate } from '../../ui/parts/layout/panel';
import { Words } from '../../ui/parts/Words';
import { Kit } from '../../ui/tables/Kit';

/**
 * Sheet and panel hang on top and bottom, so they follow the frame: at 630 high the panel has 630
 * - 64 - 38 = 528.
 */
export const UI_gonggao = DialogPage(
  'view/login/UI_gonggao',
  {},
  frame(
    'img_frame',
    { height: 700 },
    titlePlate(UIText.TEXT_ANNOUNCEMENT_TITLE),
    btnClose(),
    img('', { ...Kit.sheet, left: 24, right: 24, top: 52, bottom: 26 }),
    scroll(
      'panel_notice',
      { left: 44, right: 28, top: 64, bottom: 38 },
      html('html_notice', { ...Words.body, y: 10, width: 512, leading: 5, wordWrap: true }),
    ),
  ),
);
