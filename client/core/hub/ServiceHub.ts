/*
 * One shared object through which services and features reach each other at run time. The classes
 * are imported as types alone, so those imports vanish from the running code and make no import
 * cycles. The object starts empty although its type calls nearly every field present, so code that
 * can run early has to test a field first, as the quick-game log does with sdk and player.
 */
import type { DataTracker } from '../../app/channels/DataTracker';
import type { OwnServices } from '../../app/root/GameMgr';
import type { ChannelSDK } from '../../app/sdk/ChannelSDK';
import type { ActionMgr } from '../../biz/activity/ActionMgr';
import type { ChatMgr } from '../../biz/module/city/shell/chat/ChatMgr';
import type { GuideService } from '../../biz/module/city/shell/guide/GuideMgr';
import type { FightService } from '../../biz/module/fight/ctrl/FightMgr';
import type { SkillMgr } from '../../biz/module/fight/skill/SkillMgr';
import type { ModuleRegistry } from '../../biz/module/ModuleRegistry';
import type { ShenqiMgr } from '../../biz/module/main-menu/artifact/ShenqiMgr';
import type { HeroMgr } from '../../biz/module/main-menu/role/HeroMgr';
import { onReset } from '../../engine/base/reset';
import type { NetService } from '../../net/NetApi';
import type { UIMgr } from '../../ui/facade/UIMgr';
import type { ItemMgr } from '../../ui/item/ItemMgr';
import type { Logger } from '../log/Logger';
import type { NativeHost } from '../native/NativeHost';
import type { PlayerProfile } from '../state/PlayerProfile';
import { clearObj } from '../utils/object';

export interface Services extends OwnServices {
  native: NativeHost;
  dataTrakcer: DataTracker;
  logger: Logger;
  sdk: ChannelSDK;
  player: { info: PlayerProfile };
  net: NetService;
  ui: UIMgr;
  item: ItemMgr;
  hero: HeroMgr;
  shenqi: ShenqiMgr;
  fight: FightService;
  skill: SkillMgr;
  chat: ChatMgr;
  guide: GuideService;
  /**
   * The type lets callers see just these three functions of the class; a further one has to be
   * added here.
   */
  action: Pick<typeof ActionMgr, 'getActionList' | 'getRedPointByActType' | 'getActivityQuery'>;
  /** It comes with the features' script. */
  modules?: typeof ModuleRegistry;
}

/** Where features reach each other without importing each other. Start-up and the services fill it before the game is entered. */
export const ServiceHub = {} as Services;
// Importers hold this very object, so a reset works on it in place.
onReset(() => clearObj(ServiceHub));
