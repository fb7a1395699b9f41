/*
 * Connects the general favourite dialog to a pool of wishes. The mode given at opening picks the
 * request, so the choice reaches the right pool.
 */
import type { Prize } from '../../../../../content/tables/goods/itemPools';
import { outdate } from '../../../../net/live';
import { gameview } from '../../../../ui/view/gameview';
import { FavouriteChoice } from '../favourite/FavouriteChoice';
import { type LuckDrawActType, type Panel, POOLS } from './pools';

/** The choice of the favourite, for both pools of wishes. */
@gameview('Act_ZKSettingLayer')
export class Act_ZKSettingLayer extends FavouriteChoice {
  private readonly mode: LuckDrawActType;

  constructor([mode, panel, grand]: readonly [LuckDrawActType, Panel, readonly Prize[]]) {
    super(grand, panel.selectedIndex);
    this.mode = mode;
  }

  protected choose(selectedIndex: number): void {
    POOLS[this.mode].select({ selectedIndex }, this, this.accepted);
  }

  /**
   * Runs on success only. outdate() comes first, because the panel shown by the views underneath
   * has just changed.
   */
  private accepted(): void {
    outdate();
    this.chosen();
  }
}
