/**
 * The pieces that pages are made of. Spread one into a node and give it the size it shall have:
 * `img('', { ...Kit.panel, width: 600, height: 720 })`. All stretch within their margins; those without keep their size.
 */

interface Piece {
  skin: string;
  width: number;
  height: number;
  /** top,right,bottom,left */
  sizeGrid: string;
}

const piece = (name: string, width: number, height: number, sizeGrid = ''): Piece => ({
  skin: `tongyong/${name}.png`,
  width,
  height,
  sizeGrid,
});
const all = (margin: number) => `${margin},${margin},${margin},${margin}`;
const sides = (margin: number) => `0,${margin},0,${margin}`;

export const Kit = {
  // Frames
  /** Pages and pop-ups. */
  panel: piece('panel', 160, 160, all(60)),
  /** Raised area in a panel. */
  sheet: piece('sheet', 64, 64, all(20)),
  /** List row. */
  row: piece('row', 80, 80, all(24)),
  /** List row of something finished or taken. */
  row_done: piece('row_done', 80, 80, all(24)),
  /** List row that stands out: the player's own, the next one. */
  row_on: piece('row_on', 80, 80, all(24)),
  /** Sunken area: scroll areas, cost lines. */
  field: piece('field', 48, 48, all(16)),
  /** Dark ground for texts on pictures. */
  glass: piece('glass', 64, 64, all(20)),
  /** The same as a bar with faded ends, for toasts and headings on pictures. */
  glass_line: piece('glass_line', 240, 48, sides(100)),
  /** Title plate; hangs over the upper edge of a panel. */
  plate: piece('plate', 260, 76, sides(80)),
  /** Reward, victory. */
  ribbon: piece('ribbon', 240, 72, sides(72)),
  ribbon_blue: piece('ribbon_blue', 240, 72, sides(72)),
  /** Speech; its tail is at the lower left. */
  bubble: piece('bubble', 120, 88, '22,24,44,70'),
  /** Name of a building or place. */
  sign: piece('sign', 120, 40, sides(16)),
  sign_locked: piece('sign_locked', 120, 40, sides(16)),
  /** Under a name in the colour of its quality. */
  name_plate: piece('name_plate', 64, 32, all(12)),
  /** Between two groups in a panel. */
  divider: piece('divider', 160, 12, sides(60)),
  /** Left and right of a heading; the right one is the left one mirrored. */
  heading_left: piece('heading_left', 100, 16, '0,20,0,60'),
  heading_right: piece('heading_right', 100, 16, '0,60,0,20'),

  // Buttons
  /** The one main action of a page. */
  btn_gold: piece('btn_gold', 180, 72, sides(36)),
  /** Go, equip, arrange. */
  btn_green: piece('btn_green', 180, 72, sides(36)),
  /** Paid, or cannot be undone. */
  btn_red: piece('btn_red', 180, 72, sides(36)),
  /** Cancel, second choice. */
  btn_wood: piece('btn_wood', 180, 72, sides(36)),
  /** Not possible now. */
  btn_off: piece('btn_off', 180, 72, sides(36)),
  // The same for rows, corners and tool lines
  btn_small_gold: piece('btn_small_gold', 96, 64, sides(24)),
  btn_small_green: piece('btn_small_green', 96, 64, sides(24)),
  btn_small_red: piece('btn_small_red', 96, 64, sides(24)),
  btn_small_wood: piece('btn_small_wood', 96, 64, sides(24)),
  btn_small_off: piece('btn_small_off', 96, 64, sides(24)),
  /** Start, fight. */
  btn_big: piece('btn_big', 240, 88, sides(40)),
  /** Tools on pictures. */
  btn_round: piece('btn_round', 64, 64),
  /** Upper right corner of a frame. */
  btn_close: piece('btn_close', 64, 64),
  btn_back: piece('btn_back', 64, 64),
  btn_help: piece('btn_help', 64, 64),
  btn_add: piece('btn_add', 40, 40),
  btn_minus: piece('btn_minus', 40, 40),
  arrow_left: piece('arrow_left', 64, 64),
  arrow_right: piece('arrow_right', 64, 64),
  /** Under activity pictures. */
  act_base: piece('act_base', 84, 84),

  // Tabs
  tab_on: piece('tab_on', 132, 64, sides(28)),
  tab_off: piece('tab_off', 132, 64, sides(28)),
  /** Under a picture of 56. */
  pictab_on: piece('pictab_on', 88, 92),
  pictab_off: piece('pictab_off', 88, 92),
  /** Camps 0 (all) to 6. */
  camp_0: piece('camp_0', 72, 72),
  camp_1: piece('camp_1', 72, 72),
  camp_2: piece('camp_2', 72, 72),
  camp_3: piece('camp_3', 72, 72),
  camp_4: piece('camp_4', 72, 72),
  camp_5: piece('camp_5', 72, 72),
  camp_6: piece('camp_6', 72, 72),
  /** Light around the chosen camp. */
  camp_on: piece('camp_on', 72, 72),

  // Cells
  /** Free place in a bag or for equipment. */
  cell_empty: piece('cell_empty', 100, 100, all(24)),
  /** Over a chosen cell, with a tick. */
  cell_chosen: piece('cell_chosen', 100, 100),
  /** Over a locked cell. */
  cell_locked: piece('cell_locked', 100, 100),
  /** Light around a cell that can be taken. */
  cell_light: piece('cell_light', 100, 100),
  /** Upper left corner of a shard's cell. */
  shard: piece('shard', 36, 36),

  // Marks
  dot: piece('dot', 28, 30),
  /** Small flag for any word. */
  tag: piece('tag', 40, 30, '0,12,0,6'),
  tag_new: piece('tag_new', 40, 30),
  tag_limited: piece('tag_limited', 58, 30),
  corner_limited: piece('corner_limited', 84, 84),
  corner_hot: piece('corner_hot', 84, 84),
  stamp_sold: piece('stamp_sold', 108, 64),
  stamp_got: piece('stamp_got', 108, 64),
  stamp_done: piece('stamp_done', 108, 64),
  tick: piece('tick', 48, 48),
  lock: piece('lock', 48, 48),
  star_on: piece('star_on', 32, 32),
  star_off: piece('star_off', 32, 32),
  /** Star 11 and up. */
  star_high: piece('star_high', 32, 32),
  /** Under the number of the VIP level. */
  vip: piece('vip', 82, 32, sides(16)),

  // Bars and inputs
  // As short as can be: a middle that is squeezed mixes with its neighbours in the atlas.
  bar_back: piece('bar_back', 32, 24, sides(12)),
  /** Experience, own health. */
  bar_green: piece('bar_green', 20, 17, sides(8)),
  /** Time, loading. */
  bar_gold: piece('bar_gold', 20, 17, sides(8)),
  /** Enemy health. */
  bar_red: piece('bar_red', 20, 17, sides(8)),
  /** Spirit. */
  bar_blue: piece('bar_blue', 20, 17, sides(8)),
  input: piece('input', 120, 64, all(20)),
  check_on: piece('check_on', 64, 64),
  check_off: piece('check_off', 64, 64),
  radio_on: piece('radio_on', 64, 64),
  radio_off: piece('radio_off', 64, 64),
  slider_knob: piece('slider_knob', 52, 52),
  scroll_back: piece('scroll_back', 12, 60, '8,0,8,0'),
  scroll_knob: piece('scroll_knob', 12, 60, '8,0,8,0'),

  // Chests and currencies
  chest_closed: piece('chest_closed', 120, 120),
  chest_ready: piece('chest_ready', 120, 120),
  chest_open: piece('chest_open', 120, 120),
  cur_gold: piece('cur_gold', 48, 48),
  cur_gem: piece('cur_gem', 48, 48),
  cur_exp: piece('cur_exp', 48, 48),

  // Standing bars
  /** Its golden edge stays as it is, however far the wood hangs down. */
  top_board: piece('top_board', 64, 100, '0,16,10,16'),
  /** Under the player's head. */
  head_frame: piece('head_frame', 102, 102),
  /** Under the level, on the lower edge of a head. */
  head_level: piece('head_level', 68, 30),
  /** Under the battle power. */
  power_back: piece('power_back', 158, 36, sides(20)),
  /** Back of a currency. */
  purse: piece('purse', 144, 40, '0,20,0,34'),
  menu_board: piece('menu_board', 64, 132, sides(16)),
  /** Between two buttons of the menu. */
  menu_line: piece('menu_line', 4, 76),
} as const satisfies Record<string, Piece>;

export type KitName = keyof typeof Kit;
