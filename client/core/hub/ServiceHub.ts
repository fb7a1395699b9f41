import type { DataTracker } from '../../app/channels/DataTracker';
import type { ChannelSDK } from '../../app/sdk/ChannelSDK';
import type { FightService } from '../../biz/module/fight/ctrl/FightMgr';
import { onReset } from '../../engine/base/reset';
import type { NetService } from '../../net/NetApi';
import type { Logger } from '../log/Logger';
import type { NativeHost } from '../native/NativeHost';
import type { PlayerProfile } from '../state/PlayerProfile';
import { clearObj } from '../utils/object';
import type {
  ActionService,
  AnimationService,
  ChatService,
  CommonService,
  GameService,
  GuideService,
  HeroService,
  ItemService,
  ShenqiService,
  SkillService,
  UiService,
} from './services';

interface Services {
  native: NativeHost;
  dataTrakcer: DataTracker;
  logger: Logger;
  sdk: ChannelSDK;
  animation: AnimationService;
  common: CommonService;
  game: GameService;
  ui: UiService;
  net: NetService;
  guide: GuideService;
  shenqi: ShenqiService;
  hero: HeroService;
  item: ItemService;
  fight: FightService;
  skill: SkillService;
  chat: ChatService;
  action: ActionService;
  player: { info: PlayerProfile };
}

/** Where features reach each other without importing each other. Start-up and the services fill it before the login. */
export const ServiceHub = {} as Services;
onReset(() => clearObj(ServiceHub));
