import { expect, onTestFinished, test } from 'vitest';
import { isView, loadTours, prepareStop } from '../../client/app/dev/play/tours';
import { layerIsInStage } from '../../client/core/general/layerIsInStage';
import { dialogs } from '../../client/engine/dialogs/dialogs';
import { requests } from '../../client/net/requests';
import { DAY, daily } from '../../server/game/time/periods';
import { TestGame } from '../testGame';
import { APART, isAmong, OVERNIGHT } from './exceptions';
import { type Sight, untruths, watch } from './look';

/** The folders of each test file. The last one has all that is left. */
const PARTS = {
  activity: ['client/biz/activity/'],
  menu: ['client/biz/module/main-menu/'],
  guild: ['client/biz/module/guild/', 'client/biz/module/honor/'],
  contests: ['arena/', 'ladder/', 'plains/', 'platform/', 'tournament/'].map((name) => `client/biz/module/${name}`),
  city: ['client/biz/module/city/', 'client/biz/module/war/'],
  others: [''],
};
type Part = keyof typeof PARTS;

/** By then a view has opened, also over a broken line. */
const REST = 3000;
const BEFORE_MIDNIGHT = 3000;
/** By then the token of the login has run out, and a lost line is not taken up again. */
const LONG_AGO = 5 * DAY;

class Game extends TestGame {
  protected override frame = 100;

  get asked(): number {
    return this.line.sent.filter(({ proto }) => requests.isNumbered(proto)).length;
  }
  loseRequest(): void {
    this.line.losesNext = true;
  }
}

async function stops(part: Part) {
  const partOf = (file: string) =>
    Object.entries(PARTS).find(([, folders]) => folders.some((one) => file.startsWith(one)))![0];
  const tours = await loadTours();
  return (
    tours
      // A battle is played once, and goes on while one looks.
      .filter(
        ({ name, file, standing }) => !standing && isView(name) && !/FightLayer$/.test(name) && partOf(file) === part,
      )
      .flatMap(({ name, account, states }) => [
        { name, state: '', title: name, account },
        ...Object.entries(states ?? {}).map(([state, own]) => ({
          name,
          state,
          title: `${name} ${state}`,
          account: own.account ?? account,
        })),
      ])
      .filter((stop) => !isAmong(stop, APART))
  );
}

/**
 * Every view that asks the server, in every state of its tour: also when its question or the answer was lost, and after
 * a midnight, it shows what a fresh one shows.
 */
export async function viewsStayTrue(part: Part): Promise<void> {
  test.for(await stops(part))('$title stays true', async ({ name, state, title, account }) => {
    const game = new Game({});
    onTestFinished(() => game.end());
    await game.start();
    await game.logIn(account);
    const morning = game.server.game.now();
    const { show } = await prepareStop(game, name, state);
    if (game.server.game.now() - morning > LONG_AGO) await game.reload();

    const { asked } = game;
    await show();
    if (game.asked === asked) return;
    await game.pass(REST);
    const first = await watch(game, name);
    const afresh = async () => {
      layerIsInStage(name)?.close();
      dialogs.closeAll();
      await game.pass(REST);
      await show();
      await game.pass(REST);
      return watch(game, name);
    };
    const second = await afresh();
    const untrue = (open: Sight, fresh: Sight) => untruths(open, fresh, first, second);

    game.loseRequest();
    expect(untrue(await afresh(), second), 'with its question lost').toEqual([]);
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    expect(untrue(await afresh(), second), 'with the answer lost').toEqual([]);

    if (isAmong({ name, title }, OVERNIGHT)) return;
    await game.leap(game.onServer((_, turn) => turn.period(daily).end - turn.now) - BEFORE_MIDNIGHT);
    await game.pass(BEFORE_MIDNIGHT + REST);
    expect(untrue(await watch(game, name), await afresh()), 'after midnight').toEqual([]);
  });
}
