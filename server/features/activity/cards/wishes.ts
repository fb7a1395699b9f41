/** Three gifts a day, which a letter brings when the day is over. */
import { flipWishes, type WishRow, weeklyWishes } from '../../../../content/tables/activity/cards/wishes';
import { ActType } from '../../../../protocol/enums/activity';
import { GIFTS_OF_A_WISH } from '../../../../protocol/enums/cardEvents';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActFlopCardWishInfoRequest,
  ActFlopCardWishSelectRequest,
  ActWeeklyCardWishInfoRequest,
  ActWeeklyCardWishSelectRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { atEnd } from '../../../game/time/endings';
import { daily } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { type Activity, activity } from '../../../rules/activity/activity';
import { spent } from '../../../rules/activity/spending';
import { reward } from '../../../rules/goods/goods';
import { sendLetter } from '../../../rules/social/letters';
import { vitalityOf } from '../../../rules/task/taskLists';

/**
 * Called once for each event. It registers the letter at the day's end and returns the handlers,
 * with the event type in the name to keep the two lists of wishers apart.
 */
function wishes(event: Activity, gifts: readonly WishRow[]) {
  const name = `activity/${event.type}/wishers`;
  // The list of all who wished, kept by day for the whole server. The wish itself lies with the
  // player, so the two must be written together.
  const wishersOf = (turn: Turn) => turn.doc(name, (): string[] => [], daily);
  const wishOf = event.doc('wish', (): number[] => [], daily);
  // An empty list stands for no wish; there is no separate flag.
  const isMade = (player: Player) => wishOf(player).length > 0;

  // Needs enough vitality, and for a gift whose `condition2` is not 0 also some spending since the
  // event's run began.
  const isUnlocked = (player: Player, { condition1, condition2 }: WishRow) =>
    vitalityOf(player) >= condition1 && (condition2 === 0 || spent(player, event.run(player).start) > 0);

  // It does not ask for the event, so the wish of its last day arrives too.
  atEnd(name, daily, (turn) => {
    // A player is on the list once, as a second wish on the same day is refused, so one letter
    // goes to each.
    for (const code of wishersOf(turn)) {
      const wish = wishOf(turn.player(code));
      // Goes through the table rather than the wish, so the goods come in table order whatever
      // order the ids were sent in.
      const goods = gifts.filter(({ id }) => wish.includes(id)).map((gift) => gift.goods);
      sendLetter(turn, code, { title: '心愿达成', content: '你放飞的心愿灯已抵达天庭，所许之物随书奉上。', goods });
    }
  });

  return {
    isMade,

    // Sends each row of the table with its own state for this player: whether it may be wished
    // for, and whether it is part of today's wish.
    info: ({ player }: { player: Player }) => ({
      wcws: gifts.map((gift) => ({
        ...gift,
        curs: [reward(gift.goods)],
        unlock: isUnlocked(player, gift),
        select: wishOf(player).includes(gift.id),
      })),
      end: event.run(player).end,
    }),

    wish({ player, req: { selectids } }: { player: Player; req: { selectids: number[] } }) {
      if (isMade(player)) refuse(Result.ActHadSelect);
      // Each gift is picked once at most, however often its id was sent.
      const picked = gifts.filter(({ id }) => selectids.includes(id));
      // Both lengths are needed. With three gifts to a wish, 1, 1, 2 has the right number of ids
      // but picks two gifts, while 1, 2, 3, 3 picks three gifts from four ids.
      if (selectids.length !== GIFTS_OF_A_WISH || picked.length !== GIFTS_OF_A_WISH) refuse(Result.ParamError);
      if (!picked.every((gift) => isUnlocked(player, gift))) refuse(Result.ActNOUnlock);
      // Reached after all checks, so a refused wish leaves no trace and the player may try again
      // that day.
      wishOf(player).push(...selectids);
      wishersOf(player.turn).push(player.code);
      return {};
    },
  };
}

const flipCards = activity(ActType.TYPE_翻牌活动);
const flip = wishes(flipCards, flipWishes);
flipCards.answer(ActFlopCardWishInfoRequest, flip.info);
flipCards.answer(ActFlopCardWishSelectRequest, flip.wish);

const weeklyCards = activity(ActType.TYPE_周卡活动);
const weekly = wishes(weeklyCards, weeklyWishes);
weeklyCards.answer(ActWeeklyCardWishInfoRequest, weekly.info);
weeklyCards.answer(ActWeeklyCardWishSelectRequest, weekly.wish);
// Lit until today's wish is made; the wish is kept by day, so it lights up again on the next.
weeklyCards.redPoint(RedPointId.活动_周卡_许愿未锁定, (player) => !weekly.isMade(player));
