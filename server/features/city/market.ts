/*
 * Binds the general shop to the market: listing, refreshing and buying are passed on to one Shop
 * object built for that kind. The red point shows a free refresh while the market is open.
 */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { ShopType } from '../../../protocol/enums/shop';
import { MerchantBuyRequest, MerchantRequest, MerchantUpdateRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { redPoint } from '../../game/redPoints';
import { ofKind, Shop } from '../../rules/city/shop';
import { hasFreeRefresh } from '../../rules/city/shopRefresh';
import { checkOpen, isOpen } from '../../rules/player/functions';

const opens = FuncModule.TYPE_市集;
const { stock, row } = ofKind(ShopType.MARKET);
const market = new Shop({ stock, row, opens });

answer(MerchantRequest, ({ player }) => market.list(player));
answer(MerchantUpdateRequest, ({ player }) => market.refresh(player));

answer(MerchantBuyRequest, ({ req: { id, index }, player, refuse }) => {
  checkOpen(player, opens);
  // The client names both a place and a ware, and they must match, so a list that has changed
  // since can't sell a different ware. An index outside the list fails too.
  if (market.wares(player)[index]?.id !== id) refuse(Result.ParamError);
  return market.buy(player, id, 1);
});

redPoint(RedPointId.商店_市集_免费刷新, (player) => isOpen(player, opens) && hasFreeRefresh(player, row));
