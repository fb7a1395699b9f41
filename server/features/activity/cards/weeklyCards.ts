/** A weekly card is sold once a round. Its first letter comes at once, the others with each new day. */
import { type WeeklyCardRow, weeklyCards } from '../../../../content/tables/activity/cards/weekly';
import { ActType } from '../../../../protocol/enums/activity';
import { DAYS_OF_A_CARD } from '../../../../protocol/enums/cardEvents';
import type { Player } from '../../../game/player';
import { atEnd } from '../../../game/time/endings';
import { daily } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { activity } from '../../../rules/activity/activity';
import { packs } from '../../../rules/activity/packs';
import { reward } from '../../../rules/goods/goods';
import { LONG_LIFE, sendLetter } from '../../../rules/social/letters';

/**
 * `sent` counts the letters that have gone out, today's included, and so is also the day number of
 * the latest letter.
 */
interface RunningCard {
  code: string;
  id: WeeklyCardRow['id'];
  sent: number;
}

const event = activity(ActType.TYPE_周卡活动);
const NAME = `activity/${event.type}/cards`;
/** It belongs to no round: a card runs on when the event is over. */
const runningIn = (turn: Turn) => turn.doc(NAME, (): { cards: RunningCard[] } => ({ cards: [] }));

/**
 * Raises the count before writing the letter, since the text names the day: a fresh card goes from
 * 0 to 1 and reads as day 1. It sets no limit itself, so a caller must drop a card once the count
 * reaches `DAYS_OF_A_CARD`.
 */
function sendNext(turn: Turn, card: RunningCard): void {
  const { name, daily: goods } = weeklyCards.find(({ id }) => id === card.id)!;
  card.sent++;
  sendLetter(turn, card.code, {
    title: `${name}每日奖励`,
    content: `这是${name}第${card.sent}天的奖励（共${DAYS_OF_A_CARD}天），请查收。`,
    goods: [goods],
    life: LONG_LIFE,
  });
}

const sale = packs(event, weeklyCards, {
  // The first letter goes out with the purchase, so the stored card already stands at 1 when the
  // day first ends.
  paid({ turn, code }, { id }) {
    const card = { code, id, sent: 0 };
    sendNext(turn, card);
    runningIn(turn).cards.push(card);
  },
});

// Filtering comes after sending: a card that gets its last letter now reaches `DAYS_OF_A_CARD` and
// leaves the list before the next day's end could send one too many.
atEnd(NAME, daily, (turn) => {
  const running = runningIn(turn);
  for (const card of running.cards) sendNext(turn, card);
  running.cards = running.cards.filter(({ sent }) => sent < DAYS_OF_A_CARD);
});

export const cardsFor = (player: Player) =>
  sale.list(player).map((card) => ({ ...card, emailcur: [reward(card.daily)] }));
