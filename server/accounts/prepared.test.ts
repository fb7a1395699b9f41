/*
 * Logs prepared accounts in to one shared test server and judges them by what the protocol
 * answers, not by their stored state. The checks cover progress in each listed mode, the levels of
 * heroes and the agreement of two experience figures.
 */
import { expect, it } from 'vitest';
import { LAST_STAGE } from '../../content/tables/campaign/campaign';
import { LAST_STAGE as LAST_WAVE } from '../../content/tables/trial/seriesTrials';
import { TOP_FLOOR } from '../../content/tables/trial/tower';
import { RewardType } from '../../protocol/enums/reward';
import { DungeonStageState } from '../../protocol/kinds';
import * as m from '../../protocol/messages';
import { stagesOf } from '../rules/trial/gauntlet';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';

const server = testServer();

// The platform asks for level 100 and the hall for a place among the first thirty: those are for "rich".
it('"middle" stands in the midst of every mode that it may play', async () => {
  const who = await TestPlayer.join(server, 'middle');
  const gold = (await who.ask(m.DungeonProgressAcquireRequest)).dungeons[0]!.stages;
  const { tasks } = await who.ask(m.BanditProgressAcquireRequest);
  const ways: Record<string, [done: number, all: number]> = {
    campaign: [(await who.ask(m.ConquestDataUpdateRequest)).mapId - 1, LAST_STAGE],
    tower: [(await who.ask(m.TowerUIRequest)).floor, TOP_FLOOR],
    dungeon: [gold.filter(({ state }) => state === DungeonStageState.SWEEP).length, gold.length],
    endless: [(await who.ask(m.InfiniteUIRequest)).best, LAST_WAVE],
    soloRide: [(await who.ask(m.SoloRideUIRequest)).best, LAST_WAVE],
    gauntlet: [(await who.ask(m.FortDefeatMapRequest, { type: 1 })).finish, stagesOf(1).length],
    missions: [tasks.filter(({ time }) => time > 0).length, tasks.length],
  };
  // Keeps only the modes that fail, so that the assertion names them. Nothing done fails, and so
  // does everything done: a campaign at map 1 counts as 0 and would be listed.
  expect(Object.entries(ways).filter(([, [done, all]]) => done <= 0 || done >= all)).toEqual([]);
  who.leave();
});

it('"all" has six heroes at the highest level', async () => {
  const who = await TestPlayer.join(server, 'all');
  // `settle` gives no hero more than 300 levels here, so the rest of the 350 has to come from
  // elsewhere.
  expect((await who.ask(m.HerosRequest)).heros.filter(({ level }) => level === 350)).toHaveLength(6);
  who.leave();
});

it.each(['middle', 'rich', 'all'])('"%s" is told one experience, whichever the client hears last', async (account) => {
  // Only the part before the point chooses the preparation, so `rich.learned` is an account of its
  // own that starts like `rich`.
  const who = await TestPlayer.join(server, `${account}.learned`);
  const { playerinfo, currency } = await who.ask(m.StartGameRequest);
  const inPurse = currency.find(({ type }) => type === RewardType.TYPE_PLAYER_EXP);
  // A purse without an entry for experience passes, as the profile's figure then stands alone.
  expect(inPurse?.number ?? playerinfo!.exp).toBe(playerinfo!.exp);
  who.leave();
});
