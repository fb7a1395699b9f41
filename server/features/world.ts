import { ActiveOpenAndCloseNotification, WorldLevelNotification } from '../../protocol/messages';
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

/** Everybody hears when an activity opens or closes. */
every(SECOND, (turn) => {
  const told = turn.doc('toldActivities', (): Record<string, number> => ({}));
  for (const { acttype, state } of activityStates(turn)) {
    if (told[acttype] !== undefined && told[acttype] !== state)
      turn.push(undefined, ActiveOpenAndCloseNotification, { actopens: { acttype, state } });
    told[acttype] = state;
  }
});
