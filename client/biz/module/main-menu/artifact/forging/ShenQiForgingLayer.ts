/*
 * Lets the player activate, strengthen, star up, forge and recast artifacts, one at a time. The
 * state is the list of entries, the index of the chosen one and the open tab; every change sets
 * one of these and draws again. Buttons only check and send requests, and nothing is raised on the
 * client itself: the records in the replies are put into the entries by take. initView registers
 * the listeners and fills the view at once from the data passed in, before the reply to its own
 * request arrives.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import {
  type NiuBeeActiveResponse,
  NiuBeeRequest,
  NiuBeeResetResponse,
  type ShenqiRecord,
} from '../../../../../../protocol/messages';
import { changeToCN } from '../../../../../core/cfg/numberText';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { isEnoughItem } from '../../../../../core/general/widgets/costs';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { deepClone } from '../../../../../core/utils/object';
import { format } from '../../../../../core/utils/string';
import type { CellOf } from '../../../../../engine/controls/list';
import { tweens } from '../../../../../engine/time/tweens';
import { live } from '../../../../../net/live';
import { TabColors } from '../../../../../ui/parts/layout/tabs';
import { Kit } from '../../../../../ui/tables/Kit';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { showOnAltar } from '../altar';
import { ShenqiMgr } from '../ShenqiMgr';
import { entriesOf, levelsOf, type OwnedEntry, type ShenqiData, type ShenqiEntry } from '../shenqiTables';
import { showArtifactCell } from '../showArtifactCell';
import { JUDGES, type OneKeyType, REPLIES, SENDERS } from './cultivation';
import { ForgingTab, Panels } from './panels/Panels';
import { UI_shenqiyangcheng } from './ShenQiForgingLayer.page';

const { ACTIVE, UP, STAR, FORGING, TALENT } = ShenqiMgr.RED_POINT_TYPE;
/**
 * The star tab has no kind, as it has a button and a request of its own; judged gives undefined
 * there.
 */
const KIND_OF_TAB: Readonly<Record<number, OneKeyType>> = {
  [ForgingTab.STRONG]: ShenqiMgr.ONE_KEY_TYPE.UP,
  [ForgingTab.FORGING]: ShenqiMgr.ONE_KEY_TYPE.FORGING,
  [ForgingTab.TALENT]: ShenqiMgr.ONE_KEY_TYPE.TALENT,
};
/**
 * Slid out, the box ends at 68 + 122 = 190, the width of the cell, and its labels begin at 68 + 24
 * = 92, just past the frame of the icon. Slid in, it is transparent behind the icon.
 */
const DETAIL_OUT = { x: 68, alpha: 1 };
const DETAIL_IN = { x: 8, alpha: 0 };
const SLIDE_MS = 200;
const FLARE_MS = 500;

/** One artifact over the altar, with the four ways to cultivate it below and all the others beside it. */
@gameview('ShenQiForgingLayer', { keepAfterClose: true, modalClose: false })
export class ShenQiForgingLayer extends UI_shenqiyangcheng {
  /** Every artifact, with this view's own copy of its record. */
  private entries: ShenqiEntry[] = [];
  /**
   * An index into entries, which is the artifact's id less 1.
   */
  private selectIndex = 0;
  private tab: number = ForgingTab.STRONG;
  private isShowInfo = false;
  private readonly panels = new Panels(this);

  constructor() {
    super();
    btnAddClick(this.btn_raise, this, this.raiseOnce);
    btnAddClick(this.btn_onekey, this, this.openOneKey);
    btnAddClick(this.btn_star, this, this.raiseStar);
    btnAddClick(this.btn_active, this, this.activate);
    btnAddClick(this.btn_recast, this, this.openRecast);
    btnAddClick(this.btn_switch, this, this.switchDetails);
    btnAddClick(this.btn_prepare, this, () =>
      ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Formation, [FightType.TYPE_征战]),
    );
    btnAddClick(this.btn_weapon, this, () => ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Info, [this.entry]));
    this.list_tab.onRender(this, this.showTab);
    this.list_shenqi.onRender(this, this.showCell).scrollBar.hide = true;
  }

  initView([info, id, tab = ForgingTab.STRONG]: readonly [info: ShenqiData, id: number, tab?: number]): void {
    for (const reply of Object.values(REPLIES))
      ServiceHub.net.listenResponse(reply, { thisObj: this, func: this.onRaised });
    ServiceHub.net.listenResponse(NiuBeeResetResponse, { thisObj: this, func: this.onReset });
    this.entries = entriesOf(deepClone(info.niubees));
    // Set before select, which draws at once and reads the tab.
    this.tab = tab;
    // Ids count from 1, so id 3 is index 2. select clamps the index, so an id out of range lands
    // on the first or last artifact.
    this.select(id - 1);
    this.list_shenqi.scrollTo(this.selectIndex);
    // What is lacking can be bought without leaving.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.draw);
    // The view already shows the data passed in, so it does not wait; onInfo replaces all entries
    // when the reply comes.
    live(this, NiuBeeRequest, this.onInfo, undefined, { wait: false });
  }

  private get entry(): ShenqiEntry {
    return this.entries[this.selectIndex]!;
  }

  private select(index: number): void {
    this.selectIndex = Math.max(0, Math.min(this.entries.length - 1, index));
    this.draw();
  }
  /**
   * For an artifact that is not owned the player gets a hint, and drawTab sets the tab back to the
   * star tab, where it can be activated.
   */
  private chooseTab(tab: number): void {
    this.tab = tab;
    if (!this.entry.info) ServiceHub.ui.floatTips(UIText.TEXT_SHENQI_INFO_1);
    this.drawTab();
  }
  /**
   * Moves only the cells that exist now. Those rendered later take their place from isShowInfo in
   * showCell.
   */
  private switchDetails(): void {
    this.isShowInfo = !this.isShowInfo;
    for (const { box_detail } of this.list_shenqi.cells)
      tweens.to(box_detail, this.isShowInfo ? DETAIL_OUT : DETAIL_IN, SLIDE_MS, { replace: true });
  }

  private draw(): void {
    // Choice marks, levels and red dots are set in showCell, so the list is given its array on
    // every draw, even if the entries are the same.
    this.list_shenqi.array = this.entries;
    this.lab_name.text = this.entry.cfg.name;
    showOnAltar(this, this.entry);
    this.drawTab();
  }
  private drawTab(): void {
    const { info } = this.entry;
    // The change is kept: if an owned artifact is chosen next, it opens on the star tab as well.
    if (!info) this.tab = ForgingTab.STAR;
    this.list_tab.array = info ? UIText.TEXT_SHENQI_TYPE_2 : UIText.TEXT_SHENQI_TYPE_1;
    this.panels.draw(this.tab, this.entry);
  }
  private showTab({ img_tab, lab_text, dataSource, index }: CellOf<ShenQiForgingLayer['list_tab'], string>): void {
    const isChosen = index === this.tab;
    // The order follows the rows of the tab list, and the second place holds the star or, while
    // the artifact is not owned, its activation. The values of ForgingTab have to match these
    // indexes too.
    const kind = [UP, this.entry.info ? STAR : ACTIVE, FORGING, TALENT][index];
    img_tab.skin = (isChosen ? Kit.tab_on : Kit.tab_off).skin;
    lab_text.text = dataSource;
    lab_text.color = TabColors[isChosen ? 1 : 0];
    img_tab.find('img_red')!.visible = ShenqiMgr.getWeaponRed(this.entry, kind);
    onTap(img_tab, this, this.chooseTab, [index]);
  }
  private showCell(cell: CellOf<ShenQiForgingLayer['list_shenqi'], ShenqiEntry>): void {
    const entry = cell.dataSource;
    const { strong, forging, talent } = levelsOf(entry);
    const [strongText, forgingText, talentText] = UIText.TEXT_SHENQI_INFO_12;
    showArtifactCell(cell.img_bg, entry);
    cell.lab_strong.text = format(strongText!, strong);
    cell.lab_forging.text = format(forgingText!, forging);
    cell.lab_talent.text = format(talentText!, changeToCN(talent));
    // Put in place without a tween, so that a cell drawn while the details are out does not slide
    // again.
    Object.assign(cell.box_detail, this.isShowInfo ? DETAIL_OUT : DETAIL_IN);
    cell.img_cover.visible = !entry.info;
    cell.img_chosen.visible = cell.index === this.selectIndex;
    cell.find('img_red')!.visible = ShenqiMgr.getWeaponRed(entry);
    onTap(cell.img_bg, this, this.select, [cell.index]);
  }

  /** The cultivation of the open tab, if one step of it can be taken. If not, the player has been told why. */
  private judged(): [kind: OneKeyType, entry: OwnedEntry] | undefined {
    const { cfg, info } = this.entry;
    const kind = KIND_OF_TAB[this.tab];
    // JUDGES comes last, as it tells the player what is lacking and should run only for an owned
    // artifact on a tab with a kind. Comparing with undefined lets a kind of 0 through.
    return info && kind !== undefined && JUDGES[kind]({ cfg, info }) ? [kind, { cfg, info }] : undefined;
  }
  private raiseOnce(): void {
    const judged = this.judged();
    if (!judged) return;
    const [kind, { info }] = judged;
    SENDERS[kind]({ code: info.code, times: 1 }, this);
  }
  private openOneKey(): void {
    const judged = this.judged();
    if (judged) ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Up, judged);
  }
  /**
   * Takes the star to be reached, whose row holds the cost. Above the highest star there is no
   * row, and the answer is false without a message.
   */
  private hasShardsFor(star: number): boolean {
    const row = ShenqiMgr.getWeaponCultureCfg(this.entry.cfg.id, star);
    return row !== undefined && isEnoughItem(row.upStar, true);
  }
  private activate(): void {
    // Activation is paid as the step to star 1.
    if (this.hasShardsFor(1)) ShenqiMgr.sendNiuBeeActive({ dataId: this.entry.cfg.id }, this, this.onActivated);
  }
  private raiseStar(): void {
    const { info } = this.entry;
    // An artifact at star 3 is checked against the row of star 4.
    if (info && this.hasShardsFor(info.star + 1)) ShenqiMgr.sendNiuBeeStarUp({ code: info.code }, this, this.onRaised);
  }
  private openRecast(): void {
    const { info } = this.entry;
    // Recasting needs something to undo. If all four numbers are 0, a hint is shown instead of the
    // view.
    if (!info) ServiceHub.ui.floatTips(UIText.TEXT_SHENQI_INFO_1);
    else if (info.strong + info.forging + info.talent + info.frequency > 0)
      ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Recast, [info]);
    else ServiceHub.ui.floatTips(UIText.TEXT_SHENQI_INFO_17);
  }

  private onInfo({ niubees }: ShenqiData): void {
    this.entries = entriesOf(niubees);
    this.draw();
  }
  /**
   * Replaces the record of one artifact and keeps the order, so selectIndex still points to the
   * same one. A null record matches no entry, and the view is merely drawn again.
   */
  private take(record: ShenqiRecord | null): void {
    this.entries = this.entries.map((entry) => (entry.cfg.id === record?.dataId ? { ...entry, info: record } : entry));
    this.draw();
  }
  private onActivated({ niubee }: NiuBeeActiveResponse): void {
    this.take(niubee);
    // Opened after take, so the view beneath already shows the artifact as owned.
    if (niubee) ServiceHub.ui.showView(UIName.UI_Name_ShenQi_Effect, [niubee]);
  }
  private onRaised({ niubee }: { niubee: ShenqiRecord | null }): void {
    this.take(niubee);
    // Set back to full before the tween, since the last flare left it large and transparent;
    // several raises in a row thus flare each time.
    Object.assign(this.img_flare, { alpha: 1, scaleX: 0.7, scaleY: 0.7 });
    tweens.to(this.img_flare, { alpha: 0, scaleX: 1.6, scaleY: 1.6 }, FLARE_MS, { replace: true });
  }
  /**
   * The record is taken first, so that the lowered levels are drawn before the returned goods are
   * shown.
   */
  private onReset({ niubee, rewards }: NiuBeeResetResponse): void {
    this.take(niubee);
    ServiceHub.ui.showRewardPanel(rewards);
  }
}
