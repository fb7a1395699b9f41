/** Claws and bare hands. */
import { type FightMoves, poses } from '../move';

/**
 * Bare times hold a pose: the attack stays drawn back until 0.24, then strikes within 0.08
 * seconds. The first skill leaps to 78 and lands at 0.7, flattened to 1.14 by 0.85, just before
 * its first hit at 0.71. The second changes arms with each blow, one going out to about -90 as the
 * other draws back, while the hip presses on from -26 to -42. Its last trail has the size -0.9,
 * which turns the arc over for the rising blow at 0.91.
 */
export const fist: FightMoves = {
  ani_attack: {
    hits: [0.33],
    trails: [['burst', 0.28, 0.46, 0, 14, 0.62]],
    poses: poses(`
    0
    0.18  out  hip=18,-14 chest=-18 head=6 armed=64,-112 blade=40 free=-74,-60 near=10,0
    0.24
    0.32  hit  hip=-46,-20 chest=24 armed=-92,0 blade=90 free=60,-90 far=-56,0 body=0,0,0,1.06,0.95 shout
    0.42  out  body=0,0,0,1,1
    0.52
    0.8        rest
  `),
  },

  ani_skill: {
    hits: [0.71, 0.84],
    trails: [['burst', 0.66, 1.02, 0, 20, 1.3]],
    poses: poses(`
    0
    0.2   out  hip=0,-34 chest=16 armed=30,-40 free=40,-30 body=0,0,0,1.08,0.92
    0.42  out  body=-10,70,0,0.94,1.09 hip=0,0 chest=-24 head=10 armed=-174,-20 blade=0 free=-168,-16 far=4,8 near=4,18 shout
    0.58       body=-16,78,0,0.96,1.06
    0.7   hit  body=-40,0,0,1.14,0.85 hip=-14,-34 chest=38 armed=-46,-8 blade=150 free=-52,-8 far=-30,0 near=20,0
    0.84  out  body=-40,0,0,0.98,1.03
    1          body=-40,0,0,1,1
    1.35       rest
  `),
  },

  ani_skill2: {
    hits: [0.25, 0.41, 0.57, 0.91],
    trails: [
      ['burst', 0.22, 0.34, 0, 10, 0.45],
      ['burst', 0.38, 0.5, 30, 40, 0.45],
      ['burst', 0.54, 0.66, 60, 70, 0.5],
      ['arc', 0.86, 1.12, -40, 40, -0.9],
    ],
    poses: poses(`
    0
    0.12  out  hip=8,-14 chest=-8 armed=50,-110 free=-60,-80
    0.24  hit  hip=-26,-16 chest=20 armed=-90,0 free=40,-110 far=-30,0 shout
    0.4   hit  hip=-34,-16 chest=6 armed=50,-110 free=-94,0 far=-38,0 shout
    0.56  hit  hip=-42,-16 chest=20 armed=-90,0 free=40,-110 far=-46,0 shout
    0.76  out  hip=-26,-38 chest=20 armed=40,-30 blade=130 free=60,-40 body=0,0,0,1.06,0.93
    0.9   hit  hip=-50,6 chest=-16 armed=-158,-6 blade=10 free=40,-60 body=-16,36,0,0.95,1.08
    1.08  in   body=-16,0,0,1.05,0.95 hip=-40,-18
    1.4        rest
  `),
  },
};
