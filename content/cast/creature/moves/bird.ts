/** Wings beat before every blow. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/**
 * Wings mirror each other: wingF and tipF take the turns of wingN and tipN with the sign changed,
 * and both wings share one height. That height is 1 less 0.002 for each degree of turn, so 76
 * degrees gives 0.848 and 104 gives 0.792; change a turn and its height must follow. In ani_skill
 * the wings are down at -80 on the hits at 0.84, 0.98 and 1.12 and open again between them, while
 * the hip sinks from 70 to 64 to 58. ani_dead closes with a bare time, which repeats the fallen
 * pose and holds it.
 */
export const bird: CreatureMoves = {
  ani_attack: {
    hits: [0.44],
    trails: [['lance', 0.4, 0.58, -18, -18, 0.8]],
    poses: poses(`
    0
    0.24  out  wingN=14,0,0,1,0.972 wingF=-14,0,0,1,0.972 tipN=10 tipF=-10 hip=0,40,46 trunk=-18 neck=-8
    0.32       hip=0,44,50
    0.44  hit  wingN=-76,0,0,1,0.848 wingF=76,0,0,1,0.848 tipN=-30 tipF=30 hip=0,-80,-26 trunk=30 neck=-6 head=8 body=0,0,0,1.06,0.95 feet=60 shout
    0.58  out  wingN=-50,0,0,1,0.9 wingF=50,0,0,1,0.9 tipN=20 tipF=-20 hip=0,-70,-10 trunk=18 body=0,0,0,1,1
    0.74       wingN=6,0,0,1,0.988 wingF=-6,0,0,1,0.988 tipN=14 tipF=-14 hip=0,-30,16
    0.95       rest
  `),
  },

  ani_skill: {
    hits: [0.84, 0.98, 1.12],
    trails: [['ring', 0.78, 1.3, -8, 8, 1]],
    poses: poses(`
    0
    0.2   out  wingN=-70,0,0,1,0.86 wingF=70,0,0,1,0.86 tipN=-20 tipF=20 hip=0,0,-30 trunk=8
    0.5   out  wingN=24,0,0,1,0.952 wingF=-24,0,0,1,0.952 tipN=22 tipF=-22 hip=0,10,90 trunk=-26 neck=-10 shout
    0.7        wingN=28,0,0,1,0.944 wingF=-28,0,0,1,0.944 tipN=26 tipF=-26 hip=0,12,96
    0.84  hit  wingN=-80,0,0,1,0.84 wingF=80,0,0,1,0.84 tipN=-36 tipF=36 trunk=6 hip=0,-10,70
    0.91  out  wingN=0,0,0,1,1 wingF=0,0,0,1,1 tipN=20 tipF=-20
    0.98  hit  wingN=-80,0,0,1,0.84 wingF=80,0,0,1,0.84 tipN=-36 tipF=36 trunk=6 hip=0,-10,64
    1.05  out  wingN=0,0,0,1,1 wingF=0,0,0,1,1 tipN=20 tipF=-20
    1.12  hit  wingN=-80,0,0,1,0.84 wingF=80,0,0,1,0.84 tipN=-36 tipF=36 trunk=6 hip=0,-10,58
    1.19  out  wingN=0,0,0,1,1 wingF=0,0,0,1,1 tipN=20 tipF=-20
    1.5        rest
  `),
  },

  ani_skill2: {
    hits: [0.62, 0.76],
    trails: [
      ['lance', 0.56, 0.8, -34, -34, 1.2],
      ['burst', 0.62, 0.96, 0, 16, 1.1],
    ],
    poses: poses(`
    0
    0.3   out  wingN=20,0,0,1,0.96 wingF=-20,0,0,1,0.96 tipN=14 tipF=-14 hip=0,60,120 trunk=-10
    0.46       wingN=-30,0,0,1,0.94 wingF=30,0,0,1,0.94 tipN=-60 tipF=60 trunk=44 neck=-20 hip=0,64,126
    0.62  hit  wingN=-96,0,0,1,0.808 wingF=96,0,0,1,0.808 tipN=-60 tipF=60 hip=0,-90,-50 trunk=50 body=0,0,0,1.06,0.94 feet=40 shout
    0.78  out  wingN=-20,0,0,1,0.96 wingF=20,0,0,1,0.96 tipN=10 tipF=-10 hip=0,-80,-10 trunk=14 body=0,0,0,1,1
    1.04       wingN=-44,0,0,1,0.912 wingF=44,0,0,1,0.912 tipN=-14 tipF=14 hip=0,-40,30
    1.4        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  wingN=30,0,0,1,0.94 wingF=-30,0,0,1,0.94 tipN=-40 tipF=40 hip=0,34,6 trunk=-26 head=-16 shut
    0.24  out  wingN=-50,0,0,1,0.9 wingF=50,0,0,1,0.9 tipN=10 tipF=-10 hip=0,22,-12
    0.46       rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.14  hit  wingN=26,0,0,1,0.948 wingF=-26,0,0,1,0.948 tipN=-30 tipF=30 hip=0,20,20 trunk=-24 shut
    0.5   in   wingN=-96,0,0,1,0.808 wingF=96,0,0,1,0.808 tipN=-40 tipF=40 hip=0,30,-100 trunk=-70 neck=20
    0.6   out  hip=0,34,-84
    0.74  in   wingN=-104,0,0,1,0.792 wingF=104,0,0,1,0.792 tipN=-50 tipF=50 hip=0,36,-104 trunk=-84 neck=30
    1.1
  `),
  },
};
