import { WorldLevelNotification } from '../../protocol/messages';
import { every } from '../game/jobs';
import { activityStates } from '../rules/activities';
import { worldLevel, worldOf } from '../rules/world';

const SECOND = 1000;

/** Everybody hears when the strongest player raises the world level. */
every(SECOND, (turn) => {
  const former = worldOf(turn).level;
  for (const code of turn.online) worldLevel(turn, turn.player(code).profile.level);
  const { level } = worldOf(turn);
  if (level !== former) turn.push(undefined, WorldLevelNotification, { worldlevel: level });
});

/** Activities open and close for each player, as days and levels go by. */
every(SECOND, (turn) => {
  for (const code of turn.online) activityStates(turn, turn.player(code));
});
