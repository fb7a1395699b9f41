/** Fans, orbs and staffs: the blow flies from the hand. */
import { type FightMoves, poses } from '../move';

/**
 * Each hit falls 0.01 after its pose of contact, and its light is already showing: in the attack
 * the bolt starts at 0.42, the arm arrives at 0.45 and the damage counts at 0.46. The bare 1.16 in
 * the first skill repeats the pose of 0.86, which holds the caster in the air through the hits at
 * 0.87, 1 and 1.14. Move pose, trail and hit together when changing a time. Closing with `rest`
 * brings back the stance.
 */
export const cast: FightMoves = {
  ani_attack: {
    hits: [0.46],
    trails: [
      ['spark', 0.14, 0.4, 0, 120, 0.7],
      ['bolt', 0.42, 0.66, 0, 0, 1],
    ],
    poses: poses(`
    0
    0.26  out  hip=10,-10 chest=-12 head=6 armed=-66,-108 blade=-26 free=-64,-70
    0.36       hip=12,-12 chest=-14
    0.45  hit  hip=-20,-10 chest=14 armed=-96,-6 blade=46 free=56,-10 far=-24,0 shout
    0.6        blade=40 chest=12
    0.92       rest
  `),
  },

  ani_skill: {
    hits: [0.87, 1, 1.14],
    trails: [
      ['circle', 0.2, 0.84, 0, 200, 1],
      ['burst', 0.82, 1.2, 0, 30, 1.2],
    ],
    poses: poses(`
    0
    0.16  out  hip=0,-22 chest=10 body=0,0,0,1.05,0.95
    0.46  out  body=0,76,0,0.97,1.05 hip=0,0 chest=-12 head=10 armed=-138,-20 blade=-4 free=138,20 far=14,-10 near=-14,-6
    0.74       body=0,88,0,1,1 chest=-16
    0.86  hit  body=-16,70,6,1.04,0.97 chest=20 armed=-92,-2 blade=62 free=-80,-12 shout
    1.16
    1.34  in   body=0,0,0,1.05,0.94 hip=0,-14
    1.6        rest
  `),
  },

  ani_skill2: {
    hits: [0.73],
    trails: [
      ['spark', 0.16, 0.66, 0, -220, 1],
      ['ring', 0.66, 1.06, -10, 8, 0.9],
    ],
    poses: poses(`
    0
    0.2   out  hip=0,-16 chest=6 armed=-40,-110 blade=20 free=-40,-104
    0.42       hip=6,-8 chest=-8 armed=-110,-60 blade=-40 free=-20,-110
    0.58       hip=0,4 chest=-14 head=8 armed=-168,-10 blade=0 free=70,60 body=0,18,0,0.97,1.04
    0.72  hit  hip=0,-20 chest=2 armed=-150,-6 blade=6 free=100,30 body=0,0,0,1.05,0.95 shout
    1.04       body=0,0,0,1,1 hip=0,-8
    1.5        rest
  `),
  },
};
