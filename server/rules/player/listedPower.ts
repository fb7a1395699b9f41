import { lasting } from '../../game/lasting';
import { armyOf } from '../battle/army';
import { formationPower } from '../hero/heroes';

/** The power of a real player's general formation, for lists that show many. */
export const listedPower = lasting((player) => formationPower(armyOf(player)));
