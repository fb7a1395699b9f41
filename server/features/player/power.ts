import { BattlePowerNotification } from '../../../protocol/messages';
import { watch } from '../../game/watches';
import { armyOf } from '../../rules/battle/army';
import { formationPower } from '../../rules/hero/heroes';

// Whatever document the reckoning reads changes the power, so no feature has to announce its bonus.
watch((player) => {
  const power = player.turn.reading(() => formationPower(armyOf(player)));
  const told = player.doc('power', () => ({ power }));
  if (told.power !== power) player.tell(BattlePowerNotification, { power });
  told.power = power;
});
