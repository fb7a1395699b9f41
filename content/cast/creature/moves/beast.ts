/** On four legs: they leap, rear up and roar. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/**
 * Each line of a pose text is a time, perhaps an easing, and bones with turn, x, y, width and
 * height. A bone that isn't named keeps its numbers: at 0.3 of ani_attack the trunk is still at
 * -7. A bone that is named replaces all five, so neck=14,-8 at 0.52 also brings the earlier y of
 * -6 back to 0. Times in hits fall on the poses of the blow: in ani_skill2 the neck swings between
 * 17 and 27, and the hits at 0.78 and 0.94 meet it at 27. ani_dead has no rest, so the beast stays
 * down.
 */
export const beast: CreatureMoves = {
  ani_stand: {
    loop: true,
    poses: poses(`
    0          hip=0
    1          hip=0,0,-5 trunk=1,0,0,1.01,1.02 neck=3,0,-3
    2.2        rest
  `),
  },

  ani_attack: {
    hits: [0.4],
    trails: [['arc', 0.36, 0.54, 20, -10, 0.62]],
    poses: poses(`
    0
    0.22  out  hip=0,30,-18 trunk=-7 neck=-14,6 body=0,0,0,1.03,0.96
    0.3        hip=0,34,-20
    0.4   hit  hip=0,-60,12 trunk=9 neck=26,-14,-6 body=0,-26,0,1.06,0.96 @FF=-56,26 @FN=-50,10 @RF=14,0 @RN=20,0 shout
    0.52  out  hip=0,-56,-10 trunk=2 neck=14,-8 body=0,-26,0,1,1 @FF=-50,0 @FN=-46,0
    0.9        rest
  `),
  },

  ani_skill: {
    hits: [0.8, 0.92],
    trails: [['burst', 0.76, 1.1, 0, 20, 1.3]],
    poses: poses(`
    0
    0.24  out  hip=0,14,-26 trunk=4 neck=10 body=0,0,0,1.06,0.94
    0.5   out  hip=0,26,40 trunk=-34 neck=-6 body=0,0,0,0.97,1.05 @FF=-10,130 @FN=24,116 @RF=-10,0 @RN=-10,0 shout
    0.68       trunk=-38 neck=-14
    0.8   hit  hip=0,-20,-26 trunk=8 neck=24,-8,-8 body=0,-14,0,1.12,0.87 @FF=-16,0 @FN=-14,0
    0.94  out  body=0,-14,0,0.98,1.03
    1.1        body=0,-10,0,1,1
    1.4        rest
  `),
  },

  ani_skill2: {
    hits: [0.62, 0.78, 0.94],
    trails: [
      ['spark', 0.2, 0.56, 0, 100, 1],
      ['bolt', 0.58, 1.1, 0, 0, 1.5],
    ],
    poses: poses(`
    0
    0.3   out  hip=0,24,-10 trunk=-10 neck=-30,10,8 body=0,0,0,1.04,1
    0.5        neck=-34,12,10
    0.62  hit  hip=0,-24,-12 trunk=6 neck=22,-24,-6 @FF=-20,0 @FN=-14,0 shout
    0.7   even neck=17,-24,-6
    0.78  even neck=27,-19,-6
    0.86  even neck=17,-24,-6
    0.94  even neck=27,-19,-6
    1.02  even neck=17,-24,-6
    1.5        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  hip=0,26,-10 trunk=-8 neck=-22 shut
    0.2   out  hip=0,18,-14 neck=6
    0.46       rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.12  hit  hip=0,20,10 trunk=-10 neck=-20 shut
    0.42  in   hip=0,6,-66 trunk=5 neck=20,0,-16 @FF=-40,0 @FN=-44,0 @RF=40,0 @RN=46,0
    0.52  out  hip=0,6,-58
    0.64  in   hip=0,6,-68 neck=34,-6,-30 body=0,0,0,1.04,0.95
    1.1        body=0,0,0,1,1
  `),
  },
};
