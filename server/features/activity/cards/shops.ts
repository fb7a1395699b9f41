/** The packs of the three card events. Their limits begin anew in each round. */
import { flipPacks, ghostPacks, weeklyPacks } from '../../../../content/tables/activity/cards/shops';
import { ActType } from '../../../../protocol/enums/activity';
import {
  ActFlopCardShopInfoRequest,
  ActGhostShopInfoRequest,
  ActWeeklyCardPayInfoRequest,
} from '../../../../protocol/messages';
import { activity } from '../../../rules/activity/activity';
import { packs } from '../../../rules/activity/packs';
import { cardsFor } from './weeklyCards';

/**
 * Offers the packs of three card events, each through its own shop made from that event and its
 * rows. The info requests list a shop for the player together with the end of the current run. The
 * weekly event's answer also carries the player's weekly cards, which come from another module.
 */
const flipCards = activity(ActType.TYPE_翻牌活动);
const flipShop = packs(flipCards, flipPacks);
flipCards.answer(ActFlopCardShopInfoRequest, ({ player, run }) => ({ fss: flipShop.list(player), end: run.end }));

const godsAndDemons = activity(ActType.TYPE_神魔卡池);
const ghostShop = packs(godsAndDemons, ghostPacks);
godsAndDemons.answer(ActGhostShopInfoRequest, ({ player, run }) => ({ gss: ghostShop.list(player), end: run.end }));

const weeklyCards = activity(ActType.TYPE_周卡活动);
const weeklyShop = packs(weeklyCards, weeklyPacks);
weeklyCards.answer(ActWeeklyCardPayInfoRequest, ({ player, run }) => ({
  wss: weeklyShop.list(player),
  wcs: cardsFor(player),
  end: run.end,
}));
