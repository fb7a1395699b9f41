/*
 * Lays out the victory dialog that many modes share. Both main buttons have no caption here, and
 * the second starts hidden: the view names them and decides by mode whether the second appears.
 */
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold, btnGreen } from '../../../../../ui/parts/controls/buttons';
import {
  background,
  band,
  board,
  buttonAt,
  light,
  rewards,
  spoils,
  statisticsButton,
  subtitle,
  victoryCrest,
} from './outcomeParts';

export const UI_shengli = DialogPage(
  'view/zhandou/UI_shengli',
  {},
  background(),
  board(
    light(),
    band('win'),
    spoils(),
    victoryCrest(),
    subtitle('战斗胜利'),
    rewards(414),
    statisticsButton(),
    btnGreen('btn_go', '', { ...buttonAt(200), visible: false }),
    btnGold('btn_ok', '', buttonAt(320)),
  ),
);
