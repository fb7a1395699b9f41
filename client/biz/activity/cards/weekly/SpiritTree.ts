/*
 * Switches the tree's picture between stages, either at once or through a chain of fades with an
 * effect and a sound. The stage field records what the picture shows, and each new call first ends
 * the fades still running, so two chains never work on the picture together.
 */
import { Res } from '../../../../core/res/Res';
import { SoundMgr } from '../../../../core/sound/SoundMgr';
import type { Picture } from '../../../../engine/nodes/picture';
import { tweens } from '../../../../engine/time/tweens';
import type { UI_chengzhang } from './treeEffects.page';

const FADE = 800;

type Effect = InstanceType<typeof UI_chengzhang>;

/** The tree's picture, which has a stage for each box reached. */
export class SpiritTree {
  private readonly picture: Picture;
  private readonly effect: Effect;
  /**
   * Below every real stage, so the first growTo has something to grow from even if show was not
   * called.
   */
  private stage = -1;

  constructor(picture: Picture, effect: Effect) {
    this.picture = picture;
    this.effect = effect;
  }

  show(stage: number): void {
    this.endFades();
    this.take(stage);
  }

  /** Stage by stage, each taken while the tree cannot be seen. */
  growTo(stage: number): void {
    this.endFades();
    if (this.stage >= stage) return;
    this.effect.visible = true;
    this.effect.ani1.play();
    SoundMgr.playEffect(Res.Sound.sound_growth);
    // Runs at alpha 0, where the swap is unseen. Going from 1 to 3 takes stage 2, fades in, calls
    // growTo(3) again and repeats for stage 3, after which the check above ends the chain.
    const appear = () => {
      this.take(this.stage + 1);
      tweens.to(this.picture, { alpha: 1 }, FADE, { done: () => this.growTo(stage) });
    };
    tweens.to(this.picture, { alpha: 0 }, FADE, { done: appear });
  }

  /**
   * Leaves the picture at the stage reached so far; a caller that wants the final one has to call
   * show afterwards.
   */
  stop(): void {
    this.endFades();
    this.effect.ani1.stop();
    this.effect.visible = false;
  }

  private take(stage: number): void {
    this.stage = stage;
    // Files count from 1 and stages from 0, so stage 3 loads huoyue4_bg.png.
    this.picture.skin = `res/ui/huoyue${stage + 1}_bg.png`;
  }

  /**
   * Clearing a tween midway would leave the tree half faded, hence the reset to full alpha.
   */
  private endFades(): void {
    tweens.clearAll(this.picture);
    this.picture.alpha = 1;
  }
}
