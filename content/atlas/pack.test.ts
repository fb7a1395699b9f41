/*
 * Packs three small pictures and reads them back as a user of the atlas would: from the index to a
 * page, and from there to single pixels. They cover a trimmed picture, one kept whole and one
 * whose light leaves its box.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { Picture } from '../art/picture';
import { circle, rect } from '../draw/shape';
import { type AtlasIndex, packed } from './pack';

/**
 * `more` is spread last, so it overrides the defaults.
 */
const picture = (name: string, more: Partial<Picture>): Picture => ({
  address: `test/${name}.png`,
  width: 40,
  height: 20,
  draw: () => '',
  ...more,
});

test('the index leads to the pixels of each picture', async () => {
  const files = await packed({
    address: 'test/a.atlas',
    pictures: [
      picture('plain', { draw: () => rect(10, 5, 20, 10, { fill: '#ff0000' }) }),
      picture('stretched', { stretched: true, draw: () => rect(10, 5, 20, 10, { fill: '#0000ff' }) }),
      picture('shining', { glow: 6, draw: () => circle(20, 10, 15, { fill: '#00ff00' }) }),
    ],
  });
  const { pages, scale, frames }: AtlasIndex = JSON.parse(files.get('test/a.atlas')!.toString());
  const colourAt = async (name: string, x: number, y: number) => {
    // The frame's x and y already skip the doubled border, so 0,0 is the picture's first own
    // pixel.
    const [page, left, top] = frames[`test/${name}.png`]!;
    const { data, info } = await sharp(files.get(`test/${pages[page]}`)!)
      .ensureAlpha()
      .raw()
      .toBuffer({ resolveWithObject: true });
    const at = ((top + y) * info.width + left + x) * 4;
    // WebP shifts colours a little; rounding to 0 or 1 forgives that.
    return [...data.subarray(at, at + 4)].map((channel) => Math.round(channel / 255));
  };

  // The empty rim is cut away and counted as margin.
  expect(frames['test/plain.png']!.slice(3)).toEqual([20, 10, 10, 5, 40, 20].map((points) => points * scale));
  expect(await colourAt('plain', 0, 0)).toEqual([1, 0, 0, 1]);
  // Where margins are counted from the rim, it stays.
  expect(frames['test/stretched.png']!.slice(3)).toEqual([40, 20, 0, 0, 40, 20].map((points) => points * scale));
  // Pixel 40,20 is point 20,10, the middle of the rectangle.
  expect(await colourAt('stretched', 40, 20)).toEqual([0, 0, 1, 1]);
  // Light reaches out of the picture's own box.
  const [, , , , height, , top, , full] = frames['test/shining.png']!;
  // The circle spans -5 to 25, so 30 points remain of a window 32 high.
  expect(height! / scale).toBeCloseTo(30);
  expect([top! / scale, full! / scale]).toEqual([-5, 20]);
  expect(await colourAt('shining', 30, 30)).toEqual([0, 1, 0, 1]);
});
