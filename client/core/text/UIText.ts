import { login } from './login';
import { popups } from './popups';
import { shell } from './shell';
import { words } from './words';

/** Every fixed text of the game by its key. A key that has no wording is not here, so reading it does not compile. */
export const UIText = {
  ...words,
  ...popups,
  ...login,
  ...shell,
};
