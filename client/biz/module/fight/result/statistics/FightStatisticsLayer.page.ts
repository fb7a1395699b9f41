/*
 * Lays out the battle statistics: three tabs above two columns of heroes, with a bar in each row.
 * Both columns name their bars alike, so a search for that name finds those of both sides.
 */
import { UIText } from '../../../../../core/text/UIText';
import { DialogPage } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { panel } from '../../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { sideColumn } from '../sides';

const TABS = [
  UIText.TEXT_FIGHT_STATISTICS_TAB_1,
  UIText.TEXT_FIGHT_STATISTICS_TAB_2,
  UIText.TEXT_FIGHT_STATISTICS_TAB_3,
];

/**
 * Fits the space that a row leaves free: it starts at x 96 and ends at 96 + 164 = 260, inside the
 * width of 272.
 */
const share = (fill: 'blue' | 'red') =>
  progressBar('prg_share', { fill, width: 164, x: 96, y: 58 }, barText('lab_value'));

export const UI_zhandoutongji = DialogPage(
  'view/zhandou/UI_zhandoutongji',
  {},
  panel(
    '战斗统计',
    { height: 836 },
    tabRow('tab_kind', TABS, { x: 26, y: 52 }),
    sideColumn('left', 126, share('blue')),
    sideColumn('right', 126, share('red')),
  ),
);
