/*
 * Gives a reward for each day a player has played, up to the last row of the table. One ladder
 * compares the days played with each row's id and keeps what was taken. The activity stays open
 * for a player only until all rows are taken.
 */
import { loginDays } from '../../../content/tables/activity/attendance';
import { ActType } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { ActSevenLoginDrawRewardRequest, ActSevenLoginInfoRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { daysPlayed } from '../../game/deeds';
import { activity } from '../../rules/activity/activity';
import { ladder } from '../../rules/activity/ladder';

const sevenDays = activity(ActType.TYPE_七天登录);
const days = ladder(sevenDays, {
  rows: loginDays,
  // The id is itself the number of days: after 3 days played, rows 1, 2 and 3 can be claimed, in
  // whatever order.
  reached: (player, { id }) => daysPlayed(player) >= id,
  goods: ({ goods }) => goods,
});

// Depends on claims and not on the calendar, so a player who leaves rewards lying keeps the
// activity open.
sevenDays.openWhile((player) => !days.isDone(player));
sevenDays.redPoint(RedPointId.活动_七日登陆奖励, days.hasOpen);

// Also when it has closed: the window asks once more after the last claim.
answer(ActSevenLoginInfoRequest, ({ player }) => ({
  sevenlogininfos: days
    .list(player)
    .map(({ id, canget, curs }) => ({ days: id, canget, display: curs[0], rewards: curs })),
}));

sevenDays.answer(ActSevenLoginDrawRewardRequest, ({ req, player }) => ({ display: days.claim(player, req.id) }));
