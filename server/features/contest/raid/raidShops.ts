/** The vault's own shop, and the supply shops that turn up on its floors. One request buys in both. */
import { raidStock, supplyStock } from '../../../../content/tables/shopGoods/raid';
import { WuchaoEventType } from '../../../../protocol/enums/raid';
import { WuchaoEventGoodsAddRequest, WuchaoShopBuyRequest, WuchaoShopRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { Shop } from '../../../rules/city/shop';
import { eventOf, raidCycle, runningRaid } from '../../../rules/contest/raid/raid';

interface Supplies {
  /** The event that was looked into last: a purchase names none. */
  open: string;
  /** By position, the event whose goods lie on that shelf. */
  stocked: Record<number, string>;
}

const suppliesOf = (player: Player) =>
  player.doc('raidSupplies', (): Supplies => ({ open: '', stocked: {} }), raidCycle);

const vaultShop = new Shop({ stock: raidStock, opens: runningRaid, cycle: raidCycle });

/** Its goods are rolled at the first look, and can be had until the floor is left. */
function supplyShop(player: Player, code: string): Shop {
  const { level } = eventOf(runningRaid(player), WuchaoEventType.NewGoods, code);
  const shop = new Shop({ stock: supplyStock, branch: level, opens: runningRaid, cycle: raidCycle });
  const supplies = suppliesOf(player);
  if (supplies.stocked[level] !== code) shop.restock(player);
  supplies.stocked[level] = supplies.open = code;
  return shop;
}

answer(WuchaoShopRequest, ({ player }) => ({ goods: vaultShop.list(player).goods }));

answer(WuchaoEventGoodsAddRequest, ({ req, player }) => ({ goods: supplyShop(player, req.code).list(player).goods }));

answer(WuchaoShopBuyRequest, ({ req: { id, num }, player }) => {
  const isSupply = supplyStock.wares.some((ware) => ware.id === id);
  return (isSupply ? supplyShop(player, suppliesOf(player).open) : vaultShop).buy(player, id, num);
});
