import type { ActType } from '../../../protocol/enums/activity';
import type { Player } from '../../game/player';

/** Until when each month card runs, by its activity. */
export const cardEndsOf = (player: Player) => player.doc('monthCardEnds', (): Partial<Record<ActType, number>> => ({}));

export const hasMonthCard = (player: Player, card: ActType): boolean =>
  !player.turn.reached(cardEndsOf(player)[card] ?? 0);
