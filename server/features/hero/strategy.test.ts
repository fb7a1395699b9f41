/*
 * Runs a series of refused strategy requests against one hero and then checks that his books are
 * as before.
 */
import { expect, it } from 'vitest';
import { Result } from '../../../protocol/enums/result';
import { StrategyForgetRequest, StrategyLearnRequest, StrategyUpgradeRequest } from '../../../protocol/messages';
import { addHero } from '../../rules/hero/heroes';
import { testServer } from '../../testServer';

const server = testServer();

it('refuses what a slot cannot take or give, and changes nothing', async () => {
  const client = await server.join('new');
  const { onServer } = client;
  // At eight stars the second slot is open and the third is not, while book 104 fills the first.
  const hero = onServer((player) => Object.assign(addHero(player, 2140105), { star: 8, magics: [104, 0, 0] }).code);
  const learn = (pos: number, id: number) => client.ask(StrategyLearnRequest, { hero, pos, id });
  // The requests run one after another on the same hero, which works because each is refused. Book
  // 101 shares its line with 104, 202 is not a first level, and 201 is a valid choice that fails
  // only on its price, which a new account cannot pay.
  const cases = [
    [await learn(0, 201), Result.StrategyInPosition],
    [await learn(1, 101), Result.StrategyLearnSame],
    [await learn(1, 202), Result.ParamError],
    [await learn(1, 201), Result.CostFail],
    [await learn(2, 201), Result.StrategyLearnLowStar],
    [await learn(3, 201), Result.ParamError],
    [await client.ask(StrategyUpgradeRequest, { hero, pos: 0 }), Result.StrategyLevelUpper],
    [await client.ask(StrategyUpgradeRequest, { hero, pos: 1 }), Result.StrategyNotPosition],
    [await client.ask(StrategyForgetRequest, { hero, pos: 0 }), Result.CostFail],
    [await client.ask(StrategyForgetRequest, { hero, pos: -1 }), Result.ParamError],
  ] as const;
  for (const [reply, code] of cases) expect(reply.result.number).toBe(code);
  expect(onServer((player) => player.hero(hero).magics)).toEqual([104, 0, 0]);
});
