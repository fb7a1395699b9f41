import { BagType } from '../../../protocol/enums/item';
import { isCurrencyType, RewardType } from '../../../protocol/enums/reward';
import {
  CurrencyNotification,
  ItemChangeNotification,
  PackageItemNumberResponse,
  PackageRequest,
  PackageResponse,
  type RewardRecord,
} from '../../../protocol/messages';
import type { CfgKey } from '../../core/cfg/CfgTable';
import { CfgTables } from '../../core/cfg/CfgTables';
import { tableGetter } from '../../core/cfg/ownTables';
import type { AnyRow } from '../../core/cfg/rows';
import { RewardTypeCfg } from '../../core/enums/RewardTypeCfg';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { deepClone } from '../../core/utils/object';
import { onReset } from '../../engine/base/reset';
import { timers } from '../../engine/time/timers';
import { BaseMgr } from '../../net/BaseMgr';

const TableType = { ITEM: Res.CONFIG.ITEM, DEBRIS: Res.CONFIG.HERO_DEBRIS } as const;
type TableKey = keyof typeof TableType;

/** What each page of the bag asks the server for. Soul jades are single things and are not counted here. */
const PACKAGES: Readonly<Partial<Record<number, RewardType>>> = {
  [BagType.TYPE_EQUIP]: RewardType.TYPE_EQUIP,
  [BagType.TYPE_ITEM]: RewardType.TYPE_ITEM,
  [BagType.TYPE_JIANGHUN]: RewardType.TYPE_碎片,
  [BagType.TYPE_WEAPON_DEBRIS]: RewardType.TYPE_神器碎片,
};

type Counts = Record<number, Record<number, RewardRecord>>;

/** How much of everything the player owns, as the server tells it. Currencies lie in the player's record. */
export class ItemMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /** By package type and item id; what is used up has no entry. */
  static tabItemNumber: Counts = {};

  static getCfg(id: CfgKey, key: TableKey = 'ITEM', field?: string): AnyRow | undefined {
    return ItemMgr.getTable(key).getCfg(id, field);
  }

  /** Whether the player owns something that asks to be used: this item, or any one. */
  static isHaveItemCanUse(itemId?: number): boolean {
    const owned = Object.values(ItemMgr.tabItemNumber[RewardType.TYPE_ITEM] ?? {});
    const { level } = ServiceHub.player.info;
    return owned.some(({ dataId }) => {
      if (itemId !== undefined && dataId !== itemId) return false;
      const row = ItemMgr.getTable('ITEM').getCfg(dataId);
      return row?.showRed === 1 && level >= row.lvLimit;
    });
  }

  readonly getItemCfgByType = getItemCfgByType;
  readonly getItemNumByTypeAndId = GameData.getItemNumByTypeAndId;
  readonly getDebrisCfg = getDebrisCfg;
  getPackageItemNum(type: number, id: number): number {
    return ItemMgr.tabItemNumber[type]?.[id]?.number ?? 0;
  }

  protected override initGameAPI(): void {
    ServiceHub.item = this;
  }

  protected override onInit(): void {
    SystemEvents.on(GameEvent.GAME_START_LATER, this, this.getAllPackageItemNumber);
  }
  override onEnable(): void {
    BaseMgr.listenTvrResponse(ItemChangeNotification, { func: this.onItemChange, thisObj: this });
    BaseMgr.listenTvrResponse(PackageItemNumberResponse, { func: this.onItemNumber, thisObj: this });
    BaseMgr.listenTvrResponse(CurrencyNotification, { func: this.tellSoon, thisObj: this });
    // A change may have been told to the socket that was lost.
    SystemEvents.on(GameEvent.OUTDATED, this, (isBack = false) => isBack && this.requestPackages());
  }
  override onDisable(): void {
    // Who has left the game is nobody to the server.
    timers.clearAll(this);
    SystemEvents.offWhere(({ owner }) => owner === this, GameEvent.OUTDATED);
    BaseMgr.removeTvrListener(this);
    ItemMgr.tabItemNumber = {};
  }

  /** Another account may have played before. */
  private getAllPackageItemNumber(): void {
    ItemMgr.tabItemNumber = {};
    this.requestPackages();
  }
  /** One by one, so that no frame has to take them all. */
  private requestPackages(): void {
    for (const page of Object.values(BagType)) {
      const type = PACKAGES[page];
      if (type !== undefined) timers.frameOnce(page, this, this.requestPackage, [type], false);
    }
  }
  private requestPackage(type: RewardType): void {
    const options = { func: this.PackageResponse, thisObj: this, isQuestion: true };
    BaseMgr.sendTvrMsg({ req: PackageRequest, type }, PackageResponse, options, false);
  }

  private PackageResponse(reply: PackageResponse): void {
    const { type, items } = reply.pack!;
    ItemMgr.tabItemNumber[type] = {};
    for (const item of items) this.PackageItemNumberUpdate({ ...item, type });
    this.tellSoon();
  }
  private onItemNumber({ item }: PackageItemNumberResponse): void {
    if (!item) return;
    this.PackageItemNumberUpdate(item);
    this.tellSoon();
  }
  private onItemChange(change: ItemChangeNotification): void {
    for (const item of change.items) this.PackageItemNumberUpdate(item);
    this.tellSoon();
  }
  /** Once for all that changes together. */
  private tellSoon(): void {
    timers.callLater(this, this.tell);
  }
  private tell(): void {
    SystemEvents.event(GameEvent.ITEM_NUMBER_UPDATE);
  }
  /** Counts are absolute. */
  private PackageItemNumberUpdate({ type, dataId, number }: RewardRecord): void {
    const counts = (ItemMgr.tabItemNumber[type] ??= {});
    if (number > 0) counts[dataId] = { type, dataId, number };
    else delete counts[dataId];
  }

  static {
    onReset(() => {
      ItemMgr.tabItemNumber = {};
    });
  }
}

/** The row of anything that can be a reward; none for kinds without a table. */
function getItemCfgByType(id: number, type: number, key?: string): AnyRow | undefined {
  if (isCurrencyType(type)) return CfgTables.getTable(Res.CONFIG.CURRENCY).getCfg(type, key ?? 'type');
  const table = RewardTypeCfg[type];
  return table && CfgTables.getTable(table.url).getCfg(id, key);
}

/** Shards that make a random hero are listed under this type. */
const RANDOM_HERO = 2;

function getDebrisCfg(camp: number, star: number): AnyRow | null {
  const random = CfgTables.getTable(Res.CONFIG.HERO_DEBRIS).getCfgs('type', RANDOM_HERO);
  return deepClone(random.find((row) => row.power === camp && row.star === star)) ?? null;
}
