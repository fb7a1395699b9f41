/*
 * Plays a time-limited challenge whose rewards arrive with the reply to its execute request. That
 * reply fills `rewards` and settles whether the skip button shows, before the base layer goes on
 * with it; `showOutcome` reads the rewards at the end. A recorded fight brings its playback along,
 * so its skip button is settled in the constructor.
 */
import { FightType } from '../../../../../../protocol/enums/fight';
import type {
  ActChanllengeExecuteResponse,
  BattleResponse,
  Playback,
  RewardRecord,
} from '../../../../../../protocol/messages';
import { gameview } from '../../../../../ui/view/gameview';
import { ActionMgr } from '../../../../activity/ActionMgr';
import type { ExecuteCallback } from '../../ctrl/FightScene';
import { executeFields } from '../../ctrl/fightFields';
import type { FightInfo } from '../../ctrl/fightRecords';
import { centreButtons } from '../../ctrl/player/FightButtons';
import type { FightLayerOptions } from '../../view/FightLayerOptions';
import { screenFor, showResult } from '../modeRules';
import { DecidedFightLayer } from './DecidedFightLayer';

/** The challenge of limited time: its execute request pays too. */
@gameview('XSTZFightLayer')
export class XSTZFightLayer extends DecidedFightLayer<FightLayerOptions> {
  /**
   * Stays empty until an execute reply comes, so a record opened directly shows no rewards.
   */
  private rewards: readonly RewardRecord[] = [];

  /** Either a new battle, or the record of one that the player walked away from. */
  constructor(battle: BattleResponse | FightInfo, needSkip?: boolean, options?: FightLayerOptions) {
    super(battle, FightType.TYPE_限时挑战, needSkip, { name: 'xstz', ...options });
    if ('playback' in battle) this.offerSkip(battle.playback);
  }

  /**
   * No lock by progress here: the playback's `skip` decides through the button's visibility.
   */
  protected override skipLock(): undefined {}
  protected override sendExecuteRequest(newFight: BattleResponse, { thisObj, func }: ExecuteCallback): void {
    ActionMgr.getFightExecute(executeFields(newFight), thisObj, func);
  }
  protected override onGetFightExecuResult(reply: ActChanllengeExecuteResponse): void {
    this.rewards = reply.rewards;
    this.offerSkip(reply.battleResp?.playback);
    super.onGetFightExecuResult(reply);
  }
  private offerSkip(playback?: Playback | null): void {
    // Only a missing `skip` leaves the button as it is; an explicit false hides it.
    this.btnSkip.visible = playback?.skip ?? this.btnSkip.visible;
    // Runs after the visibility is set, so that it works on the new state of the buttons.
    centreButtons(this);
  }
  protected showOutcome(info: Playback): void {
    showResult(screenFor(info.result), { info, rewards: this.rewards });
  }
}
