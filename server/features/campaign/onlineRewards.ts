/*
 * Counts the time a player is connected during a day and pays the online rewards in the order of
 * their table. Entering notes when the stay began, leaving stores the total so far, and a claim
 * compares that total with the row's minutes.
 */
import { onlineRewards } from '../../../content/tables/campaign/idle';
import { Result } from '../../../protocol/enums/result';
import { ConquestOnlineRecvRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, onDeed } from '../../game/deeds';
import { MINUTE } from '../../game/time/periods';
import { onlineOf, onlineTime, stayOf } from '../../rules/campaign/onlineTime';
import { claim } from '../../rules/goods/claim';

onDeed(Deed.enter, (player) => {
  stayOf(player).since = player.turn.now;
});
onDeed(Deed.leave, (player) => {
  // Must be stored now, because the next entering overwrites the start of the stay.
  onlineOf(player).time = onlineTime(player);
});

answer(ConquestOnlineRecvRequest, ({ req: { id }, player, grant, refuse }) => {
  const row = onlineRewards.find(id) ?? refuse(Result.ParamError);
  const { received } = onlineOf(player);
  // A received row is not next either, but claim reports it as taken and not as early.
  const isNext = onlineRewards.rows.find((each) => !received.includes(each.id)) === row;
  const codes = { taken: Result.ConquestOnlineRewarded, early: Result.ConquestOnlineCannotReward };
  claim(received, id, isNext && onlineTime(player) >= row.time * MINUTE, codes);
  return { id, rewards: grant([row.reward]) };
});
