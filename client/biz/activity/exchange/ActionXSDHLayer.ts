/*
 * Shows the hero of the current exchange round, the points held and the time left, and leads to
 * the shop. The constructor fills in what does not wait for the page's own request; showInfo adds
 * the end time and the hero once the answer is there. The hero is found in two steps, from the
 * round to a row of the exchange table and from its heroID to the hero's name and animation.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { RewardType } from '../../../../protocol/enums/reward';
import { ActLimitExchangeInfoRequest, type ActLimitExchangeInfoResponse } from '../../../../protocol/messages';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { showPurse } from '../../../ui/parts/goods/showHeld';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { HeroMgr } from '../../module/main-menu/role/HeroMgr';
import { activityPage } from '../activityPage';
import { showTimeLeft } from '../parts/showTimeLeft';
import { UI_xianshiduihuan } from './exchange.page';

const PREVIEW = [
  { type: RewardType.TYPE_碎片, id: 8015, num: 1 },
  { type: RewardType.TYPE_ITEM, id: 1002, num: 1 },
  { type: RewardType.TYPE_ITEM, id: 1028, num: 1 },
];

/** The limited exchange: its hero, the points that fights have dropped, and the way to its shop. */
@gameview('ActionXSDHLayer', { subView: true })
export class ActionXSDHLayer extends activityPage(UI_xianshiduihuan, ActLimitExchangeInfoRequest) {
  constructor() {
    super();
    showPurse(this, this.img_icon, this.lab_num, { type: RewardType.TYPE_限时兑换积分, id: -1 });
    btnAddClick(this.btn_go, this, openShop);
    showRewards(this.list_reward, PREVIEW);
    // Holds the place until showInfo sets the real end.
    showTimeLeft(this.lab_time, 0);
    this.start();
  }

  protected showInfo({ exchangeend, round }: ActLimitExchangeInfoResponse): void {
    showTimeLeft(this.lab_time, exchangeend);
    const featured = CfgTables.getTable(Res.CONFIG.ACT_EXCHANGE_HERO).rows.find(({ stage }) => stage === round);
    const hero = featured && HeroMgr.getCfg(featured.heroID, 'HERO_COLLECTION');
    // A later answer for the same hero stops here, so the animation does not jump back to its
    // start; the time above has been renewed all the same. A round without a row stops here as
    // well and leaves the figure as it is.
    if (!hero || hero.animation === this.sk_role.source) return;
    this.lab_name.text = hero.name;
    this.sk_role.source = hero.animation;
    this.sk_role.play('ani_stand', true);
  }
}

function openShop(): void {
  const { TYPE_POPUP } = UI_SHOW_TYPE;
  // The activity goes to the shop's constructor, which opens on the tab that belongs to it.
  ViewMgr.createUIByName(UIName.UI_Name_ActionShop, TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, [ActType.TYPE_限时兑换]);
}
