/** How long the contests' lists take when real players head every board, and the first request after a long stop. */
import { raidPosts } from '../../content/tables/contest/raid';
import { KowState } from '../../protocol/enums/tournament';
import {
  ArenaChanllengeUIRequest,
  ArenaRankRequest,
  ArenaRivalUpdateRequest,
  KowGroupInfoRequest,
  KowGroupUIRequest,
  KowUIRequest,
  PlainsArenaMainRequest,
  PlainsArenaRankRequest,
  PlainsArenaRefreshRequest,
  PlainsArenaTopRequest,
  type ResultInfo,
  StairwayRankRequest,
  StairwayTopRequest,
  StairwayUIRequest,
  WuchaoRankRequest,
} from '../../protocol/messages';
import { DAY, weekly } from '../../server/game/time/periods';
import { arenaBoard, enterArena, seasonOf } from '../../server/rules/contest/arena/arena';
import { ladderBoard } from '../../server/rules/contest/ladder';
import { tierAt } from '../../server/rules/contest/plains/plains';
import { raidRanking } from '../../server/rules/contest/raid/raidRanking';
import { tournamentCalendar } from '../../server/rules/contest/tournament/state';
import { startServer } from '../../server/start';
import { post, TestPlayer } from '../../server/testPlayer';
import { standStill } from '../../server/testStart';
import { inNewWorld, withServer } from './serverProcess';

/** As many as the longest ranking lists: a real player's row is dearer than an invented one's. */
const PLAYERS = 120;
/**
 * An odd number, so that the sorted times have a true middle: 21 >> 1 is 10, with ten faster
 * rounds before it and ten slower ones after it.
 */
const ROUNDS = 21;
/**
 * In milliseconds. A list above it is only marked in the table; the bench goes on.
 */
const ALLOWED = 20;
/**
 * No month is longer, so on whatever day the bench runs, a stop of this length ends in a later
 * month.
 */
const STOP = 31 * DAY;
/**
 * The account that asks for all the lists. It joins first in `fillBoards`, so it also gets the
 * best arena score and the first place on the ladder and the plains.
 */
const ASKER = 'all';

/**
 * Whatever the message, only the `result` of its reply matters here, since `timed` reads the
 * refusal from it.
 */
type Ask = (player: TestPlayer) => Promise<{ result: ResultInfo }>;

/**
 * The keys are the row titles of the table, which gives them 24 columns. The lists are asked for
 * in this order in every round.
 */
const LISTS: Record<string, Ask> = {
  'arena, opponents': (player) => player.ask(ArenaChanllengeUIRequest),
  'arena, new opponents': (player) => player.ask(ArenaRivalUpdateRequest),
  'arena, ranking': (player) => player.ask(ArenaRankRequest),
  'ladder, opponents': (player) => player.ask(StairwayUIRequest),
  'ladder, kings': (player) => player.ask(StairwayTopRequest),
  'ladder, ranking': (player) => player.ask(StairwayRankRequest),
  'tournament, kings': (player) => player.ask(KowUIRequest),
  'tournament, opponents': (player) => player.ask(KowGroupUIRequest),
  'tournament, a group': (player) => player.ask(KowGroupInfoRequest, { group: 1 }),
  'plains, opponents': (player) => player.ask(PlainsArenaMainRequest),
  'plains, new opponents': (player) => player.ask(PlainsArenaRefreshRequest),
  'plains, hall of honour': (player) => player.ask(PlainsArenaTopRequest),
  'plains, ranking': (player) => player.ask(PlainsArenaRankRequest, { level: 1 }),
  'raid, ranking': (player) => player.ask(WuchaoRankRequest),
};

/** Leaves a world in the tournament's group stage, in which all its players have fought their way to the top. */
async function fillBoards(state: string): Promise<void> {
  const server = await startServer({ state, development: true });
  const codes: string[] = [];
  for (let index = 0; index < PLAYERS; index++) {
    const player = await TestPlayer.join(server, index === 0 ? ASKER : `rich.${index}`);
    // The code is all that is needed later: the boards are filled by it in a single turn, after
    // everyone has left.
    codes.push(player.code);
    player.leave();
  }
  server.pass(weekly);
  // The state is read anew after every pass, so the world stops in the first group stage it comes
  // to. If it is there already, no further time passes.
  while (server.game.turn((turn) => tournamentCalendar.now(turn).state) !== KowState.GROUP)
    server.pass(tournamentCalendar.phases);
  // The sum over all posts. Every player is given this same amount, so the raid ranking has to
  // deal with 120 equal entries, while the other boards get distinct ones.
  const wholeVault = raidPosts.rows.reduce((sum, { explore }) => sum + explore, 0);
  server.game.turn((turn) => {
    for (const [index, code] of codes.entries()) {
      const player = turn.player(code);
      enterArena(player);
      seasonOf(player).fights = 1;
      // The scores fall from 3000 for index 0 to 2881 for index 119. The ladder and the plains
      // count places from 1 instead, hence `index + 1`.
      arenaBoard.note(turn, code, 3000 - index);
      ladderBoard.win(player, index + 1);
      tierAt(1).board.win(player, index + 1);
      raidRanking.note(turn, code, wholeVault);
    }
  });
  // The servers that are measured open the same state afterwards, so this one has to be done with
  // it first.
  await server.close();
}

/**
 * Takes everything that `ask` does into the time, which is how `measureReturn` gets its login
 * counted. A refusal throws, since it may come quickly and would pass for a good time.
 */
async function timed(name: string, ask: () => ReturnType<Ask>): Promise<number> {
  const asked = performance.now();
  const { result } = await ask();
  if (result.number !== 0) throw new Error(`"${name}" was refused with ${result.number}`);
  return performance.now() - asked;
}

/**
 * Ten columns wide, like the headings of the table.
 */
const ms = (time: number) => `${time.toFixed(1)} ms`.padStart(10);

/** The first reply counts like any other: after the start, and after midnight, when all is worked out anew. */
async function measureLists(url: string): Promise<void> {
  // The login is over before the first clock starts, so "first" means the first reply to each list
  // and not the way into the game.
  const player = await TestPlayer.join({ url }, ASKER);
  const lists = Object.entries(LISTS).map(([name, ask]) => ({ name, time: () => timed(name, () => ask(player)) }));
  // One request after the other: sent together, they would wait for each other in the server and
  // the times would blur.
  const each = async () => {
    const times: number[] = [];
    for (const { time } of lists) times.push(await time());
    return times;
  };
  const first = await each();
  const later: number[][] = [];
  for (let round = 0; round < ROUNDS; round++) later.push(await each());
  // Only after all the rounds, so that the median and the slowest come from one and the same day.
  await post({ url }, 'operator', { order: 'pass', to: 'day' });
  const nextDay = await each();
  player.leave();

  console.log(`Contests with ${PLAYERS} real players at the head of each board; ${ALLOWED} ms are allowed for each:`);
  console.log(
    `  ${''.padEnd(24)}${['first', 'median', 'slowest', 'next day'].map((head) => head.padStart(10)).join('')}`,
  );
  for (const [index, { name }] of lists.entries()) {
    // `later` is ordered by round, so this picks one list's time out of each. Without the
    // comparison, numbers would be sorted as text, with 10 before 9.
    const times = later.map((round) => round[index]!).sort((a, b) => a - b);
    const row = [first[index]!, times[ROUNDS >> 1]!, times.at(-1)!, nextDay[index]!];
    // One slow column is enough for the mark: a list with a median of 5 ms and 25 ms on the next
    // day gets it.
    console.log(`  ${name.padEnd(24)}${row.map(ms).join('')}${Math.max(...row) > ALLOWED ? '  too slow' : ''}`);
  }
}

/** The server settles the month as it starts, so the time of the start is told too. */
async function measureReturn(url: string, started: number, usually: number): Promise<void> {
  // Kept outside the timed function, so that leaving does not count.
  let player: TestPlayer | undefined;
  const time = await timed('return', async () => {
    player = await TestPlayer.join({ url }, ASKER);
    return player.ask(ArenaRankRequest);
  });
  player?.leave();
  console.log(`After a month's stop the server starts in ${started.toFixed(0)} ms, else in ${usually.toFixed(0)} ms;`);
  console.log(`  from the login to the first ranking: ${time.toFixed(0)} ms (2,000 are allowed)`);
}

export const benchContests = () =>
  inNewWorld(async (state) => {
    await fillBoards(state);
    // Hands on how long this start took, as the usual time to hold against the one after the stop.
    const usually = await withServer(state, ({ url, started }) => measureLists(url).then(() => started));
    // Between the two servers, while none runs on this state: the next one finds the long gap as
    // it starts.
    standStill({ state }, STOP);
    await withServer(state, ({ url, started }) => measureReturn(url, started, usually));
  });
