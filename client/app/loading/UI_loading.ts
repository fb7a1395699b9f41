/*
 * Describes the loading screen in code and paints the parts that have no picture. The page holds
 * two boxes in the same region, progress and failure, and LoadingLayer shows one or neither of
 * them. It calls drawBar once in its constructor, then only moves the bar's value and the pearl.
 */
import { Res } from '../../core/res/Res';
import { UIText } from '../../core/text/UIText';
import { bar, box, btn, img, lab } from '../../engine/pages/elements';
import { Page } from '../../engine/pages/page';

const { PNG_Loading, PNG_PRO_1 } = Res.Png;
const OUTLINE = { stroke: 4, strokeColor: '#2a1408' };
const GRID = '3,3,3,3';

/**
 * Shared by the page and drawBar, so that the painted trough fits the bar.
 */
const BAR = { width: 500, height: 20 };

/** It shows before the file with all pages has come, so it brings its own description. */
export const UI_loading = Page(
  'view/UI_loading',
  {},
  img('', { skin: PNG_Loading }),
  img('', { skin: 'res/ui/img_banhao.png', centerX: 0, bottom: 50 }),
  box(
    'box_progress',
    { width: 640, height: 60, bottom: 150 },
    lab('', { ...OUTLINE, text: UIText.TEXT_LOADING_TEXT, fontSize: 20, color: '#ffcc22', centerX: 0, top: 0 }),
    bar('bar_progress', { ...BAR, barSkin: PNG_PRO_1, barGrid: GRID, centerX: 0, bottom: 10 }, box('box_pearl')),
    lab('lab_percent', { ...OUTLINE, text: '0%', fontSize: 16, centerX: 0, bottom: 10 }),
  ),
  box(
    'box_failure',
    { width: 640, height: 330, bottom: 130, visible: false },
    box('box_ground', { width: 560, height: 330, centerX: 0 }),
    lab('', { ...OUTLINE, text: '有文件没有加载成功', fontSize: 26, color: '#ffcc22', centerX: 0, top: 28 }),
    lab('lab_files', { ...OUTLINE, fontSize: 18, align: 'center', leading: 8, centerX: 0, top: 82 }),
    btn(
      'btn_retry',
      { skin: PNG_PRO_1, sizeGrid: GRID, width: 220, height: 64, centerX: 0, bottom: 28 },
      lab('lab_text', { ...OUTLINE, text: '重新加载', fontSize: 26, centerX: 0, centerY: 0 }),
    ),
  ),
);

/** What no picture is there for yet: the trough, the pearl that runs along it, the ground of the message. */
export function drawBar({ bar_progress, box_pearl, box_ground }: InstanceType<typeof UI_loading>): void {
  const { width, height } = BAR;
  // Painted from the outside in, each covering the middle of the one before: 508 by 28, 504 by 24,
  // then 500 by 20, which leaves two rims 2 wide.
  bar_progress.graphics
    .rect(-4, -4, width + 8, height + 8, '#2a1408')
    .rect(-2, -2, width + 4, height + 4, '#e2ab3e')
    .rect(0, 0, width, height, '#4a2814');
  // Only y is fixed here, at 10; LoadingLayer sets x to the loaded part of the width, so half
  // loaded gives 250.
  box_pearl.y = height / 2;
  // The circles lie around the node's own origin, so its x is the pearl's centre.
  box_pearl.graphics
    .circle(0, 0, 17, '#2a1408')
    .circle(0, 0, 15, '#ffd95a')
    .circle(0, 0, 11, '#3fb98c')
    .circle(-4, -4, 4, '#e8fff4');
  // The size comes from the description and stays fixed, so painting once is enough.
  box_ground.graphics.rect(0, 0, box_ground.width, box_ground.height, 'rgba(20,10,16,0.75)');
}
