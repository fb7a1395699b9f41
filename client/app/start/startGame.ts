/*
 * Prepares everything that `Main` takes for granted, then runs it. Build settings and login
 * classes come first, then the globals for shells and console, then the stage and the font, and
 * last the text field and the pause hooks.
 */
import * as tvrmsg from '../../../protocol/messages';
import { AnimationMgr } from '../../core/ani/AnimationMgr';
import { GameConfig } from '../../core/config/GameConfig';
import { pauseGame, resumeGame } from '../../core/general/pause';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { LogLevel } from '../../core/log/LogLevel';
import { getUrlParam } from '../../core/utils/env';
import { useTextField } from '../../engine/controls/textField';
import { findShown } from '../../engine/nodes/finder';
import { stage } from '../../engine/nodes/stage';
import { startInBrowser } from '../../engine/pixi/browser';
import { PageField } from '../../engine/pixi/pageField';
import { reloadGame } from '../../ui/helper/reloadGame';
import { hostHooks } from '../host/hostHooks';
import { registerLoginClasses } from './loginClasses';
import { Main } from './Main';
import { publish } from './pageGlobals';

/** The first script leads as far as the login. */
export async function startGame(): Promise<void> {
  GameConfig.appId = import.meta.env.APP_ID;
  GameConfig.ethic = import.meta.env.ETHIC;
  // Kept in the configuration as well as called, so that the same registration can be run again
  // from there.
  GameConfig.init = registerLoginClasses;
  GameConfig.init();
  // `qv` is the hub object itself, not a copy: services that `Main` puts into it later are seen
  // through it too.
  publish({ ...hostHooks, tvrmsg, reloadGame, qv: ServiceHub, GameConfig, ferrin: { config: GameConfig }, findShown });
  publish({ LogLevel, gservice: { animation: AnimationMgr } });

  // The page's own letters are needed for the loading screen, before the game's font has come.
  await Promise.all([
    startInBrowser({ designWidth: GameConfig.width, designHeight: GameConfig.height }),
    document.fonts.load('20px fzcy', '加'),
  ]);
  useTextField(new PageField());
  // Browsers do what app shells do by the hooks.
  stage.on('hidden', stage, pauseGame).on('shown', stage, resumeGame);
  // The tour and the walk take effect by being imported, and are awaited so that they are in place
  // before `Main` starts.
  if (import.meta.env.MODE === 'development') {
    if (import.meta.env.FOLLOWED) (await import('../dev/reloadOnChange')).reloadOnChange();
    if (getUrlParam()?.tour) await import('../dev/play/viewTour');
    if (getUrlParam()?.walk) await import('../dev/play/viewWalk');
  }
  // A failed start rejects this promise too, so the caller learns of it.
  await new Main().start();
}
