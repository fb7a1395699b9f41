/*
 * Checks lists on a test stage: when rows are rendered, how few cells serve many rows, how
 * scrolling by code and by finger behaves, and that nothing stays alive at the end. Many tests
 * share one page whose list begins at y 100 and shows four rows of 100 points, so a stage y of 350
 * falls on row 2 while nothing is scrolled. Rendering waits for an update unless somebody reads
 * cells or taps, so the order of steps, reads and expectations matters.
 */
import { expect, test } from 'vitest';
import { classes } from '../base/classes';
import { census } from '../nodes/census';
import { Script } from '../nodes/script';
import { stage } from '../nodes/stage';
import { btn, lab } from '../pages/elements';
import { cell, list, Page } from '../pages/page';
import { startTestStage } from '../recorder/testStage';
import type { Cell } from './list';

/**
 * The button fills the left 100 points of a row and the sideways list the next 300, so x decides
 * which of them a press at a row meets.
 */
const UI_rows = Page(
  'view/test/UI_rows',
  { width: 640, height: 1136 },
  list(
    'list_rows',
    { y: 100, width: 500, height: 400 },
    cell(
      { width: 500, height: 100 },
      btn('btn_go', { width: 100, height: 100 }),
      list(
        'list_gift',
        { x: 100, width: 300, height: 90, direction: 'horizontal' },
        cell({ width: 90, height: 90 }, lab('lab_num')),
      ),
    ),
  ),
);
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A page with a list on the stage, and the indexes that were rendered since the last look. */
function open() {
  const { stage, step, faults } = startTestStage();
  const view = stage.addChild(new UI_rows());
  const rendered: number[] = [];
  view.list_rows.onRender(rendered, (_cell, index) => rendered.push(index));
  return { stage, step, faults, view, rows: view.list_rows, rendered: () => rendered.splice(0) };
}

test('rows are rendered once at the end of the update, and at once when somebody reads a cell', () => {
  const { step, rows, rendered } = open();
  const array = [7, 8, 9];
  rows.array = array;
  rows.array = array;
  // Two assignments and a refresh before the same update make one rendering, not three.
  rows.refresh();
  expect(rendered()).toEqual([]);
  step(16);
  expect(rendered()).toEqual([0, 1, 2]);
  // Patched in place: the same array again draws every row.
  array[1] = 80;
  rows.array = array;
  expect(rows.cell(1)!.dataSource).toBe(80);
  expect(rendered()).toEqual([0, 1, 2]);
  step(16);
  expect(rendered()).toEqual([]);
  rows.array = [];
  expect(rows.cells).toEqual([]);
});

test('a tap between new rows and the next update does not meet an old row', () => {
  const { stage, step, rows } = open();
  const tapped: unknown[] = [];
  // Cells are used again for other rows, so the old listener goes first; otherwise one tap would
  // be heard several times.
  rows.onRender(tapped, ({ btn_go, dataSource }) =>
    btn_go.offPointer().on('click', tapped, () => tapped.push(dataSource)),
  );
  rows.array = ['old'];
  step(16);
  rows.array = ['new'];
  stage.tap(50, 150);
  expect(tapped).toEqual(['new']);
});

test('rows that were set before the renderer, or in a hidden view, are rendered all the same', () => {
  const { stage, step } = startTestStage();
  const view = stage.addChild(new UI_rows());
  view.visible = false;
  view.list_rows.array = [1, 2];
  // This update passes with no renderer set; the rows must still be waiting when onRender comes,
  // and the view stays hidden throughout.
  step(16);
  const seen: unknown[] = [];
  view.list_rows.onRender(seen, ({ dataSource }) => seen.push(dataSource));
  step(16);
  expect(seen).toEqual([1, 2]);
});

test('a row whose renderer fails leaves the others shown', () => {
  const { step, rows, faults } = open();
  const shown: number[] = [];
  rows.onRender(shown, (_cell, index) => {
    if (index === 1) throw new Error('no such item');
    shown.push(index);
  }).array = [1, 2, 3];
  step(16);
  expect([shown, faults.splice(0)]).toEqual([[0, 2], ['list: no such item']]);
});

test('a thousand rows need no more cells than the window shows, and only new ones are rendered', () => {
  const { step, rows, rendered } = open();
  rows.array = numbers(1000);
  const made = new Set(rows.cells);
  expect(rendered()).toEqual([0, 1, 2, 3]);
  // 99,600 is the end: 1000 rows of 100 less the window of 400. Steps of 330 stop between rows
  // too, where parts of five rows show.
  for (let value = 0; value <= 99_600; value += 330) {
    rows.scrollBar.value = value;
    step(16);
    for (const one of rows.cells) made.add(one);
  }
  expect(made.size).toBe(5);
  rows.scrollTo(500);
  step(16);
  rendered();
  // From row 500 at 50,000, half a row further brings 504 in at the lower edge; 500 stays half in
  // sight and 499 has no cell.
  rows.scrollBar.value += 50;
  step(16);
  expect(rendered()).toEqual([504]);
  expect([rows.startIndex, rows.cell(499), rows.cell(504)?.y]).toEqual([500, null, 50_400]);
});

// Four columns make a row of four cells pass every four frames at 25 points a frame, so one cell a
// frame spreads the work evenly.
test.each([25, -25])('a grid that moves by %i renders a cell a frame, before it comes into sight', (pace) => {
  const { stage, step } = startTestStage();
  const shape = { width: 400, height: 300 };
  const GridPage = Page('view/test/UI_grid', {}, list('list_all', shape, cell({ width: 100, height: 100 })));
  const { list_all: grid } = stage.addChild(new GridPage());
  const rendered: number[] = [];
  const array = numbers(400);
  grid.onRender(rendered, (_cell, index) => rendered.push(index)).array = array;
  const move = () => {
    rendered.length = 0;
    grid.scrollBar.value += pace;
    step(16);
  };
  grid.scrollTo(200);
  for (let frame = 0; frame < 8; frame++) move();
  for (let frame = 0; frame < 22; frame++) {
    move();
    expect(rendered).toHaveLength(1);
  }
  // After 30 moves the grid stands half a row off, so parts of four rows, 16 cells, are in sight.
  const inSight = numbers(16).map((place) => grid.startIndex + place);
  expect(inSight).not.toContain(rendered[0]);
  // What was rendered ahead does not outlive a change of the rows.
  grid.array = array.map((row) => -row);
  // Four moves of 25 are one row, so the indexes shift by four, up or down.
  for (let frame = 0; frame < 4; frame++) move();
  expect(grid.cells.map(({ dataSource }) => -(dataSource as number))).toEqual(
    inSight.map((at) => at + Math.sign(pace) * 4),
  );
});

test('a cell has its row when its scripts wake', () => {
  const { step, view } = open();
  const seen: string[] = [];
  class Badge extends Script {
    override onAwake(): void {
      seen.push(`awake ${(this.owner as Cell).dataSource}`);
    }
  }
  classes.add('test/Badge', Badge);
  const BadgePage = Page(
    'view/test/UI_badges',
    {},
    list('list_all', {}, cell({ width: 9, height: 9, scripts: [['test/Badge']] })),
  );
  const { list_all } = view.addChild(new BadgePage());
  list_all.onRender(seen, (_cell, index) => seen.push(`render ${index}`)).array = ['a'];
  step(16);
  expect(seen).toEqual(['render 0', 'awake a']);
});

test('scrolling to a row is held in range and takes its time', () => {
  const { step, rows } = open();
  rows.array = numbers(20);
  rows.scrollTo(-3);
  expect(rows.scrollBar.value).toBe(0);
  // Row 99 does not exist, so it goes to the last place: 20 rows of 100 less the window of 400 are
  // 1600, with row 16 on top.
  rows.scrollTo(99, 200);
  step(100);
  expect(rows.scrollBar.value).toBeGreaterThan(0);
  expect(rows.scrollBar.value).toBeLessThan(1600);
  step(110);
  expect([rows.scrollBar.value, rows.startIndex]).toEqual([1600, 16]);
});

// Each case gives the direction, the shape, the columns and rows expected, and the places of cells
// 2 and 3. With gaps of 10, three cells need 320 of the width of 330 and two need exactly 210. A
// vertical grid fills rows first, a horizontal one columns.
test.each([
  ['vertical', { width: 330, height: 210 }, [3, 2], { x: 220, y: 0 }, { x: 0, y: 110 }],
  ['vertical', { width: 330 }, [3, 4], { x: 220, y: 0 }, { x: 0, y: 110 }],
  ['horizontal', { width: 210, height: 210 }, [2, 2], { x: 110, y: 0 }, { x: 110, y: 110 }],
  ['vertical', { width: 330, repeatX: 1 }, [1, 10], { x: 0, y: 220 }, { x: 0, y: 330 }],
] as const)('a %s grid follows %o', (direction, shape, repeat, second, third) => {
  startTestStage();
  const GridPage = Page('view/test/UI_grid', {}, list('list_all', {}, cell({ width: 100, height: 100 })));
  const { list_all } = new GridPage();
  Object.assign(list_all, { spaceX: 10, spaceY: 10, direction, ...shape, array: numbers(10) });
  expect([list_all.repeatX, list_all.repeatY]).toEqual(repeat);
  expect(list_all.cell(2)).toMatchObject(second);
  expect(list_all.cell(3)).toMatchObject(third);
  expect(list_all.cell(9) !== null).toBe(!('height' in shape));
});

/** Presses at a point and goes on by the steps, one in each update. */
function drag(x: number, y: number, steps: readonly (readonly [x: number, y: number])[]): void {
  stage.pointer('down', x, y);
  for (const [byX, byY] of steps) {
    // Lets 16 ms pass between the moves, as a speed needs time to be measured.
    stage.step(16);
    stage.pointer('move', (x += byX), (y += byY));
  }
  stage.pointer('up', x, y);
}
const times = <T>(count: number, step: T): T[] => Array(count).fill(step);

test('a drag scrolls the rows, which glide on, and what was pressed hears no click', () => {
  const { step, rows, view } = open();
  rows.array = numbers(50);
  const heard: string[] = [];
  const listen = () => {
    const button = rows.cell(2)!.btn_go;
    for (const event of ['down', 'out', 'up', 'click']) button.on(event, heard, () => heard.push(event));
  };
  listen();
  view.on('click', heard, () => heard.push('click on the page'));
  // Eight steps go 160 points up, and the list moves by 140: the first 20 are spent on finding out
  // that this is a drag.
  drag(50, 350, times(8, [0, -20]));
  // The button gets out instead of up and click once the list takes over the finger.
  expect(heard).toEqual(['down', 'out']);
  const { value } = rows.scrollBar;
  expect(value).toBe(140);
  step(3000);
  expect(rows.scrollBar.value).toBeGreaterThan(value + 200);
  const rest = rows.scrollBar.value;
  step(500);
  expect(rows.scrollBar.value).toBe(rest);
  // A finger that trembles still taps.
  heard.length = 0;
  rows.scrollTo(0);
  listen();
  drag(50, 350, [[3, -6]]);
  expect(heard).toEqual(['down', 'up', 'click', 'click on the page']);
});

test('the first points of a movement choose between a row of gifts and the list that holds it', () => {
  const { rows } = open();
  rows.array = numbers(50);
  const gifts = rows.cell(1)!.list_gift;
  gifts.array = numbers(9);
  // The press falls on the gifts of row 1. The first step is mostly sideways and settles the
  // choice, so the small downward part moves nothing and four steps of 15 make 60.
  drag(250, 250, times(5, [-15, 4]));
  expect([gifts.scrollBar.value, rows.scrollBar.value]).toEqual([60, 0]);
  gifts.scrollTo(0);
  drag(250, 250, times(5, [4, -15]));
  expect([gifts.scrollBar.value, rows.scrollBar.value]).toEqual([0, 60]);
  // Gifts that all fit leave every movement to the rows.
  gifts.array = [1];
  rows.scrollTo(0);
  // One gift of 90 fits into 300, so there is nothing to scroll sideways and even a mostly
  // sideways drag goes to the rows.
  drag(250, 250, times(6, [-9, -8]));
  expect(rows.scrollBar.value).toBeGreaterThan(0);
});

test('an edge gives way and pulls back; its end is told', () => {
  const { step, rows } = open();
  const ends: string[] = [];
  rows.on('scrollEnd', ends, () => ends.push('end'));
  rows.array = numbers(5);
  drag(50, 350, times(10, [0, -30]));
  expect(rows.scrollBar.value).toBe(100);
  const last = rows.cell(4)!;
  const rest = rows.height - last.height;
  // Measured by the cell's place on the stage, because the way beyond the edge is not part of the
  // bar's value.
  const place = () => rows.fromStage(0, last.toStage(0, 0).y).y;
  expect(place()).toBeLessThan(rest - 50);
  step(1500);
  expect(place()).toBeCloseTo(rest);
  expect(ends.length).toBeGreaterThan(0);
  // All rows in sight: pulling asks for more, too.
  rows.array = numbers(2);
  ends.length = 0;
  drag(50, 250, times(3, [0, -30]));
  expect(ends).toEqual(['end']);
});

test('a touch stops what glides and taps nothing', () => {
  const { stage, step, rows } = open();
  rows.array = numbers(200);
  drag(50, 450, times(6, [0, -50]));
  step(50);
  let taps = 0;
  for (const { btn_go } of rows.cells) btn_go.on('click', rows, () => taps++);
  // The first touch only halts the list; the second, at rest, is an ordinary tap.
  stage.tap(50, 300);
  const { value } = rows.scrollBar;
  step(200);
  expect([rows.scrollBar.value, taps]).toEqual([value, 0]);
  stage.tap(50, 300);
  expect(taps).toBe(1);
});

test('a list ends with all its cells, also when a row closes the view', () => {
  const { rows, view, rendered } = open();
  rows.array = numbers(50);
  rows.cells.length;
  rendered();
  // The renderer closes the view at the first row, in the middle of the rendering that the next
  // read sets off.
  rows.onRender(view, view.destroy).array = [1, 2];
  rows.cells.length;
  expect(census()).toMatchObject({ nodes: 0, timers: 0, tweens: 0 });
});

test('lists on a sheet have cells for its window only, and hand them on', () => {
  const { stage, step, view, rows: upper } = open();
  const next = stage.addChild(new UI_rows());
  const lower = next.list_rows;
  lower.shareCellsWith(upper);
  const look = (top: number) => {
    // A window of 200 points slides over a sheet on which the lower list starts 400 points down,
    // after four rows: at 300 it covers d of the upper and e of the lower.
    upper.showPart(top, 200);
    lower.showPart(top - 400, 200);
    step(16);
    return [upper, lower].map(({ cells }) => cells.map(({ dataSource }) => dataSource).join(''));
  };
  upper.array = [...'abcd'];
  lower.array = [...'efgh'];
  expect(look(0)).toEqual(['ab', '']);
  const made = [...upper.cells];
  expect(look(300)).toEqual(['d', 'e']);
  expect(look(600)).toEqual(['', 'gh']);
  expect(lower.cells.some((cell) => made.includes(cell))).toBe(true);
  expect(lower.cells.map(({ parent }) => parent?.parent === lower)).toEqual([true, true]);
  view.destroy();
  next.destroy();
  expect(census()).toMatchObject({ nodes: 0, timers: 0 });
});
