import { activities } from './activities';
import { arenas } from './arenas';
import { artifacts } from './artifacts';
import { battle } from './battle';
import { campaign } from './campaign';
import { city } from './city';
import { contests } from './contests';
import { guild } from './guild';
import { activityHelp } from './help/activities';
import { cityHelp } from './help/city';
import { contestHelp } from './help/contests';
import { guildHelp } from './help/guild';
import { heroHelp } from './help/heroes';
import { trialHelp } from './help/trials';
import { heroes } from './heroes';
import { login } from './login';
import { player } from './player';
import { popups } from './popups';
import { recharge } from './recharge';
import { shell } from './shell';
import { trials } from './trials';
import { words } from './words';
import { worldEvents } from './worldEvents';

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
  ...city,
  ...arenas,
  ...contests,
  ...guild,
  ...worldEvents,
  ...player,
  ...activities,
  ...recharge,
  ...heroHelp,
  ...cityHelp,
  ...trialHelp,
  ...contestHelp,
  ...guildHelp,
  ...activityHelp,
};
