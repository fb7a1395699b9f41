import { Result } from '../../../protocol/enums/result';
import { ActiveOpenAndCloseNotification, ActivityQueryRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { onChange } from '../../game/changes';
import { watch } from '../../game/watches';
import { activityStates } from '../../rules/activity/states';
import { rival } from '../../rules/player/rivals';
import { setWorldLevel } from '../../rules/player/world';

/** The world level is the mean of so many highest levels, of real and invented players alike. */
const LEADERS = 20;

watch(({ turn, code, profile }) => {
  const invented = Array.from({ length: LEADERS }, (_, number) => rival(turn, number).level);
  const leaders = turn.doc('worldLeaders', () => ({ real: {} as Record<string, number>, mean: 0 }));
  if (profile.level > invented.at(-1)!) leaders.real[code] = profile.level;
  const levels = [...invented, ...Object.values(leaders.real)].sort((a, b) => b - a).slice(0, LEADERS);
  const mean = Math.floor(levels.reduce((sum, level) => sum + level) / LEADERS);
  // What a game master has set holds until the mean moves.
  if (mean === leaders.mean) return;
  leaders.mean = mean;
  setWorldLevel(turn, mean);
});

// Activities open and close for each player, as days and levels go by.
watch((player) => {
  const told = player.doc('activities', () => ({}));
  Object.assign(told, activityStates(player));
});

onChange<Record<string, number>>('activities', (player, after, before) => {
  // The first states come with the start of the game. An end closes its window, which must hear of its last reward first.
  for (const acttype of Object.keys(before).map(Number))
    if (before[acttype] !== after[acttype])
      player.tellAfterReply(ActiveOpenAndCloseNotification, { actopens: { acttype, state: after[acttype] } });
});

// The client does not read the reply, so the state goes the way of all states.
answer(ActivityQueryRequest, ({ req: { actId }, player, refuse }) => {
  const state = activityStates(player)[actId] ?? refuse(Result.ParamError);
  player.tell(ActiveOpenAndCloseNotification, { actopens: { acttype: actId, state } });
});
