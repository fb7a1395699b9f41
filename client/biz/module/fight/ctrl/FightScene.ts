/** What a host gives its `FightCtrl`: a fight view does, and so does the campaign's page. */
import type { BattleResponse, Playback, ResultInfo } from '../../../../../protocol/messages';
import type { Animation } from '../../../../engine/animation/animation';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import type { DigitClip } from '../../../../engine/text/digitClip';
import type { Label } from '../../../../engine/text/label';
import type { MotionCtrl } from '../../../common/component/MotionCtrl';
import type { ButtonLock } from './battleRules';

export interface FightScene {
  readonly name: string;
  /** Holds fighters, effects and the skill mask. */
  readonly fightLayer: Node;
  /** The heights of the upper, middle and lower lane: of the front row, then of the back row. */
  readonly roleY: readonly number[];
  /** "x,y", added to the place of every fighter of that side. */
  readonly leftOffset: string;
  readonly rightOffset: string;
  readonly roleScale: number;
  /** "left,right": the middle of each half. */
  readonly fightSceneCenterX: string;
  readonly shakeMotion?: MotionCtrl;
  /** Pictures of its own that must be there before the fight: its background. */
  readonly sceneFiles?: readonly string[];
  /** Shakes are for scenes that can be seen. */
  readonly visible: boolean;

  readonly btnSkip: Picture;
  readonly btnBuffs: Node;
  /** Its child "sk_speedup" invites to the higher speed. */
  readonly btnSpeedup: Picture;
  readonly btnBack?: Node;
  readonly btnGuideSkip?: Node;
  readonly boxTop: Node;
  readonly boxBottom: Node;
  /** Each with a `FightShenqiPanelCtrl`. */
  readonly boxShenqiLeft?: Node;
  readonly boxShenqiRight?: Node;
  readonly boxTotalDamage: Node;
  readonly imgLblTotalDmg: Picture;
  readonly fntTotalDamage: DigitClip;
  readonly pgbInit: ProgressBar;
  readonly bgRound: Node;
  readonly lblRound: Label;
  readonly topMask: Node;
  readonly lblPlayerLeftName: Label;
  readonly lblPlayerRightName: Label;
  readonly imgPlayerLeftRace: Picture;
  readonly imgPlayerRightRace: Picture;
  readonly aniStart: Animation;
}

/** A function with the object that it runs on, which also owns the listener for a reply. */
export interface FightCallback<Args extends unknown[] = []> {
  thisObj: object;
  func(...args: Args): unknown;
}

export interface ClearReply {
  result?: ResultInfo | null;
}
export interface ExecuteReply extends ClearReply {
  battleResp?: { playback: Playback | null } | null;
}
export type ExecuteCallback = FightCallback<[reply: ExecuteReply]>;
export type ClearCallback = FightCallback<[reply: ClearReply]>;

export interface FightSceneCfg {
  /** A `FightType`, or 0 for the opening story. */
  type: number;
  uiConfig?: {
    hideSkipBtn?: boolean;
    hideBuffsBtn?: boolean;
    hideSpeedUpBtn?: boolean;
    showBackBtn?: boolean;
    showGuideSkipBtn?: boolean;
  };
  skipFight?: { lock?(): ButtonLock | undefined; btnSkin?: string };
  /** Played once, and never left to the background. */
  onceFight?: boolean;
  /** Both are called again when the line comes back and their request is still unanswered. */
  getFightExecuFunc(newFight: BattleResponse, callback: ExecuteCallback): void;
  sendFightClearFunc(playback: Playback, callback: ClearCallback): void;
  onBackBtnClick?: FightCallback;
  onGuideSkipBtnClick?: FightCallback;
  /** The fight cannot go on: its files, its report or its settlement did not come. The player has been told. */
  onAbort?: FightCallback;
}
