/*
 * Frames the recommended line-ups: a titled panel around one scrolling area, as wide as a line-up
 * cell, 548.
 */
import { scroll } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { panelNamed } from '../../../../../ui/parts/layout/panel';

export const UI_tuijianzhenrong = DialogPage(
  'view/zhucheng/zhaomu/UI_tuijianzhenrong',
  {},
  panelNamed('lab_title', 340, { height: 820 }, scroll('panel_info', { x: 26, y: 52, width: 548, height: 740 })),
);
