/** They float, and their hands go where they like. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/**
 * No pose sets a foot target; the hands are placed by their own offsets. In ani_skill2 the body is
 * squeezed to 0.3 of its width by 0.3, crosses from 30 to -70 while that thin, and swells to 1.1
 * at 0.6 before it strikes. The hip then stays at -70 until the rest at 1.5. In ani_skill just the
 * first of three hits has a pose of its own; those at 0.94 and 1.08 fall while the body eases back
 * to full height. ani_dead ends flat, 1.4 wide and 0.28 high, with no rest to lift it.
 */
export const ghost: CreatureMoves = {
  ani_attack: {
    hits: [0.42],
    trails: [['arc', 0.36, 0.56, 30, -16, 0.7]],
    poses: poses(`
    0
    0.24  out  hip=0,36,14 trunk=-18 head=-6 handF=-130,10,60 weapon=84 handN=20,20,0 body=0,0,0,0.97,1.04
    0.32       hip=0,42,16
    0.42  hit  hip=0,-76,-8 trunk=24 head=-6 handF=-44,-64,-14 weapon=128 handN=-60,-40,20 body=0,0,0,1.06,0.96 shout
    0.56  out  hip=0,-70,-4 body=0,0,0,1,1
    0.92       rest
  `),
  },

  ani_skill: {
    hits: [0.8, 0.94, 1.08],
    trails: [
      ['circle', 0.2, 0.74, 0, 160, 1],
      ['burst', 0.76, 1.16, 0, 20, 1.25],
    ],
    poses: poses(`
    0
    0.2   out  hip=0,0,-26 trunk=10 body=0,0,0,1.06,0.95
    0.5   out  hip=0,0,60 trunk=-10 head=-10 handF=-150,-10,70 weapon=150 handN=150,10,70 body=0,0,0,0.96,1.06 shout
    0.7        hip=0,0,66
    0.8   hit  hip=0,-30,10 trunk=20 handF=-80,-40,10 weapon=150 handN=-70,-50,10 body=0,0,0,1.08,0.93
    1.1        body=0,0,0,1,1
    1.6        rest
  `),
  },

  ani_skill2: {
    hits: [0.66, 0.84],
    trails: [
      ['spark', 0.2, 0.6, 0, -160, 0.9],
      ['ring', 0.62, 1, -8, 8, 0.9],
    ],
    poses: poses(`
    0
    0.3   in   hip=0,30,0 body=0,0,0,0.3,1.15
    0.44  out  hip=0,-70,10 body=0,0,0,0.3,1.15
    0.6   over body=0,0,0,1.1,1.02 handF=-110,-20,30 weapon=96 handN=-110,-10,30 trunk=-10
    0.68  hit  trunk=22 handF=-40,-40,-10 weapon=104 handN=-50,-50,0 shout
    0.84       trunk=10 body=0,0,0,1,1
    1.5        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  hip=0,34,6 trunk=-24 head=-14 handF=-60,0,20 weapon=48 handN=60,0,20 body=0,0,0,0.9,1.05 shut
    0.22  out  hip=0,20,0 trunk=6 body=0,0,0,1.04,0.97
    0.46       rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.16  hit  hip=0,16,24 trunk=-20 head=-16 shut
    0.6   in   hip=0,10,-120 trunk=16 head=24,-20,-30 handF=0,-30,-40 handN=0,30,-30 body=0,0,0,1.25,0.6
    1.2   out  body=0,0,0,1.4,0.28 hip=0,10,-110
  `),
  },
};
