/*
 * Plays a tournament fight whose outcome came with the options. The base layer runs the battle,
 * and `showOutcome` passes the stored reply unchanged to the arena's result screen, without
 * looking at the playback.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../../protocol/messages';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import type { ContestOutcome } from '../../result/outcome/ArenaResultLayer';
import { showResult } from '../modeRules';
import { DecidedFightLayer, type DecidedOptions } from './DecidedFightLayer';

/** The tournament. */
@gameview('TXDYFightLayer')
export class TXDYFightLayer extends DecidedFightLayer<DecidedOptions<ContestOutcome>> {
  constructor(playback: Playback, needSkip: boolean, options: DecidedOptions<ContestOutcome>) {
    // Options come after the default, so their own `name` would win over 'tianxiadiyi'.
    super(playback, FightType.TYPE_天下第一, needSkip, { name: 'tianxiadiyi', ...options });
  }

  protected showOutcome(): void {
    showResult(UIName.UI_Name_ArenaResult, this.options.resp);
  }
}
