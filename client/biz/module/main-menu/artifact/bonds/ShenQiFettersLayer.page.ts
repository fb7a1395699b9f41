/*
 * Lays out the dialog of the artifact bonds: the star chart takes the upper part, and a framed
 * panel below it holds the name of the chosen artifact and the list of its tiers. The cells are
 * templates only; texts, colours and visibility are set by the view class whenever a row is
 * rendered.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnClose, btnHelp, btnSmallGold, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { frame } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { roundFrame, starChart } from './starChart';

/**
 * No y is given, since the height of a line depends on how many bonuses the tier has; the view
 * sets it with each row.
 */
const BONUS = { ...Words.note, x: 22 };

/**
 * Two of these stand side by side in a row: 2 × 100 and the space of 10 make 210, within the
 * list's width of 220.
 */
const member = () =>
  cell(
    { width: 100, height: 100 },
    roundFrame('img_member', { x: 10, y: 2 }),
    img('img_star', { centerX: 0, y: 72, scaleX: 0.75, scaleY: 0.75 }),
  );

const tier = () =>
  listRow(
    108,
    lab('lab_title', { ...Words.head, fontSize: 24, x: 22, y: 10 }),
    lab('lab_bonus1', BONUS),
    lab('lab_bonus2', BONUS),
    list('list_member', { x: 180, y: 4, width: 220, height: 100, spaceX: 10, repeatX: 2 }, member()),
    btnSmallGold('btn_active', '激活', { x: 410, y: 22, width: 120 }),
    img('img_done', { ...Kit.tick, x: 446, y: 30 }),
  );

export const UI_shenqipu = DialogPage(
  'view/shenqi2/UI_shenqipu',
  {},
  box(
    '',
    { width: 640, height: 1136 },
    img('', { skin: 'res/ui/shenqipu_bg.jpg', y: -72, width: 640, height: 1280 }),
    starChart(),
    btnHelp('btn_info', { x: 14, y: 116 }),
    btnClose({ right: 14, top: 116 }),
    frame(
      '',
      { x: 20, y: 686, height: 330 },
      lab('lab_name', { ...Words.head, fontSize: 28, x: 50, y: 30 }),
      btnSmallWood('btn_look', '属性总览', { x: 414, y: 14, width: 144 }),
      list('list_tier', { x: 26, y: 78, width: 548, height: 228, repeatX: 1 }, tier()),
    ),
  ),
);
