/*
 * Runs the treasury: it shows prices, sends draws, plays the gate and hosts the gift pages. The
 * panel reply supplies the time of the next free draw and the discount, and until it arrives no
 * price is shown and no draw can start. A draw's reply is held back while the gate animation
 * plays, and its end releases the rewards and the buttons. The view is kept after closing, so
 * opening and closing must both reset what a half-finished draw leaves behind.
 */
import { ActType } from '../../../../../../protocol/enums/activity';
import { FuncModule } from '../../../../../../protocol/enums/funcModule';
import {
  type NiuBeeTreasureDrawResponse,
  NiuBeeTreasurePanelRequest,
  type NiuBeeTreasurePanelResponse,
  type RewardRecord,
} from '../../../../../../protocol/messages';
import { changeToCN, formatNum } from '../../../../../core/cfg/numberText';
import { GameEvent, PromptKey } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { getActState } from '../../../../../core/general/activities';
import { getTimeNow } from '../../../../../core/general/clock';
import { checkFunctionIsOpen } from '../../../../../core/general/functions';
import { held, iconOf, nameOf } from '../../../../../core/general/holdings';
import { btnAddClick, btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { isEnoughItem } from '../../../../../core/general/widgets/costs';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { showCountdown } from '../../../../../ui/parts/controls/showCountdown';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { PageHost } from '../../../../../ui/view/PageHost';
import { openPrivilegeShop } from '../../../../common/shop/privilegeShop';
import { ShenqiMgr } from '../ShenqiMgr';
import { UI_shenqibaoku } from './ShenQiTreasureLayer.page';
import { diamondsFor, SCORE, scoreSummonNeeds, tokensFor } from './terms';
import { treasuryPicture } from './treasuryParts';

const [ONE, FIVE] = [1, 5];
/**
 * The tab without a page of its own; it shows the draw area.
 */
const DRAW_TAB = 0;

/**
 * The index identifies a tab and is not its place in the list: the indices are 0, 2 and 3, and
 * closed tabs are left out, so places shift. isOpen is a function because it is asked afresh on
 * each rebuild of the tabs.
 */
const TABS = [
  { index: DRAW_TAB, picture: 'xunbao', page: null, isOpen: () => checkFunctionIsOpen(FuncModule.TYPE_神器宝库) },
  {
    index: 2,
    picture: 'zhigou',
    page: UIName.UI_Name_ShenQi_Purchase,
    isOpen: () => getActState(ActType.TYPE_神器直购礼包),
  },
  {
    index: 3,
    picture: 'libao',
    page: UIName.UI_Name_ShenQi_Gift2,
    isOpen: () => getActState(ActType.type_神器档位礼包),
  },
] as const;
type Tab = (typeof TABS)[number];

const drawLabel = (draws: number) => format(UIText.TEXT_SHENQI_TREASURE_INFO_1, changeToCN(draws));

/** The vault from which artifacts are drawn, with two tabs of paid gifts. */
@gameview('ShenQiTreasureLayer', { keepAfterClose: true })
export class ShenQiTreasureLayer extends UI_shenqibaoku {
  /** Whether a draw may be started: not while the gate opens for the last one. */
  isDraw = true;
  /**
   * Holds a tab's index field, not its position among the tabs on show.
   */
  private selectIndex: number = DRAW_TAB;
  /**
   * Undefined from opening until the panel reply; updateUI(), isFree and _onClickDraw() all rely
   * on that to tell that nothing is known yet.
   */
  private info: Pick<NiuBeeTreasurePanelResponse, 'nextFreeTime' | 'discount'> | undefined;
  /**
   * Rewards won but not yet shown. An empty list tells onAniComplete() that there is nothing to
   * reveal.
   */
  private rewards: readonly RewardRecord[] = [];
  /**
   * Does nothing until initView() replaces it with what live() returns; the countdown calls it
   * when it runs out.
   */
  private ask = () => {};
  private readonly pages = new PageHost(this.box_page);

  constructor() {
    super();
    const { ui } = ServiceHub;
    btnAddClickWithName(this.btn_one, this, this.onClickDanChou, drawLabel(ONE));
    btnAddClickWithName(this.btn_five, this, this.onClickShiLianLhou, drawLabel(FIVE));
    btnAddClick(this.btn_gift, this, () => ui.showView(UIName.UI_Name_ShenQi_Gift));
    btnAddClick(this.btn_privilege, this, openPrivilegeShop);
    btnAddClick(this.btn_preview, this, () => ui.showView(UIName.UI_Name_ShenQi_RewardPreview));
    btnAddClick(this.btn_score, this, () => ui.showView(UIName.UI_Name_ShenQi_ScoreSummon));
    btnAddClick(this.btn_help, this, () => ui.showFuncDesc(UIText.TEXT_DES_SHENQI_TREASURE));
    this.list_tab.onRender(this, this.showTab);
    this.sk_draw.on('stopped', this, this.onAniComplete);
  }

  initView(): void {
    // A view closed during an opening would otherwise come back with its draw buttons dead.
    this.isDraw = true;
    this.info = undefined;
    this.box_offer.visible = false;
    // Going through the tap handler also clears the hosted page and redraws the tabs, so a
    // reopened view starts on the draw tab.
    this.onClickSelect(TABS[0]);
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.updateUI);
    this.ask = live(this, NiuBeeTreasurePanelRequest, this.onPanel);
  }
  override onClosed(): void {
    this.pages.clear();
    // Emptied before stop(), so that a 'stopped' event raised by it finds nothing to show and no
    // reward layer pops up over a closed view.
    this.rewards = [];
    this.sk_draw.stop();
    this.showOpening(false);
  }

  updateUI(): void {
    // Item updates may come in before the panel has answered.
    if (!this.info) return;
    const { nextFreeTime, discount } = this.info;
    const { isFree } = this;
    const token = tokensFor(ONE);
    this.box_offer.visible = true;
    this.img_token.skin = iconOf(token);
    this.lab_token.text = `${formatNum(held(token))}`;
    // Held against needed, such as 980/1000.
    this.lab_score.text = `${formatNum(held(SCORE))}/${scoreSummonNeeds().score}`;
    showPrice(this.img_cost1, this.lab_cost1, ONE, discount);
    showPrice(this.img_cost5, this.lab_cost5, FIVE, discount);
    this.box_cost1.visible = this.box_time.visible = !isFree;
    this.lab_free.visible = this.btn_one.find('img_red')!.visible = isFree;
    // When the wait is over the panel is asked again, and its reply brings the free draw back on
    // screen.
    if (!isFree) showCountdown(this.lab_time, nextFreeTime, { done: this.ask });
    this.showTabs();
  }
  private get isFree(): boolean {
    return this.info !== undefined && this.info.nextFreeTime <= getTimeNow();
  }
  private onPanel({ nextFreeTime, discount }: NiuBeeTreasurePanelResponse): void {
    this.info = { nextFreeTime, discount };
    this.updateUI();
  }

  private onClickDanChou(): void {
    if (!this.isDraw) return;
    // A free draw skips tokens, diamonds and the confirmation. Five draws have no such path, even
    // while a free one is waiting.
    if (this.isFree) this.sendDraw(ONE);
    else this._onClickDraw(ONE);
  }
  private onClickShiLianLhou(): void {
    if (this.isDraw) this._onClickDraw(FIVE);
  }
  /**
   * Tokens go first and diamonds pay for the missing draws alone. With 3 tokens, five draws lack
   * 2; at 176 diamonds each after discount the player is asked for 352, although the price tag
   * shows 880 for all five.
   */
  private _onClickDraw(draws: number): void {
    if (!this.info) return;
    const tokens = tokensFor(draws);
    if (isEnoughItem([tokens])) {
      this.sendDraw(draws);
      return;
    }
    const missing = draws - held(tokens);
    const price = diamondsFor(missing, this.info.discount);
    ServiceHub.ui.showConfirm(
      format(UIText.TEXT_SHENQI_TREASURE_HTML_1, price.count, held(price), missing, nameOf(tokens), missing),
      [{ label: '确定', func: () => isEnoughItem([price], true) && this.sendDraw(draws) }, { label: '取消' }],
      undefined,
      PromptKey.WEAPON_TREATURE_DRAW,
    );
  }
  private sendDraw(times: number): void {
    ShenqiMgr.sendNiuBeeTreasureDraw({ times }, this, this.onNiuBeeTreasureDrawResult);
  }
  private onNiuBeeTreasureDrawResult({ nextFreeTime, rewards }: NiuBeeTreasureDrawResponse): void {
    // Must precede updateUI(), which would otherwise still offer the free draw just used. The
    // discount stays as the panel gave it.
    if (this.info) this.info.nextFreeTime = nextFreeTime;
    this.updateUI();
    this.isDraw = false;
    this.showOpening(true);
    this.sk_draw.play('ani_open', false, true);
    // Stored after play(), so that a 'stopped' event raised while the animation starts could not
    // reveal these rewards at once.
    this.rewards = rewards;
    SoundMgr.playEffect(Res.Sound.sound_summon_effect);
  }
  private onAniComplete(): void {
    const { rewards } = this;
    if (rewards.length === 0) return;
    // The number of rewards tells which button was used: five rewards offer another five draws, a
    // single one offers another single draw.
    const [draws, again] = rewards.length > ONE ? [FIVE, this.onClickShiLianLhou] : [ONE, this.onClickDanChou];
    this.rewards = [];
    // Set before the reward layer opens, because its second button calls a draw handler that
    // refuses while isDraw is false.
    this.isDraw = true;
    this.showOpening(false);
    showRewardLayer(rewards, this, [null, again], ['确定', drawLabel(draws)]);
  }
  private showOpening(isOpening: boolean): void {
    this.sk_draw.visible = isOpening;
    this.img_idle.visible = !isOpening;
  }

  /**
   * A new array makes the list draw its cells again, which also moves the highlight after
   * selectIndex has changed.
   */
  private showTabs(): void {
    this.list_tab.array = TABS.filter(({ isOpen }) => isOpen());
  }
  private showTab({ img_tab, dataSource: tab }: CellOf<ShenQiTreasureLayer['list_tab'], Tab>): void {
    // Suffix 2 is the selected look and 1 the plain one: btn_xunbao2 against btn_xunbao1.
    img_tab.skin = treasuryPicture(`btn_${tab.picture}${tab.index === this.selectIndex ? 2 : 1}`);
    onTap(img_tab, this, this.onClickSelect, [tab]);
  }
  private onClickSelect({ index, page }: Tab): void {
    // Set before showTabs(), since showTab() compares each tab with it.
    this.selectIndex = index;
    this.box_draw.visible = !page;
    this.box_page.visible = this.btn_help.visible = !!page;
    this.showTabs();
    if (page) this.pages.show(page);
    else this.pages.clear();
  }
}

/** Tokens if they cover all these draws, else diamonds. */
function showPrice(icon: Picture, label: Label, draws: number, discount: number): void {
  const tokens = tokensFor(draws);
  // All or nothing per button: with 3 tokens the single draw shows 1 token while five draws show
  // their full price in diamonds.
  const cost = isEnoughItem([tokens]) ? tokens : diamondsFor(draws, discount);
  icon.skin = iconOf(cost);
  label.text = `${cost.count}`;
}
