import { onReset } from '../../engine/base/reset';
import type { LogStore } from '../log/LogTracker';
import { late } from '../utils/late';
import { clearObj } from '../utils/object';
import type { ChannelSettings } from './ChannelSettings';

interface HostEntry {
  url: string;
  url_https?: string;
}

/** The servers by name, and which of them to use: a name, an address, or a host with its port. */
interface HostConfig {
  target: string;
  clientParam_prod?: HostEntry;
  pay?: HostEntry;
  [name: string]: HostEntry | string | undefined;
}

/** What the client was told at start-up: by "config.json", the app shell, the page and its address, in this order. */
export interface GameConfigFields {
  width: number;
  height: number;
  scaleMode: string;
  screenMode: string;
  alignV: string;
  alignH: string;
  sceneRoot: string;
  debug: boolean | number | string;
  stat: boolean;
  physicsDebug: boolean;
  exportSceneToJson: boolean;

  host: HostConfig;
  sdk: { name: string; channel?: string };
  gameVersion?: string;
  gameVersionPer?: string;
  resVersion?: string;
  clientVersion?: string;
  clientType?: number;
  /** "dev" helps developers, "prod" is quiet. */
  release?: string;
  isShenHe?: boolean;
  autoShowUser?: boolean;
  isShowUser?: boolean;
  isUseUpdateJson?: boolean;
  /** All tables come in one file. */
  isUseMerge?: boolean;
  /** The file with all pages. */
  uiUrl: string;
  /** Milliseconds between two sends. */
  UPDATE_SEND_CMD_TIME: number;
  /** Seconds. */
  heartbeatRate: number;
  isCanChat?: boolean;
  isCanPay?: boolean;
  needSanxiao?: boolean;
  skipGuide?: number;
  isTeachTest?: boolean;
  font?: string;
  layer?: { DoNotHideUI?: unknown };
  /** With these two the game server tells this client from others; they are settings of the build. */
  appId?: number;
  ethic?: string;
  /** Where quick games send their log. */
  logStore?: LogStore;
  channels?: ChannelSettings;

  /** Inside an app shell or a quick-game runtime. */
  isNative?: boolean;
  readonly isUseAccount?: boolean;
}

const defaults = (): GameConfigFields & { init(): void } => ({
  width: 640,
  height: 1136,
  scaleMode: 'fixedwidth',
  screenMode: 'vertical',
  alignV: 'top',
  alignH: 'center',
  sceneRoot: '',
  debug: false,
  stat: false,
  physicsDebug: false,
  exportSceneToJson: true,
  host: { target: '' },
  sdk: { name: '' },
  uiUrl: '',
  UPDATE_SEND_CMD_TIME: 50,
  heartbeatRate: 10,
  /** Registers the scripts that pages name by their paths. */
  init: late('GameConfig.init'),
});

export const GameConfig = defaults();
onReset(() => Object.assign(clearObj(GameConfig)!, defaults()));
