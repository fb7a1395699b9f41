/** The board of the flip-card event: a grand prize is chosen, and sought among the cards. */
import { CARDS_OF_A_ROUND, flipGrandPrizes, flipPrizes } from '../../../../content/tables/activity/cards/flipPrizes';
import { Item } from '../../../../content/tables/goods/itemIds';
import { type ItemValue, item } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActFlopCardLuckDrawInfoRequest,
  ActFlopCardLuckDrawRequest,
  ActFlopCardNextRequest,
  ActFlopCardSelectDrawRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import type { Random } from '../../../game/random';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { deal } from '../../../rules/activity/draws';
import { grant, owned, pay, reward } from '../../../rules/goods/goods';

/**
 * Plays the rounds of the flip-card event on a Board kept for each player. The player chooses a
 * grand prize, the first flip deals the cards, and each flip pays a token and grants what the card
 * holds. Refusals keep the order: no flip without a choice, no new choice once the grand card is
 * turned, and no next round before that. The info answer reads the same board but shows the goods
 * of turned cards alone.
 */
interface Card {
  /** The grand prize's card has none until it is turned, since the choice may change. */
  goods?: ItemValue;
  grand: boolean;
  turned: boolean;
}

interface Board {
  round: number;
  /**
   * Zero means that nothing is chosen yet, so a flip finds no prize for it and is refused.
   */
  grandid: number;
  /** Dealt when the first is turned. */
  cards: Card[];
}

const TOKEN = item(Item.flipToken, 1);
const newBoard = (round: number): Board => ({ round, grandid: 0, cards: [] });

const event = activity(ActType.TYPE_翻牌活动);
const boardOf = event.doc('board', () => newBoard(1));

const tokensOf = (player: Player) => owned(player, TOKEN.type, TOKEN.id);
const grandPrize = (id: number) => flipGrandPrizes.find((prize) => prize.id === id);
const isDone = ({ cards }: Board) => cards.some(({ grand, turned }) => grand && turned);

function dealCards(random: Random): Card[] {
  // One card fewer than the round holds, which leaves the last place for the grand card. Shuffling
  // afterwards hides where that one lies.
  const plain = deal(random, flipPrizes, CARDS_OF_A_ROUND - 1).map(({ goods }) => ({ goods, grand: false }));
  return random.shuffled([...plain, { grand: true }]).map((card) => ({ ...card, turned: false }));
}

/**
 * A card not dealt or not turned gives undefined or false, and spreading either adds no fields, so
 * the client gets just the position. Turning a card fills in its goods first, which is why they
 * can be relied on here.
 */
const faceOf = (card?: Card) => card?.turned && { flop: true, grand: card.grand, cur: reward(card.goods!) };

event.answer(ActFlopCardLuckDrawInfoRequest, ({ player, run }) => {
  const { round, grandid, cards } = boardOf(player);
  return {
    fcs: Array.from({ length: CARDS_OF_A_ROUND }, (_, index) => ({ position: index + 1, ...faceOf(cards[index]) })),
    fcgs: flipGrandPrizes.map(({ id, condition, goods }) => ({ id, condition, cur: reward(goods) })),
    grandid,
    turnnum: round,
    itemnum: tokensOf(player),
    end: run.end,
  };
});

event.answer(ActFlopCardSelectDrawRequest, ({ player, req }) => {
  const board = boardOf(player);
  const { id, condition } = grandPrize(req.id) ?? refuse(Result.ParamError);
  if (board.round < condition) refuse(Result.ActNOUnlock);
  if (isDone(board)) refuse(Result.ActHadGet);
  board.grandid = id;
  return {};
});

event.answer(ActFlopCardLuckDrawRequest, ({ player, req }) => {
  const { random } = player.turn;
  const board = boardOf(player);
  const chosen = grandPrize(board.grandid) ?? refuse(Result.ActNOSelect);
  if (board.cards.length === 0) board.cards = dealCards(random);
  // Positions count from 1, so position 1 is cards[0]; 0 or a number past the last card finds
  // nothing and is refused.
  const card = board.cards[req.position - 1] ?? refuse(Result.ParamError);
  if (card.turned) refuse(Result.ActHadGet);
  // Payment follows the checks, so a wrong position or a card already turned costs no token.
  pay(player, [TOKEN]);
  card.turned = true;
  // Only the grand card still lacks goods. It takes the prize chosen at this moment, and from then
  // on the choice is locked.
  card.goods ??= chosen.goods;
  grant(player, [card.goods]);
  return { cur: reward(card.goods) };
});

event.answer(ActFlopCardNextRequest, ({ player }) => {
  const board = boardOf(player);
  if (!isDone(board)) refuse(Result.ActNOFinish);
  // The stored board is overwritten in place. This drops the choice and any cards left unturned,
  // so the new round needs a choice before its first flip deals again.
  Object.assign(board, newBoard(board.round + 1));
  return {};
});

event.redPoint(RedPointId.活动_翻牌_抽奖, (player) => tokensOf(player) > 0);
