/*
 * Lays out the dialog of a fetter: a row of hero cards, two groups of level lines one above the
 * other, and a strip for the sum of what is won. The nodes here hold names and places but no data;
 * the view class built on the page fills them by name, so a renamed node must be renamed there
 * too.
 */
import { box, img, lab } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { btnHelp, btnSmallGold } from '../../../../../../ui/parts/controls/buttons';
import { headScene, panelNamed } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { collectionCard } from '../../components/collectionCard';

/**
 * A group's list is six lines high, 6 * 34 = 204; set at 38 it ends at 242, inside the box of 250.
 */
const LINE = 34;

/** A group has one button at most, so that may be higher than its line. */
const levelLine = () =>
  cell(
    { width: 520, height: LINE },
    lab('lab_level', { ...Words.body, x: 38, centerY: 0 }),
    img('img_active', { ...Kit.tick, width: 28, height: 28, x: 2, centerY: 0 }),
    img('img_waiting', { ...Kit.star_off, width: 24, height: 24, x: 4, centerY: 0 }),
    btnSmallGold('btn_activate', '激活', { x: 420, y: -14 }),
  );

/**
 * `const N` keeps the number a literal, so that `list_group1` and `list_group2` stay exact names
 * in the page's type.
 */
const group = <const N extends 1 | 2>(number: N, y: number) =>
  box(
    `box_group${number}`,
    { x: 26, y, width: 548, height: 250 },
    img('', { ...Kit.sheet, y: 16, width: 548, height: 234 }),
    img(
      '',
      { ...Kit.sign, width: 200, centerX: 0, y: -4 },
      lab(`lab_group${number}`, { ...Words.art, fontSize: 22, centerX: 0, centerY: 0 }),
    ),
    list(`list_group${number}`, { x: 14, y: 38, width: 520, height: 6 * LINE }, levelLine()),
  );

export const UI_jiban = DialogPage(
  'view/yingxiong/UI_jiban',
  {},
  panelNamed(
    'lab_title',
    340,
    { height: 850 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    headScene('bonds'),
    list(
      'list_hero',
      { x: 70, y: 66, width: 574, height: 220, scaleX: 0.8, scaleY: 0.8, repeatX: 4, spaceX: 10 },
      collectionCard(),
    ),
    group(1, 264),
    group(2, 518),
    img(
      '',
      { ...Kit.field, x: 40, y: 774, width: 520, height: 46 },
      lab('lab_bonus', { ...Words.body, centerX: 0, centerY: 0 }),
    ),
  ),
);
