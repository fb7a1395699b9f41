/** A mode's view gives its defaults, and whoever opens it may overwrite them. Modes add fields of their own. */
export interface FightLayerOptions {
  /** Of the mode, for the log. */
  name?: string;
  /** In place of the view's own battle type. */
  type?: number;
  bg?: string;
  bgMusic?: string;
  hideSkip?: boolean;
  hideBuffs?: boolean;
  hideSpeedUp?: boolean;
  showBack?: boolean;
  showGuideSkipBtn?: boolean;
  /** Played once, and never left to the background. */
  onceFight?: boolean;
  /** The mode hands its battles to the controller itself. */
  manualInitFightData?: boolean;
  /** It opens with the match-3 phase, unless it is joined late. */
  needSanxiao?: boolean;
  /** Written by the view: the battle was running when it opened. */
  needSkip?: boolean;
}
