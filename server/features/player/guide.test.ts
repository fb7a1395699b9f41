/*
 * Tests the guide of new players: the heroes it gives, the record it hands back at the start of a
 * game, and whether its first fights can be won. Each test joins a fresh novice and sets up server
 * state directly where playing up to it would take too long.
 */
import { expect, it } from 'vitest';
import { stages } from '../../../content/tables/campaign/campaign';
import { stageEnemies } from '../../../content/tables/campaign/stageFights';
import { FightType } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import * as m from '../../../protocol/messages';
import { enemyTeam } from '../../battle/enemies';
import { fight } from '../../battle/road/fight';
import { savedTeam } from '../../battle/road/teams';
import { campaignOf } from '../../rules/campaign/campaign';
import type { GuideRecord } from '../../rules/player/guide';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
let accounts = 0;

async function novice() {
  const who = await TestPlayer.join(server, `novice.${accounts++}`);
  const { onServer } = who;
  const save = (record: GuideRecord) => who.ask(m.GuideSaveRequest, { guide: JSON.stringify(record) });
  // An empty guide text is read as an empty record.
  const start = async (): Promise<GuideRecord> => JSON.parse((await who.ask(m.StartGameRequest)).guide || '{}');
  return { who, onServer, save, start };
}

it('gives each guided hero once, and only during the guide', async () => {
  const { who, onServer, save } = await novice();
  const draw = (type: number, num = 1) => who.ask(m.GuideGachaRequest, { type, num });
  // The second draw of type 1 must return the hero already given, with no new hero ids.
  const [first, again, second] = [await draw(1), await draw(1), await draw(2)];
  expect([again.heros[0]!.code, again.newHeroIds, again.info.length]).toEqual([first.heros[0]!.code, [], 4]);
  // Two guided heroes join the three a novice begins with, and the repeated draw adds none.
  expect([second.heros[0]!.star >= 4, onServer(({ roster }) => roster.heroes.length)]).toEqual([true, 5]);

  // Type 3 has no guided hero, and a guided draw is for one hero only.
  const refused = [await draw(3), await draw(1, 10)];
  // The guildid -1 ends the guide, after which even a type that worked before is refused.
  expect((await save({ guildid: -1 })).finish).toBe(true);
  refused.push(await draw(1));
  expect(refused.map(({ result }) => result?.number)).toEqual(Array(3).fill(Result.ParamError));
  who.leave();
});

it('hands out a record with which the client can go on', async () => {
  const { who, onServer, save, start } = await novice();
  expect(await start()).toEqual({});
  onServer(({ profile }) => (profile.named = true));
  expect(await start()).toEqual({ changename: 1 });

  // Saves a record and returns the guildid that the next start hands out, which may differ from
  // the saved one.
  const resumed = async (record: GuideRecord) => {
    await save(record);
    return (await start()).guildid;
  };
  expect(await resumed({ guildid: 1, newtaskid: 100101 })).toBe(1);
  expect(await resumed({ guildid: 1, newtaskid: 100102 })).toBe(2);
  // The same saved 31 comes back as 2, then as 31 once the enemy has been fought, and as 3 when
  // the campaign stands on map 2. The answer thus depends on the campaign as well as on the
  // record.
  expect(await resumed({ guildid: 31, newtaskid: 100203 })).toBe(2);
  await who.ask(m.ConquestEnemyRequest);
  await who.ask(m.ConquestEnemyExecuteRequest);
  expect((await start()).guildid).toBe(31);
  onServer((player) => (campaignOf(player).mapId = 2));
  expect(await resumed({ guildid: 31, newtaskid: 100203 })).toBe(3);
  expect(await resumed({ guildid: 3, newtaskid: 101902 })).toBe(3);
  who.leave();
});

it('lets even the first three heroes win each guided fight in under a minute', async () => {
  const { who, onServer } = await novice();
  for (const stage of stages.rows.slice(0, 5)) {
    const right = enemyTeam(stageEnemies(stage));
    // Fifty seeds for each stage, so that a win does not hang on one lucky fight.
    const fights = onServer((player) =>
      Array.from({ length: 50 }, (_, seed) =>
        fight(player, FightType.TYPE_征战, { left: savedTeam(player), right }, { seed }),
      ),
    );
    expect(fights.every(({ won }) => won)).toBe(true);
    // endtime is a moment on the server's clock, so the present is subtracted to get the length in
    // milliseconds.
    expect(Math.max(...fights.map(({ playback }) => playback.endtime! - server.game.now()))).toBeLessThan(60_000);
  }
  who.leave();
});
