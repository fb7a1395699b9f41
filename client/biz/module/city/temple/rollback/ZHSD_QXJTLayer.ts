/*
 * Lets the player pick one hero, shows what restoring it costs and returns, and sends the request.
 * The preview comes from configuration rows alone, so a pick is drawn at once. `pickOne` offers
 * `roleBagList` in a popup and the answer returns through `SetSelect` to `FlushData`, which
 * redraws the whole room from `selectInfo`.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  SevenStarRequest,
  type SevenStarResponse,
  SevenStarRestoreRequest,
  type SevenStarRestoreResponse,
} from '../../../../../../protocol/messages';
import { ItemClickAction } from '../../../../../core/enums/popups';
import { starRowOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { DRAGON_CHARM, showCostItem } from '../room/costItem';
import { showPedestals, showSlot, turnWheel } from '../room/showRoom';
import { pickOne } from './pickOne';
import { UI_qixingjitan } from './ZHSD_QXJTLayer.page';

/** Takes a hero of seven to nine stars back to its beginning. */
@gameview('ZHSD_QXJTLayer', { subView: true })
export class ZHSD_QXJTLayer extends UI_qixingjitan {
  private readonly costItemId = DRAGON_CHARM;
  private roleBagList: HeroRecord[] = [];
  private selectInfo: HeroRecord | undefined;

  override onOpened(): void {
    this.html_info.innerHTML = UIText.TEXT_ZHSD_QXJT_INFO1;
    showCostItem(this, this.img_cost, this.lab_cost, this.costItemId);
    turnWheel(this);
    // The vacancy and the slot open the same popup; both stay in use once a hero is chosen, to
    // change it.
    for (const place of [this.img_back, this.img_vacancy])
      onTap(place, this, () => pickOne(this, this.roleBagList, this.selectInfo), []);
    btnAddClick(this.btn_back, this, this.ButtonBack);
    this.FlushData();
    live(this, SevenStarRequest, this.SevenStarResponse);
  }

  Clean(): void {
    ServiceHub.net.rmListener(this);
  }

  /**
   * Takes a list because the popup hands one over; only its first hero counts, and an empty list
   * clears the choice.
   */
  SetSelect([hero]: readonly HeroRecord[]): void {
    this.selectInfo = hero;
    this.FlushData();
  }

  private FlushData(): void {
    const hero = this.selectInfo;
    const row = hero && starRowOf(hero.dataId, hero.star);
    // Without a row, or with a `backoff` of 0, there is neither price nor return: the button reads
    // 0 and both result slots are empty.
    const { dropCostValue, dropGetValue } = row?.backoff ? row : {};
    // Read by position: the first entry is the hero handed back, whose id leads to its
    // configuration, and the second goes into `img_rand`.
    const [itself, shards] = dropGetValue ?? [];
    const base = itself && HeroMgr.getCfg(itself.id);
    // The right pedestal shows that hero as it begins, with the star from its `startcs` and at
    // level 1.
    const after = base && { dataId: base.id, star: base.startcs, level: 1 };
    this.lab_num.text = `${dropCostValue?.count ?? 0}`;
    this.lab_info2.visible = this.btn_back.gray = !hero;
    // Transparent, not hidden, because it still has to take taps.
    this.img_vacancy.alpha = hero ? 0 : 1;
    // Gets no click action, unlike the two below, since a tap on this slot opens the picker.
    showSlot(this.img_back, hero && { ...hero, type: RewardType.TYPE_HERO });
    showSlot(this.img_base, itself, ItemClickAction.SHOW_INFO);
    showSlot(this.img_rand, shards, ItemClickAction.SHOW_INFO);
    showPedestals(this, [this.ani_role, this.ani_next], hero, after);
  }

  private ButtonBack(): void {
    const hero = this.selectInfo?.code;
    if (hero) operation(SevenStarRestoreRequest)({ hero }, this, this.SevenStarRestoreResponse);
    else ServiceHub.ui.floatTips(UIText.TEXT_ZHSD_GJJT_TIP1);
  }

  private SevenStarResponse({ heros }: SevenStarResponse): void {
    CompareHero(heros, true);
    this.roleBagList = heros;
    const { selectInfo } = this;
    // Replaces the chosen record by the one of the same code in the new list, so the room is
    // redrawn from current values; if none matches, the empty list clears the choice.
    if (selectInfo) this.SetSelect(heros.filter(({ code }) => code === selectInfo.code));
  }
  private SevenStarRestoreResponse({ hero, back }: SevenStarRestoreResponse): void {
    // In this reply `hero` is a code and not a record, so the old record must be found before the
    // filter below removes it. It is passed on with star 5 and level 1 in place of its own.
    const before = this.roleBagList.find(({ code }) => code === hero);
    if (before) GameData.changeFormatData({ ...before, star: 5, level: 1 });
    this.roleBagList = this.roleBagList.filter(({ code }) => code !== hero);
    this.SetSelect([]);
    showRewardLayer(back);
  }
}
