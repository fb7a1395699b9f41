/*
 * Previews the rebirth of one hero and carries it out. The constructor asks for the preview by the
 * hero's code; `showPreview` keeps the reply and fills in the goods, the times left and the price.
 * That stored reply also gates the button: `confirm` needs it before it checks times and diamonds
 * and sends the request. `onReborn` then passes the new hero to the views and to `GameData`, shows
 * the goods and closes the dialog.
 */
import { RewardType } from '../../../../../../../protocol/enums/reward';
import {
  HeroRebirthConfirmRequest,
  type HeroRebirthConfirmResponse,
  HeroRebirthRequest,
  type HeroRebirthResponse,
  type HeroRecord,
} from '../../../../../../../protocol/messages';
import { globalParameter } from '../../../../../../core/cfg/globalParameter';
import { GameEvent } from '../../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../../core/state/GameData';
import { UIText } from '../../../../../../core/text/UIText';
import { live } from '../../../../../../net/live';
import { operation } from '../../../../../../net/operation';
import { showBuyDiamond } from '../../../../../../ui/helper/shortages';
import { showRewards } from '../../../../../../ui/parts/goods/showRewards';
import { gameview } from '../../../../../../ui/view/gameview';
import type { RoleLayer } from '../RoleLayer';
import { UI_chongsheng } from './RoleResetLayer.page';

/** Above this level a rebirth has its higher price. */
const CHEAP_UP_TO = 100;

const colorOf = (isEnough: boolean) => (isEnough ? '#008435' : '#f82615');

/** Takes a hero back to its first level, and gives back all that levels and stages cost. */
@gameview('RoleResetLayer')
export class RoleResetLayer extends UI_chongsheng {
  private readonly roleLayer: RoleLayer;
  /**
   * Chosen once, from the view's detail if it is loaded and otherwise from its plain record. Code,
   * price and the shown hero come from it, even if the view turns to another hero.
   */
  private readonly hero: HeroRecord;
  /**
   * Undefined until the first reply, and a press of the button does nothing till then.
   */
  private preview: HeroRebirthResponse | undefined;

  constructor(roleLayer: RoleLayer) {
    super();
    this.roleLayer = roleLayer;
    this.hero = roleLayer.info?.base ?? roleLayer.roleInfo;
    btnAddClick(this.btn_reset, this, this.confirm);
    live(this, HeroRebirthRequest, this.showPreview, () => ({ code: this.hero.code }));
    // Recolours the price when holdings change, for example after diamonds were bought from here.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showPrice);
  }

  /**
   * Level 100 still pays `heroRebornCost1`; level 101 is the first to pay `heroRebornCost`.
   */
  private get price(): number {
    return globalParameter(this.hero.level > CHEAP_UP_TO ? 'heroRebornCost' : 'heroRebornCost1');
  }
  private get canPay(): boolean {
    return GameData.getDiamond() >= this.price;
  }
  /**
   * The hero as a reward entry, put in front of the returned goods both in the preview and in the
   * final reward panel.
   */
  private get itself() {
    return { type: RewardType.TYPE_HERO, id: this.hero.dataId, num: 1, star: this.hero.star };
  }

  private showPreview(reply: HeroRebirthResponse): void {
    this.preview = reply;
    showRewards(this.list_back, [this.itself, ...reply.back]);
    this.lab_times.text = `${reply.times}/${globalParameter('heroRebornNumber')}`;
    this.lab_times.color = colorOf(reply.times > 0);
    this.showPrice();
  }
  private showPrice(): void {
    this.lab_price.text = `${this.price}`;
    this.lab_price.color = colorOf(this.canPay);
  }

  /**
   * The times are checked before the diamonds, so a player with no times left is not sent to buy
   * diamonds.
   */
  private confirm(): void {
    if (!this.preview) return;
    if (this.preview.times <= 0) ServiceHub.ui.floatTips(UIText.TEXT_ROLE_RESET_TIP);
    else if (!this.canPay) showBuyDiamond();
    else operation(HeroRebirthConfirmRequest)({ code: this.hero.code }, this, this.onReborn);
  }

  /**
   * A reply without the hero's base record changes nothing and leaves the dialog open. The two
   * views are told only if they are there, since either may be gone by the time the reply comes;
   * `GameData` is updated in any case.
   */
  private onReborn({ hero, back }: HeroRebirthConfirmResponse): void {
    if (!hero?.base) return;
    if (this.roleLayer.isOpend) this.roleLayer.takeDetail(hero);
    layerIsInStage('RoleBagLayer')?.FlushHeroData(hero);
    GameData.changeFormatData(hero.base);
    ServiceHub.ui.floatTips(UIText.TEXT_ROLE_RESET_TIP1);
    ServiceHub.ui.showRewardPanel([this.itself, ...back]);
    this.close();
  }
}
