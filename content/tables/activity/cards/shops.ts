/** The packs of the three card events. Contents grow with the price. */
import { RewardType } from '../../../../protocol/enums/reward';
import { charges } from '../../goods/charges';
import { Item } from '../../goods/itemIds';
import { source } from '../../ledger';
import { diamonds, gold, type ItemValue, item, money } from '../../values';

const FEN = 100;

const shop = (goodsids: readonly number[], contents: (yuan: number) => ItemValue[]) =>
  goodsids.map((goodsid, index) => {
    const yuan = charges.find(goodsid)!.money / FEN;
    return { id: index + 1, goodsid, itemValue: [...contents(yuan), diamonds(yuan * 10)], limit: yuan < 100 ? 3 : 2 };
  });

/** One for every so many yuan, begun or full. */
const onePer = (yuan: number, price: number) => Math.ceil(yuan / price);

export const flipPacks = shop([92501, 92502, 92503, 92504, 92505], (yuan) => [
  item(Item.flipToken, onePer(yuan, 3)),
  item(Item.destinyCharm, onePer(yuan, 10)),
  item(Item.treasureLamp, onePer(yuan, 6)),
]);

export const weeklyPacks = shop([92601, 92602, 92603, 92604, 92605], (yuan) => [
  item(Item.prayerCharm, onePer(yuan, 10)),
  money(RewardType.TYPE_树神水晶, yuan * 2),
  gold(yuan * 10_000),
]);

export const ghostPacks = shop([93033, 93035], (yuan) => [
  item(Item.adventToken, onePer(yuan, 10)),
  item(Item.stageJade, yuan * 15),
  gold(yuan * 10_000),
]);

/** An event is named as a way only to its own things: it is closed two weeks in three. */
const OWN: readonly number[] = [
  Item.flipToken,
  Item.treasureLamp,
  Item.destinyCharm,
  Item.prayerCharm,
  Item.adventToken,
];
const ownGoods = (packs: typeof flipPacks) => () =>
  packs.flatMap(({ itemValue }) => itemValue.filter(({ id }) => OWN.includes(id)));

export const flipShopSource = source('Act_FPMainLayer', ownGoods(flipPacks));
export const weeklyShopSource = source('Act_ZKMainLayer', ownGoods(weeklyPacks));
export const ghostShopSource = source('Act_SMKCMainLayer', ownGoods(ghostPacks));
