/** Spears, forks and daggers: straight at the enemy. */
import { type FightMoves, poses } from '../move';

/**
 * The same timing rule as for round blows holds here: a `hit` pose at 0.34 for the entry 0.35, and
 * a trail from 0.27 to 0.44 around it. The `burst` of `ani_skill`, 0.7 to 0.96, covers both 0.71
 * and 0.84. `ani_skill2` repeats one stab three times with the same `armed`, while the first
 * number of `hip` goes 8 further each time: -36, -44, -52. Each stab has its own `blade`, 98, 80
 * and 92, which the `out` pose after it repeats, and its own `lance`, so retiming or turning one
 * stab touches `hits`, `trails` and two poses.
 */
export const thrust: FightMoves = {
  ani_attack: {
    hits: [0.35],
    trails: [['lance', 0.27, 0.44, 0, 0, 1]],
    poses: poses(`
    0
    0.2   out  hip=20,-14 chest=-12 head=4 armed=44,-118 blade=84 free=-66,-20 near=14,0
    0.26       hip=23,-16
    0.34  hit  hip=-48,-24 chest=20 armed=-84,-6 blade=90 free=66,8 far=-62,0 body=0,0,0,1.05,0.96 shout
    0.42  out  hip=-50,-25 body=0,0,0,1,1
    0.54       hip=-46,-22
    0.8        rest
  `),
  },

  ani_skill: {
    hits: [0.71, 0.84],
    trails: [
      ['lance', 0.58, 0.76, 32, 32, 1.2],
      ['burst', 0.7, 0.96, 0, 20, 1],
    ],
    poses: poses(`
    0
    0.18  out  hip=10,-32 chest=10 body=0,0,0,1.07,0.92
    0.42  out  body=20,140,-10,0.95,1.08 hip=0,0 chest=-18 armed=-150,-70 blade=120 free=-120,-20 far=16,18 near=8,36 shout
    0.58       body=14,150,-8,0.96,1.05
    0.7   hit  body=-76,0,0,1.1,0.88 hip=-20,-30 chest=28 armed=-70,-4 blade=122 free=80,10 far=-46,0 near=24,0
    0.82  out  body=-76,0,0,0.98,1.03
    1          body=-70,0,0,1,1
    1.3        rest
  `),
  },

  ani_skill2: {
    hits: [0.27, 0.45, 0.63, 0.98],
    trails: [
      ['lance', 0.2, 0.32, 10, 10, 0.9],
      ['lance', 0.38, 0.5, -10, -10, 0.9],
      ['lance', 0.56, 0.68, 4, 4, 0.9],
      ['ring', 0.88, 1.1, -10, 8, 0.95],
    ],
    poses: poses(`
    0
    0.14  out  hip=10,-12 chest=-10 armed=30,-110 blade=92 free=-40,-50
    0.26  hit  hip=-36,-18 chest=16 armed=-82,-6 blade=98 far=-48,0 shout
    0.35  out  hip=-20,-14 chest=0 armed=20,-106 blade=98
    0.44  hit  hip=-44,-18 chest=16 armed=-82,-6 blade=80 far=-54,0 shout
    0.53  out  hip=-28,-14 chest=0 armed=20,-106 blade=80
    0.62  hit  hip=-52,-18 chest=16 armed=-82,-6 blade=92 far=-60,0 shout
    0.71  out  hip=-36,-14 chest=0 armed=20,-106 blade=92
    0.84  out  hip=-20,-28 chest=-20 armed=-100,-80 blade=-60 free=30,-70
    0.97  hit  hip=-52,-22 chest=22 armed=-70,-4 blade=104 free=80,10
    1.14       chest=24
    1.5        rest
  `),
  },
};
