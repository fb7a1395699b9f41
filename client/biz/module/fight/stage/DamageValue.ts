/*
 * Shows a damage number, a cure or a word over a fighter and returns it to the pool when its
 * animation ends. `lookOf` chooses font, text and word from value and type, and `initObj` lays
 * them out and starts the tweens on the inner label. The caller then places the outer box, whose
 * pivot alone serves for stacking and for keeping it within the field, so neither disturbs the
 * animation or the position.
 */
import { Res } from '../../../../core/res/Res';
import { pools } from '../../../../engine/base/pools';
import { backIn, backOut } from '../../../../engine/time/ease';
import { tweens } from '../../../../engine/time/tweens';
import { DamageType } from './DamageType';
import { UI_hero_damage } from './DamageValue.page';
import { FighterChildGroup } from './layout';

const POOL = 'DamageValue';
/**
 * The label's state before each flight; scale 0 lets it pop up, and it undoes what the last flight
 * left.
 */
const LABEL = { x: 100, y: 15, alpha: 1, scaleX: 0, scaleY: 0, spaceX: -5 };
/** Half of what a digit takes. */
const HALF_DIGIT = 12.5;
const PIVOT_Y = -10;
const LINE_HEIGHT = 42;

export const DamageWords = {
  crit: 'word/buff_baoji.png',
  dodge: 'word/buff_shanbi.png',
  absorb: 'word/buff_xishou.png',
  guard: 'word/buff_yuanhu.png',
  angerUp: 'word/buff_nuqi1.png',
  angerDown: 'word/buff_nuqi2.png',
} as const;

/** Without a text the word stands alone. */
interface Look {
  font?: string;
  text?: string;
  word?: string;
}

/**
 * A hit of 0, critical or not, becomes the dodge word. Anger keeps its sign, so 2 reads `+2` and
 * -2 reads `-2`, while a hit of -40 reads `40`.
 */
function lookOf(value: number, type: DamageType): Look {
  const { PNG_NUM_YELLOW, PNG_NUM_RED, PNG_NUM_BLUE, PNG_NUM_GREEN, PNG_NUM_PURPLE } = Res.Png;
  const text = `${Math.abs(value)}`;
  switch (type) {
    case DamageType.TYPE_DAMAGE:
      return value === 0 ? { word: DamageWords.dodge } : { font: PNG_NUM_YELLOW, text };
    case DamageType.TYPE_CRIT:
      return value === 0 ? { word: DamageWords.dodge } : { font: PNG_NUM_RED, text, word: DamageWords.crit };
    case DamageType.TYPE_ANGER_CHANGE:
      return value > 0
        ? { font: PNG_NUM_YELLOW, text: `+${value}`, word: DamageWords.angerUp }
        : { font: PNG_NUM_BLUE, text: `${value}`, word: DamageWords.angerDown };
    case DamageType.TYPE_CURE:
      return { font: PNG_NUM_GREEN, text: `+${value}` };
    case DamageType.TYPE_ABSORB:
      return { font: PNG_NUM_BLUE, text, word: DamageWords.absorb };
    case DamageType.TYPE_POISON:
      return { font: PNG_NUM_PURPLE, text };
    case DamageType.TYPE_FIRE:
      return { font: PNG_NUM_RED, text };
    case DamageType.TYPE_PROJECT:
      return { word: DamageWords.guard };
  }
}

/** A number or word that flies up over a fighter, at the same pace at both speeds, and then goes home by itself. */
export class DamageValue extends UI_hero_damage {
  inPool?: boolean;
  readonly group = FighterChildGroup.GROUP_HURT;

  initObj(value: number, type: DamageType): void {
    const { font = Res.Png.PNG_NUM_YELLOW, text, word = '' } = lookOf(value, type);
    this.alpha = 1;
    this.pivotX = LABEL.x;
    this.lift(0);
    Object.assign(this.lab_damage, LABEL, { skin: font, text: text ?? ' ' });
    this.img_state.skin = word;
    this.img_state.anchorX = text ? 1 : 0.5;
    // Puts the word's right edge where the centred digits begin: three characters give 100 - 37.5
    // = 62.5. Without a text it stays centred at 100.
    this.img_state.x = LABEL.x - HALF_DIGIT * (text?.length ?? 0);
    if (type === DamageType.TYPE_CRIT && value !== 0) this.strike();
    else this.rise();
  }

  /** Draws it so many lines above its place. */
  lift(lines: number): void {
    this.pivotY = PIVOT_Y + lines * LINE_HEIGHT;
  }
  /** Once it is placed: draws it so much further in that the edges of the field cut nothing off. */
  keepWithin(width: number): void {
    const { x, anchorX, width: wordWidth } = this.img_state;
    // With the word's left edge 80 units left of the pivot at scale 0.85, a box at x 34 begins at
    // -34. The pivot then drops from 100 to 60, which draws everything 34 further right.
    const left = this.x + (x - wordWidth * anchorX - LABEL.x) * this.scaleX;
    const right = this.x + Math.max(LABEL.x - x, wordWidth * (1 - anchorX)) * this.scaleX;
    this.pivotX = LABEL.x + (Math.min(0, left) + Math.max(0, right - width)) / this.scaleX;
  }

  recover(): void {
    pools.give(this, POOL);
  }
  onRecover(): void {
    tweens.clearAll(this.lab_damage);
    tweens.clearAll(this);
    this.removeSelf();
    // The caller adds its layer's order to this value, so without the reset a reused number would
    // climb with each use.
    this.zOrder = 0;
    this.lab_damage.alpha = 1;
  }

  /**
   * Grows in place and fades from 300 ms on; like `rise`, it is over after 800 ms.
   */
  private strike(): void {
    tweens.to(this.lab_damage, { scaleX: 1, scaleY: 1 }, 200, { ease: backOut });
    tweens.to(this.lab_damage, { alpha: 0 }, 500, { ease: backIn, delay: 300, done: () => this.recover() });
  }
  private rise(): void {
    tweens.to(this.lab_damage, { scaleX: 1, scaleY: 1 }, 100, { ease: backOut });
    tweens.to(this.lab_damage, { y: LABEL.y - 80, alpha: 0 }, 600, { delay: 200, done: () => this.recover() });
  }
}

/** It moves already; the caller places it and adds it to a layer. */
export function genDamageValue(value: number, type: DamageType = DamageType.TYPE_DAMAGE): DamageValue {
  const number = pools.takeNamed(POOL, () => new DamageValue(), value, type);
  // Puts critical hits above other numbers; set after `initObj` and before the caller adds its own
  // order.
  if (type === DamageType.TYPE_CRIT) number.zOrder = 100;
  return number;
}
