import type { AniEvent } from '../../../../../core/ani/AniConfig';
import { AnimationMgr } from '../../../../../core/ani/AnimationMgr';
import { forgetUser, sendHome } from '../../../../../core/ani/forget';
import type { HyperSkeleton } from '../../../../../core/ani/HyperSkeleton';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Node } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';
import { circOut } from '../../../../../engine/time/ease';
import { tweens } from '../../../../../engine/time/tweens';
import { FightSkin } from '../fightSkins';
import { HeroState, HeroStateAni } from '../HeroState';
import { FighterChildGroup } from '../layout';
import { playHitSound } from './hitSound';

const SHADOW = { skin: FightSkin.shadow, anchorX: 0.5, anchorY: 0.5 };
const KNOCK_BACK = { least: 40, most: 60, ms: 90 };
const FADE_OUT_MS = 90;
const FADE_IN_MS = 150;
/** Children that somebody may be waiting for. */
const AWAITED: readonly unknown[] = [
  FighterChildGroup.GROUP_HURT,
  FighterChildGroup.GROUP_SKILL,
  FighterChildGroup.GROUP_TALK,
];

/** The body of a fighter: its states, the clips that show them, its fall and its return. */
export abstract class HeroFigure extends Node {
  heroAni!: HyperSkeleton;
  curState: HeroState = HeroState.STATE_NONE;
  /** Where it rests. */
  initX = 0;
  initY = 0;
  /** A figure on the campaign map walks on after its blow. */
  isWarObj = false;

  abstract readonly isLeft: boolean;
  abstract readonly roleInfo: string;
  abstract removeBuffs(): void;
  /** Makes the bar if there is none, and sets it to the life of the line-up. */
  protected abstract resetBar(): void;
  protected abstract showBar(shown: boolean): void;

  get isActive(): boolean {
    return this.curState !== HeroState.STATE_DEAD;
  }

  /** The dead can only come back to life, unless forced. False when it is refused, or when the clip is missing. */
  setHeroState(state: HeroState, animated = true, force = false): boolean {
    if (!force && !this.isActive && state !== HeroState.STATE_RELIFE) return false;
    if (force) this.resetBar();
    if (state === this.curState) return true;
    this.curState = state;
    const played = this.playClip(state);
    if (state === HeroState.STATE_HURT) playHitSound(this);
    else if (state === HeroState.STATE_DEAD) this.fall(animated);
    else if (state === HeroState.STATE_RELIFE) this.rise(animated);
    else this.heroAni.alpha = 1;
    return played;
  }
  setState(state: HeroState, animated?: boolean, force?: boolean): boolean {
    return this.setHeroState(state, animated, force);
  }

  /** Figures are drawn looking left. */
  protected makeFigure(address: string): void {
    this.heroAni = this.addChild(AnimationMgr.playAni(address, { onStop: { thisObj: this, func: this.onClipEnd } }));
    this.heroAni.scaleX = this.isLeft ? -1 : 1;
    this.heroAni.addChildAt(Object.assign(new Picture(), SHADOW), 0);
  }
  protected clearFigure(): void {
    sendHome(this);
    for (const child of [...this.children]) {
      if ('recover' in child) console.error('[hero]', '对象回收后没从父节点中移除', child.name);
      if ('group' in child && AWAITED.includes(child.group)) child.event('complete');
    }
    this.destroyChildren();
    forgetUser(this);
    this.heroAni = undefined!;
    this.curState = HeroState.STATE_NONE;
    this.isWarObj = false;
  }

  private playClip(state: HeroState): boolean {
    const ani = HeroStateAni[state];
    if (!ani) return true;
    console.debug('[hero]', '播放角色动作：', this.roleInfo, ani.clip);
    const played = this.heroAni.play(ani.clip, ani.loop);
    if (!played) console.warn('[hero]', `缺少动作: ${this.heroAni.url}: ${ani.clip}`);
    return played;
  }

  private onClipEnd({ name, immediate }: AniEvent): void {
    if (immediate) return;
    if (name === 'ani_dead') tweens.to(this.heroAni, { alpha: 0 }, FADE_OUT_MS);
    else if (name === 'ani_hurt' || !this.isWarObj) this.setHeroState(HeroState.STATE_STANDBY, false);
    else this.setHeroState(HeroState.STATE_MOVE);
  }

  private fall(animated: boolean): void {
    const { least, most, ms } = KNOCK_BACK;
    const stood = this.x;
    const x = stood + (least + Math.floor(Math.random() * (most - least + 1))) * (this.isLeft ? -1 : 1);
    tweens.clearAll(this.heroAni);
    if (animated) {
      const putBack = () => {
        this.x = stood;
      };
      tweens.to<Node>(this, { x }, ms, { ease: circOut, done: putBack });
    } else {
      this.x = x;
      this.heroAni.alpha = 0;
    }
    this.removeBuffs();
    this.showBar(false);
  }

  private rise(animated: boolean): void {
    tweens.clearAll(this);
    tweens.clearAll(this.heroAni);
    this.x = this.initX;
    // Now and not when it stands: the same step may bring it new ones.
    this.removeBuffs();
    const stand = () => {
      this.showBar(true);
      if (this.curState === HeroState.STATE_RELIFE) this.setHeroState(HeroState.STATE_STANDBY);
    };
    if (!animated) stand();
    else
      tweens.to(this.heroAni, { alpha: 1 }, ServiceHub.fight.realPlayTime(FADE_IN_MS), { ease: circOut, done: stand });
  }
}
