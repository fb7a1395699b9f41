/*
 * Shows what the player owns under tabs, one tab at a time. A tap on a tab leads through ButtonTab
 * to FlushTab, which sets the tab and calls FlushData; changes in the goods call FlushData
 * directly, and it reads the records again and redraws the lists, the empty places and the red
 * dots. Jades take another way: they are asked of the server, kept sorted in a field, and turned
 * into records from there. Taps on cells end in ShowInfo, which picks the pop-up by the tab.
 */
import { BagType } from '../../../../../protocol/enums/item';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ItemUseResponse,
  type SoulRecord,
  SoulResolveResponse,
  SoulsRequest,
  type SoulsResponse,
} from '../../../../../protocol/messages';
import { EquipInfoType, HunYuInfoType, ZXLBInfoType } from '../../../../core/enums/popups';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { isItemZXLB } from '../../../../core/general/lookUps';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { CellOf } from '../../../../engine/controls/list';
import type { Picture } from '../../../../engine/nodes/picture';
import { live } from '../../../../net/live';
import { leaveForMainScreen } from '../../../../ui/helper/mainMenu';
import { ItemMgr } from '../../../../ui/item/ItemMgr';
import { displayComponents } from '../../../../ui/reward/displayComponents';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { isRed } from '../../../common/redPoint/isRed';
import { BagItemCtrl, BagItemEvent } from './BagItemCtrl';
import { UI_beibao } from './BagLayer.page';
import { type BagRecord, jadeRecords, recordsOf, shardRow, sortJades } from './bagRecords';

const isDisplayed = ({ id }: BagRecord) => ItemMgr.getCfg(id)?.display === 1;

/** All that the player owns. The pop-ups of its cells send the requests; the bag hears their replies. */
@gameview('BagLayer', { isRootView: true, isFullScreen: true, manualClose: true, modalClose: false })
export class BagLayer extends UI_beibao {
  /**
   * A BagType, which is at the same time the index of the tab in list_type.
   */
  private tab: number = BagType.TYPE_EQUIP;
  /** Until they are told there are neither some nor none. */
  private jades: readonly SoulRecord[] | undefined;
  /**
   * Asks the server for the jades; the answer comes to onJades.
   */
  private readonly askJades: () => void;

  /**
   * The arguments may be missing altogether or be an empty list; both open the equipment.
   */
  constructor([tab = BagType.TYPE_EQUIP]: readonly [tab?: number] = []) {
    super();
    const { list_type, list_normal, list_special, list_places } = this;
    for (const list of [list_normal, list_special, list_places]) list.scrollBar.hide = true;
    // These cells carry BagItemCtrl, which reports a tap by a system event. Shards have no such
    // script, so showShard draws them and listens for the tap itself.
    list_normal.onRender(this, (cell, index) => cell.img_bg.script(BagItemCtrl)?.setData(cell.dataSource, index));
    list_special.onRender(this, this.showShard);
    // The number of empty places follows from the height of the list, which changes with the
    // screen.
    list_places.on('resize', this, this.showPlaces);
    // A change to the tab that is already shown is dropped, or the list would be filled again and
    // jump to its top.
    list_type.on('change', this, () => list_type.selectedIndex !== this.tab && this.ButtonTab(list_type.selectedIndex));
    btnAddClick(this.btn_close, this, this.closeDialog);
    this.hearChanges();
    // This must come before FlushTab, which calls askJades at once if the bag opens on the jades.
    // The last function gives null on other tabs, where no jades are wanted.
    this.askJades = live(this, SoulsRequest, this.onJades, () => (this.tab === BagType.TYPE_HUNYU ? {} : null));
    this.FlushTab(tab);
  }

  ButtonTab(tab: number): void {
    this.FlushTab(tab);
  }

  /**
   * The tab decides, not the type of the record. On the item tab, packs that let the player choose
   * get a pop-up of their own.
   */
  ShowInfo(record: BagRecord): void {
    const { ui } = ServiceHub;
    const { type, id, num, info } = record;
    if (this.tab === BagType.TYPE_EQUIP) ui.showView(UIName.UI_Name_EquipInfo, [EquipInfoType.BAG, record]);
    else if (this.tab === BagType.TYPE_JIANGHUN) ui.showView(UIName.UI_Name_JiangHunMix, [record, true]);
    else if (this.tab === BagType.TYPE_HUNYU) {
      // A jade's pop-up needs the server's record of it, so a record without one opens nothing.
      if (info) ui.showView(UIName.UI_Name_HunYuInfo, [HunYuInfoType.BAG, info]);
    } else if (isItemZXLB(id)) ui.showView(UIName.UI_Name_ZXLBInfo, [ZXLBInfoType.BAG, record]);
    else ui.showView(UIName.UI_Name_ItemInfo, [type, id, num]);
  }

  closeDialog(): void {
    leaveForMainScreen(this);
  }

  /**
   * The reply to a used item only shows its reward here; the cells are redrawn when
   * ITEM_NUMBER_UPDATE comes. A resolved jade has to be taken out by hand, in onResolved.
   */
  private hearChanges(): void {
    const { net } = ServiceHub;
    net.listenResponse(ItemUseResponse, { thisObj: this, func: ({ reward }) => showRewardLayer(reward) });
    net.listenResponse(SoulResolveResponse, { thisObj: this, func: this.onResolved });
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.FlushData);
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.showRedDots);
    SystemEvents.on(BagItemEvent.M_CLICK_ITEM, this, this.ShowInfo);
  }
  private onJades({ souls }: SoulsResponse): void {
    this.jades = sortJades(souls);
    this.FlushData();
  }
  private onResolved({ code, item }: SoulResolveResponse): void {
    showRewardLayer(item);
    // The jade is found by its code, and filtering keeps the order, so there is no need to sort
    // again. While the jades are still unknown the field stays undefined.
    this.jades = this.jades?.filter((jade) => jade.code !== code);
    this.FlushData();
  }

  private FlushTab(tab: number): void {
    this.tab = this.list_type.selectedIndex = tab;
    if (tab === BagType.TYPE_HUNYU) {
      // The old jades are forgotten before the new ones are asked for, so that neither they nor
      // the hint of an empty bag shows while the answer is on its way.
      this.jades = undefined;
      this.askJades();
    }
    this.FlushData();
    // Comes last, as shownList depends on the tab and the list has to be filled first.
    this.shownList.scrollTo(0);
  }
  private FlushData(): void {
    const records = this.records();
    this.showRecords(records);
    // Has to follow showRecords, which hides the hint. No records on the jade tab mean an empty
    // bag only once the jades are known.
    this.box_empty.visible = records.length === 0 && (this.tab !== BagType.TYPE_HUNYU || this.jades !== undefined);
  }
  /**
   * Whatever is not one of the first three tabs gets the shards, those of heroes before those of
   * artifacts.
   */
  private records(): BagRecord[] {
    if (this.tab === BagType.TYPE_EQUIP) return recordsOf(RewardType.TYPE_EQUIP);
    if (this.tab === BagType.TYPE_ITEM) return recordsOf(RewardType.TYPE_ITEM).filter(isDisplayed);
    if (this.tab === BagType.TYPE_HUNYU) return jadeRecords(this.jades ?? []);
    return [RewardType.TYPE_碎片, RewardType.TYPE_神器碎片].flatMap(recordsOf);
  }
  private get shownList(): BagLayer['list_normal' | 'list_special'] {
    return this.tab === BagType.TYPE_JIANGHUN ? this.list_special : this.list_normal;
  }

  private showRecords(records: readonly BagRecord[]): void {
    for (const list of [this.list_normal, this.list_special]) {
      list.visible = list === this.shownList;
      // The hidden list is emptied too. showPlaces counts on this: on the shard tab list_normal
      // holds nothing, so no empty places are drawn.
      list.array = list.visible ? records : [];
    }
    this.box_empty.visible = false;
    this.showPlaces();
    this.showRedDots();
  }
  /** Empty places fill the sheet behind a few things. */
  private showPlaces(): void {
    const { list_places: list } = this;
    const taken = this.list_normal.array?.length ?? 0;
    // Six rows of five give 30 places. With 7 things there are 30 cells, the first 7 of them
    // see-through; with none, or with 30 and more, there are no places.
    const places = Math.round(list.height / list.cellHeight) * list.repeatX;
    // The renderer is set anew each time because it holds the present count. Taken cells turn
    // transparent instead of being left out, which keeps the others at their index.
    list.onRender(this, (cell, index) => {
      cell.alpha = index < taken ? 0 : 1;
    }).array = Array.from({ length: taken > 0 && taken < places ? places : 0 });
  }
  private showShard(cell: CellOf<BagLayer['list_special'], BagRecord>): void {
    const { img_bg, dataSource: shard } = cell;
    const need = shardRow(shard)?.synthesis ?? 0;
    displayComponents(img_bg.find<Picture>('img_icon'), null, null, null, shard);
    cell.lab_count.text = `${shard.num}/${need}`;
    // With 57 of 50 the bar stops at 1 and the dot shows; with 7 of 50 it stands at 0.14 without a
    // dot.
    cell.prg_count.value = Math.min(1, shard.num / need);
    img_bg.find('img_red')!.visible = shard.num >= need;
    onTap(cell, this, this.ShowInfo, [shard]);
  }
  private showRedDots(): void {
    const dotOf = (tab: BagType) => this.list_type.tab(tab)!.find('img_red')!;
    dotOf(BagType.TYPE_ITEM).visible = ItemMgr.isHaveItemCanUse();
    dotOf(BagType.TYPE_JIANGHUN).visible = isRed('背包_碎片切页');
  }
}
