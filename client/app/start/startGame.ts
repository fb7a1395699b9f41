import { GameConfig } from '../../core/config/GameConfig';
import { startInBrowser } from '../../engine/pixi/browser';
import { PageField } from '../../engine/pixi/pageField';
import { useTextField } from '../../engine/textField';
import { reloadOnChange } from '../dev/reloadOnChange';
import { registerScripts, registerServices } from './features';
import { Main } from './Main';
import { publishGlobals } from './pageGlobals';

/** Every class is defined by now. */
export async function startGame(): Promise<void> {
  GameConfig.appId = import.meta.env.APP_ID;
  GameConfig.ethic = import.meta.env.ETHIC;
  GameConfig.init = registerScripts;
  GameConfig.init();
  registerServices();
  publishGlobals();
  // The page's own letters are needed for the loading screen, before the game's font has come.
  await Promise.all([
    startInBrowser({ designWidth: GameConfig.width, designHeight: GameConfig.height }),
    document.fonts.load('20px fzcy', '加'),
  ]);
  useTextField(new PageField());
  if (import.meta.env.MODE === 'development') reloadOnChange();
  await new Main().start();
}
