/*
 * Lays out the formation screen for a stage: the common formation board with life bars, an anger
 * bar and two challenge buttons.
 */
import { lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { barText, progressBar } from '../../../../../ui/parts/controls/bars';
import { btnGold, btnGreen } from '../../../../../ui/parts/controls/buttons';
import { lifeBar } from '../../../../../ui/parts/heroes/lifeBar';
import { Words } from '../../../../../ui/parts/Words';
import { formationBoard } from '../../../fight/formation/board/boardPart';

const BUTTON = { y: 918, width: 210 };

/**
 * The life bars go into each slot and each hero cell, where the layer's drawSlot and drawCell fill
 * them. The anger bar starts hidden and appears only when the run has an artifact with a config
 * row.
 */
export const UI_ggzj_buzhen = DialogPage(
  'view/fuben/guoguanzhanjiang/UI_ggzj_buzhen',
  {},
  formationBoard(
    { slot: [lifeBar({ x: 34, y: 153, width: 146, scale: 0.4 })], cell: [lifeBar({ x: 14, y: 68, width: 78 })] },
    lab('', { ...Words.banner, fontSize: 34, stroke: 7, text: '仙境闯关布阵', right: 12, y: 572 }),
    progressBar('pro_angry', { fill: 'blue', x: 494, y: 348, width: 120, visible: false }, barText('lab_angry')),
    btnGreen('btn_fast', '快速挑战', { ...BUTTON, x: 62 }),
    btnGold('btn_fight', '挑战', { ...BUTTON, x: 368 }),
  ),
);
