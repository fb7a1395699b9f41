/*
 * Checks summoning through requests and, for the rates, by drawing directly on the server. It
 * covers the published rates, the countdown to a promised five-star hero, free draws by the clock,
 * refusals that must cost nothing, and the reward for sharing a hero. The server and its clock are
 * shared, so each test joins under its own name and looks at time passed, not at the time of day.
 */
import { expect, it } from 'vitest';
import { UIText } from '../../../client/core/text/UIText';
import { summonPools, summonTerms } from '../../../content/tables/city/summonPools';
import { heroLines } from '../../../content/tables/hero/heroLines';
import { Result } from '../../../protocol/enums/result';
import { SummonPoolType } from '../../../protocol/enums/shop';
import {
  GachaHeroRequest,
  GachaInfoRequest,
  StartGameRequest,
  WeiXinHeroCanShareRequest,
  WeiXinHeroShareDrawRewardResponse,
} from '../../../protocol/messages';
import { HOUR } from '../../game/time/periods';
import { operate } from '../../operator';
import { drawFrom } from '../../rules/city/summon';
import { addHero, heroRoom } from '../../rules/hero/heroes';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const { TYPE_NORMAL, TYPE_SUPER, TYPE_FRIEND, TYPE_SCORE } = SummonPoolType;
const server = testServer();

async function join(name: string) {
  const client = await TestPlayer.join(server, name);
  await client.ask(StartGameRequest);
  const { onServer } = client;
  const draw = (type: number, times: number) => client.ask(GachaHeroRequest, { type, times });
  return { client, onServer, draw };
}

it.each([
  [TYPE_NORMAL, UIText.TEXT_SUMMON_INFO_PT],
  [TYPE_FRIEND, UIText.TEXT_SUMMON_INFO_YQ],
  [TYPE_SUPER, UIText.TEXT_SUMMON_INFO_GJ],
])('pool %i lists and draws what its rate sheet says', async (type, sheet) => {
  const { client, onServer } = await join(`new.rates${type}`);
  const DRAWS = 20_000;
  // The promised five stars come on top of the rates.
  const terms = { ...summonTerms.find(type)!, bingoCount: 0 };
  // The last two digits of a hero's id are its stars: 2640105 has five. Drawing on the server
  // spares twenty thousand requests and their cost.
  const stars = onServer((player) => Array.from({ length: DRAWS }, () => drawFrom(player, terms) % 100));
  sheet.forEach((text, index) => {
    // The sheet's lines rise by one star and end at five: with three lines, the first is 6 - 3 + 0
    // = 3 stars and the last 5. The text must begin with its percentage for parseFloat to read it.
    const [star, rate] = [6 - sheet.length + index, Number.parseFloat(text) / 100];
    const { rewardValue } = summonPools.rows.find((row) => row.type === type && row.quality === star)!;
    expect(rewardValue.reduce((sum, { probability }) => sum + probability / 100, 0)).toBeCloseTo(rate, 9);
    const drawn = stars.filter((one) => one === star).length;
    // The draws are random, so the count may stray by four times the root of the expected number.
    // For a rate of 10% that is 2,000 expected, give or take about 179.
    expect(Math.abs(drawn - rate * DRAWS)).toBeLessThan(4 * Math.sqrt(rate * DRAWS));
  });
  client.leave();
});

it('has every hero in some pool', () => {
  // A form of weight 0 cannot be drawn and does not count as being in the pool.
  const forms = summonPools.rows.flatMap(({ rewardValue }) => rewardValue.filter(({ weight }) => weight > 0));
  // Dropping the two star digits leaves the hero's line, so several forms of one hero count once.
  expect(new Set(forms.map(({ id }) => Math.floor(id / 100))).size).toBe(heroLines.length);
});

it('counts down to the promised five stars, and anew after any', async () => {
  const { client, draw } = await join('all.promise');
  let left = 20;
  let lowest = left;
  for (let pack = 0; pack < 40; pack++) {
    const { heros, info } = await draw(TYPE_SUPER, 10);
    for (const { star } of heros) {
      // Mirrors the server's rule draw by draw: any five-star hero, promised or lucky, sets the
      // count back to 20.
      left = star === 5 ? 20 : left - 1;
      lowest = Math.min(lowest, left);
    }
    // Of the four pools, just the second has a promise; the others report 0 throughout.
    expect(info.map(({ bingoTimes }) => bingoTimes)).toEqual([0, left, 0, 0]);
  }
  // Four hundred draws should include a run in which the promise itself falls due. A lowest count
  // of 1 shows that it was reached and kept; a missed promise would bring 0.
  expect(lowest).toBe(1);
  client.leave();
});

it('gives a free draw only singly, and again by the clock', async () => {
  const { client, draw } = await join('new.free');
  const free = async () => (await client.ask(GachaInfoRequest)).info.map(({ freeTimes }) => freeTimes);
  // A pack of ten is charged in full even with a free draw waiting, and the check below shows that
  // the free draw is still there.
  expect((await draw(TYPE_NORMAL, 10)).result?.number).toBe(Result.CostFail);
  expect(await free()).toEqual([1, 1, 0, 0]);
  for (const type of [TYPE_NORMAL, TYPE_SUPER]) {
    expect((await draw(type, 1)).heros).toHaveLength(1);
    // The free draw is used up and the new player cannot pay, so the second single draw fails on
    // cost.
    expect((await draw(type, 1)).result?.number).toBe(Result.CostFail);
  }
  // Tries the edge of the first pool's wait: nothing after 7.9 hours, a draw after 8. The second
  // pool has its draw back by 24 hours.
  server.pass(7.9 * HOUR);
  expect(await free()).toEqual([0, 0, 0, 0]);
  server.pass(0.1 * HOUR);
  expect(await free()).toEqual([1, 0, 0, 0]);
  server.pass(16 * HOUR);
  expect(await free()).toEqual([1, 1, 0, 0]);
  client.leave();
});

it('refuses odd draws and a pack that has no room, at no cost', async () => {
  const { client, onServer, draw } = await join('rich.refused');
  onServer((player) => {
    // Leaves room for nine heroes, one too few for a pack of ten.
    while (heroRoom(player) > 9) addHero(player, 2110101);
  });
  const all = () => onServer(({ purse, bag, roster }) => JSON.stringify([purse, bag, roster.heroes.length]));
  const before = all();
  // The first case fails for want of room. The rest ask for a number that is neither one nor the
  // pool's pack, or name a type that has no terms.
  const cases = [
    [TYPE_SUPER, 10, Result.HeroCountUpper],
    [TYPE_SUPER, 0, Result.ParamError],
    [TYPE_NORMAL, -10, Result.ParamError],
    [TYPE_FRIEND, 5, Result.ParamError],
    [TYPE_SCORE, 10, Result.ParamError],
    [SummonPoolType.TYPE_TENLIAN, 1, Result.ParamError],
  ] as const;
  for (const [type, times, code] of cases) expect((await draw(type, times)).result?.number).toBe(code);
  expect(all()).toBe(before);
  // Refused draws must not move the countdown either.
  expect((await client.ask(GachaInfoRequest)).info[1]!.bingoTimes).toBe(20);
  client.leave();
});

it('pays for sharing a hero that the player has won, once', async () => {
  const { client, onServer } = await join('new.sharing');
  const own = onServer(({ roster }) => roster.heroes[0]!.dataId);
  const canShare = async (heroid: number) => (await client.ask(WeiXinHeroCanShareRequest, { heroid })).canshare;
  const share = (heroid: number) => operate(server.game, { order: 'heroShared', player: client.code, heroid }).result;
  expect([await canShare(own), await canShare(2640105)]).toEqual([true, false]);
  // The first share succeeds; repeating it, or sharing a hero the player lacks, is a bad
  // parameter.
  expect([share(own), share(own), share(2640105)]).toEqual([Result.Success, Result.ParamError, Result.ParamError]);
  expect((await client.next(WeiXinHeroShareDrawRewardResponse)).display).toMatchObject([{ number: 50 }]);
  // A total of 50 diamonds shows that the reward came once.
  expect([await canShare(own), client.diamonds()]).toEqual([false, 50]);
  client.leave();
});
