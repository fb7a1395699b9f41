/*
 * Checks artifacts from the player's side through requests, and looks into the server's state
 * where a reply does not tell enough. The tests share one server but each joins with a player of
 * its own, so they do not disturb one another. They cover the tasks of the chain, activation for
 * shards, and the strength that artifacts in a formation lend to its heroes.
 */
import { expect, it } from 'vitest';
import { heroData } from '../../../content/tables/hero/heroData';
import { AttrType } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  BattlePowerNotification,
  FormatInfoRequest,
  FormatSaveRequest,
  NiuBeeActiveRequest,
  NiuBeeRequest,
  NiuBeeTaskBonusRequest,
  StartGameRequest,
  TipNotification,
} from '../../../protocol/messages';
import { teamOf } from '../../battle/team';
import type { Player } from '../../game/player';
import { artifactBonus } from '../../rules/artifact/artifactBonus';
import { newArtifact } from '../../rules/artifact/artifacts';
import { armyOf } from '../../rules/battle/army';
import { owned } from '../../rules/goods/goods';
import { formationPower } from '../../rules/hero/heroes';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

/**
 * Reads from the player inside a turn of the game and carries the value out. The callback has to
 * run before turn returns, as the result is handed back right after.
 */
function look<T>({ code }: TestPlayer, at: (player: Player) => T): T {
  let seen!: T;
  server.game.turn((turn) => {
    seen = at(turn.player(code));
  });
  return seen;
}

it('pays a task of the present step once it is done, and only once; nothing is activated before the chain ends', async () => {
  const player = await TestPlayer.join(server, 'middle');
  const { tasks } = await player.ask(NiuBeeRequest);
  const take = async (code: string) => (await player.ask(NiuBeeTaskBonusRequest, { code })).result.number;
  expect(await take(tasks[0]!.code)).toBe(Result.Success);
  expect(await take(tasks[0]!.code)).toBe(Result.TaskRewarded);
  // The second task is not finished yet, which gives another code than a task already paid. The
  // code after it belongs to no task of the present step.
  expect(await take(tasks[1]!.code)).toBe(Result.TaskCantReward);
  expect(await take('4011')).toBe(Result.ParamError);
  expect((await player.ask(NiuBeeActiveRequest, { dataId: 9 })).result.number).toBe(Result.NiubeeNeedActiveAll);
  player.leave();
});

it('activates an artifact for its shards, once', async () => {
  const player = await TestPlayer.join(server, 'rich.activates');
  const activate = async (dataId: number) => (await player.ask(NiuBeeActiveRequest, { dataId })).result.number;
  // The calls are awaited one after the other, so the second 13 meets the artifact that the first
  // has just activated. For 14 the shards do not suffice, and 25 is not accepted as an id.
  expect([await activate(13), await activate(13), await activate(14), await activate(25)]).toEqual([
    Result.Success,
    Result.NiubeeExist,
    Result.CostFail,
    Result.ParamError,
  ]);
  // Pins the shards that remain once the one successful activation is paid and the three refused
  // ones are through.
  expect(look(player, (own) => [13, 14].map((id) => owned(own, RewardType.TYPE_神器碎片, id)))).toEqual([100, 14]);
  player.leave();
});

it('strengthens the heroes of the formation that an artifact stands in, and no others', async () => {
  const player = await TestPlayer.join(server, 'rich.wears');
  // The tip is on while artifacts could still be put into the formation, and must go off after the
  // save below.
  expect((await player.ask(StartGameRequest)).tips).toContainEqual({ id: RedPointId.神器_上阵, open: true });
  const measure = () =>
    look(player, (own) => {
      const [army, format] = [armyOf(own), own.formats[FormatType.NORMAL]!];
      // A hero whose code is nowhere in the formation, to show that those outside gain nothing.
      const bench = army.heroes.find(({ code }) => !Object.values(format).includes(code))!;
      const attackIn = (fielded: typeof format) =>
        new Map(teamOf(own, fielded).heroes[0]!.values).get(AttrType.ATTACK)!;
      return {
        power: formationPower(army),
        attack: attackIn(format),
        bare: attackIn({ ...format, NB1: '', NB2: '', NB3: '' }),
        bench: [...army.valuesOf(bench)],
      };
    });
  const before = measure();
  const { format } = await player.ask(FormatInfoRequest, { type: FormatType.NORMAL });
  // Sends back the formation just fetched with nothing but the three artifact slots changed, so a
  // difference in strength can only come from them.
  await player.ask(FormatSaveRequest, {
    type: FormatType.NORMAL,
    format: { ...format, NB1: 'n1', NB2: 'n2', NB3: 'n3' },
  });
  const after = measure();
  // Without its artifacts the formation must be as strong as before, and the hero on the bench
  // must not have changed at all.
  expect(after).toMatchObject({ bare: before.attack, bench: before.bench });
  // The parts add up to 30 + 30 + 182 + 140 = 382, and the attack has to rise by more than that.
  expect(after.attack).toBeGreaterThan(before.attack + 30 + 30 + 182 + 20 * 7);
  // The power last pushed to the client must agree with the one worked out on the server.
  expect(player.all(BattlePowerNotification).at(-1)!.power).toBe(after.power);
  expect(player.all(TipNotification).map(({ tip }) => tip)).toContainEqual({ id: RedPointId.神器_上阵, open: false });

  // The last talent of the first artifact is for the first camp.
  const favoured = (camp: number) => {
    // A copy of a real hero with the data id of one from the wanted camp, so the roster itself
    // stays untouched.
    const hero = look(player, ({ roster }) => ({
      ...roster.heroes[0]!,
      dataId: heroData.rows.find(({ power }) => power === camp)!.id,
    }));
    // Bonuses with a condition of 0 are left out, so the answer tells whether a conditional one
    // applies to this hero.
    return artifactBonus({ ...newArtifact(1), talent: 5 }, hero).some(({ condition }) => condition !== 0);
  };
  expect([1, 2].map(favoured)).toEqual([true, false]);
  player.leave();
});
