import { lasting } from '../game/lasting';
import { armyOf } from './army';
import { formationPower } from './heroes';

/** The power of a real player's general formation, for lists that show many. */
export const listedPower = lasting((player) => formationPower(armyOf(player)));
