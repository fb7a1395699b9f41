import { expect, it } from 'vitest';
import { RewardType } from '../../../../protocol/enums/reward';
import { ActFlopCardJackpotResponse } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';

it('lists a prize of the pool once, the highest row first', async () => {
  const game = await testGame('middle');
  const NO_POOL = 1;
  const view = await game.open('ActItemPreviewLayer', [NO_POOL]);
  const row = (id: number, number: number) => ({ id, display: { type: RewardType.TYPE_GOLD, dataId: -1, number } });
  const jackpot = [row(1, 50), row(3, 50), row(2, 70), row(4, 90)];
  view.showInfo(Object.assign(new ActFlopCardJackpotResponse(), { jackpot }));
  expect(view.list_array.array).toMatchObject([{ number: 90 }, { number: 50 }, { number: 70 }]);
});
