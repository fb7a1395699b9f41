import { beforeAll, expect, test } from 'vitest';
import type { ViewTour } from '../client/app/dev/viewTour';
import { testServer } from '../server/testServer';
import { buildClient } from '../tools/builders';
import { testBrowser } from './testBrowser';

declare const viewTour: ViewTour;

const server = testServer({ client: 'out/dev' });
const browser = testBrowser();
beforeAll(() => buildClient('development'));

/** They are the game itself, or banners on it, and end with it. */
const STANDING = ['LoginLayer', 'MainCityView', 'bars', 'NoticeMgr'];

test('views can be opened and closed again and again, and nothing of them stays', async () => {
  const player = await browser.open(server.url);
  await player.enterGame('rich');
  const left = await player.page.evaluate(async (standing) => {
    const names = (await viewTour.list()).map(({ name }) => name).filter((name) => !standing.includes(name));
    const all: Record<string, string[]> = {};
    for (const name of names) all[name] = await viewTour.wear(name);
    return all;
  }, STANDING);
  expect(Object.keys(left).length).toBeGreaterThan(20);
  expect(Object.entries(left).filter(([, things]) => things.length > 0)).toEqual([]);
  expect(player.faults).toEqual([]);
}, 120_000);
