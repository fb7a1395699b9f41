/*
 * Sells artifact gifts in stages of seven days, and the common gifts without an activity.
 * sellInStages registers an offer for each row at load and returns the function behind the panel
 * replies. Its inner onSale decides both what a panel shows and whether an order is accepted, so
 * the two follow the same stage.
 */
import { buyGifts, commonGifts, type GearGiftRow, gearGifts } from '../../content/tables/artifactGifts';
import { charges } from '../../content/tables/charges';
import { ActType } from '../../protocol/enums/activity';
import { FuncModule } from '../../protocol/enums/funcModule';
import { Result } from '../../protocol/enums/result';
import { ActNiubeeBuyGiftRequest, ActNiubeeGearGiftRequest, CommonGiftRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import type { Player } from '../game/player';
import { refuse } from '../game/refusal';
import { days } from '../game/time/periods';
import { checkActivity } from '../rules/activities';
import { checkOpen } from '../rules/functions';
import { offer } from '../rules/offers';
import { salesOf } from '../rules/orders';

const STAGE = days(7);
const NO_ACTIVITY = 0;

/** Puts an activity's gifts up for sale, each in the weeks of its stage, and tells what is on sale now. */
function sellInStages(acttype: ActType, rows: readonly GearGiftRow[]) {
  const stages = Math.max(...rows.map(({ stage }) => stage));
  function onSale(player: Player): GearGiftRow[] {
    // The activity is checked on each call, so it guards the panels as well as the orders.
    checkActivity(player, acttype);
    // The period number picks the stage: with 4 stages, period 6 gives 6 % 4 + 1 = 3. After the
    // highest stage the first follows.
    return rows.filter(({ stage }) => stage === (player.turn.period(STAGE).number % stages) + 1);
  }
  for (const row of rows)
    offer(charges.find(row.chargeId)!, {
      acttype,
      goods: () => row.itemValue,
      limit: row.num,
      // The start of the running period goes with the limit, so that a gift's count belongs to its
      // week.
      since: ({ turn }) => turn.period(STAGE).start,
      // The stage is worked out again when an order is checked. includes compares by identity,
      // which works because onSale filters the very rows this loop runs over.
      check: (player) => void (onSale(player).includes(row) || refuse(Result.PayCannotBuy)),
    });
  // An order that was never paid makes no gift look sold out.
  return (player: Player) =>
    onSale(player).map((row) => ({ config: JSON.stringify(row), times: row.num - salesOf(player, row.chargeId).paid }));
}

const tieredGifts = sellInStages(ActType.type_神器档位礼包, gearGifts);
const artifactOnSale = sellInStages(ActType.TYPE_神器直购礼包, buyGifts);

answer(ActNiubeeGearGiftRequest, ({ player, turn }) => ({
  gifts: tieredGifts(player),
  endTime: turn.period(STAGE).end,
}));

// Sends the first gift of the stage, so buyGifts needs a row for each stage up to the highest.
answer(ActNiubeeBuyGiftRequest, ({ player }) => artifactOnSale(player)[0]!);

for (const { id, itemValue, limitNum } of commonGifts.rows)
  offer(charges.find(id)!, {
    acttype: NO_ACTIVITY,
    goods: () => itemValue,
    limit: limitNum,
    // With no activity to limit them, these gifts depend on the treasury being open to the player.
    check: (player) => checkOpen(player, FuncModule.TYPE_神器宝库),
  });

// Filters by the giftType asked for; buyTimes counts paid orders, not those merely placed.
answer(CommonGiftRequest, ({ req, player }) => ({
  gifts: commonGifts.rows
    .filter(({ giftType }) => giftType === req.giftType)
    .map(({ id }) => ({ goodsid: id, buyTimes: salesOf(player, id).paid })),
}));
