/*
 * Takes one prepared player through the tower's sweeps, purchases, floor rewards and gifts, and
 * compares all the result codes at the end. The steps share that player, so their order matters: a
 * later code rests on what earlier steps took. The player arrives with floor 42 reached, two floor
 * rewards and one gift already taken.
 */
import { expect, test } from 'vitest';
import { Result } from '../../../protocol/enums/result';
import {
  TowerBonusReceiveRequest,
  TowerChanllengePurchaseRequest,
  TowerPassRewardRequest,
  TowerSweepRequest,
} from '../../../protocol/messages';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

test('the tower refuses what is not reached, taken already, or beyond the day', async () => {
  const client = await TestPlayer.join(server, 'middle');
  const sweep = (floor: number) => () => client.ask(TowerSweepRequest, { floor });
  const buy = (times: number) => () => client.ask(TowerChanllengePurchaseRequest, { times });
  const reward = (box: number) => () => client.ask(TowerBonusReceiveRequest, { box });
  const gift = (id: number) => () => client.ask(TowerPassRewardRequest, { id });
  const steps = [
    [sweep(43), Result.TowerCantSweepFloor],
    [buy(-1), Result.ParamError],
    [buy(99), Result.TowerBuyTimesLack],
    ...Array.from({ length: 4 }, () => [sweep(42), Result.Success] as const),
    [sweep(42), Result.TowerChanllengeTimesLack],
    [reward(5), Result.TowerFloorNotPassed],
    [reward(4), Result.Success],
    [reward(4), Result.TowerBonusRewarded],
    [gift(3), Result.TowerFloorNotPassed],
    [gift(1), Result.TowerPassRewarded],
  ] as const;
  const codes = [];
  // One at a time, since reward 4 must be given before asking for it again can be refused.
  for (const [step] of steps) codes.push((await step()).result?.number);
  expect(codes).toEqual(steps.map(([, code]) => code));
});
