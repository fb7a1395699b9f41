/** The vault's chests: those for the floors that were passed, and the locked ones that lie on a floor. */
import { raidChests, raidLockedChest } from '../../../../content/tables/contest/raid';
import { WuchaoEventType } from '../../../../protocol/enums/raid';
import { Result } from '../../../../protocol/enums/result';
import { WuchaoBoxRequest, WuchaoEventChestRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import { refuse } from '../../../game/refusal';
import { earn, runningRaid, takeEvent } from '../../../rules/contest/raid/raid';
import { pay } from '../../../rules/goods/goods';

// The length of `box` is the index of the next chest to give, so chests leave in table order and
// one at a time. With none taken, asking for the second row's chest is refused even if its floor
// was passed; with all taken, `next` is undefined and that is refused too.
answer(WuchaoBoxRequest, ({ req, player, grant }) => {
  const { box, passStage } = runningRaid(player);
  if (box.includes(req.box)) refuse(Result.WuchaoBoxHasRewarded);
  const next = raidChests.rows[box.length];
  if (next?.id !== req.box || next.condition > passStage) return refuse(Result.WuchaoBoxCannotGet);
  // Pushing the id also moves the next request on to the following row.
  box.push(next.id);
  return { box, rewards: grant(next.itemValue) };
});

answer(WuchaoEventChestRequest, ({ req, player }) => {
  const { costValue, itemValue } = raidLockedChest.rows[0]!;
  takeEvent(runningRaid(player), WuchaoEventType.Chest, req.code);
  pay(player, [costValue]);
  // One entry of the row's pool is drawn, and only that one is earned.
  return { reward: earn(player, [player.turn.random.pick(itemValue)]) };
});
