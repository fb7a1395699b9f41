/*
 * Checks the match-3 rules on boards written out as text and in seeded random games. The helper
 * swap lays a board, taps two places and gives back the model with what the second tap returned:
 * the changed cells with their timed commands, and the effects. The tables compare times, special
 * cells and crush counts, and the long games test the board as a whole. Cells are read by column
 * first, then by row.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { Position } from '../../../../../../protocol/enums/fight';
import { GameData } from '../../../../../core/state/GameData';
import { resetAll } from '../../../../../engine/base/reset';
import { checkPoint } from './runs';
import { CELL_STATUS, SanxiaoConst } from './SanxiaoConst';
import { SanxiaoModel } from './SanxiaoModel';
import { findSwap, lay, seeded } from './testBoard';

const { STATUS_HORIZONTAL, STATUS_VERTICAL, STATUS_SAME } = CELL_STATUS;
type Swap = [fromX: number, fromY: number, toX: number, toY: number];

/**
 * The first tap on a new model only selects, so the second must be a neighbour or nothing swaps.
 * The fixed seed makes the refills the same on each run.
 */
function swap(rows: string[], [fromX, fromY, x, y]: Swap) {
  const model = new SanxiaoModel(seeded(1));
  lay(model, rows);
  model.selectCell({ x: fromX, y: fromY });
  const [changed, effects] = model.selectCell({ x, y });
  return { model, changed, effects };
}
const typesOf = (model: SanxiaoModel) => model.cells.map((column) => column.map((cell) => cell!.type));

// The tutorial flag is shared by all models, and both init and the refills read it, so leaving it
// on would change the boards of later tests.
afterEach(() => {
  GameData.teachSanXiao = false;
  resetAll();
});

describe('taps', () => {
  it('swap only with the neighbour of the cell that was tapped last', () => {
    const model = new SanxiaoModel(seeded(1));
    lay(model, []);
    // (2, 0) is two steps from (0, 0), (3, 1) is a diagonal step from there, and the second tap on
    // (3, 1) is no step at all, so each only moves the selection.
    for (const [x, y] of [
      [0, 0],
      [2, 0],
      [3, 1],
      [3, 1],
    ] as const)
      expect(model.selectCell({ x, y })).toEqual([[], []]);
    expect(model.selectCell({ x: 3, y: 2 })[0]).toHaveLength(2);
    // The swap has cleared the selection, so this neighbour is only selected.
    expect(model.selectCell({ x: 3, y: 3 })).toEqual([[], []]);
  });

  it.for<[string, string[]]>([
    ['plain cells without a line', ['1 2']],
    ['striped cells of two elements', ['1- 2|']],
  ])('send %s there and back', ([, rows]) => {
    const { model, changed, effects } = swap(rows, [0, 0, 1, 0]);
    expect([model.cells[0]![0], model.cells[1]![0]]).toMatchObject([
      { type: 1, posX: 0 },
      { type: 2, posX: 1 },
    ]);
    // Columns lie 80 apart: the cell leaves for 160 at once and is sent back to 80 at 100 ms.
    expect(changed[0]!.cmd).toMatchObject([
      { runtime: 0, props: { x: 160, y: 43 } },
      { runtime: 100, props: { x: 80, y: 43 } },
    ]);
    expect(effects).toEqual([]);
  });
});

describe('a swap', () => {
  it('moves in 100 ms, crushes then, and lets the column fall at 300', () => {
    const { changed, effects } = swap(['. . . 2', '1 1 2 1'], [3, 1, 2, 1]);
    expect(changed[0]!.cmd).toMatchObject([
      { action: 'moveTo', runtime: 0 },
      { action: 'toDie', runtime: 100 },
    ]);
    expect(effects.slice(0, 3).map(({ playTime }) => playTime)).toEqual([100, 100, 100]);
    // The first changed cell of the column is the crushed one. After it, the cell of row 0 falls
    // to row 1, and a new one that starts at row -1, above the board, takes row 0.
    const inFirstColumn = changed.filter(({ posX }) => posX === 0).slice(1, 3);
    expect(inFirstColumn.map(({ initY, cmd }) => [initY, cmd[0]])).toMatchObject([
      [0, { runtime: 300, props: { y: 119.5 } }],
      [-1, { runtime: 300, props: { y: 43 } }],
    ]);
  });

  it.for<[string, string[], Swap, object]>([
    ['four across', ['1 1 2 1', '. . 1'], [2, 1, 2, 0], { type: 1, status: STATUS_HORIZONTAL }],
    ['four down', ['1', '1', '2 1', '1'], [1, 2, 0, 2], { type: 1, status: STATUS_VERTICAL }],
    ['five', ['1 1 2 1 1', '. . 1'], [2, 1, 2, 0], { type: 6, status: STATUS_SAME }],
    ['a corner', ['1 2 1 1', '. 1', '. 1'], [0, 0, 1, 0], { type: 6, status: STATUS_SAME }],
  ])('that makes %s leaves a special cell where the moved one lay', ([, rows, move, special]) => {
    // In the corner case the 1 moves from (0, 0) to (1, 0) and completes three across and three
    // down, which gives the same special cell as five in a line.
    const made = swap(rows, move).changed.find(({ cmd }) => cmd[0]!.action === 'setVisible');
    expect(made).toMatchObject({ ...special, initX: move[2], initY: move[3] });
  });

  // The counts are those of earth, metal and rainbows, then of all cells.
  it.for<[string, string[], Swap, number[], string[]]>([
    ['a striped cell in a line', ['1 1- 2 1'], [3, 0, 2, 0], [3, 1, 0, 7], ['rowBomb 100']],
    ['a stripe that hits another', ['1 1- 2 1 . 2|'], [3, 0, 2, 0], [3, 2, 0, 12], ['rowBomb 100', 'colBomb 200']],
    [
      'a stripe that hits a rainbow',
      ['1 1- 2 1 . *', '', '2 1'],
      [3, 0, 2, 0],
      [4, 1, 1, 8],
      ['rowBomb 100', 'shakeUI 200'],
    ],
    [
      'two stripes',
      ['1- 1-', '2'],
      [0, 0, 1, 0],
      [2, 0, 0, 12],
      ['colBomb 100', 'rowBomb 100', 'colBomb 200', 'rowBomb 200'],
    ],
    ['a rainbow and earth', ['* 1 2', '', '. . . 1'], [1, 0, 0, 0], [2, 0, 1, 3], ['shakeUI 100', 'shakeUI 400']],
    [
      'a rainbow and a stripe',
      ['* 1|', '', '. . . 1'],
      [0, 0, 1, 0],
      [2, 0, 1, 18],
      ['shakeUI 100', 'colBomb 400', 'colBomb 400', 'colBomb 400'],
    ],
    ['two rainbows', ['* * 1 2'], [0, 0, 1, 0], [1, 1, 2, 42], ['shakeUI 100', 'shakeUI 400', 'shakeUI 400']],
  ])('blasts with %s', ([, rows, move, counts, blasts]) => {
    const { model, effects } = swap(rows, move);
    const first = model.OBJECTS_LIST[0]!;
    // A row has 7 cells and a column 6, so a row blast that sets off one column crushes 7 + 6 - 1
    // = 12: the shared cell counts once.
    expect([first[1], first[2], first[6], first.reduce((sum, count) => sum + count)]).toEqual(counts);
    const shown = effects.filter(({ action }) => action !== 'crush').map((one) => `${one.action} ${one.playTime}`);
    expect(shown.slice(0, blasts.length)).toEqual(blasts);
  });
});

it('keeps the board whole and without a line through any game, and counts every crushed cell once', () => {
  for (let seed = 1; seed <= 40; seed++) {
    const model = new SanxiaoModel(seeded(seed));
    model.init();
    for (let move = 0, found = findSwap(model); found && move < 15; move++, found = findSwap(model)) {
      // An empty place is unsound too: cell?.posX is then undefined, which never equals x.
      const unsound = model.cells.flatMap((column, x) =>
        column.filter(
          (cell, y) => cell?.posX !== x || cell.posY !== y || checkPoint(model.cells, { x, y })[0].length > 0,
        ),
      );
      expect(unsound).toEqual([]);
      model.selectCell(found[0]);
      const [changed] = model.selectCell(found[1]);
      const counted = model.OBJECTS_LIST.flat().reduce((sum, count) => sum + count);
      expect(counted).toBe(changed.filter(({ isDeath }) => isDeath).length);
      for (const { cmd } of changed) expect(cmd).toEqual(cmd.toSorted((a, b) => a.runtime - b.runtime));
      // Commands left from this move would stand before those of the next, which start again at 0,
      // and break the check of their order.
      model.cleanCmd();
    }
  }
});

it("lays the tutorial's board, and goes on with its refills from one board to the next", () => {
  GameData.teachSanXiao = true;
  // The counter lies on SanxiaoConst and init does not reset it. From 22, the first four refills
  // take entries 22 to 25 of gudieRandom and leave it at 26.
  SanxiaoConst.guideCount = 22;
  const model = new SanxiaoModel(seeded(1));
  model.init();
  expect(typesOf(model)).toEqual(SanxiaoConst.guideArray);
  model.selectCell({ x: 1, y: 2 });
  const fresh = model.selectCell({ x: 1, y: 3 })[0].filter(({ initY }) => initY < 0);
  expect(fresh.slice(0, 4).map(({ type }) => type)).toEqual([5, 3, 4, 2]);
  expect(SanxiaoConst.guideCount).toBe(26);
});

it('gives the slots of both sides the same elements', () => {
  const slots = [Position.FUL, Position.FDR, Position.BML, Position.BDR, Position.BMR];
  expect(slots.map(SanxiaoConst.getCellTypeByPos)).toEqual([1, 3, 6, 5, 6]);
});
