/*
 * Lays out the frame of the tournament: the open tab's page goes into `box_page`, and the beam,
 * tabs and tool buttons come after it and so lie above it.
 */
import { UIText } from '../../../core/text/UIText';
import { box, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose, btnHelp, btnRound } from '../../../ui/parts/controls/buttons';
import { hallBeam } from '../../../ui/parts/layout/hallBeam';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { Words } from '../../../ui/parts/Words';
import { SCREEN } from './scene';

const TOOLS_Y = 192;

/**
 * The view shows or hides the box, so that button and word go together. The status and bet tools
 * share x 490, as one belongs to the group stage and the other to the knockout.
 */
const tool = <const N extends string>(name: N, text: string, x: number) => {
  const button = btnRound(`btn_${name}`, `txdy/${name}.png`, { x, y: TOOLS_Y });
  const word = lab('', { ...Words.art, text, x: x - 8, y: TOOLS_Y + 52, width: 80, align: 'center' });
  return box(`box_${name}`, {}, button, word);
};

export const UI_txdy = DialogPage(
  'view/tianxiadiyi/UI_txdy',
  {},
  box(
    '',
    SCREEN,
    // Nothing of the hub beneath takes a tap.
    box('', { ...SCREEN, mouseThrough: false, mouseEnabled: true }),
    box('box_page', SCREEN),
    ...hallBeam(224),
    tabRow('tab_page', UIText.TEXT_TXDY_MAIN_INFO1, { x: 46, y: 110 }),
    btnHelp('btn_info', { x: 12, y: TOOLS_Y }),
    tool('reward', UIText.TEXT_TIANTI_REWARD_LAB_2, 86),
    tool('log', '记录', 416),
    tool('status', '赛况', 490),
    tool('bet', UIText.TEXT_TXDY_JINGCAI_INFO1, 490),
    btnClose({ right: 12, top: TOOLS_Y }),
  ),
);
