/*
 * Gives the platform's layers their table look-ups and requests, and watches replies for the
 * moment the breakthrough becomes possible. A hero's level-up that reaches the required level
 * makes it ask for the panel; the reply is then tested by `onPanel`. Listening starts in
 * `onEnable` and ends in `onDisable`.
 */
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
import { rowGetter, tableGetter } from '../../../core/cfg/ownTables';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { bareOperation, operation } from '../../../net/operation';
import { breakingTerms, canBreak } from './terms';

const TableType = {
  POSITION_DATE: Res.CONFIG.XTWD_POSITION_DATE,
  PLATFORM_DATE: Res.CONFIG.XTWD_PLATFORM_DATE,
} as const;

/**
 * Spread as the two arguments of `triggerGuide`.
 */
const BREAKTHROUGH_GUIDE = [3, 29] as const;

/** The tables and requests of the hero platform. It calls the guide when the breakthrough is within reach. */
export class XtwdMgr extends BaseMgr {
  static readonly TableType = TableType;
  static readonly getTable = tableGetter(TableType);
  /**
   * Looks in `PLATFORM_DATE` unless the caller names another table, as the unlock question does
   * with `POSITION_DATE`.
   */
  static readonly getCfg = rowGetter(TableType, 'PLATFORM_DATE');

  /**
   * The bare operations take just the caller and a callback. Those made with `operation` take the
   * request's fields first.
   */
  static readonly getPlatformUpPanelInfo = bareOperation(PlatformUpPanelRequest);
  static readonly sendPlatformUpUnlock = bareOperation(PlatformUpUnlockRequest);
  static readonly sendPlatformUpBroken = bareOperation(PlatformUpBrokenRequest);
  static readonly sendPlatformUpLvUp = bareOperation(PlatformUpLvUpRequest);
  static readonly sendPlatformUpAdd = operation(PlatformUpAddRequest);
  static readonly sendPlatformUpRemove = operation(PlatformUpRemoveRequest);
  static readonly sendPlatformUpClearCd = operation(PlatformUpClearCdRequest);

  override onEnable(): void {
    // Who asked shows a refusal; here it is only overheard.
    const overheard = { thisObj: this, onError() {} };
    BaseMgr.listenTvrResponse(HeroLevelUpResponse, { ...overheard, func: this.onHeroLevelUp });
    BaseMgr.listenTvrResponse(PlatformUpPanelResponse, { ...overheard, func: this.onPanel });
  }
  override onDisable(): void {
    // Removes by owner, so both listeners go at once.
    BaseMgr.removeTvrListener(this);
  }

  private onHeroLevelUp({ info }: HeroLevelUpResponse): void {
    // A reply without a level counts as 0. Lower levels are dropped here, which spares a panel
    // request for each ordinary level-up.
    if ((info?.base?.level ?? 0) >= breakingTerms().level) XtwdMgr.getPlatformUpPanelInfo(this);
  }
  private onPanel(platform: PlatformUpPanelResponse): void {
    // Hears the panel replies the platform layer asked for too, so opening that layer can also
    // call the guide.
    if (canBreak(platform)) ServiceHub.guide.triggerGuide(...BREAKTHROUGH_GUIDE);
  }
}
