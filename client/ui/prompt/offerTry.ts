/** The questions before a try is bought. */
import { UIText } from '../../core/text/UIText';
import { format } from '../../core/utils/string';
import { showTipLayer } from '../toast/TipLayer';
import { showPromptBoard } from './showPromptBoard';

interface Offer {
  /** Purchases left. */
  buytimes: number;
  price: number;
  /** Whose texts ask. */
  texts?: 'XIULIANTA' | 'TIANTI' | 'WORLDBOSS' | 'GANG_BOSS';
  /** The toast when no more are sold. */
  soldOut?: string;
}

/** Asks whether the price shall be paid for one more try. */
export function offerTry(
  owner: object,
  { buytimes, price, texts = 'XIULIANTA', soldOut = UIText.TEXT_XIULIANTA_ERROR3 }: Offer,
  accept: () => void,
  decline: (() => void) | null = null,
): void {
  if (buytimes <= 0) {
    showTipLayer(soldOut);
    return;
  }
  const text = (part: 1 | 2 | 3 | 4 | 5) => UIText[`TEXT_${texts}_BUYTIME_${part}`];
  const question = text(1) + format(text(2), price) + text(3) + format(text(4), buytimes) + text(5);
  showPromptBoard(question, 2, owner, [accept, decline]);
}
