import { pageConfig } from '../../../core/config/pageConfig';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { LogLevel } from '../../../core/log/LogLevel';
import { dialogs } from '../../../engine/dialogs/dialogs';
import type { Node } from '../../../engine/nodes/node';
import { stage } from '../../../engine/nodes/stage';
import { sound } from '../../../engine/sound/sound';
import { LoginViewType } from '../../../ui/helper/reloadGame';
import { closePopups, enterGame } from './enterGame';
import type { Hand } from './Hand';
import { FADING } from './tours';

/** Plays on one server after the other in the same page, without sound or chatter. To be called before the game starts. */
export function visitor(hand: Hand) {
  Object.assign(globalThis, { GAME_CFG: { ...pageConfig(), logLevel: LogLevel.Warn } });
  sound.speaker = { playMusic() {}, stopMusic() {}, setMusicVolume() {}, playEffect: (_file, _volume, done) => done() };
  /** What lies on the stage before anybody has played. */
  let atLogin: readonly Node[] | undefined;

  return {
    /** From the login into the free city. */
    async enter(account: string): Promise<void> {
      await hand.see('LoginLayer');
      atLogin ??= [...stage.children];
      await enterGame(hand, account);
      await closePopups(hand);
    },

    /** Back to the login, for the next server. */
    async leave(): Promise<void> {
      ServiceHub.game.toLogin(LoginViewType.Login);
      dialogs.closeAll();
      await hand.pass(FADING);
      for (const node of stage.children.filter((child) => !atLogin?.includes(child) && child.name !== 'dialogLayer'))
        node.destroy();
      // The next server gives its player the same code, who would inherit this one's settings.
      localStorage.clear();
    },
  };
}
