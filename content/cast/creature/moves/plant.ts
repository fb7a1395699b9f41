/** Soft things squeeze together and shoot out. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/**
 * Width and height work against each other: the leap in ani_skill gathers at 1.26 by 0.7, rises at
 * 0.86 by 1.16 and lands at 1.34 by 0.64. The last pose of ani_walk must repeat its first for the
 * loop to join, and since that isn't a rest pose, armF=0 and armN=0 are written out; otherwise the
 * arms would keep the 14 and -14 of 0.66. In ani_skill2 the trunk falls back to 4 between the
 * three hits, so each shot has a fresh push. Bone names must match the rig's, for a name it lacks
 * gets no key.
 */
export const plant: CreatureMoves = {
  ani_stand: {
    loop: true,
    poses: poses(`
    0          trunk=0,0,0,1,1
    0.8        trunk=1.5,0,0,1.04,0.95 armF=-8 armN=8
    1.8        rest
  `),
  },

  ani_walk: {
    loop: true,
    poses: poses(`
    0          body=0,0,0,1.1,0.89 trunk=3
    0.22  out  body=0,0,26,0.93,1.08 trunk=8 armF=-26 armN=26
    0.5        body=0,0,22,0.97,1.03 trunk=0
    0.66  in   body=0,0,0,1.04,0.96 armF=14 armN=-14
    0.8        body=0,0,0,1.1,0.89 trunk=3 armF=0 armN=0
  `),
  },

  ani_attack: {
    hits: [0.42],
    trails: [['arc', 0.38, 0.56, 26, -10, 0.62]],
    poses: poses(`
    0
    0.24  out  trunk=-20,0,0,1.06,0.9 armF=-120 tipF=80 body=0,20,0,1,1
    0.32       trunk=-22,0,0,1.06,0.9
    0.42  hit  trunk=24,0,0,0.93,1.1 armF=-24,0,0,1,1.35 tipF=54,0,-10,1,1.4 armN=30 body=0,-46,0,1,1 shout
    0.56  over trunk=16,0,0,1.04,0.96
    0.95       rest
  `),
  },

  ani_skill: {
    hits: [0.84, 0.98],
    trails: [['burst', 0.8, 1.2, 0, 20, 1.35]],
    poses: poses(`
    0
    0.24  out  body=0,0,0,1.24,0.72
    0.3        body=0,0,0,1.26,0.7
    0.56  out  body=0,-30,170,0.86,1.16 armF=-80 armN=80 shout
    0.72       body=0,-50,176,0.98,1.02
    0.84  hit  body=0,-70,0,1.34,0.64
    1     over body=0,-64,0,0.92,1.08
    1.14       body=0,-56,0,1.03,0.97
    1.5        rest
  `),
  },

  ani_skill2: {
    hits: [0.6, 0.76, 0.92],
    trails: [
      ['spark', 0.16, 0.52, 0, 120, 0.8],
      ['bolt', 0.56, 1.04, 0, 0, 1.2],
    ],
    poses: poses(`
    0
    0.3   out  trunk=-14,0,0,1.12,0.92 top=-10,0,0,1.1,1.1
    0.48       trunk=-16,0,0,1.18,0.94 top=-12,0,0,1.16,1.16
    0.6   hit  trunk=16,0,0,0.92,1.05 top=10,0,0,0.9,0.9 armF=-30 armN=30 shout
    0.68  out  trunk=4,0,0,1.06,0.97 top=0,0,0,1.06,1.06
    0.76  hit  trunk=16,0,0,0.92,1.05 top=10,0,0,0.9,0.9 armF=-30 armN=30 shout
    0.84  out  trunk=4,0,0,1.06,0.97 top=0,0,0,1.06,1.06
    0.92  hit  trunk=16,0,0,0.92,1.05 top=10,0,0,0.9,0.9 armF=-30 armN=30 shout
    1     out  trunk=4,0,0,1.06,0.97 top=0,0,0,1.06,1.06
    1.5        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  trunk=-22,8,0,0.9,1.05 armF=30 armN=-30 shut
    0.2   out  trunk=10,0,0,1.07,0.94
    0.33       trunk=-5,0,0,0.98,1.02
    0.5        rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.14  hit  trunk=-12,0,0,0.9,1.1 shut
    0.5   in   trunk=10,0,0,1.36,0.42 top=24,-20,0 armF=50 armN=-50
    0.62  out  trunk=10,0,0,1.28,0.5
    0.8   in   trunk=10,0,0,1.4,0.38
    1.1
  `),
  },
};
