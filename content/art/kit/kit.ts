/** How each piece of the kit is drawn. Names, sizes and margins stand where the pages take them from. */
import { Kit, type KitName } from '../../../client/ui/tables/Kit';
import { glow } from '../../draw/glow';
import { circle, place } from '../../draw/shape';
import { coins } from '../common/coins';
import { headFrame, headLevel, menuBoard, menuLine, powerBack, purse, topBoard, vipPlate } from '../common/standing';
import type { Entry, Picture } from '../picture';
import { barBack, barColours, barFill, checkBox, input, radio, scrollBack, scrollKnob, sliderKnob } from './bars';
import {
  addButton,
  arrow,
  backButton,
  button,
  buttonColours,
  closeButton,
  helpButton,
  minusButton,
  roundButton,
} from './buttons';
import { cellLight, chosenCell, emptyCell, lockedCell } from './cells';
import { chest } from './chest';
import { campEmblem } from './emblem';
import {
  bubble,
  divider,
  field,
  glass,
  glassLine,
  headingLine,
  namePlate,
  panel,
  plate,
  ribbon,
  row,
  sheet,
  sign,
} from './frames';
import { cornerRibbon, padlock, redDot, shard, stamp, star, starColours, tag, tick } from './marks';
import { pictureTab, tab } from './tabs';

/** Askew as it is, it would reach over the edge of its piece. */
const kitStamp = (word: string, colour?: string) => place(8, 5.5, stamp(word, colour), 0.88);

/**
 * The Record type makes the type check refuse a name of the Kit table without a drawing, or a
 * drawing without a name. Functions named directly are called with width and height only, so any
 * further parameter, such as the pointer of bubble, keeps its default.
 */
const drawings: Record<KitName, (width: number, height: number) => string> = {
  panel,
  sheet,
  row,
  // Only the ground and the metal tips change between the rows, so one can replace another without
  // a shift.
  row_done: (w, h) => row(w, h, '#ead9b4', '#b89a68'),
  row_on: (w, h) => row(w, h, '#ffe9a8', '#d8402e'),
  field,
  glass: (w, h) => glass(w, h, 16),
  glass_line: glassLine,
  plate,
  // The height is dropped, since the second parameter of ribbon is a colour.
  ribbon: (w) => ribbon(w),
  ribbon_blue: (w) => ribbon(w, '#2f6fb0'),
  bubble,
  sign: (w) => sign(w),
  // A blank and not an empty string, which would give the red plate of the piece above.
  sign_locked: (w) => sign(w, '', ' '),
  name_plate: namePlate,
  divider,
  heading_left: headingLine,
  // Placed at w first, because the mirrored line runs to the left from its origin.
  heading_right: (w) => place(w, 0, headingLine(w), -1),

  btn_gold: (w, h) => button(w, h, buttonColours.gold),
  btn_green: (w, h) => button(w, h, buttonColours.green),
  btn_red: (w, h) => button(w, h, buttonColours.red),
  btn_wood: (w, h) => button(w, h, buttonColours.wood),
  btn_off: (w, h) => button(w, h, buttonColours.off),
  // Small buttons share the drawing of the large ones; only the size that comes from Kit differs.
  btn_small_gold: (w, h) => button(w, h, buttonColours.gold),
  btn_small_green: (w, h) => button(w, h, buttonColours.green),
  btn_small_red: (w, h) => button(w, h, buttonColours.red),
  btn_small_wood: (w, h) => button(w, h, buttonColours.wood),
  btn_small_off: (w, h) => button(w, h, buttonColours.off),
  btn_big: (w, h) => button(w, h, buttonColours.gold),
  btn_round: (w) => roundButton(w, '#2f6f8c'),
  btn_close: closeButton,
  btn_back: backButton,
  btn_help: helpButton,
  btn_add: addButton,
  btn_minus: minusButton,
  arrow_left: () => arrow(1),
  arrow_right: () => arrow(-1),
  act_base: () => place(6, 5, roundButton(72, '#2f6f8c')),

  tab_on: (w) => tab(w, true),
  tab_off: (w) => tab(w, false),
  pictab_on: () => pictureTab(true),
  pictab_off: () => pictureTab(false),
  // From 4 to 68, so the centre falls on 36, the centre of camp_on. The circle there has a radius
  // of 36 and reaches 4 beyond the emblem's 32.
  camp_0: () => campEmblem(0, 4, 4, 64),
  camp_1: () => campEmblem(1, 4, 4, 64),
  camp_2: () => campEmblem(2, 4, 4, 64),
  camp_3: () => campEmblem(3, 4, 4, 64),
  camp_4: () => campEmblem(4, 4, 4, 64),
  camp_5: () => campEmblem(5, 4, 4, 64),
  camp_6: () => campEmblem(6, 4, 4, 64),
  // Light alone would be lost on parchment.
  camp_on: () => glow(36, 36, 50, '#ffb02a', 1) + circle(36, 36, 36, { fill: '#ffe27a', stroke: '#c5301f', width: 4 }),

  cell_empty: emptyCell,
  cell_chosen: chosenCell,
  cell_locked: lockedCell,
  cell_light: cellLight,
  shard,

  dot: redDot,
  // A flag without a word: undefined keeps the default red, and 38 replaces the width that would
  // otherwise be measured from the word.
  tag: () => tag('', undefined, 38),
  tag_new: () => tag('新'),
  tag_limited: () => tag('限时'),
  corner_limited: () => cornerRibbon('限时', '#d8342a'),
  corner_hot: () => cornerRibbon('热卖', '#e0881c'),
  stamp_sold: () => kitStamp('售罄'),
  stamp_got: () => kitStamp('已领'),
  stamp_done: () => kitStamp('完成', '#2f7d1f'),
  tick,
  // The padlock is drawn on 100 x 100 and comes down to 48 here.
  lock: () => place(0, 0, padlock(), 0.48),
  // The three stars differ in colour alone and share centre and radius, so a star can change its
  // state in place.
  star_on: () => star(16, 17, 14),
  star_off: () => star(16, 17, 14, starColours.off),
  star_high: () => star(16, 17, 14, starColours.high),
  vip: vipPlate,

  bar_back: barBack,
  bar_green: (w, h) => barFill(w, h, barColours.green),
  bar_gold: (w, h) => barFill(w, h, barColours.gold),
  bar_red: (w, h) => barFill(w, h, barColours.red),
  bar_blue: (w, h) => barFill(w, h, barColours.blue),
  input,
  check_on: () => checkBox(true),
  check_off: () => checkBox(false),
  radio_on: () => radio(true),
  radio_off: () => radio(false),
  slider_knob: sliderKnob,
  scroll_back: scrollBack,
  scroll_knob: scrollKnob,

  // At 1.12 the chest's 100 x 100 become 112, lying from 4 to 116. All three states use the same
  // place and size, or the chest would jump when it opens.
  chest_closed: () => place(4, 4, chest('closed'), 1.12),
  chest_ready: () => place(4, 4, chest('ready'), 1.12),
  chest_open: () => place(4, 4, chest('open'), 1.12),
  cur_gold: () => place(0, 0, coins.gold(), 0.48),
  cur_gem: () => place(0, 0, coins.gem(), 0.48),
  cur_exp: () => place(0, 0, coins.exp(), 0.48),

  top_board: topBoard,
  head_frame: headFrame,
  head_level: headLevel,
  power_back: powerBack,
  purse,
  menu_board: menuBoard,
  menu_line: menuLine,
};

/** Points that light reaches beyond the piece. */
const glowing: Partial<Record<KitName, number>> = {
  pictab_on: 14,
  camp_on: 14,
  cell_light: 8,
  chest_ready: 14,
  chest_open: 8,
};

/**
 * Object.entries gives the names as plain strings, hence the casts back to KitName.
 */
const kitPictures: readonly Picture[] = Object.entries(drawings).map(([name, draw]) => {
  // Address and size come from Kit, so a new size there reaches the drawing without a change here,
  // except where the drawing ignores it, as the stars and chests do. A piece counts as stretched
  // as soon as its sizeGrid is not empty.
  const { skin, width, height, sizeGrid } = Kit[name as KitName];
  return {
    address: skin,
    width,
    height,
    stretched: sizeGrid !== '',
    glow: glowing[name as KitName],
    // Nothing is drawn while the list is built, only when draw is called.
    draw: () => draw(width, height),
  };
});

export const entries: Entry[] = [{ atlas: 'res/atlas/tongyong.atlas', pictures: kitPictures }];
