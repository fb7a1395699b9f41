import { ActiveOpenAndCloseNotification } from '../../protocol/messages';
import { onChange } from '../game/changes';
import { watch } from '../game/watches';
import { activityStates } from '../rules/activities';
import { setWorldLevel, worldOf } from '../rules/world';

/** How far the world level stays behind the strongest player. */
const BEHIND = 10;

watch(({ turn, profile }) => {
  if (profile.level - BEHIND > worldOf(turn).level) setWorldLevel(turn, profile.level - BEHIND);
});

// Activities open and close for each player, as days and levels go by.
watch((player) => {
  const told = player.doc('activities', () => ({}));
  Object.assign(told, activityStates(player));
});

onChange<Record<string, number>>('activities', (player, after, before) => {
  // The first states come with the start of the game.
  for (const acttype of Object.keys(before).map(Number))
    if (before[acttype] !== after[acttype])
      player.tell(ActiveOpenAndCloseNotification, { actopens: { acttype, state: after[acttype] } });
});
