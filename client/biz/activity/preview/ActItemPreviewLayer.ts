/*
 * Fills a dialog with the distinct rewards of the flip-card pool. The constructor empties the list
 * and, in the flip-card mode, starts the page's request; in another mode the list stays empty. The
 * reply comes to showInfo, which orders, flattens and thins its rows before it draws them.
 */
import { ActFlopCardJackpotRequest, type ActFlopCardJackpotResponse } from '../../../../protocol/messages';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { UI_jiangliyulan2 } from './previews.page';

export const ItemPreviewType = { FLIP_CARD: 0 } as const;

/** What the cards of the flip-card event may hide. */
@gameview('ActItemPreviewLayer')
export class ActItemPreviewLayer extends activityPage(UI_jiangliyulan2, ActFlopCardJackpotRequest) {
  constructor([mode = ItemPreviewType.FLIP_CARD]: readonly [mode?: number] = []) {
    super();
    showRewards(this.list_array, []);
    if (mode === ItemPreviewType.FLIP_CARD) this.start();
  }

  /** The pool may hold one reward in several rows. */
  showInfo({ jackpot }: ActFlopCardJackpotResponse): void {
    // toSorted works on a copy, so the reply keeps its own order; a row without a display flattens
    // to nothing.
    const prizes = jackpot.toSorted((a, b) => b.id - a.id).flatMap(({ display }) => display ?? []);
    // A Map keeps a key at the place of its first insertion, so a repeated prize stands where its
    // highest row put it: ids 4, 3, 2, 1 with 90, 50, 70, 50 give 90, 50, 70.
    const distinct = new Map(prizes.map((prize) => [`${prize.type}/${prize.dataId}/${prize.number}`, prize]));
    showRewards(this.list_array, [...distinct.values()]);
  }
}
