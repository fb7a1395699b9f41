/*
 * Checks how a picture gets its size and its drawing, from an atlas frame or from a file still on
 * its way. Each test builds its own stage through startPictures, whose fetcher holds a request
 * open until the test calls come, so the order of skin changes and arrivals is set by hand.
 */
import { expect, test } from 'vitest';
import { loader } from '../loading/loader';
import { startTestStage } from '../recorder/testStage';
import { Picture } from './picture';

/**
 * A real timer, so that promise callbacks already queued run before the test goes on.
 */
const arrive = () => new Promise((later) => setTimeout(later, 5));

/** An atlas with an icon and a frame, and files that come when told. */
function startPictures() {
  const all = startTestStage();
  loader.put('ui.atlas', {
    pages: ['ui.png'],
    scale: 2,
    frames: { 'ui/icon.png': [0, 0, 0, 80, 40], 'ui/frame.png': [0, 0, 0, 20, 20] },
  });
  // Thirty bytes end just after the two 16-bit numbers at offset 26, the 300 and 200 that become
  // the picture's size.
  const file = new Uint8Array(30);
  new TextEncoder().encodeInto('RIFF    WEBPVP8 ', file);
  new Uint16Array(file.buffer, 26).set([300, 200]);
  let come = () => {};
  loader.fetcher = (address) =>
    new Promise((resolve, reject) => {
      if (address === 'lost.png') reject(new Error('404'));
      else come = () => resolve(file.buffer);
    });
  // Looks the function up at the call, since each held request replaces it; only the latest one
  // can be answered.
  return { ...all, come: () => come(), picture: all.stage.addChild(new Picture()) };
}

test('a picture is as large as its file, unless it has a size of its own', () => {
  const { picture } = startPictures();
  picture.skin = 'ui/icon.png';
  expect(picture).toMatchObject({ width: 40, height: 20, hasWidth: false });
  Object.assign(picture, { width: 100, sizeGrid: '7,16,9' });
  expect(picture.drawing()).toMatchObject({ skin: 'ui/icon.png', width: 100, height: 20, grid: [7, 16, 9, 0] });
  picture.skin = '';
  expect(picture.drawing()).toBeNull();
});

test('a file that is not there yet shows when it comes, and moves what follows its size', async () => {
  const { picture, come, recorder, step } = startPictures();
  picture.right = 0;
  picture.skin = 'bg.png';
  step(20);
  expect([picture.drawing(), picture.width]).toEqual([null, 0]);
  recorder.clear();
  await arrive();
  come();
  await arrive();
  // With right at 0, x is the parent's width less the picture's: 640 - 300 = 340.
  expect(picture).toMatchObject({ width: 300, height: 200, x: 340 });
  step(20);
  expect(recorder.operations.map((operation) => operation.do)).toContain('draw');
});

test('a later skin wins over an earlier load; missing files and closed views are no fault', async () => {
  const { picture, come } = startPictures();
  picture.skin = 'bg.png';
  await arrive();
  picture.skin = 'ui/icon.png';
  // Answers bg.png, which is 300 wide, after the skin has changed; the width must stay the icon's
  // 40.
  come();
  await arrive();
  expect(picture.width).toBe(40);
  picture.skin = 'lost.png';
  await arrive();
  expect(picture.drawing()).toBeNull();
  picture.skin = 'other.png';
  await arrive();
  picture.destroy();
  come();
  await arrive();
});
