/*
 * Runs the recharge window, whose tabs share one frame and differ in their pane. A pane supplies
 * its request, hears the reply and draws itself; the window chooses the pane, puts its question
 * and shows the parts that belong to it. Opening goes through switchTo and then begin, which sets
 * up the listeners and `ask`; later taps use switchTo and `ask`. A tab's index is its type, while
 * `selectIndex` is its place among the open tabs, and the two differ when a tab is missing.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { GameConfig } from '../../../core/config/GameConfig';
import { RechargeTabType } from '../../../core/enums/tabs';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { getActState } from '../../../core/general/activities';
import { getIsRed } from '../../../core/general/redPoints';
import { UIText } from '../../../core/text/UIText';
import { liveAny } from '../../../net/live';
import { UISkin } from '../../../ui/tables/UISkin';
import { gameview } from '../../../ui/view/gameview';
import { bannerSkin } from '../parts/scene';
import { TabbedPages } from '../parts/TabbedPages';
import { UI_chongzhi } from './ChongZhiLayer.page';
import { DiamondPacks } from './DiamondPacks';
import type { Pane } from './Pane';
import { PrivilegeShop } from './PrivilegeShop';
import { showVipStrip } from './vip/showVipStrip';
import { VipLevels } from './vip/VipLevels';

const { TYPE_CHONGZHi: RECHARGE, TYPE_VIP: VIP, TYPE_TQSC: SHOP } = RechargeTabType;

/**
 * Callers open the window with a bare tab, a list that begins with it, or an object that holds
 * such a list.
 */
type Opening = number | readonly unknown[] | { args?: readonly unknown[] } | null;

/**
 * 3, [3] and { args: [3] } all ask for tab 3. Null, an empty list or an object without args gives
 * the recharge tab. The test for `length` tells a list from an object.
 */
function askedTab(opening?: Opening): unknown {
  if (typeof opening === 'number') return opening;
  const list = opening && 'length' in opening ? opening : opening?.args;
  return list?.[0] ?? RECHARGE;
}

/**
 * Title and icon are looked up by the tab's type, so they stay right when tabs before it are
 * missing.
 */
const entry = (index: RechargeTabType, banner: string, pane: Pane) => ({
  index,
  banner,
  pane,
  name: UIText.TEXT_CHONGZHI_TITLE[index]!,
  icon: UISkin.CHONGZHI_TYPE_SKIN[index]!,
});
type Entry = ReturnType<typeof entry>;

/** Diamonds for money, the VIP levels that they earn, and the privilege shop. */
@gameview('ChongZhiLayer', {
  keepAfterClose: true,
  showAfterLoaded: true,
  res: ['res/atlas/view_assets/chongzhi.atlas'],
})
export class ChongZhiLayer extends UI_chongzhi {
  /** The tabs that were open when the window was made. */
  private readonly entries: readonly Entry[] = [
    ...(GameConfig.isCanPay ? [entry(RECHARGE, 'chongzhi', new DiamondPacks(this))] : []),
    entry(VIP, 'vip', new VipLevels(this)),
    ...(getActState(ActType.TYPE_特权商城) ? [entry(SHOP, 'tequan', new PrivilegeShop(this))] : []),
  ];
  private readonly tabs = new TabbedPages<Entry>(this, {
    pageOf: () => undefined,
    // The dot belongs to the VIP tab alone, and either of its two red points lights it.
    isRed: ({ index }) =>
      index === VIP && (getIsRed(RedPointId.活动_月卡vip奖励) || getIsRed(RedPointId.活动_月卡显示一次)),
    tapped: (index) => this.choose(index),
  });

  /** The chosen tab's question. */
  ask!: () => void;

  /**
   * A place in `entries`, not a tab type: without the recharge tab, VIP has place 0.
   */
  get selectIndex(): number {
    return this.tabs.index;
  }
  /** The pane of the chosen tab. */
  get pane(): Pane {
    return this.entries[this.selectIndex]!.pane;
  }

  initView(opening?: Opening): void {
    // Gives -1 for a tab that is not open. The window then falls back to VIP, the one entry that
    // is added without a condition.
    const placeOf = (tab: unknown) => this.entries.findIndex(({ index }) => index === tab);
    const asked = placeOf(askedTab(opening));
    this.switchTo(asked < 0 ? placeOf(VIP) : asked);
    this.updateRedPoint();
    // Whoever lacks diamonds may be here already.
    if (this.isOpend) this.ask();
    else this.begin();
  }
  override onOpened(): void {
    this.ani1.play(0, true);
  }
  override onClosed(): void {
    this.ani1.stop();
  }

  /**
   * Draws the chosen tab from what is known now, without a request. Both strips are hidden first,
   * so that showVipStrip can bring back the fitting one; in the shop both stay hidden and the
   * slogan takes their place.
   */
  FlushData(): void {
    const { index, banner, pane } = this.entries[this.selectIndex]!;
    this.img_banner.skin = bannerSkin(banner);
    this.img_chongzhi.visible = index === RECHARGE;
    this.img_vip.visible = index === VIP;
    this.img_tqsc.visible = this.lab_slogan.visible = index === SHOP;
    this.img_viptop.visible = this.img_vipmax.visible = false;
    if (index !== SHOP) this.FlushVipTop();
    pane.draw();
  }
  FlushVipTop(): void {
    showVipStrip(this);
  }

  /**
   * Must follow switchTo, because it reads the chosen pane. A change of the VIP data redraws the
   * whole tab, not just the strip.
   */
  private begin(): void {
    DataEvents.on(GameEvent.Event_VIP, this, this.FlushData);
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.updateRedPoint);
    // Remembers the pane for which the last question was made. The reply goes to that pane, even
    // if another tab has been chosen by the time it arrives.
    let asked = this.pane;
    const question = () => {
      asked = this.pane;
      return { req: asked.request };
    };
    this.ask = liveAny(this, question, (reply) => asked.hear(reply));
  }
  /**
   * A tap on the open tab does nothing. Otherwise the pane is drawn at once with what it has, and
   * the reply follows.
   */
  private choose(place: number): void {
    if (place === this.selectIndex) return;
    this.switchTo(place);
    this.ask();
  }
  /**
   * The order matters: setTabs moves `selectIndex`, on which `pane` depends, and the pane is
   * entered before it is drawn.
   */
  private switchTo(place: number): void {
    this.tabs.setTabs(this.entries, place);
    this.pane.enter();
    this.FlushData();
  }
  /**
   * The button's dot follows the reward alone, while the tab's dot also covers the second red
   * point, so the tab can be lit when the button is not.
   */
  private updateRedPoint(): void {
    this.btn_vip_active.find('img_red')!.visible = getIsRed(RedPointId.活动_月卡vip奖励);
    this.tabs.redraw();
  }
}
