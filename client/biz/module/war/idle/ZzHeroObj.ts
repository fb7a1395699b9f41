/*
 * Wraps a fight's figure in a node that the idle mode can move, fade and throw away. The walk is a
 * tween on this node, while the inner fighter just plays its states. A figure ends through
 * recover, called by its owner or by its own fade after death, and must not be used afterwards.
 */
import { Position } from '../../../../../protocol/enums/fight';
import { UIText } from '../../../../core/text/UIText';
import { randomPick } from '../../../../core/utils/array';
import { Picture } from '../../../../engine/nodes/picture';
import { timers } from '../../../../engine/time/timers';
import { tweens } from '../../../../engine/time/tweens';
import { createTalkObj, type TalkObj } from '../../city/heroes/TalkObj';
import type { DamageType } from '../../fight/stage/DamageType';
import { genDamageValue } from '../../fight/stage/DamageValue';
import { genHeroObject, type HeroObject } from '../../fight/stage/HeroObject';
import { HeroState } from '../../fight/stage/HeroState';
import { FighterZOrder } from '../../fight/stage/layout';

const FADE_MS = 400;
const TALK = 'heroTalk';

export interface FigureData {
  heroid: number;
  /** A battle slot; its side says which way the figure looks. */
  pos?: number;
}

/** A hero or monster on the campaign's road: a fighter that runs on the spot, in a node that is moved. */
export class ZzHeroObj extends Picture {
  readonly data: FigureData;
  readonly fighter: HeroObject;

  constructor(data: FigureData) {
    super();
    this.data = data;
    // Without a slot the figure takes FUL, as the heroes do; the idle mode passes a slot for
    // monsters.
    const entry = { anger: 1, hpc: 1, hpu: 1, position: data.pos ?? Position.FUL, dataId: data.heroid };
    this.fighter = this.addChild(Object.assign(genHeroObject(entry), { x: 0, y: 0, isWarObj: true }));
    this.fighter.setHeroState(HeroState.STATE_MOVE);
  }

  setHeroState(state: HeroState): void {
    this.fighter.setHeroState(state);
    // Death leads to recover by itself after 400 ms. A stopAll called later would cancel the fade
    // and leave the figure standing, so it has to come before.
    if (state === HeroState.STATE_DEAD)
      tweens.to<ZzHeroObj>(this, { alpha: 0 }, FADE_MS, { done: () => this.recover() });
  }

  /**
   * The number hangs in the parent, so it neither moves nor fades with the figure. Out of the
   * scene there is nowhere to put it, and nothing is shown.
   */
  showHurt(value: number, type: DamageType): void {
    const { parent } = this;
    if (!parent) return;
    const number = Object.assign(genDamageValue(value, type), { x: this.x + 50, y: this.y - 90 });
    number.zOrder += FighterZOrder.Zorder_hurt;
    parent.addChild(number);
  }

  showHeroTalk(): void {
    const { heroAni, y } = this.fighter;
    const talk = createTalkObj(this, randomPick(UIText.TEXT_WAR_TEXT) ?? '');
    Object.assign(talk, { name: TALK, x: heroAni.x + 10, y: heroAni.y - 50, zOrder: y + 1000 });
  }

  stopAll(): void {
    tweens.clearAll(this);
    timers.clearAll(this);
  }

  recover(): void {
    // Its fighter may serve another figure by now.
    if (this.destroyed) return;
    // Ends a fade under way, whose done would call recover a second time.
    this.stopAll();
    this.find<TalkObj>(TALK)?.recover();
    // Speech and fighter are handed back before this node, their parent, is destroyed.
    this.fighter.recover();
    this.destroy();
  }
}
