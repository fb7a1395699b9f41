/** The earlier city in a real browser. */
import { expect, test } from 'vitest';
import { testServer } from '../../server/testServer';
import { SMALL, testBrowser } from './testBrowser';

const server = testServer();
const browser = testBrowser();

/** The most that one of the next frames takes. */
const DRAW_CALLS = `(async () => {
  const { prototype } = WebGL2RenderingContext;
  const { drawElements } = prototype;
  const frames = [];
  prototype.drawElements = function (...all) {
    frames[frames.length - 1]++;
    drawElements.apply(this, all);
  };
  while (frames.push(0) < 20) await new Promise(requestAnimationFrame);
  return Math.max(...frames);
})()`;
const FILES = `performance.getEntriesByType('resource').map(({ name }) => name).join(' ')`;

test('it takes few draw calls, and only who sees it loads its pictures', { timeout: 240_000 }, async () => {
  const usual = await browser.open(server.url, SMALL);
  await usual.enterGame('middle.usual');
  // Names are joined by spaces, so [^ ]* keeps a match within one address. The usual city must
  // have loaded none of these pictures.
  expect(await usual.page.evaluate(FILES)).not.toMatch(/\/(zhucheng|cg)\b[^ ]*\.(webp|png|jpg)/);
  await usual.page.close();

  const player = await browser.open(`${server.url}?oldcity`, SMALL);
  await player.enterGame('middle.old', undefined, 'CityLayer');
  await player.see('CityLayer img_jiusi');
  // Asked repeatedly, as pictures may still be loading when the layer is already there.
  await expect
    .poll(() => player.page.evaluate(FILES), { timeout: 30_000 })
    .toMatch(/\/zhucheng\b[^ ]*\.(webp|png|jpg)/);
  const calls = await player.page.evaluate<number>(DRAW_CALLS);
  // The count is the highest of 19 frames; 0 would mean that nothing was counted and the limit
  // below proved nothing.
  expect(calls).toBeGreaterThan(0);
  expect(calls).toBeLessThanOrEqual(20);
});
