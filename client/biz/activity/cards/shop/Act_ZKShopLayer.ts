/*
 * Makes the weekly-card shop out of `shopPage`. The packs in `wss` keep the order of the answer,
 * as no sorting is asked for.
 */
import { ActWeeklyCardPayInfoRequest } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { WEEKLY_CARDS } from '../host/events';
import { shopPage } from './shopPage';
import { UI_huodongshangcheng } from './shops.page';

@gameview('Act_ZKShopLayer', { subView: true })
export class Act_ZKShopLayer extends shopPage(
  UI_huodongshangcheng,
  WEEKLY_CARDS,
  ActWeeklyCardPayInfoRequest,
  ({ wss }) => wss,
) {}
