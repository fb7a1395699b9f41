import { HyperSkeleton } from '../../core/ani/HyperSkeleton';
import { GameConfig, type GameConfigFields } from '../../core/config/GameConfig';
import { loadingView } from '../../core/config/loadingView';
import { pageConfig } from '../../core/config/pageConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { hostHandler } from '../../core/log/hostHandler';
import { Logger } from '../../core/log/Logger';
import { LogLevel } from '../../core/log/LogLevel';
import { getNative } from '../../core/native/getNative';
import type { NativeMessage } from '../../core/native/NativeHost';
import { Res } from '../../core/res/Res';
import { getUrlParam } from '../../core/utils/env';
import { classes } from '../../engine/classes';
import { loader, type Stored } from '../../engine/loader';
import { stage } from '../../engine/stage';
import { ViewMgr } from '../../ui/view/ViewMgr';
import { handleConfig } from '../config/handleConfig';
import { takeHostAnswer } from '../config/takeHostAnswer';
import { LoadingLayer } from '../loading/LoadingLayer';
import { ScreenFit } from './ScreenFit';
import { setupFuncMap } from './setupFuncMap';

const VERSIONS = 'version-99914b932b.json';
const ATLASES = 'fileconfig.json';

/** Leads the page from its first script to the loading layer. What fails ends the start, and the page says so. */
export class Main {
  private readonly screen = new ScreenFit();

  async start(): Promise<void> {
    console.log('[main]', `GAME_CFG: ${JSON.stringify(pageConfig())}`);
    console.log('1、开始加载 version');
    await loader.load(VERSIONS);
    loader.setManifest(loader.get<Record<string, Stored>>(VERSIONS) ?? {});
    console.log('2、开始应用 fileconfig.json');
    await loader.load(ATLASES);
    loader.setAtlases(loader.get<Record<string, string>>(ATLASES) ?? {});
    await this.loadBase();
    const config = loader.get<GameConfigFields>('config.json');
    if (!config) throw new Error('配置加载失败！');
    console.log('5、初始化 Native');
    await this.initNative(config);
    this.initGame(config);
  }

  private async loadBase(): Promise<void> {
    loader.basePath = pageConfig().basePath ?? '';
    this.screen.adapt();
    console.log('3、开始加载初始资源');
    await loader.load(Res.base);
    this.screen.refreshEdgeImg();
    console.log('4、初始化引擎服务');
    classes.add('Skeleton', HyperSkeleton);
  }

  private initNative(config: GameConfigFields): Promise<void> {
    ServiceHub.native = getNative();
    return new Promise((done) => {
      ServiceHub.native.init(
        'orln.JsMate',
        { version: config.gameVersion, onRunner: getUrlParam()?.or },
        { call: 'onJsCall', callWithBack: 'onJsCallWithBack' },
        (answer?: NativeMessage) => {
          takeHostAnswer(config, answer);
          done();
        },
      );
    });
  }

  private initGame(config: GameConfigFields): void {
    console.log('5、初始化游戏服务');
    handleConfig(config, getUrlParam() ?? {});
    console.log('6、初始化接口');
    this.initLogger();
    setupFuncMap();
    ViewMgr.init(GameConfig);
    console.log('7、初始化 SDK');
    console.log('8、初始化 window');
    loadingView.loading(100);
    console.log('9、开始加载游戏资源');
    stage.addChild(new LoadingLayer());
    ServiceHub.native.onGameScene('inited');
  }

  private initLogger(): void {
    const level = GameConfig.release === 'dev' ? LogLevel.Debug : LogLevel.Trace;
    const handler = ServiceHub.native.bridge ? hostHandler : undefined;
    ServiceHub.logger = new Logger((pageConfig().logLevel as LogLevel | undefined) ?? level, handler);
  }
}
