import { FightType } from '../../../../../../protocol/enums/fight';
import type { Playback } from '../../../../../../protocol/messages';
import { GameData } from '../../../../../core/state/GameData';
import { gameview } from '../../../../../ui/view/gameview';
import { AddItemConst } from '../../../arena/AddItemConst';
import { FightLayer } from '../../view/FightLayer';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { addSkipPicture } from './skipPicture';

const DEFAULTS = { name: 'act?', hideSkip: true, hideBuffs: true, hideSpeedUp: true, onceFight: true };
/** From the lower edge: clear of the main menu. */
const SKIP_BOTTOM = 170;

/** An activity shows what the hero that it offers can do. */
@gameview('ActFightLayer')
export class ActFightLayer extends FightLayer {
  constructor(playback: Playback, needSkip?: boolean, options?: FightLayerOptions) {
    super(playback, FightType.TYPE_ARENA, needSkip, { ...DEFAULTS, ...options });
  }

  /** It has taken the place of an arena battle that the player walked away from, whose result is still to be shown. */
  override destroy(): void {
    super.destroy();
    const waiting = AddItemConst.arenaReward?.battleResp?.playback;
    if (waiting) GameData.gameLayer?.addFight(waiting);
  }

  protected override initSpecial(): void {
    addSkipPicture(this, this.height - SKIP_BOTTOM, this.closeFight);
  }
  protected override sendBattleClear(): void {
    this.closeFight();
  }
}
