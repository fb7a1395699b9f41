import { expect, test } from 'vitest';
import { isView, loadTours, prepareStop } from '../client/app/dev/play/tours';
import { wear } from '../client/app/dev/play/wear';
import type { Node } from '../client/engine/nodes/node';
import { FRAME, stage } from '../client/engine/nodes/stage';
import { View } from '../client/engine/nodes/view';
import { ViewCache } from '../client/ui/view/ViewCache';
import { testGame } from './testGame';

const tours = await loadTours();

/** What belongs to the page rather than to a player. A toast fades by itself. */
const OF_THE_PAGE = ['GameBaseLayer', 'LoginLayer', 'AnnouncementLayer', 'WaitingLayer', 'TipLayer'];

const within = (node: Node): Node[] => node.children.flatMap((child) => [child, ...within(child)]);

/** The views that are on the stage, or wait for their next opening. */
function survivors(): string[] {
  const cached = [...ViewCache._viewInfo.values()].flatMap(({ instance }) => instance ?? []);
  return [...within(stage), ...cached]
    .filter((node) => node instanceof View && !node.destroyed)
    .map((view) => view.constructor.name)
    .filter((name) => isView(name) && !OF_THE_PAGE.includes(name));
}

test.for(tours.filter(({ name, standing }) => !standing && isView(name)))(
  '$name can be opened and closed again and again, and nothing of it stays, nor after a log-out',
  async ({ name, account }) => {
    const game = await testGame(account);
    const { show, reach } = await prepareStop(game, name);
    expect(await wear(game, name, show)).toEqual([]);

    // Open or kept, it must not be there for the next player.
    await reach();
    await game.logOut();
    await game.pass(FRAME);
    expect(survivors()).toEqual([]);
  },
);
