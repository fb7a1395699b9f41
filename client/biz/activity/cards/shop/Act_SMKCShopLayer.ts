/*
 * Makes the shop of `GODS_AND_DEMONS` out of `shopPage`, with its own request and layout; the
 * packs come from `gss`, sorted by id.
 */
import { ActGhostShopInfoRequest } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { GODS_AND_DEMONS } from '../host/events';
import { byId, shopPage } from './shopPage';
import { UI_shenmokachi_huodongshangcheng } from './shops.page';

@gameview('Act_SMKCShopLayer', { subView: true })
export class Act_SMKCShopLayer extends shopPage(
  UI_shenmokachi_huodongshangcheng,
  GODS_AND_DEMONS,
  ActGhostShopInfoRequest,
  ({ gss }) => byId(gss),
) {}
