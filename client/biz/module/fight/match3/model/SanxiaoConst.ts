import { Position } from '../../../../../../protocol/enums/fight';
import type { Values } from '../../../../../../protocol/enums/values';
import { onReset } from '../../../../../engine/base/reset';
import type { Point } from '../../../../../engine/nodes/node';

export const CELL_TYPE = {
  TYPE_NONE: 0,
  TYPE_土: 1,
  TYPE_金: 2,
  TYPE_木: 3,
  TYPE_火: 4,
  TYPE_水: 5,
  TYPE_八卦: 6,
} as const;
export type CellType = Values<typeof CELL_TYPE>;

export const CELL_STATUS = {
  STATUS_NONE: 0,
  STATUS_CLICK: 1,
  /** Striped: it blasts its column, or its row. */
  STATUS_VERTICAL: 2,
  STATUS_HORIZONTAL: 3,
  /** The rainbow: it blasts every cell of one element. */
  STATUS_SAME: 4,
  STATUS_CROSS: 5,
} as const;
export type CellStatus = Values<typeof CELL_STATUS>;

/** The plain ones, which make lines and anger. */
export const ELEMENTS = [1, 2, 3, 4, 5] as const;
export type Element = (typeof ELEMENTS)[number];

/** The hero whom each element charges. */
export const SLOT_OF = {
  [CELL_TYPE.TYPE_土]: Position.FUL,
  [CELL_TYPE.TYPE_金]: Position.FML,
  [CELL_TYPE.TYPE_木]: Position.FDL,
  [CELL_TYPE.TYPE_火]: Position.BUL,
  [CELL_TYPE.TYPE_水]: Position.BDL,
  [CELL_TYPE.TYPE_八卦]: Position.BML,
} as const;

export const SanxiaoConst = {
  START_X: 40,
  START_Y: 3,
  SPACE_X: 0,
  SPACE_Y: -3.5,
  CELL_WIDTH: 80,
  CELL_HEIGHT: 80,
  GRID_WIDTH: 7,
  GRID_HEIGHT: 6,
  /** In ms, at both speeds of the fight. */
  ANITIME: { TOUCH_MOVE: 100, DIE: 100, BOMB_DELAY: 100, BOMB_SAME_DELAY: 300, DIE_SHAKE: 200 } as const,
  CELL_BASENUM: ELEMENTS.length,
  CELL_TYPE,
  CELL_STATUS,

  /** The board of the tutorial, column by column, and the first cells that fall into it. */
  guideArray: [
    [1, 2, 3, 1, 5, 1],
    [5, 1, 1, 2, 1, 1],
    [1, 2, 1, 1, 2, 2],
    [4, 1, 5, 4, 5, 1],
    [1, 1, 4, 1, 5, 2],
    [1, 2, 5, 1, 1, 3],
    [2, 1, 1, 2, 3, 4],
  ] as const,
  gudieRandom: [1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 3, 5, 3, 2, 5, 3, 4, 2, 5, 3, 4, 2] as const,
  /** How many of them have fallen, on whichever board. */
  guideCount: 0,

  CELL_PATHS: [
    '',
    'tongyong/img_sanxiao_tu.png',
    'tongyong/img_sanxiao_jin.png',
    'tongyong/img_sanxiao_mu.png',
    'tongyong/img_sanxiao_huo.png',
    'tongyong/img_sanxiao_shui.png',
    'tongyong/img_sanxiao_bagua.png',
  ] as const,
  /** Of striped cells. */
  CELL_PATHS_1: [
    '',
    'tongyong/img_sanxiao_tu1.png',
    'tongyong/img_sanxiao_jin1.png',
    'tongyong/img_sanxiao_mu1.png',
    'tongyong/img_sanxiao_huo1.png',
    'tongyong/img_sanxiao_shui1.png',
  ] as const,

  /** The centre of a cell in the board view. Rows above the board are negative. */
  getPositionByPos(column: number | undefined, row: number): Point {
    if (column === undefined) return { x: -1, y: -1 };
    const { START_X, START_Y, SPACE_X, SPACE_Y, CELL_WIDTH, CELL_HEIGHT } = SanxiaoConst;
    return {
      x: column * (CELL_WIDTH + SPACE_X) + CELL_WIDTH / 2 + START_X,
      y: row * (CELL_HEIGHT + SPACE_Y) + CELL_HEIGHT / 2 + START_Y,
    };
  },
  /** The element of a hero's slot, on either side. */
  getCellTypeByPos(slot: number): CellType {
    const left = slot >= Position.FUR ? slot - Position.FUR + Position.FUL : slot;
    return [...ELEMENTS, CELL_TYPE.TYPE_八卦].find((type) => SLOT_OF[type] === left) ?? CELL_TYPE.TYPE_NONE;
  },
};
onReset(() => {
  SanxiaoConst.guideCount = 0;
});
