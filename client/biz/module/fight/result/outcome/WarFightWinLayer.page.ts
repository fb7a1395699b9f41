/*
 * Lays out the dialog of a won campaign battle: a background that catches stray taps, and over it
 * the shared board with the crest, the head, the experience bar, the rewards and the buttons. The
 * view that extends it fills and wires these elements by the names given here.
 */
import { DialogPage } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnGold, btnWood } from '../../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../../ui/parts/heroes/heroes';
import { background, band, board, buttonAt, light, rewards, statisticsButton, victoryCrest } from './outcomeParts';

export const UI_zhengzhanshengli = DialogPage(
  'view/zhandou/UI_zhengzhanshengli',
  {},
  background(),
  board(
    light(),
    band('win'),
    victoryCrest(),
    headCell({ x: 70, y: 326 }),
    progressBar('prg_exp', { width: 316, height: 28, x: 174, y: 358 }, barText('lab_exp')),
    rewards(456),
    statisticsButton(340),
    btnWood('btn_back', '返回', buttonAt(200)),
    btnGold('btn_next', '下一关', buttonAt(440)),
  ),
);
