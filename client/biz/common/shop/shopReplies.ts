/** What the messages of all shops have in common. */
import type { CommandMessage, RequestClass } from '../../../../protocol/codec';
import type { HeroShopBuyResponse, HeroShopResponse } from '../../../../protocol/messages';

type RefreshTerms = Pick<HeroShopResponse, 'resetCost' | 'resetFree' | 'resetFreeTime' | 'resetTimes'>;

/** The reply to a list and to a refresh. Only a shop that can be refreshed tells the terms. */
export type ShopReply = CommandMessage & Pick<HeroShopResponse, 'result' | 'goods'> & Partial<RefreshTerms>;

export type ShopBuyReply = CommandMessage &
  Pick<HeroShopBuyResponse, 'result' | 'purchase' | 'goods'> & { needRefresh?: boolean };

export type ListRequest = RequestClass<CommandMessage, ShopReply>;
export type BuyRequest = RequestClass<CommandMessage & { id: number; num: number }, ShopBuyReply>;

/** The view that opened the quantity dialog. */
export interface ShopHost {
  BuyItem(id: number, count: number): void;
}
