/** Free packages for the levels of a player's first month, as long as their stock lasts. */
import { levelPackages } from '../../../../content/tables/activity/packs/levelPackages';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActLevelPackageDrawRewardRequest, ActLevelPackageInfoRequest } from '../../../../protocol/messages';
import type { Turn } from '../../../game/turn';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';

const act = activity(ActType.TYPE_等级礼包);

/** How many of each package all players have taken. */
export const takenPackages = (turn: Turn) => turn.doc('levelPackages/taken', (): Record<number, number> => ({}));
/** Apart from the counts, so that not every claim wakes everybody's red point. */
const goneOf = (turn: Turn) => turn.doc('levelPackages/gone', (): number[] => []);

const packages = ladder(act, {
  rows: levelPackages,
  reached: ({ profile, turn }, { id, levelcondition }) => profile.level >= levelcondition && !goneOf(turn).includes(id),
  goods: ({ itemValue }) => itemValue,
  claimed({ turn }, { id, maxReceiveTimes }) {
    const taken = takenPackages(turn);
    taken[id] = (taken[id] ?? 0) + 1;
    if (taken[id] === maxReceiveTimes) goneOf(turn).push(id);
  },
});

act.redPoint(RedPointId.活动_等级礼包奖励, packages.hasOpen);

act.answer(ActLevelPackageInfoRequest, ({ player, run }) => ({
  endTime: run.end,
  levelpackage: packages.list(player).map((row) => ({ ...row, receiveTimes: takenPackages(player.turn)[row.id] ?? 0 })),
}));

act.answer(ActLevelPackageDrawRewardRequest, ({ req: { id }, player, refuse }) => {
  if (goneOf(player.turn).includes(id) && !packages.taken(player).includes(id)) refuse(Result.ActLevelPackageRecvLimit);
  return { display: packages.claim(player, id) };
});
