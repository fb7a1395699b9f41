/*
 * Plays an arena battle that is already decided and then shows its result from the reward in the
 * options. The number in info goes to the rule that locks the skip button.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import { GameData } from '../../../../../core/state/GameData';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { type ButtonLock, skipLock } from '../../ctrl/battleRules';
import type { FightData } from '../../ctrl/FightCtrl';
import type { ContestOutcome } from '../../result/outcome/ArenaResultLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { showResult } from '../modeRules';
import { DecidedFightLayer } from './DecidedFightLayer';

interface ArenaOptions extends FightLayerOptions {
  info?: { weektimes: number } | null;
  /** A game master's test battle has none. */
  reward?: ContestOutcome | null;
}

@gameview('ArenaFightLayer')
export class ArenaFightLayer extends DecidedFightLayer<ArenaOptions> {
  constructor(battle: FightData, needSkip?: boolean, options?: ArenaOptions) {
    super(battle, FightType.TYPE_ARENA, needSkip, { name: 'arena', ...options });
  }

  protected override skipLock(): ButtonLock | undefined {
    // When info is null or left out, the rule gets undefined instead of a number.
    return skipLock(this.fightType, this.options.info?.weektimes);
  }
  /**
   * The fight is removed from the game layer before the result opens, and also when there is no
   * reward to show. The base class may call this after the view was closed early, so it relies on
   * the options alone and not on a running battle.
   */
  protected showOutcome(): void {
    GameData.gameLayer?.removeFight(FightType.TYPE_ARENA);
    if (this.options.reward) showResult(UIName.UI_Name_ArenaResult, this.options.reward);
  }
}
