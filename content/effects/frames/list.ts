/** All frame animations: what they show, how long, and which point of them lies on the node's own. */
import { healing, mending, revival, shield, strengthening, weakening } from './blessings';
import { crossedCuts, type Drawing, explosion, impact, slash } from './blows';
import { crush, pointer, sweep } from './board';
import { buttonGlow, chasingLights } from './cells';
import { fire, ice, lightning, poison, rocks } from './elements';
import { ablaze, burning, cursed, frozen, poisoned, silenced, stunned, thorny, warded } from './states';
import { GROUND } from './strokes';

/**
 * Ties each address to a drawing and to the way it is sampled and anchored. The program and the
 * sheet walk through the table: picturesOf turns an entry into numbered pictures, and originOf
 * gives the point that is written beside them. The address is used for the atlas, the .ani file
 * and the names of the pictures, so changing a key moves the output as well.
 */
export interface FrameEffect {
  /**
   * Called once for each picture, with a time that picturesOf chooses.
   */
  draw: Drawing;
  /**
   * How many pictures are drawn, and so how long it lasts: 12 at 55 milliseconds make 660. More of
   * them make it slower, not just smoother.
   */
  frames: number;
  /** Stands on the node's point instead of lying around it. */
  stands?: boolean;
  /**
   * Changes only the times that are drawn: of 12 pictures the first is at 0 and the last at 11/12,
   * instead of 1/24 and 23/24. It is not written to the .ani file.
   */
  loop?: boolean;
}

/**
 * Leaves loop unset, which picturesOf takes as no loop.
 */
const once = (draw: Drawing, frames: number): FrameEffect => ({ draw, frames });
/**
 * Fits only drawings that look the same at time 1 as at 0, since the picture at 1 is left out and
 * the first follows in its place.
 */
const lasting = (draw: Drawing, frames = 12): FrameEffect => ({ draw, frames, loop: true });

/** By address, without the ending. */
export const frameEffects: Readonly<Record<string, FrameEffect>> = {
  'res/ani/effect/shouji2': once(impact('#ffc24a'), 8),
  'res/ani/effect/shouji5': once(crossedCuts('#ff7a3a'), 10),
  'res/ani/effect/baozha2': once(explosion('#ff7a1e'), 12),
  'res/ani/effect/jianguang': once(slash('#48b4ff', -32), 9),
  // What plays at a fighter's place has its feet for its point.
  'res/ani/effect/jianqi': { ...once(slash('#ffc83a', 24), 9), stands: true },
  'res/ani/effect/baoyan': { ...once(explosion('#ffa51e'), 10), stands: true },
  'res/ani/effect/liehuo': { ...once(fire('#ff6a1c'), 12), stands: true },
  'res/ani/effect/hanbing': { ...once(ice('#6fd4ff'), 12), stands: true },
  'res/ani/effect/leiting': { ...once(lightning('#8f7bff'), 9), stands: true },
  'res/ani/effect/duwu': { ...once(poison('#7bd32c'), 12), stands: true },
  'res/ani/effect/luoshi': { ...once(rocks, 14), stands: true },
  'res/ani/effect/zhiliao': once(healing('#45e07c'), 13),
  'res/ani/effect/buff_zengyi': { ...once(strengthening('#ffae2a'), 12), stands: true },
  'res/ani/effect/buff_jianyi': { ...once(weakening('#9a4ad8'), 12), stands: true },
  'res/ani/effect/buff_fuhuo': { ...once(revival('#ffc03a'), 16), stands: true },
  'res/ani/effect/buff_hudun': lasting(shield('#4fc3ff')),
  'res/ani/effect/buff_huifu': { ...lasting(mending('#45e07c')), stands: true },
  'res/ani/effect/buff_zhuoshao': lasting(burning),
  'res/ani/effect/buff_zhongdu': lasting(poisoned),
  'res/ani/effect/buff_bingdong': { ...lasting(frozen, 8), stands: true },
  'res/ani/effect/buff_xuanyun': lasting(stunned, 10),
  'res/ani/effect/buff_chenmo': lasting(silenced, 8),
  'res/ani/effect_ui/UI_daoju_guang': lasting(chasingLights('#ffc83a'), 20),
  'res/ani/effect_ui/UI_judian_huo': lasting(ablaze),
  'res/ani/effect_ui/UI_anniu_guang': lasting(buttonGlow, 18),
  'res/ani/effect/buff_jianshang': once(warded('#2fc8b0'), 10),
  'res/ani/effect/buff_yuanhu': once(warded('#4a86f0'), 10),
  'res/ani/effect/buff_jingji': { ...lasting(thorny, 8), stands: true },
  'res/ani/effect/buff_zuzhou': lasting(cursed, 10),
  'res/ani/effect_ui/UI_sanxiao_tx1': once(crush('#ffc24a'), 9),
  'res/ani/effect_ui/UI_sanxiao_tx2': once(sweep('#5ad0ff'), 8),
  'res/ani/effect_ui/UI_sanxiao_tx3': once(crush('#d87aff'), 9),
  'res/ani/effect_ui/sanxiao_zhixiang': lasting(pointer, 9),
};

/** Milliseconds of a picture. */
export const INTERVAL = 55;
/**
 * Measured from the upper left corner of the picture. GROUND is not scaled, so the size must be in
 * the units of the drawings, as SIZE is.
 */
export const originOf = (effect: FrameEffect, size: number) => [size / 2, size / 2 + (effect.stands ? GROUND : 0)];
