import { copyStr } from '../native/copyStr';
import { SDK_CFG } from './channels';
import { loadingView } from './loadingView';
import { loadLib } from './loadLib';
import type { PageConfig } from './pageConfig';

const CHANNEL_SCRIPT = 'libs_3rd/brenwick-fast-sdk-3.1.3.js';

interface PageGlobals {
  GAME_CFG?: PageConfig | null;
  SDK_CFG?: typeof SDK_CFG;
  loadingView?: typeof loadingView;
  /** For the scripts of channels. */
  copyStr?: typeof copyStr;
  /** Read by the runtimes of quick games. */
  screenOrientation?: string;
}

const page = globalThis as PageGlobals;

/** What a page that says nothing about itself is taken for. */
const defaults: PageConfig = {
  clientVersion: 'orln_1.0.1',
  localFont: true,
  bannerStyle: 'paddingRight',
  host: 'prod',
};

/** Takes over what the channel asks for. Without a channel the game's own configuration file is to decide. */
export async function selSdk(channel: string | undefined): Promise<void> {
  const entry = channel ? SDK_CFG[channel] : undefined;
  if (entry) {
    page.GAME_CFG = { ...page.GAME_CFG, ...entry };
    await loadLib(CHANNEL_SCRIPT);
  } else if (page.GAME_CFG && !page.GAME_CFG.sdk) {
    page.GAME_CFG = null;
  }
}

/** Prepares the page for the channel of this build, then loads the game. What fails is told, with a way to try again. */
export async function openPage(channel: string | undefined, loadGame: () => Promise<unknown>): Promise<void> {
  page.screenOrientation = 'sensor_portrait';
  page.SDK_CFG = SDK_CFG;
  page.GAME_CFG ??= { ...defaults };
  page.loadingView = loadingView;
  page.copyStr = copyStr;
  try {
    loadingView.loading(10);
    await selSdk(channel);
    loadingView.loading(30);
    await loadGame();
    loadingView.loading(70);
  } catch (error) {
    console.error('[main]', error);
    loadingView.fail();
  }
}
