/*
 * Tests the plains contest through its requests, writing the places, tiers and wins it needs
 * straight onto the boards and into the player's season. The first tests follow a season: a fight
 * for a place, refusals, chests, tier rewards, promotion and the letters that pay. The later ones
 * share a helper that saves two valid teams, and try the rules for the heroes and artifacts in
 * them and how a contest moves from one pair of teams to the next.
 */
import { expect, test } from 'vitest';
import { plainsChests } from '../../../../content/tables/contest/plains';
import { Item } from '../../../../content/tables/goods/itemIds';
import { lineIdOf } from '../../../../content/tables/hero/heroLines';
import { summed } from '../../../../content/tables/values';
import { AttrType } from '../../../../protocol/enums/hero';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import { PLAINS_TEAMS } from '../../../../protocol/kinds';
import {
  HerosRequest,
  HeroUnloadFormatsRequest,
  PlainsArenaBoxRequest,
  PlainsArenaChanllengePromotedRequest,
  PlainsArenaChanllengeRequest,
  PlainsArenaFormatRequest,
  PlainsArenaFormatUIRequest,
  PlainsArenaLevelRewardRequest,
  PlainsArenaMainRequest,
  PlainsArenaRankRequest,
  PlainsArenaRankWorshipRequest,
  PlainsArenaRecordInfoRequest,
  PlainsArenaRecordRequest,
} from '../../../../protocol/messages';
import type { Team } from '../../../battle/team';
import { DAY, HOUR, weekly } from '../../../game/time/periods';
import { plainsSeason, tierAt } from '../../../rules/contest/plains/plains';
import { fightTeams, guardsOf } from '../../../rules/contest/plains/plainsTeams';
import { goodsOf, owned } from '../../../rules/goods/goods';
import { isFree } from '../../../rules/hero/consume';
import { mailboxOf } from '../../../rules/social/letters';
import { codeOf, type TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();
const main = (who: TestPlayer) => who.ask(PlainsArenaMainRequest);
const tickets = (who: TestPlayer) => who.onServer((player) => owned(player, RewardType.TYPE_ITEM, Item.arenaTicket));
const isLit = (who: TestPlayer) => who.isLit(RedPointId.逐鹿中原_中原擂台);
/**
 * The page is asked first, and the challenge goes to the first place it shows.
 */
const fight = async (who: TestPlayer) =>
  who.ask(PlainsArenaChanllengeRequest, { rank: (await main(who)).show[0]!.rank });

const { join } = server;

/**
 * The plains are still closed when the week begins and open within the hour; the second test stops
 * at the week's start to see the refusal.
 */
function newSeason(): void {
  server.pass(weekly);
  server.pass(HOUR);
}

test('two players fight for a place, both find the record, and the week is paid once, also across a stop', async () => {
  newSeason();
  const [holder, challenger] = [await join('rich.holder'), await join('all.challenger')];
  holder.onServer((player) => tierAt(1).board.win(player, 1));
  challenger.onServer((player) => tierAt(1).board.win(player, 2));
  const fought = await fight(challenger);
  expect(fought).toMatchObject({ win: true, fighterA: { rank: 1 }, fighterB: { playerCode: holder.code, rank: -2 } });
  // Place 1 now belongs to the challenger, so it can no longer be asked for as an opponent's.
  expect(await codeOf(challenger.ask(PlainsArenaChanllengeRequest, { rank: 1 }))).toBe(Result.PlainsArenaOppoOut);

  // Both sides find the challenger as `fighterA`, and the stored playbacks must equal, in order,
  // those sent with the fight.
  for (const who of [holder, challenger]) {
    const [record] = (await who.ask(PlainsArenaRecordRequest)).records;
    expect(record).toMatchObject({ win: false, fighterA: { playerCode: challenger.code } });
    const { playback } = await who.ask(PlainsArenaRecordInfoRequest, { code: record!.code });
    expect(playback).toEqual(fought.battleResp.map((battle) => battle.playback));
  }
  const { rank } = await holder.ask(PlainsArenaRankRequest, { level: 1 });
  expect(rank.slice(0, 2).map(({ playerInfo }) => playerInfo!.playerCode)).toEqual([challenger.code, holder.code]);

  // Fifteen days cross two ends of the week, yet one letter is expected. It names place 2, where
  // the lost defence put the holder, not the place 1 written at the start.
  server.pass(15 * DAY);
  expect(await main(holder)).toMatchObject({ level: 1, rank: 0, win: 0 });
  const letters = holder.onServer((player) => JSON.stringify(mailboxOf(player)));
  expect(letters.match(/修罗试炼白银段位中位列第\d+名/g)).toEqual(['修罗试炼白银段位中位列第2名']);
});

test('refusals cost nothing; chests count within a tier, and a tier reward is paid once in a life', async () => {
  server.pass(weekly);
  const who = await join('rich.refused');
  const before = tickets(who);
  const promote = () => who.ask(PlainsArenaChanllengePromotedRequest);
  const chest = (box: number) => codeOf(who.ask(PlainsArenaBoxRequest, { box }));
  const reward = (level: number) => codeOf(who.ask(PlainsArenaLevelRewardRequest, { level }));
  expect(await codeOf(main(await join('middle.early')))).toBe(Result.FunctionNotOpen);
  // The closed page still shows opponents, which is how `fight` finds a rank to ask for.
  expect([(await main(who)).open, await codeOf(fight(who))]).toEqual([false, Result.PlainsArenaNotOpen]);
  server.pass(HOUR);
  expect([await codeOf(promote()), isLit(who)]).toEqual([Result.PlainsArenaNoPromoted, false]);

  // Tier 2 is written in without a promotion, so the reward for tier 1 is still waiting to be
  // collected.
  who.onServer((player) => Object.assign(plainsSeason(player), { level: 2, win: 10 }));
  // The badge is lit by what can be collected, not by the promotion: it goes dark below once the
  // chests and the reward are taken.
  expect([await codeOf(promote()), tickets(who), isLit(who)]).toEqual([Result.PlainsArenaFormatLess, before, true]);
  // Chest 101 belongs to the tier below, so the ten wins in tier 2 do not open it.
  expect([await chest(101), await chest(201), await chest(201)]).toEqual([
    Result.PlainsArenaBoxCantGet,
    0,
    Result.PlainsArenaBoxHasGet,
  ]);
  // The reward of tier 2 is refused while the player stands in that tier; the one of tier 1 is
  // due.
  expect([await chest(202), await chest(203), await reward(2), await reward(1), isLit(who)]).toEqual([
    0,
    0,
    Result.PlainsArenaBoxCantGet,
    0,
    false,
  ]);
  newSeason();
  // A new season does not bring the tier reward back.
  expect(await reward(1)).toBe(Result.PlainsArenaLevelRewardGet);
  const worship = (rank: number) => codeOf(who.ask(PlainsArenaRankWorshipRequest, { level: 4, rank }));
  // First place takes one like, and place 2 is refused as a wrong parameter, not as already liked.
  expect([await worship(1), await worship(1), await worship(2)]).toEqual([0, Result.WorshipDone, Result.ParamError]);
});

test('a promotion sends on what lies in the chests of the tier below', async () => {
  newSeason();
  const who = await join('all.promoted');
  who.onServer((player) => Object.assign(plainsSeason(player), { win: 10, box: [102] }));
  expect(await who.ask(PlainsArenaChanllengePromotedRequest)).toMatchObject({ win: true, level: 2 });
  // Chest 102 is marked as opened, so one letter must hold the goods of the other tier 1 chests,
  // summed.
  const unopened = plainsChests.rows.filter(({ id, rank }) => rank === 1 && id !== 102);
  expect(who.letters('修罗试炼').map(({ goods }) => goods)).toEqual([summed(goodsOf(unopened))]);
});

async function withTwoTeams(name: string) {
  const who = await join(name);
  const { format, heros, niubees } = await who.ask(PlainsArenaFormatUIRequest);
  const first = format[0]!;
  // No line may stand in two teams, so the lines of the first team are ruled out below, not merely
  // its heroes.
  const lines = heros.filter(({ code }) => Object.values(first).includes(code)).map(({ dataId }) => lineIdOf(dataId));
  const spares = heros.filter(({ dataId }) => !lines.includes(lineIdOf(dataId)));
  const { code: spare, dataId: form } = spares.at(-1)!;
  // Must differ from `spare` in its line as well, since the two later stand in one team.
  const other = spares.find(({ dataId }) => lineIdOf(dataId) !== lineIdOf(form))!.code;
  // The third team stays empty; `own` replaces the first team where a test needs it changed.
  const save = (second: object, own: object = first) =>
    codeOf(who.ask(PlainsArenaFormatRequest, { format: [own, second, {}] }));
  expect(await save({ FU: spare })).toBe(0);
  return { who, first, spare, other, save, artifact: niubees[0]!.code };
}

test('no line or artifact stands in two teams, and a hero that is gone leaves its slot', async () => {
  const { who, first, spare, save, artifact } = await withTwoTeams('rich.teams');
  // Three refusals, one rule each: the first team's hero again in the second, one artifact in
  // both, and no hero at all.
  expect([
    await save({ FU: first.FU }),
    await save({ NB1: artifact }, { ...first, NB1: artifact }),
    await save({}, {}),
  ]).toEqual([Result.FormatSameHero, Result.FormatNiubeeError, Result.FormatLessHero]);
  // Taken out of the roster directly, not through a request. The page must then show the slot
  // empty and the first team unchanged.
  who.onServer(({ roster }) =>
    roster.heroes.splice(
      roster.heroes.findIndex(({ code }) => code === spare),
      1,
    ),
  );
  const { format } = await who.ask(PlainsArenaFormatUIRequest);
  expect([format[0], format[1]!.FU]).toEqual([first, '']);
});

test('a hero of a team is not given away unasked, and the team keeps its last one', async () => {
  const { who, spare, other, save } = await withTwoTeams('rich.held');
  const held = async () => (await who.ask(HerosRequest)).heros.find(({ code }) => code === spare)!.formats;
  const unload = async () => (await who.ask(HeroUnloadFormatsRequest, { heroCode: spare })).failFormats;
  expect(who.onServer((player) => isFree(player, player.hero(spare)))).toBe(false);
  // As the single hero of the second team, `spare` cannot be unloaded: the format comes back as
  // failed and still holds the hero.
  expect([await held(), await unload(), await held()]).toEqual([[PLAINS_TEAMS], [PLAINS_TEAMS], [PLAINS_TEAMS]]);
  // With another hero beside it the same request succeeds, hence no failed formats and none that
  // hold it.
  expect([await save({ FU: spare, BU: other }), await unload(), await held()]).toEqual([0, [], []]);
});

test('only a draw calls the next pair of teams', async () => {
  const { who } = await withTwoTeams('rich.draws');
  const [guard] = guardsOf(tierAt(1)) as [Team];
  const made = (life: number, attack: number): Team => {
    // A map keeps the last value given for a key, so the new life and attack replace the guard's
    // own while the other values stay.
    const values = [...new Map([...guard.heroes[0]!.values, [AttrType.LIFE, life], [AttrType.ATTACK, attack]])];
    return { ...guard, heroes: [{ ...guard.heroes[0]!, values }] };
  };
  const [wall, straw, dragon, nobody] = [made(1e12, 1), made(1, 1), made(1e12, 1e9), { ...guard, heroes: [] }];
  // Each case lists the defending teams in order. Straw or dragon in front decides at once, so
  // there is one report and the second team is not called. The wall neither falls nor wins, which
  // is a draw: straw behind it gives a win with two reports, while a second wall gives another
  // draw, and that counts as not won. An empty second team is beaten without a fight, so one
  // report remains.
  const outcomes = [
    [straw, dragon],
    [dragon, straw],
    [wall, straw],
    [wall, wall],
    [wall, nobody],
  ].map((defenders) => {
    const { won, reports } = who.onServer((player) => fightTeams(player, defenders));
    return [won, reports.length];
  });
  expect(outcomes).toEqual([
    [true, 1],
    [false, 1],
    [true, 2],
    [false, 2],
    [true, 1],
  ]);
});
