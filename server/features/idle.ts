/*
 * Reports the campaign's idle and online time, and answers the asking and claiming of the idle
 * chest, with or without an exchange for points. Both variants share checkChest and claimChest,
 * and differ only in the flag withPoints.
 */
import { parameters } from '../../content/tables/parameters';
import { Result } from '../../protocol/enums/result';
import {
  ActLimitExchangeConquestIdleBonusAskRequest,
  ActLimitExchangeConquestIdleBonusRequest,
  ConquestDataUpdateRequest,
  ConquestIdleBonusAskRequest,
  ConquestIdleBonusRequest,
} from '../../protocol/messages';
import { answer } from '../game/answer';
import { Deed, did } from '../game/deeds';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import { MINUTE, SECOND } from '../game/time/periods';
import { campaignOf, idleTime } from '../rules/campaign';
import { checkExchange, payIdleMinutes } from '../rules/idleYield';
import { onlineOf, onlineTime } from '../rules/onlineTime';

answer(ConquestDataUpdateRequest, ({ player }) => ({
  mapId: campaignOf(player).mapId,
  time: idleTime(player),
  // The client takes 0 for no news.
  onlineTime: Math.max(1, onlineTime(player)),
  onlineReceived: onlineOf(player).received,
}));

/**
 * The exchange is checked first, so its refusal comes before the one about too short a time.
 */
function checkChest(player: Player, withPoints: boolean): undefined {
  if (withPoints) checkExchange(player);
  if (idleTime(player) < parameters.hangUpShortestTime * SECOND) refuse(Result.ConquestIdleTimeTooClosed);
}

function claimChest(player: Player, withPoints: boolean) {
  // Checked again here, since a claim need not follow an ask.
  checkChest(player, withPoints);
  // Read once, before idleSince moves, as both the pay and the remainder come from it. After 150
  // seconds two minutes are paid, and idleSince is set 30 seconds back from now.
  const time = idleTime(player);
  // The minute that has begun stays in the chest.
  campaignOf(player).idleSince = player.turn.now - (time % MINUTE);
  did(player, Deed.claimIdleRewards);
  return payIdleMinutes(player, Math.floor(time / MINUTE), withPoints);
}

answer(ConquestIdleBonusAskRequest, ({ player }) => checkChest(player, false));
answer(ConquestIdleBonusRequest, ({ player }) => claimChest(player, false));
answer(ActLimitExchangeConquestIdleBonusAskRequest, ({ player }) => checkChest(player, true));
answer(ActLimitExchangeConquestIdleBonusRequest, ({ player }) => claimChest(player, true));
