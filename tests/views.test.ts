import { expect, test } from 'vitest';
import { isView, loadTour, prepareStop, tourNames } from '../client/app/dev/play/tours';
import { wear } from '../client/app/dev/play/wear';
import { testGame } from './testGame';

const tours = await Promise.all(tourNames().map(async (name) => ({ name, ...(await loadTour(name)) })));

test.for(tours.filter(({ name, standing }) => !standing && isView(name)))(
  '$name can be opened and closed again and again, and nothing of it stays',
  async ({ name, account }) => {
    const game = await testGame(account);
    const { show } = await prepareStop(game, name);
    expect(await wear(game, name, show)).toEqual([]);
  },
);
