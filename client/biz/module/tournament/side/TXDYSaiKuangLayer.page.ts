/*
 * Lays out the standings dialog: a ribbon with the group between two arrows, the list of members
 * below it, and at the bottom one line on the player's own group and one on the time. `memberRow`
 * combines the shared rank plate and head with labels of its own, whose names the view class
 * relies on when it draws a row.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { arrowLeft, arrowRight } from '../../../../ui/parts/controls/buttons';
import { headCell } from '../../../../ui/parts/heroes/heroes';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { rankPlate } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * `lab_server` and `lab_power` stand on the same line, at x 192 and 262, which leaves 70 for the
 * server's text.
 */
const memberRow = () =>
  listRow(
    100,
    rankPlate({ x: 4, y: 20 }),
    headCell({ size: 74, x: 104, y: 9 }),
    lab('lab_nickname', { ...Words.head, fontSize: 24, x: 192, y: 18 }),
    lab('lab_server', { ...Words.note, x: 192, y: 58 }),
    lab('lab_power', { ...Words.note, x: 262, y: 58 }),
    lab('lab_score', { ...Words.score, right: 24, centerY: 0 }),
  );

export const UI_txdy_saikuang = DialogPage(
  'view/tianxiadiyi/UI_txdy_saikuang',
  {},
  panel(
    UIText.TEXT_TXDY_SAIKUANG_INFO1,
    { height: 850 },
    arrowLeft('btn_left', { x: 110, y: 52 }),
    img('', { ...Kit.ribbon, centerX: 0, y: 50 }, lab('lab_group', { ...Words.button, centerX: 0, centerY: -6 })),
    arrowRight('btn_right', { x: 426, y: 52 }),
    list('list_members', { x: 26, y: 128, width: 548, height: 620, repeatX: 1 }, memberRow()),
    lab('lab_own', { ...Words.body, centerX: 0, y: 760 }),
    lab('lab_time', { ...Words.note, centerX: 0, y: 792 }),
  ),
);
