/*
 * Offers three sorts of artifact gifts for purchase and answers what is on sale. Two activities
 * rotate their gifts by stage through sellInStages, which registers the packs once at load and
 * returns a function that lists them for a player. The common gifts belong to no activity and
 * depend on the treasury being open.
 */
import { buyGifts, commonGifts, type GearGiftRow, gearGifts } from '../../../content/tables/artifact/artifactGifts';
import { charges } from '../../../content/tables/goods/charges';
import { ActType } from '../../../protocol/enums/activity';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { ActNiubeeBuyGiftRequest, ActNiubeeGearGiftRequest, CommonGiftRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { type Activity, activity } from '../../rules/activity/activity';
import { packs } from '../../rules/activity/packs';
import { NO_ACTIVITY, offer } from '../../rules/goods/offers';
import { salesOf } from '../../rules/goods/orders';
import { checkOpen } from '../../rules/player/functions';

/** Puts an activity's gifts up for sale, each in the rounds of its stage, and tells what is on sale now. */
function sellInStages(event: Activity, rows: readonly GearGiftRow[]) {
  const stages = Math.max(...rows.map(({ stage }) => stage));
  // Stages take turns by the round number: with 4 stages, round 4 sells stage 1, round 5 stage 2,
  // and round 8 stage 1 again.
  const gifts = packs(
    event,
    rows.map((row) => ({ goodsid: row.chargeId, itemValue: row.itemValue, limit: row.num, row })),
    { onSale: (player, { row }) => row.stage === (event.run(player).number % stages) + 1 },
  );
  return (player: Player) =>
    gifts.list(player).map(({ row, canbuynum }) => ({ config: JSON.stringify(row), times: canbuynum }));
}

const tiers = activity(ActType.type_神器档位礼包);
const tieredGifts = sellInStages(tiers, gearGifts);
tiers.answer(ActNiubeeGearGiftRequest, ({ player, run }) => ({ gifts: tieredGifts(player), endTime: run.end }));

const directSale = activity(ActType.TYPE_神器直购礼包);
const artifactOnSale = sellInStages(directSale, buyGifts);
// The reply holds a single gift, the first on sale. This needs a row in buyGifts for every stage
// from 1 to the highest, or there is nothing to send.
directSale.answer(ActNiubeeBuyGiftRequest, ({ player }) => artifactOnSale(player)[0]!);

// A common gift shares its id with its charge, so each row needs a charge of that id at load.
for (const { id, itemValue, limitNum } of commonGifts.rows)
  offer(charges.find(id)!, {
    acttype: NO_ACTIVITY,
    goods: () => itemValue,
    limit: limitNum,
    check: (player) => checkOpen(player, FuncModule.TYPE_神器宝库),
  });

// buyTimes counts paid orders, so an order left unpaid does not use up the gift.
answer(CommonGiftRequest, ({ req, player }) => ({
  gifts: commonGifts.rows
    .filter(({ giftType }) => giftType === req.giftType)
    .map(({ id }) => ({ goodsid: id, buyTimes: salesOf(player, id).paid })),
}));
