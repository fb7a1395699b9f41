/** Swords, axes and clubs: round blows. */
import { type FightMoves, poses } from '../move';

/**
 * Three moves whose literal times must be kept in step by hand. Each pose marked `hit` lies 0.01
 * before an entry of `hits`: in `ani_attack` the pose at 0.37 belongs to 0.38, in `ani_skill2`
 * those at 0.3, 0.56 and 0.94 belong to 0.31, 0.57 and 0.95. The second entry of `ani_skill`,
 * 0.87, has no such pose and follows the `out` at 0.84. The first two numbers of a trail enclose
 * its hit, as 0.29 and 0.46 do 0.38, and the `burst` encloses both 0.75 and 0.87. The last two
 * numbers of `body` return to 1,1 before `rest`.
 */
export const swing: FightMoves = {
  ani_attack: {
    hits: [0.38],
    trails: [['arc', 0.29, 0.46, 62, -22, 1]],
    poses: poses(`
    0
    0.2   out  hip=12,-14 chest=-16 head=6 armed=-136,-34 blade=-84 free=-58,-40 near=12,0
    0.28       hip=14,-17 chest=-18
    0.37  hit  hip=-40,-20 chest=22 head=2 armed=-60,-8 blade=112 free=62,-12 far=-54,0 near=4,0 body=0,0,0,1.04,0.96 shout
    0.45  out  hip=-44,-24 chest=26 armed=-34,-6 blade=136 body=0,0,0,1,1
    0.58       chest=23
    0.86       rest
  `),
  },

  ani_skill: {
    hits: [0.75, 0.87],
    trails: [
      ['arc', 0.62, 0.8, 80, -34, 1.25],
      ['burst', 0.72, 0.98, 0, 20, 1],
    ],
    poses: poses(`
    0
    0.18  out  hip=6,-34 chest=14 armed=20,-50 blade=-50 free=50,-20 body=0,0,0,1.07,0.92
    0.4   out  body=-16,130,4,0.95,1.08 hip=0,0 chest=-22 head=8 armed=-142,-26 blade=-92 free=-150,-20 far=24,12 near=10,34 shout
    0.6        body=-36,142,8,0.96,1.05 chest=-26 blade=-104
    0.74  hit  body=-70,0,0,1.1,0.88 hip=-18,-30 chest=30 armed=-52,-4 blade=128 free=70,0 far=-44,0 near=26,0
    0.84  out  body=-70,0,0,0.98,1.03 blade=134
    1          body=-66,0,0,1,1
    1.3        rest
  `),
  },

  ani_skill2: {
    hits: [0.31, 0.57, 0.95],
    trails: [
      ['arc', 0.23, 0.38, 58, -20, 0.9],
      ['arc', 0.48, 0.64, -30, 50, -0.9],
      ['ring', 0.84, 1.04, -10, 8, 1.05],
    ],
    poses: poses(`
    0
    0.16  out  hip=8,-10 chest=-14 armed=-132,-34 blade=-70 free=-40,-50
    0.3   hit  hip=-32,-18 chest=20 armed=-50,-8 blade=120 free=50,-10 far=-42,0 shout
    0.42  out  chest=26 armed=10,-30 blade=152
    0.56  hit  hip=-54,-6 chest=-10 armed=-140,-6 blade=32 free=20,-60 far=-62,0 near=-20,0
    0.7   out  hip=-40,-26 chest=-20 armed=-142,-24 blade=-70 body=-10,0,0,1.04,0.95
    0.82       body=-30,40,0,0.97,1.05 chest=-12
    0.94  hit  body=-46,0,0,1.06,0.93 hip=-50,-26 chest=28 armed=-66,0 blade=96 free=84,10
    1.12       body=-46,0,0,1,1
    1.45       rest
  `),
  },
};
