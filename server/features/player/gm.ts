/*
 * Lists and runs GM orders, for profiles with the gm flag only.
 */
import { Result } from '../../../protocol/enums/result';
import { PlayerGMOrderListRequest, PlayerGMOrderRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { gmOrderList, runGmOrder } from '../../rules/player/gmOrders';

answer(PlayerGMOrderListRequest, ({ player, refuse }) => {
  if (!player.profile.gm) refuse(Result.ModuleNotOpen);
  return { GmOrderList: gmOrderList };
});

answer(PlayerGMOrderRequest, ({ req: { order }, player, turn, refuse }) => {
  if (!player.profile.gm) refuse(Result.ModuleNotOpen);
  // Whatever runGmOrder does not accept is answered as a bad parameter; otherwise the reply is
  // empty.
  if (!runGmOrder(player, turn, order)) refuse(Result.ParamError);
});
