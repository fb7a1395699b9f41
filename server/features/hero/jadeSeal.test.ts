/*
 * Follows the seals of one character from the closed function to their limits, in a single test.
 * Each step builds on the state that the ones before it have left, so their order matters. Heroes,
 * levels and goods are set directly on the server, while unlocking and raising go through
 * requests.
 */
import { expect, it } from 'vitest';
import { Item } from '../../../content/tables/goods/itemIds';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  HeroInfoRequest,
  JadeSealLevelUpRequest,
  JadeSealStageUpRequest,
  JadeSealUnlockRequest,
} from '../../../protocol/messages';
import { tipsOf } from '../../game/redPoints';
import type { Hero } from '../../game/state';
import { DAY } from '../../game/time/periods';
import { addHero } from '../../rules/hero/heroes';
import { sealsOf } from '../../rules/hero/seals';
import { testServer } from '../../testServer';

const server = testServer();
const [HUMAN, GOD] = [2140105, 2540105];

it('a seal takes only a free five-star hero of its camp, rises within its limits, and lights its red points', async () => {
  const client = await server.join('rich');
  const { onServer } = client;
  const hero = (dataId: number, change: Partial<Hero> = {}) =>
    onServer((player) => Object.assign(addHero(player, dataId), change).code);
  const unlock = async (camp: number, herocode: string) =>
    (await client.ask(JadeSealUnlockRequest, { camp, herocode })).result.number;
  // The press comes first, so the stage is tried on the seal as the press has left it.
  const raise = async (camp: number) => [
    (await client.ask(JadeSealLevelUpRequest, { camp })).result.number,
    (await client.ask(JadeSealStageUpRequest, { camp })).result.number,
  ];
  const { 玉玺_解锁, 玉玺_升级, 玉玺_升阶 } = RedPointId;
  const lit = () => onServer((player) => [玉玺_解锁, 玉玺_升级, 玉玺_升阶].map((id) => tipsOf(player)[id] ?? false));

  // Locks the heroes that the character came with, so that only heroes added below can be free for
  // unlocking.
  onServer(({ roster }) => {
    for (const own of roster.heroes) own.lock = true;
  });
  const [god, human, locked] = [hero(GOD), hero(HUMAN, { lock: true }), hero(GOD, { lock: true })];
  expect([await unlock(5, god), lit()]).toEqual([Result.FunctionNotOpen, [false, false, false]]);
  server.pass(DAY);
  expect(lit()).toEqual([true, true, true]);

  // Each of these fails for one reason: locked, of another camp, a star too many, and unknown.
  for (const unfit of [locked, hero(HUMAN), hero(GOD, { star: 6 }), 'nobody'])
    expect(await unlock(5, unfit)).toBe(Result.AltarHeroForbid);
  expect([await unlock(4, god), await unlock(1, human)]).toEqual([Result.ParamError, Result.JadeSealHadUnlock]);
  expect(await raise(5)).toEqual([Result.JadeSealNeedUnlock, Result.JadeSealNeedUnlock]);
  expect(await unlock(5, god)).toBe(0);
  // The new seal can take a press at once, but its level is still below what the first stage asks
  // for.
  expect(await raise(5)).toEqual([0, Result.JadeSealNeedLevelUp]);
  const pyx = async (code: string) => (await client.ask(HeroInfoRequest, { code })).info?.pyx;
  // The locked hero shows the 1 of the new seal, and the other one the 24 of his camp's prepared
  // seal. The hero that was handed in no longer exists, so there is no info for him.
  expect([await pyx(locked), await pyx(human), await pyx(god)]).toEqual([1, 24, undefined]);

  onServer((player) => Object.assign(sealsOf(player)[0]!, { level: 60, stagelevel: 5, stagestage: 5 }));
  expect(await raise(1)).toEqual([Result.JadeSealLevelUpper, Result.JadeSealStageUpper]);
  // Four of each do not pay for a press or a stage of camp 2, and the red points go out with them.
  onServer(({ bag }) => Object.assign(bag[RewardType.TYPE_ITEM]!, { [Item.sealMarrow]: 4, [Item.sealCinnabar]: 4 }));
  expect([await raise(2), lit()]).toEqual([
    [Result.CostFail, Result.CostFail],
    [false, false, false],
  ]);
});
