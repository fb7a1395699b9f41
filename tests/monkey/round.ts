import { isView, loadTours, prepareStop } from '../../client/app/dev/play/tours';
// They come with a game master's log-in; the tours must be the same before and after it.
import '../../client/app/start/masterTools';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { battlesAtStart } from '../../server/battle/road/unsettled';
import { Deed, did } from '../../server/game/deeds';
import { Random } from '../../server/game/random';
import { DAY, HOUR, SECOND } from '../../server/game/time/periods';
import { differences, knowledge } from './knowledge';
import { Monkey } from './Monkey';
import { MonkeyGame } from './MonkeyGame';

const ACCOUNTS = ['new', 'middle', 'rich', 'all'];
/** They lead on only within the opening story, or with the reply to a request. */
const DEAD_ENDS = ['GameStartLayer', 'GuideFightLayer', 'GuideChangeNameLayer', 'WaitingLayer'];
/** So long a log-in surely holds. */
const TOKEN_DAYS = 5;
/** So often it must find back to the city. */
const OUTING = 250;
/** In seconds. */
const LONGEST_FIGHT = 300;
/** By then a broken line is mended and all that is late has come. */
const REST = 3000;

export interface Round {
  title: string;
  taps: number;
  /** The view that was opened for it. */
  start?: string;
  seen: ReadonlySet<string>;
  trail: readonly string[];
  find?: string;
}

/** Those that a player who has the guide behind him can be set down in. */
async function tourStarts() {
  const tours = await loadTours();
  return tours.filter(({ name, account }) => isView(name) && !DEAD_ENDS.includes(name) && ACCOUNTS.includes(account));
}

/**
 * A game of its own, in which all follows from the seed. Every fourth begins in the city on some day of the first month, the
 * others in the view of one tour after another, half of them above a second one, since chance seldom finds what lies deep.
 * With every third seed the server misbehaves.
 */
export async function playRound(seed: number, taps: number): Promise<Round> {
  const random = new Random('monkey', seed);
  const starts = await tourStarts();
  const start = seed % 4 === 0 ? undefined : starts[(seed - (seed >> 2)) % starts.length]!;
  const account = start ? start.account : random.pick(ACCOUNTS);
  // Pop-ups lie above anything, but some ways to a view begin on a free screen.
  const grounds = starts.filter((one) => one !== start && one.account === account);
  const below = start && !start.open && random.chance(0.5) ? random.pick(grounds) : undefined;
  const isFaulty = seed % 3 === 0;
  const game = new MonkeyGame(seed, random.pick([1136, 1280]));
  const monkey = new Monkey(game, random, account);
  let find: string | undefined;
  try {
    await game.start();
    if (!start) game.server.game.pass(random.below(28) * DAY + random.below(24) * HOUR);
    await game.logIn(account);
    if (start) {
      const morning = game.server.game.now();
      const ground = below && (await prepareStop(game, below.name));
      const { show } = await prepareStop(game, start.name);
      // A tour prepares its account behind the client's back.
      const days = (game.server.game.now() - morning) / DAY;
      // After a week the token has run out, and a lost line is not taken up again.
      await (days < TOKEN_DAYS ? game.cut() : game.reload());
      await monkey.wait(REST);
      await ground?.reach();
      await show();
    }
    if (isFaulty) monkey.misbehave();
    while (monkey.taps < taps) {
      await monkey.roam(Math.min(OUTING, taps - monkey.taps));
      await monkey.goHome();
    }
    await compareWithFresh(game, monkey, isFaulty);
  } catch (error) {
    find = game.faults[0] ?? (error as Error).message;
  }
  game.faults.length = 0;
  await game.end();
  const place = start ? start.name + (below ? ` above ${below.name}` : '') : 'the city';
  const title = `${account} from ${place}${isFaulty ? ', with faults' : ''}`;
  return { title, taps: monkey.taps, start: start?.name, seen: monkey.seen, trail: monkey.trail, find };
}

async function compareWithFresh(game: MonkeyGame, monkey: Monkey, isFaulty: boolean): Promise<void> {
  monkey.behave();
  await monkey.wait(REST);
  // What entering itself brings is no difference: the pay of battles that were left, the gifts of friends.
  if (ServiceHub.fight.isFighting() || game.onServer(battlesAtStart).length > 0) {
    await monkey.leap(HOUR);
    // What is shown goes on to its end, also behind the city.
    for (let seconds = 0; ServiceHub.fight.currPlayingFight; seconds++) {
      if (seconds > LONGEST_FIGHT) throw new Error('A battle does not end');
      await monkey.wait(SECOND);
    }
    await monkey.goHome();
    await monkey.wait(REST);
  }
  game.onServer((player) => {
    battlesAtStart(player);
    did(player, Deed.enter);
  });
  await monkey.wait(REST);
  // Nobody can know of a push that was lost; the next reconnection must make up for it.
  if (isFaulty) {
    await monkey.goHome();
    await game.cut();
    await monkey.wait(REST);
    // After days its token has run out.
    await monkey.goHome();
  }
  const played = knowledge();
  await game.reload();
  await monkey.wait(REST);
  const wrong = differences(played, knowledge());
  if (wrong.length > 0) throw new Error(`The client is out of date: ${wrong.join('; ')}`);
}
