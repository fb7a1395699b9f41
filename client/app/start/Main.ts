/*
 * Brings the page up in a fixed order: file lists, screen, first resources, engine classes, native
 * host, configuration, services, SDK, and at last the loading layer. `start` awaits each stage,
 * because the next one reads what it left in `loader`, `ServiceHub` or `GameConfig`. The numbered
 * console lines mark how far it came. Development builds may enter a scene of their own instead of
 * loading the game.
 */
import { HyperSkeleton } from '../../core/ani/HyperSkeleton';
import { isMiniGame } from '../../core/config/Channel';
import { GameConfig, type GameConfigFields } from '../../core/config/GameConfig';
import type { loadingView } from '../../core/config/loadingView';
import { pageConfig } from '../../core/config/pageConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { hostHandler } from '../../core/log/hostHandler';
import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import { getNative } from '../../core/native/getNative';
import type { NativeMessage } from '../../core/native/NativeHost';
import { Res } from '../../core/res/Res';
import { VERSIONS } from '../../core/res/versions';
import { getUrlParam } from '../../core/utils/env';
import { classes } from '../../engine/base/classes';
import { loader, type Stored } from '../../engine/loading/loader';
import { picturePages } from '../../engine/loading/picturePages';
import { stage } from '../../engine/nodes/stage';
import { ListContent } from '../../service/extension/ui/list/ListContent';
import { ListItemLayerSplitCtrl } from '../../service/extension/ui/list/ListItemLayerSplitCtrl';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { DataTracker } from '../channels/DataTracker';
import { openMiniGame } from '../channels/openMiniGame';
import { handleConfig } from '../config/handleConfig';
import { takeHostAnswer } from '../config/takeHostAnswer';
import { LoadingLayer } from '../loading/LoadingLayer';
import { SdkModule } from '../sdk/SdkModule';
import { publish } from './pageGlobals';
import { reportErrors } from './reportErrors';
import { ScreenFit } from './ScreenFit';
import { setupFuncMap } from './setupFuncMap';

const ATLASES = 'fileconfig.json';
/** The family of `Res.Common.font`. */
const FONT = 'fzcy';

/** A file without which there is no game. */
async function need<T>(address: string): Promise<T> {
  await loader.load(address);
  const content = loader.get<T>(address);
  // Success is judged by the content that the loader holds afterwards. The thrown error rejects
  // `start`, so no later step runs.
  if (!content) throw new Error(`${address} 加载失败！`);
  return content;
}

/** Leads the page from its first script to the loading layer. Whatever fails ends the start, and the page says so. */
export class Main {
  private readonly screen = new ScreenFit();
  private readonly params = getUrlParam() ?? {};

  async start(): Promise<void> {
    console.log('[main]', `GAME_CFG: ${JSON.stringify(pageConfig())}`);
    console.log('1、开始加载 version');
    loader.setManifest(await need<Record<string, Stored>>(VERSIONS));
    console.log('2、开始应用 fileconfig.json');
    loader.setAtlases(await need<Record<string, string>>(ATLASES));
    // Set after both lists were fetched, so it applies to the loads below and not to these two.
    loader.basePath = pageConfig().basePath ?? '';
    // Listens for resizes from here on, before the first pictures are there.
    this.screen.adaptScreen();

    console.log('3、开始加载初始资源');
    await loader.load(Res.base);
    await loader.load(picturePages(Res.base));
    // A resize before the background was loaded could not draw the bands, so they are drawn now.
    this.screen.refreshEdgeImg();

    console.log('4、初始化引擎服务');
    classes.add('Skeleton', HyperSkeleton);
    classes.add('ListContent', ListContent);
    classes.add('ListItemLayerSplitCtrl', ListItemLayerSplitCtrl);
    // Not requested here: it must have come with an earlier load, or the start ends.
    const config = loader.get<GameConfigFields>('config.json');
    if (!config) throw new Error('配置加载失败！');

    console.log('5、初始化 Native');
    // The host's answer is put into `config` before `initGame` applies the same object; the other
    // way round it would come too late.
    await this.initNative(config);
    await this.initGame(config);
  }

  private initNative(config: GameConfigFields): Promise<void> {
    ServiceHub.native = getNative();
    const data = { version: config.gameVersion, onRunner: this.params.or };
    const names = { call: 'onJsCall', callWithBack: 'onJsCallWithBack' };
    // Resolves when the host calls back; until then the start waits here.
    return new Promise((done) =>
      ServiceHub.native.init('orln.JsMate', data, names, (answer?: NativeMessage) => {
        takeHostAnswer(config, answer);
        done();
      }),
    );
  }

  private async initGame(config: GameConfigFields): Promise<void> {
    console.log('5、初始化游戏服务');
    // Comes before the steps below, which take the release, panels, font and SDK from
    // `GameConfig`.
    handleConfig(config, this.params);

    console.log('6、初始化接口');
    ServiceHub.dataTrakcer = new DataTracker();
    this.initLogger();
    await showPanels();
    // Hands over the functions that lower layers call, before any layer of the game is opened.
    setupFuncMap();
    ViewMgr.init({ font: GameConfig.font ?? FONT });

    console.log('7、初始化 SDK');
    ServiceHub.sdk = SdkModule.genSDK(GameConfig.sdk);

    console.log('8、初始化 window');
    // Shells may bring a loading view of their own, or none.
    (globalThis as { loadingView?: typeof loadingView }).loadingView?.loading(100);
    // In a plain browser the page's own error handling is left as it is.
    if (ServiceHub.native.inNative()) reportErrors();

    // When a development scene takes over, no loading layer is added, but the host is still told
    // `inited`.
    if (!(await this.enterDevScene())) {
      console.log('9、开始加载游戏资源');
      // Kept as a function because a mini game passes it to `openMiniGame`, which decides when
      // loading begins.
      const startLoad = () => stage.addChild(new LoadingLayer());
      if (isMiniGame()) {
        openMiniGame(startLoad);
      } else {
        // Awaited first, so that `needUpdate` is on the page before the loading layer asks for
        // files.
        if (GameConfig.isUseUpdateJson) await this.loadUpdateList();
        startLoad();
      }
    }
    ServiceHub.native.onGameScene('inited');
  }

  private async enterDevScene(): Promise<boolean> {
    // Published builds know nothing of these scenes.
    if (import.meta.env.MODE !== 'development') return false;
    const { DevSceneSwitch } = await import('../dev/DevSceneSwitch');
    return DevSceneSwitch.checkDevScene(this.params);
  }

  private initLogger(): void {
    const level = GameConfig.release === 'dev' ? LogLevel.Debug : LogLevel.Trace;
    const handler = ServiceHub.native.bridge ? hostHandler : undefined;
    // The page's `logLevel` wins over the release's. `??` lets a level of 0 count as a choice,
    // where `||` would pass over it.
    ServiceHub.logger = new Logger((pageConfig().logLevel as LogLevel | undefined) ?? level, handler);
  }

  /** App shells with files of their own look there for what is newer on the server. */
  private async loadUpdateList(): Promise<void> {
    // The random query makes each start ask for a fresh copy instead of a cached one. The address
    // is kept because `loader.get` needs the very same string.
    const address = `manifest.json?ver=${Math.random() * Date.now()}`;
    await loader.load(address);
    console.log('load manifest.json  OK!');
    // A list that did not come is published as an empty object, and the start goes on.
    publish({ needUpdate: loader.get(address) ?? {} });
  }
}

/** They are asked for by the page's address, and are no part of the game's own script. */
async function showPanels(): Promise<void> {
  const { stat, debug } = GameConfig;
  // With neither flag set, the script with the panels is not even fetched.
  if (!stat && !debug) return;
  const { showStats, showDebugPanel } = await import('../dev/panels');
  if (stat) showStats();
  if (debug) showDebugPanel();
}
