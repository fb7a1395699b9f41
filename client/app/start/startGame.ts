import { GameConfig } from '../../core/config/GameConfig';
import { startInBrowser } from '../../engine/pixi/browser';
import { PageField } from '../../engine/pixi/pageField';
import { useTextField } from '../../engine/textField';
import { registerScripts, registerServices } from './features';
import { Main } from './Main';
import { publishGlobals } from './pageGlobals';

/** Every class is defined by now. */
export async function startGame(): Promise<void> {
  GameConfig.init = registerScripts;
  GameConfig.init();
  registerServices();
  publishGlobals();
  await startInBrowser({ designWidth: GameConfig.width, designHeight: GameConfig.height });
  useTextField(new PageField());
  await new Main().start();
}
