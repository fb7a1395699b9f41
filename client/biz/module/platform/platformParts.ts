/*
 * Holds the pieces that the platform's page and its pop-ups are built from, so that they share
 * sizes, names and colours. Most are small functions that return page elements for the caller to
 * place, and the names they give are the ones the layers look up later.
 */
import type { Node } from '../../../engine/nodes/node';
import { box, img, lab } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import { btnGold, btnWood } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { popup } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { UISkin } from '../../../ui/tables/UISkin';

/**
 * Used for the list's columns and for the scroll position; the two must agree.
 */
export const SLOTS_IN_ROW = 5;

export const platformPicture = (name: string) => `xiantaiwudao/${name}.png`;

/** A pop-up that lets taps pass beside its frame. */
export const board = <const K extends readonly AnyEl[]>(title: string, width: number, height: number, ...kids: K) =>
  box('', { width, height }, popup(title, { width, height }, ...kids));

/**
 * The fixed tuple keeps both names in the type, so a page that spreads it in gets `btn_no` and
 * `btn_ok` as typed fields.
 */
export const okOrCancel = () =>
  [
    btnWood('btn_no', '取消', { centerX: -115, bottom: 34 }),
    btnGold('btn_ok', '确定', { centerX: 115, bottom: 34 }),
  ] as const;

/** Three costs, each about the x that `showLevelCosts` gives it. Their red and green need a light ground. */
export const costRow = (props: Props<Node>) =>
  box(
    'box_costs',
    props,
    ...[0, 1, 2].map(() =>
      box(
        '',
        { width: 180, height: 84, anchorX: 0.5 },
        img('', { name: 'img_cost', width: 54, height: 54, centerX: 0 }),
        lab('', { ...Words.body, fontSize: 20, name: 'lab_cost', centerX: 0, y: 56 }),
      ),
    ),
  );

export const LEVEL = { ...Words.power, fontSize: 32, color: '#ffffff' };
/**
 * Builds on `LEVEL`, so a lent level differs from a hero's own in colour and outline but not in
 * size.
 */
export const LENT_LEVEL = { ...LEVEL, color: UISkin.HERO_LEVEL_PLATFORM, strokeColor: '#0c3050' };

export const arrow = (y: number) => img('', { skin: 'tongyong/img_jiantou.png', width: 51, height: 36, centerX: 0, y });

/**
 * `middle` is the centre, not the left edge: half of 112 is taken off, so a middle of 200 gives x
 * 144.
 */
export const heroAt = <const N extends string>(name: N, middle: number, y: number) =>
  itemGrid({ size: 112, x: middle - 56, y }, name);
