/** What everybody does alike, whatever the weapon. */
import type { Human } from '../../draw/figure/human';
import { type Move, type Pose, poses } from '../move';

/**
 * The blow lands within 0.07 seconds and takes 0.39 to recover from. It ends in `rest`, unlike the
 * falls, which stay down.
 */
export const hurt: Move = {
  poses: poses(`
    0
    0.07  hit  hip=22,-10 chest=-20 head=-14 armed=8,-60 free=44,-70 near=16,0 body=8,0,0,0.95,1.03 shut
    0.17  out  hip=16,-16 chest=-8 head=8 body=10,0,0,1.04,0.96
    0.46       rest
  `),
};

/**
 * The body tips to -80, bounces up to 30 at -76 and settles at -86. There is no closing `rest`,
 * since that would stand the dead up again. `falls` lets those who float sink to the ground.
 */
export const fallBack: Move = {
  falls: true,
  poses: poses(`
    0
    0.12  hit  hip=14,-8 chest=-16 head=-12 armed=-60,-30 free=60,-40 shut
    0.44  in   body=30,16,-80,1,1 chest=-6 armed=-50,-10 blade=120 free=60,10 far=4,20 near=10,40
    0.54  out  body=36,30,-76,1,1
    0.66  in   body=38,18,-86,1.03,0.98 armed=-12,-4 blade=174 free=22,4 far=0,4 near=4,10 head=0
    0.95       body=38,18,-86,1,1
  `),
};

/** Heavy ones drop to the knees first. */
export const fallForward: Move = {
  falls: true,
  poses: poses(`
    0
    0.14  hit  hip=12,-8 chest=-12 head=-8 shut
    0.42  in   hip=0,-86 chest=20 head=14 armed=-14,-6 blade=160 free=20,-10 far=40,10 near=36,10 body=0,0,0,1.06,0.95
    0.6        chest=26 body=0,0,0,1,1
    0.86  in   body=-40,26,72,1,1 chest=10 armed=-150,-10 blade=20 free=-150,0 hip=0,-60
    0.94  out  body=-42,34,69,1,1
    1.04  in   body=-42,24,75,1.03,0.97
    1.3        body=-42,24,75,1,1
  `),
};

/** A rider's end, on the back of the animal. */
export const slump: Move = {
  poses: poses(`
    0
    0.14  hit  chest=-16 head=-12 shut
    0.5   in   chest=34 head=26 armed=-34,-8 blade=84 free=-10,-14
    0.62  out  chest=28
    0.76  in   chest=36
    1.1
  `),
};

/** In the saddle. */
export const trot: Move = {
  loop: true,
  poses: poses(`
    0
    0.36       chest=4
    0.72       rest
  `),
};

export function stand({ build, stance }: Human): Move {
  // Heavier people breathe more slowly: heavy 1 gives 2.2 seconds, heavy 2 gives 2.86.
  const length = 2.2 * (0.7 + build.heavy * 0.3);
  const [upper, lower] = stance.armed;
  const [freeUpper, freeLower] = stance.free;
  // Arms and blade are whole angles, so the small changes are added to the stance instead of
  // standing alone.
  const breath = {
    hip: [0, -6 - 2 * build.heavy],
    chest: [2.6],
    head: [2],
    armed: [upper - 5, lower - 5],
    blade: [stance.blade + 2.5],
    free: [freeUpper + 6, freeLower - 5],
    body: [0, 0, 0, 1.008, 0.994],
  };
  // The first and last poses are both the stance, so the loop closes without a jump. The blink
  // comes after the fullest breath at 0.46 of the length.
  return {
    loop: true,
    blinkAt: length * 0.62,
    poses: [
      { at: 0, rest: true, parts: {} },
      { at: length * 0.46, rest: false, parts: breath },
      { at: length, rest: true, parts: {} },
    ],
  };
}

interface Gait {
  stride: number;
  lift: number;
  /** How far the body rises and falls. */
  bounce: number;
  /**
   * Degrees the chest tips to the front; the waddle's -2 tips it back.
   */
  lean: number;
  /**
   * Degrees shared out in `walk`: half to the chest, half to the whole body, and 0.4 the other way
   * to the head.
   */
  sway: number;
  /** Seconds of a double step. */
  time: number;
}
const gait = (stride: number, lift: number, bounce: number, lean: number, sway: number, time: number): Gait => ({
  stride,
  lift,
  bounce,
  lean,
  sway,
  time,
});
const gaits = {
  march: gait(46, 28, 10, 6, 4, 0.68),
  skip: gait(34, 34, 24, 5, 7, 0.56),
  glide: gait(32, 12, 5, 3, 2, 0.8),
  waddle: gait(30, 18, 9, -2, 11, 0.84),
  shuffle: gait(20, 10, 5, 5, 4, 0.92),
  stomp: gait(54, 38, 18, 7, 7, 1.04),
};

export function walk({ build, stance, hipX, step, lift, look }: Human): Move {
  const legless = look.lower !== undefined;
  /** Those who are carried keep their feet together and lean forward. */
  const carried = lift > 0 || legless;
  // `how.lift` is how high a foot rises, whereas the plain `lift` is how high the person floats.
  // The stride is taken out because only the feet use it.
  const { stride, ...how } = carried ? gait(0, 0, 6, 12, legless ? 12 : 2, 0.9) : gaits[build.walk];
  const squash = build.heavy * 0.02;
  // Feet are given as shifts from the stance, so `step` and `hipX` are worked in to make each foot
  // swing about its own hip joint. At a step size of 1 the far foot lands at x - hipX. `side` is 1
  // or -1 when the feet are apart and 0 as they pass; `press` widens the body by as much as it
  // flattens it.
  const pose = (quarter: number, far: number[], near: number[], y: number, side: number, press: number): Pose => ({
    at: (how.time * quarter) / 4,
    rest: false,
    parts: {
      ...(!carried && {
        far: [far[0]! + step - hipX, far[1]!],
        near: [near[0]! - step + hipX, near[1]!],
      }),
      hip: [0, y],
      chest: [how.lean + side * how.sway * 0.5],
      head: [-side * how.sway * 0.4],
      free: [stance.free[0] - side * 24, stance.free[1]],
      armed: [stance.armed[0] + side * 7, stance.armed[1] - side * 4],
      body: [0, 0, side * how.sway * 0.5, 1 + press, 1 - press],
    },
  });
  // The foot on the ground slides back while the other lifts and comes forward. The fifth pose
  // repeats the first to close the loop; a march has its poses at 0, 0.17, 0.34, 0.51 and 0.68
  // seconds.
  return {
    loop: true,
    poses: [
      pose(0, [-stride, 0], [stride, 0], -6, 1, squash),
      pose(1, [0, 0], [0, how.lift], how.bounce, 0, -squash),
      pose(2, [stride, 0], [-stride, 0], -6, -1, squash),
      pose(3, [0, how.lift], [0, 0], how.bounce, 0, -squash),
      pose(4, [-stride, 0], [stride, 0], -6, 1, squash),
    ],
  };
}
