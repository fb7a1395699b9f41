/*
 * Reports the campaign's state and pays out the idle chest, whose content follows from the time
 * since idleSince. The plain requests and those of the exchange event share ask and claimChest,
 * and differ only in the withPoints flag. An ask either checks and leaves the claim to a second
 * request, or claims at once and answers with the claim's reply.
 */
import { parameters } from '../../../content/tables/parameters';
import { Result } from '../../../protocol/enums/result';
import {
  ActLimitExchangeConquestIdleBonusAskRequest,
  ActLimitExchangeConquestIdleBonusRequest,
  ConquestDataUpdateRequest,
  ConquestIdleBonusAskRequest,
  ConquestIdleBonusRequest,
} from '../../../protocol/messages';
import { answer, instead } from '../../game/answer';
import { onChange } from '../../game/changes';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Purse } from '../../game/state';
import { MINUTE, SECOND } from '../../game/time/periods';
import { campaignOf, idleTime, keepIdleTime } from '../../rules/campaign/campaign';
import { checkExchange, needsWarning, payIdleMinutes } from '../../rules/campaign/idleYield';
import { onlineOf, onlineTime } from '../../rules/campaign/onlineTime';
import { vipLevel } from '../../rules/player/levels';

answer(ConquestDataUpdateRequest, ({ player }) => ({
  mapId: campaignOf(player).mapId,
  time: idleTime(player),
  // The client takes 0 for no news.
  onlineTime: Math.max(1, onlineTime(player)),
  onlineReceived: onlineOf(player).received,
}));

onChange<Purse>('purse', (player, after, before) => {
  // The VIP level is read from the purse, which already holds the new value here. Handing over the
  // purse from before lets the time so far be kept under the old level.
  if (vipLevel(after) > vipLevel(before)) keepIdleTime(player, before);
});

function checkChest(player: Player, withPoints: boolean): undefined {
  // The event is checked first, so a closed one is reported even when the chest is also too young.
  if (withPoints) checkExchange(player);
  if (idleTime(player) < parameters.hangUpShortestTime * SECOND) refuse(Result.ConquestIdleTimeTooClosed);
}

function claimChest(player: Player, withPoints: boolean) {
  checkChest(player, withPoints);
  // Read once, before idleSince moves. With 125 seconds gone, two minutes are paid and idleSince
  // becomes five seconds ago. From a full chest of 8 hours nothing remains, so the time beyond
  // that is lost.
  const time = idleTime(player);
  // The minute that has begun stays in the chest.
  campaignOf(player).idleSince = player.turn.now - (time % MINUTE);
  did(player, Deed.claimIdleRewards);
  return payIdleMinutes(player, Math.floor(time / MINUTE), withPoints);
}

/** With nothing to warn of, asking is claiming. */
function ask(player: Player, withPoints: boolean) {
  // When a warning is due, this request only checks: a refusal comes now, and otherwise nothing is
  // claimed yet.
  if (needsWarning(player, Math.floor(idleTime(player) / MINUTE))) return checkChest(player, withPoints);
  const { reply } = withPoints ? ActLimitExchangeConquestIdleBonusRequest : ConquestIdleBonusRequest;
  return instead(reply, claimChest(player, withPoints));
}

answer(ConquestIdleBonusAskRequest, ({ player }) => ask(player, false));
answer(ConquestIdleBonusRequest, ({ player }) => claimChest(player, false));
answer(ActLimitExchangeConquestIdleBonusAskRequest, ({ player }) => ask(player, true));
answer(ActLimitExchangeConquestIdleBonusRequest, ({ player }) => claimChest(player, true));
