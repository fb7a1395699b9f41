/*
 * Checks `ScreenFit` on stages of given screen sizes: the area left for views, the size told to
 * listeners, and the two bands beside that area. `fitTo` starts the fit, supplies the band picture
 * and runs one frame, since sizes are told a frame late. Tests then call `stage.fit` to play a
 * changed screen, and step again.
 */
import { expect, test, vi } from 'vitest';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { loader } from '../../engine/loading/loader';
import { startTestStage } from '../../engine/recorder/testStage';
import { ScreenFit } from './ScreenFit';

const page = globalThis as { gameWidth?: number; gameHeight?: number; offsetX?: number; offsetY?: number };

async function fitTo(width: number, height: number) {
  vi.spyOn(console, 'log').mockReturnValue();
  const { stage, step } = startTestStage(width, height);
  const sizes: object[] = [];
  // Registered before `adaptScreen`, so the first size is caught too.
  DataEvents.on(GameEvent.Event_RESIZE, sizes, ({ gameSize }) => sizes.push(gameSize));
  new ScreenFit().adaptScreen();
  const texture = { width: 96, height: 96 };
  // Any picture will do, but there must be one: without a loaded frame no bands are made.
  stage.backend.decode = async () => texture;
  loader.fetcher = async () => new ArrayBuffer(0);
  await loader.load('res/bg.jpg');
  step(17);
  // Bands are recognised by their `zOrder`, which must match the constant in `ScreenFit`. It is a
  // function so that each call reads the stage anew.
  const edges = () =>
    stage.children
      .filter(({ zOrder, visible }) => zOrder === 50_000 && visible)
      .map(({ x, y, width, height }) => [x, y, width, height]);
  return { stage, step, sizes, edges };
}

// The tall phone is scaled by 1080 / 640 = 1.6875, so the stage is 2400 / 1.6875 = 1422 high.
// Views take at most 1280, which leaves (1422 - 1280) / 2 = 71 above and below; the lower band
// starts at 1422 - 71 = 1351.
test.each([
  ['a screen of the design ratio', [320, 568], [640, 1136, 0, 0], []],
  [
    'a tall phone',
    [1080, 2400],
    [640, 1280, 0, 71],
    [
      [0, 0, 640, 71],
      [0, 1351, 640, 71],
    ],
  ],
  [
    'a tablet',
    [1536, 2048],
    [640, 1136, 106, 0],
    [
      [0, 0, 106, 1136],
      [746, 0, 106, 1136],
    ],
  ],
  ['a window that lies on its side', [1280, 800], [640, 1136, 0, 0], []],
])('%s', async (_, [width, height], area, edges) => {
  const fitted = await fitTo(width!, height!);
  expect([page.gameWidth, page.gameHeight, page.offsetX, page.offsetY]).toEqual(area);
  expect(fitted.edges()).toEqual(edges);
});

test('a size that changes three times in a frame is told once, and the bands follow', async () => {
  const { stage, step, sizes, edges } = await fitTo(320, 568);
  // Just the last height counts: 640 at a scale of 0.5 is 1280. The first entry below is from the
  // start, 568 / 0.5 = 1136.
  for (const height of [600, 650, 640]) stage.fit(320, height);
  step(17);
  expect(sizes).toEqual([
    { width: 640, height: 1136 },
    { width: 640, height: 1280 },
  ]);
  stage.fit(320, 700);
  step(17);
  expect(edges()).toEqual([
    [0, 0, 640, 60],
    [0, 1340, 640, 60],
  ]);
});

test('a phone that lay on its side when the game began fills its screen once it is held upright', async () => {
  const { stage, step, edges } = await fitTo(844, 390);
  stage.fit(390, 844);
  step(17);
  // Upright, the scale is 390 / 640, and 844 divided by it gives 1385. Lying again, the stage
  // returns to 1136 without bands.
  expect([stage.width, stage.height, edges().length]).toEqual([640, 1385, 2]);
  stage.fit(844, 390);
  step(17);
  expect([stage.width, stage.height, stage.turned, edges().length]).toEqual([640, 1136, false, 0]);
});
