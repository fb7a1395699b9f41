/** Heavy: what falls apart comes together again. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/**
 * Offsets pull the pieces off their joints and bring them back. In ani_skill2 fistF flies out to a
 * y of -170 at 0.6 and is nearly home, at -20, by 0.82, before fistN leaves for -210. These
 * distances grow with the rig: at size 1.2, -170 becomes -204. The bare 0.76 in ani_attack holds
 * the blow from 0.62, so the way back starts late and takes until 1.1. ani_stand ends on rest,
 * which equals its first pose, so the loop closes without a jump. ani_dead spreads the feet by 50
 * each way and holds the heap until 1.3.
 */
export const construct: CreatureMoves = {
  ani_stand: {
    loop: true,
    poses: poses(`
    0          trunk=0
    1.3        trunk=1,0,-6 head=-2,0,-4 armF=-3,0,-4 armN=3,0,-4 fistF=3,0,-3 fistN=-3,0,-3
    2.8        rest
  `),
  },

  ani_attack: {
    hits: [0.5],
    trails: [['burst', 0.46, 0.7, 0, 14, 0.8]],
    poses: poses(`
    0
    0.28  out  hip=0,16,-10 trunk=-20,8,0 armF=60 fistF=-90 armN=-40 head=8
    0.4        trunk=-24,10,0
    0.5   hit  hip=0,-34,-16 trunk=24,-20,0 armF=-72,-10,0 fistF=20,0,-34 armN=40 body=0,0,0,1.05,0.96 @legF=-44,0 shout
    0.62  out  body=0,0,0,1,1
    0.76
    1.1        rest
  `),
  },

  ani_skill: {
    hits: [0.84, 1],
    trails: [['burst', 0.8, 1.2, 0, 20, 1.5]],
    poses: poses(`
    0
    0.26  out  hip=0,0,-26 trunk=12 armF=20 armN=-10 body=0,0,0,1.05,0.94
    0.54  out  hip=0,10,8 trunk=-20 armF=-142,0,14 fistF=30 armN=-190,0,14 fistN=20 head=10 body=0,0,0,0.96,1.05 shout
    0.72       trunk=-24
    0.84  hit  hip=0,-10,-34 trunk=34,-14,-10 armF=-40,0,0 armN=-84,0,0 fistF=0,0,-16 fistN=0,0,-16 body=0,-20,0,1.12,0.86
    0.98  out  body=0,-20,0,0.98,1.03
    1.16       body=0,-16,0,1,1
    1.6        rest
  `),
  },

  ani_skill2: {
    hits: [0.6, 0.92],
    trails: [
      ['spark', 0.2, 0.56, 0, 80, 1],
      ['bolt', 0.56, 0.78, 0, 0, 1.2],
      ['bolt', 0.9, 1.14, 0, 0, 1.5],
    ],
    poses: poses(`
    0
    0.36  out  trunk=-12 armF=-40 fistF=-30,16,10 hip=0,12,-12
    0.5        fistF=-30,22,14
    0.6   hit  trunk=16 armF=-66 fistF=0,20,-170 hip=0,-16,-12 shout
    0.74  out  fistF=0,10,-120 armN=-30 fistN=-40,10,10
    0.82       fistF=0,0,-20
    0.93  hit  trunk=24 armN=-112 fistN=10,10,-210
    1.1   out  fistN=0,6,-120
    1.6        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  hip=0,16,-4 trunk=-14,10,4 head=-12,6,12 armF=20,6,6 armN=20,8,8 shut
    0.24  out  trunk=4,4,-6 head=4,0,-4
    0.5        rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.16  hit  trunk=-8,0,6 head=-10,0,20 shut
    0.56  in   hip=0,0,-56 trunk=10,0,-52 head=30,10,-104 armF=-56,-46,-88 fistF=-30,-20,24 armN=60,44,-84 fistN=50,20,30 @legF=-50,0 @legN=50,0
    0.66  out  trunk=12,0,-44 head=24,10,-92
    0.8   in   trunk=10,0,-54 head=22,10,-108
    1.3
  `),
  },
};
