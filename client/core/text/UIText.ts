import { artifacts } from './artifacts';
import { battle } from './battle';
import { campaign } from './campaign';
import { heroes } from './heroes';
import { login } from './login';
import { player } from './player';
import { popups } from './popups';
import { shell } from './shell';
import { trials } from './trials';
import { words } from './words';

/** Every fixed text of the game by its key. A key that has no wording is not here, so reading it does not compile. */
export const UIText = {
  ...words,
  ...popups,
  ...login,
  ...shell,
  ...battle,
  ...heroes,
  ...artifacts,
  ...campaign,
  ...trials,
  ...player,
};
