/*
 * Makes the flip-card shop out of `shopPage`: the packs are read from `fss` and put in order of
 * id, whatever order they arrive in.
 */
import { ActFlopCardShopInfoRequest } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { FLIP_CARDS } from '../host/events';
import { byId, shopPage } from './shopPage';
import { UI_libaoshangcheng } from './shops.page';

@gameview('Act_FPShopLayer', { subView: true })
export class Act_FPShopLayer extends shopPage(UI_libaoshangcheng, FLIP_CARDS, ActFlopCardShopInfoRequest, ({ fss }) =>
  byId(fss),
) {}
