/*
 * Draws each road picture whose address begins with res/map/map_ and checks that its right end
 * runs on into its left, since the road scrolls round without an end.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { drawn, pixelsOf } from '../../../atlas/pixels';
import { scenePictures } from '../../scene/scenes';

const roads = scenePictures.filter(({ address }) => /^res\/map\/map_/.test(address));

test.each(roads)('the ends of $address meet without a seam', async (picture) => {
  // Flattening takes the transparency out, so that the colours alone are compared.
  const { data, info } = await sharp(await pixelsOf(drawn(picture)))
    .flatten()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const { width, height, channels } = info;
  // How much two columns differ, summed over the channels and averaged over the rows.
  const step = (from: number, to: number) => {
    let sum = 0;
    for (let y = 0; y < height; y++)
      for (let channel = 0; channel < channels; channel++)
        sum += Math.abs(data[(y * width + from) * channels + channel]! - data[(y * width + to) * channels + channel]!);
    return sum / height;
  };
  // From the last column to the first it changes no more than between their own neighbours.
  expect(step(width - 1, 0)).toBeLessThan(1.5 * Math.max(step(0, 1), step(width - 2, width - 1)) + 0.5);
});
