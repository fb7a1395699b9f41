import {
  HeroLevelUpResponse,
  PlatformUpAddRequest,
  PlatformUpBrokenRequest,
  PlatformUpClearCdRequest,
  PlatformUpLvUpRequest,
  PlatformUpPanelRequest,
  PlatformUpPanelResponse,
  PlatformUpRemoveRequest,
  PlatformUpUnlockRequest,
} from '../../../../protocol/messages';
import type { CfgKey, CfgTable } from '../../../core/cfg/CfgTable';
import { CfgTables } from '../../../core/cfg/CfgTables';
import type { RowOf } from '../../../core/cfg/rows';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, operation } from '../../../net/operation';
import { breakingTerms, canBreak } from './terms';

const TableType = {
  POSITION_DATE: Res.CONFIG.XTWD_POSITION_DATE,
  PLATFORM_DATE: Res.CONFIG.XTWD_PLATFORM_DATE,
} as const;
type TableKey = keyof typeof TableType;
type Row<Key extends TableKey> = RowOf<(typeof TableType)[Key]>;

const BREAKTHROUGH_GUIDE = [3, 29] as const;

/** The tables and requests of the hero platform. It calls the guide when the breakthrough is within reach. */
export class XtwdMgr extends BaseMgr {
  static readonly TableType = TableType;

  static readonly getPlatformUpPanelInfo = bareOperation(PlatformUpPanelRequest);
  static readonly sendPlatformUpUnlock = bareOperation(PlatformUpUnlockRequest);
  static readonly sendPlatformUpBroken = bareOperation(PlatformUpBrokenRequest);
  static readonly sendPlatformUpLvUp = bareOperation(PlatformUpLvUpRequest);
  static readonly sendPlatformUpAdd = operation(PlatformUpAddRequest);
  static readonly sendPlatformUpRemove = operation(PlatformUpRemoveRequest);
  static readonly sendPlatformUpClearCd = operation(PlatformUpClearCdRequest);

  static getTable<Key extends TableKey>(key: Key): CfgTable<Row<Key>> {
    return CfgTables.getTable(TableType[key]);
  }

  static getCfg<Key extends TableKey>(id: CfgKey, key: Key, field?: string, copy?: boolean): Row<Key> | undefined {
    return XtwdMgr.getTable(key).getCfg(id, field, copy);
  }

  override onEnable(): void {
    // Who asked shows a refusal; here it is only overheard.
    const overheard = { thisObj: this, onError() {} };
    BaseMgr.listenTvrResponse(HeroLevelUpResponse, { ...overheard, func: this.onHeroLevelUp });
    BaseMgr.listenTvrResponse(PlatformUpPanelResponse, { ...overheard, func: this.onPanel });
  }
  override onDisable(): void {
    BaseMgr.removeTvrListener(this);
  }

  private onHeroLevelUp({ info }: HeroLevelUpResponse): void {
    if ((info?.base?.level ?? 0) >= breakingTerms().level) XtwdMgr.getPlatformUpPanelInfo(this);
  }
  private onPanel(platform: PlatformUpPanelResponse): void {
    if (canBreak(platform)) ServiceHub.guide.triggerGuide(...BREAKTHROUGH_GUIDE);
  }
}
