import type { Tabs } from '../../../engine/controls/tabs';
import type { Node } from '../../../engine/nodes/node';
import { box, btn, img, lab, tab, tabs } from '../../../engine/pages/elements';
import { type Props, ref } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';
import { redDot } from '../controls/marks';
import { pressable } from '../controls/pressable';
import { Words } from '../Words';

const GAP = 4;
const WOODEN = '#f7e2bd';
const CHOSEN = '#8a2a14';
/** Of a tab's word: another tab's, the chosen one's. For views that draw their tabs in a list. */
export const TabColors = [WOODEN, CHOSEN] as const;

/**
 * Tabs with words that fill the width of their row and stand on the sheet below: `list.y = tabs.y + 62`. The view reads
 * `selectedIndex`, hears "change", and finds "img_red" in `tab(index)`.
 */
export const tabRow = <const N extends string>(name: N, words: readonly string[], props: Props<Tabs> = {}) => {
  const { width = 548 } = props;
  const each = (width - (words.length - 1) * GAP) / words.length;
  const look = { ...Kit.tab_off, selectedSkin: Kit.tab_on.skin, width: each };
  return tabs(
    name,
    { space: GAP, height: 64, ...props, width },
    ...words.map((label) =>
      tab(
        '',
        { ...look, labelSize: Words.head.fontSize, label, labelColors: `${WOODEN},${CHOSEN}` },
        redDot({ right: 0, top: -4 }),
      ),
    ),
  );
};

/** The same with pictures of 56: `[['tongyong/x.png', '首充'], …]`. */
export const pictureTabs = <const N extends string>(
  name: N,
  pictures: readonly (readonly [skin: string, word: string])[],
  props: Props<Tabs> = {},
) =>
  tabs(
    name,
    { space: 8, height: 92, ...props },
    ...pictures.map(([skin, word]) =>
      tab(
        '',
        { ...Kit.pictab_off, selectedSkin: Kit.pictab_on.skin },
        img('', { skin, name: 'img_icon', x: 16, y: 8, width: 56, height: 56 }),
        lab('', { ...Words.art, name: 'lab_text', text: word, centerX: 0, y: 62 }),
        redDot({ right: -4, top: -4 }),
      ),
    ),
  );

interface NumberedTabs {
  count: number;
  /** Of one tab. */
  width?: number;
  fontSize?: number;
  labels?: string;
  buttons?: string;
}

/**
 * Tabs for `generalFunc.SetGameTab`, which writes their texts, marks one and closes the gaps of those that are hidden:
 * `lab_tab1`, `btn_tab1` and so on, about the middle of `x`.
 */
export const numberedTabs = <const N extends string>(
  name: N,
  { count, width = 132, fontSize = Words.head.fontSize, labels = 'lab_tab', buttons = 'btn_tab' }: NumberedTabs,
  { x = 300, ...props }: Props<Node> = {},
) => {
  const places = Array.from({ length: count }, (_, index) => (index + 1 - count / 2) * width);
  return box(
    name,
    { ...props, x: x - width / 2, height: 64 },
    ...places.map((place, index) =>
      btn(
        '',
        { ...Kit.tab_off, skin: UISkin.TAB_SKIN[0], name: `${buttons}${index + 1}`, width, anchorX: 0.5, x: place },
        redDot({ right: 0, top: -4 }),
      ),
    ),
    ...places.map((place, index) =>
      lab('', {
        ...Words.head,
        fontSize,
        name: `${labels}${index + 1}`,
        x: place - width / 2 + 8,
        width: width - 16,
        height: 72,
        align: 'center',
        valign: 'middle',
      }),
    ),
  );
};

const CAMP = 72;
const CAMP_BUTTONS = ['all', 'wei', 'shu', 'wu', 'qun', 'shen', 'mo'] as const;
/** Where `RaceBtnsCtrl` has the middle of six buttons of this size. */
const MIDDLE = 23.5;

/**
 * A round button for all camps and one for each that is open, in the middle of the row. `wireCamps` tells the view which
 * one was chosen.
 */
export const campTabs = <const N extends string = 'box_camp'>(
  { width = 548, ...props }: Props<Node> = {},
  name: N = 'box_camp' as N,
) =>
  box(
    '',
    { height: CAMP, ...props, width },
    box(
      name,
      { x: width / 2 - MIDDLE, scripts: [['biz/common/component/RaceBtnsCtrl', { parentNode: ref(name) }]] },
      ...CAMP_BUTTONS.map((camp, index) =>
        box(
          '',
          pressable({ name: `btn_${camp}`, width: CAMP, height: CAMP }),
          img('', { ...Kit.camp_on, name: 'img_select', visible: false }),
          img('', Kit[`camp_${index as 0}`]),
          redDot({ right: -2, top: 0 }),
        ),
      ),
    ),
  );
