/*
 * Runs the full-screen view in which a camp's seal is unlocked, levelled, advanced and reset. Two
 * live answers, the seal records and the heroes, land in fields, and FlushData redraws the page
 * from them together with the chosen camp, the chosen tab and the picked hero. The buttons lead to
 * requests whose answers either change the held record or ask for the records again, and then draw
 * anew. Nothing about a seal is drawn before both live answers have come.
 */
import {
  type HeroRecord,
  type HerosResponse,
  JadeSealInfoRequest,
  type JadeSealInfoResponse,
  JadeSealLevelUpRequest,
  type JadeSealLevelUpResponse,
  JadeSealRecord,
  JadeSealStageUpRequest,
  JadeSealStageUpResetRequest,
  type JadeSealStageUpResetResponse,
  type JadeSealStageUpResponse,
  JadeSealUnlockRequest,
  type JadeSealUnlockResponse,
} from '../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../core/enums/popups';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { live, outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { Kit } from '../../../../ui/tables/Kit';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { HeroMgr } from '../role/HeroMgr';
import { GetRoleCampList, offeredCamps, redsOf, sealRow } from './sealRules';
import { showLevelSheet, showLockSheet, showStageSheet, showTotals } from './sealSheets';
import { UI_yuxi } from './YuXiLayer.page';

const Tab = { LEVEL: 0, STAGE: 1 } as const;

const unlock = operation(JadeSealUnlockRequest);
const raiseLevel = operation(JadeSealLevelUpRequest);
const raiseStage = operation(JadeSealStageUpRequest);
const resetStage = operation(JadeSealStageUpResetRequest);

/** The seals of the camps, one at a time: locked, or with its level and its stage. */
@gameview('YuXiLayer', { isFullScreen: true, modalClose: false })
export class YuXiLayer extends UI_yuxi {
  private readonly camps = offeredCamps();
  /**
   * Stays undefined until the first answer, which is how FlushData tells waiting from an empty
   * list.
   */
  private info: JadeSealRecord[] | undefined;
  private roleBagList: HeroRecord[] | undefined;
  private selectIndex = 0;
  private selectUnLock: HeroRecord | undefined;
  /** The views below show the heroes as they were before. */
  private hasChanged = false;
  /**
   * Does nothing until onOpened replaces it with the function that live returns; the answer to an
   * unlock calls it for the new records.
   */
  private ask = () => {};

  /** Whatever its callers pass means nothing to it. */
  constructor(_args?: unknown) {
    super();
    openInfo(this, this.btn_help);
    btnAddClick(this.btn_left, this, this.step, [-1]);
    btnAddClick(this.btn_right, this, this.step, [1]);
    btnAddClick(this.btn_unlock, this, this.ButtonUnlock);
    btnAddClick(this.btn_levelup, this, this.ButtonLevelUp);
    btnAddClick(this.btn_stageup, this, this.ButtonStageUp);
    btnAddClick(this.btn_reset, this, this.ButtonReset);
    onTap(this.img_bg, this, this.pickSacrifice, []);
    this.tab_kind.on('change', this, this.FlushData);
    // The list is made as wide as its camps before it is centred in the 640 wide page, since x is
    // worked out from the width. With cells 100 wide, five camps would give a width of 500 and x =
    // 70.
    this.list_camp.onRender(this, this.showCamp).width = this.camps.length * this.list_camp.cellWidth;
    this.list_camp.x = (640 - this.list_camp.width) / 2;
    this.box_empty.visible = this.camps.length === 0;
  }

  override onOpened(): void {
    this.ask = live(this, JadeSealInfoRequest, this.JadeSealInfoResponse);
    HeroMgr.liveHeros(this, this.HerosResponse);
    // What was lacking can be fetched without leaving.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.FlushData);
  }
  override onClosed(): void {
    // A visit that raised, unlocked or reset nothing leaves hasChanged false and skips this.
    if (this.hasChanged) outdate();
  }

  /** The hero picker's answer. */
  SetSelectUnLock(heroes: readonly HeroRecord[]): void {
    this.selectUnLock = heroes[0];
    this.FlushData();
  }

  /**
   * With no camps this would be undefined in spite of the `!`, so FlushData checks the length
   * before it reads it.
   */
  private get camp(): number {
    return this.camps[this.selectIndex]!;
  }
  private get roleCampList(): HeroRecord[] {
    return GetRoleCampList(this.roleBagList ?? [], this.camp);
  }
  private sealOf(camp: number): JadeSealRecord {
    // A camp that the answer lacks is read as a record made from its number alone. That record is
    // new on each call and does not join `info`, so it serves for reading: a change made to it
    // would not be seen by the next call.
    return this.info?.find((seal) => seal.camp === camp) ?? JadeSealRecord.of({ camp });
  }

  private step(by: number): void {
    // The length is added first because the remainder of a negative number is negative. With five
    // camps, left from 0 gives (0 - 1 + 5) % 5 = 4, and right from 4 gives (4 + 1 + 5) % 5 = 0.
    this.select((this.selectIndex + by + this.camps.length) % this.camps.length);
  }
  private select(index: number): void {
    this.selectIndex = index;
    // The pick was made from the heroes of the camp shown until now, so it must not be carried
    // over to another seal.
    this.selectUnLock = undefined;
    this.tab_kind.selectedIndex = Tab.LEVEL;
    this.FlushData();
  }

  private FlushData(): void {
    // The two answers may come in either order: the first one stops here and the second one draws.
    if (!this.info || !this.roleBagList || this.camps.length === 0) return;
    const { camp } = this;
    const seal = this.sealOf(camp);
    this.img_shrine.skin = `res/ui/yuxi_bg${camp}.jpg`;
    this.img_seal.skin = `yuxi/yuxi_${camp}.png`;
    this.lab_seal.text = sealRow(camp)?.name ?? '';
    this.box_seal.visible = true;
    this.img_attribute.visible = this.tab_kind.visible = seal.unlock;
    this.box_lock.visible = !seal.unlock;
    // A locked seal hides both sheets whatever the tab says. The calls further down go by this
    // visibility, so the level and stage rows are not looked up for a locked seal.
    this.box_level.visible = seal.unlock && this.tab_kind.selectedIndex === Tab.LEVEL;
    this.box_stage.visible = seal.unlock && this.tab_kind.selectedIndex === Tab.STAGE;
    if (seal.unlock) showTotals(this, seal);
    else showLockSheet(this, camp, this.roleCampList.length > 0, this.selectUnLock !== undefined);
    if (this.box_level.visible) showLevelSheet(this, seal);
    if (this.box_stage.visible) showStageSheet(this, seal);
    this.FlushRed();
  }
  private FlushRed(): void {
    // showCamp reads the selection and the red points, so the list gets its array again after each
    // change of either.
    this.list_camp.array = this.camps;
    // The pair comes in the order of Tab, level first, so a position in it is also the index of
    // the tab.
    for (const [tab, isRed] of this.redsOf(this.camp).entries())
      this.tab_kind.tab(tab)!.find('img_red')!.visible = isRed;
  }
  private redsOf(camp: number): boolean[] {
    return redsOf(this.sealOf(camp), this.roleBagList ?? []);
  }
  private showCamp(cell: CellOf<YuXiLayer['list_camp'], number>, index: number): void {
    cell.img_camp.skin = Kit[`camp_${cell.dataSource as 1}`].skin;
    cell.img_select.visible = index === this.selectIndex;
    // The dot of a camp stands for both of its tabs: one red tab is enough.
    cell.find('img_red')!.visible = this.redsOf(cell.dataSource).includes(true);
    onTap(cell, this, this.select, [index]);
  }

  private pickSacrifice(): void {
    // The present pick goes along to the picker. Its answer returns through SetSelectUnLock, which
    // keeps the first hero, so an empty answer clears the pick.
    const chosen = this.selectUnLock ? [this.selectUnLock] : [];
    const take = (heroes: readonly HeroRecord[]) => this.SetSelectUnLock(heroes);
    ServiceHub.ui.showView(UIName.UI_Name_HeroSelect, [HeroSelectMode.PLAIN, this.roleCampList, chosen, 1, take]);
  }
  private ButtonUnlock(): void {
    // Without a pick no request goes out, and a tip is shown instead.
    const herocode = this.selectUnLock?.code;
    if (herocode) unlock({ camp: this.camp, herocode }, this, this.JadeSealUnlockResponse);
    else ServiceHub.ui.floatTips(UIText.TEXT_YUXI_TIP1);
  }
  private ButtonLevelUp(): void {
    raiseLevel({ camp: this.camp }, this, this.JadeSealLevelUpResponse);
  }
  private ButtonStageUp(): void {
    raiseStage({ camp: this.camp }, this, this.JadeSealStageUpResponse);
  }
  private ButtonReset(): void {
    const { camp, stagelevel, stagestage } = this.sealOf(this.camp);
    // The camp is read before the prompt opens, so a confirmation applies to the seal that was
    // shown when the button was pressed.
    const reset = () => resetStage({ camp }, this, this.JadeSealStageUpResetResponse);
    // There is something to reset as soon as one of the two is above zero: level 0 with stage 3
    // still leads to the prompt.
    if (stagelevel <= 0 && stagestage <= 0) ServiceHub.ui.floatTips(UIText.TEXT_YUXI_TIP5);
    else showPromptBoard(UIText.TEXT_YUXI_INF14, 2, this, [reset, null]);
  }

  private HerosResponse({ heros }: HerosResponse): void {
    this.roleBagList = heros;
    this.FlushData();
  }
  private JadeSealInfoResponse({ jsinfos }: JadeSealInfoResponse): void {
    this.info = jsinfos;
    this.FlushData();
  }
  private JadeSealUnlockResponse({ costherocode, display }: JadeSealUnlockResponse): void {
    // The spent hero leaves the held list first, because select redraws from that list and works
    // out the candidates again. The seal's own record is not touched here, so it still counts as
    // locked until new records arrive through `ask`.
    this.roleBagList = this.roleBagList?.filter(({ code }) => code !== costherocode);
    this.select(this.selectIndex);
    dropFromViews(costherocode);
    showRewardLayer(display);
    this.ask();
    this.celebrate(UIText.TEXT_YUXI_TIP2);
  }
  private JadeSealLevelUpResponse({ camp, level, exp }: JadeSealLevelUpResponse): void {
    this.celebrate(UIText.TEXT_YUXI_TIP3);
    this.store(camp, { level, exp });
  }
  private JadeSealStageUpResponse({ camp, stagelevel, stagestage }: JadeSealStageUpResponse): void {
    this.celebrate(UIText.TEXT_YUXI_TIP4);
    this.store(camp, { stagelevel, stagestage });
  }
  private JadeSealStageUpResetResponse({ camp, display }: JadeSealStageUpResetResponse): void {
    // The zeros are set here and not read from the answer; level and exp of the seal are left as
    // they are.
    this.store(camp, { stagelevel: 0, stagestage: 0 });
    showRewardLayer(display);
  }

  private store(camp: number, change: Partial<JadeSealRecord>): void {
    // Changes the held record in place, so fields outside the change, such as `unlock`, keep their
    // values. FlushData must come after it to draw the new ones.
    Object.assign(this.sealOf(camp), change);
    this.hasChanged = true;
    this.FlushData();
  }
  private celebrate(toast: string): void {
    // Set here as well as in store, because the answer to an unlock comes through here without
    // calling store.
    this.hasChanged = true;
    ServiceHub.ui.floatTips(toast);
    this.ani_raise.play(0, false);
  }
}

/** The hero view may lie below too, and would still offer the hero by its arrows and as a material. */
function dropFromViews(gone: string): void {
  layerIsInStage('RoleBagLayer')?.FlushHeroDataEx(null, [gone]);
  const view = layerIsInStage('RoleLayer');
  if (!view) return;
  view.roleInfoList = view.roleInfoList.filter(({ code }) => code !== gone);
  view.roleBagList = view.roleBagList.filter(({ code }) => code !== gone);
  view.findInList();
}
