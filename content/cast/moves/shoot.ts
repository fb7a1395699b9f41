/** Bows and darts. */
import { type FightMoves, poses } from '../move';

/**
 * The free arm reaches out, draws back to -34,-134 and lets go. Hits fall between the full draw
 * and the release pose, 0.01 to 0.02 after the dart appears: 0.44 and 0.46 in the attack. The
 * second skill repeats one shot every 0.26 seconds, with hits at 0.34, 0.6 and 0.86. Its blade
 * goes 8, 0, -8 and the darts take the same turns, so a new aim must change both.
 */
export const shoot: FightMoves = {
  ani_attack: {
    hits: [0.46],
    trails: [['dart', 0.44, 0.62, 0, 0, 1]],
    poses: poses(`
    0
    0.16  out  hip=4,-8 chest=4 armed=-86,-4 blade=4 free=-84,-20
    0.38  out  hip=12,-14 chest=-8 head=2 free=-34,-134 near=10,0
    0.43
    0.48  hit  hip=18,-12 chest=-12 free=20,-120 armed=-92,-2 blade=-10 shout
    0.62       chest=-6 blade=6
    0.9        rest
  `),
  },

  ani_skill: {
    hits: [0.72, 0.82, 0.92],
    trails: [
      ['circle', 0.34, 0.7, 0, 90, 0.8],
      ['dart', 0.7, 0.9, 12, 12, 1.4],
      ['burst', 0.8, 1, 0, 10, 0.8],
    ],
    poses: poses(`
    0
    0.16  out  hip=-8,-32 chest=12 body=0,0,0,1.06,0.93
    0.38  out  body=50,120,-8,0.96,1.06 hip=0,0 chest=8 armed=-72,-4 blade=18 free=-70,-30 far=16,18 near=6,34
    0.64       body=58,126,-8,1,1 free=-26,-138
    0.72  hit  chest=-12 free=30,-110 armed=-80,0 blade=0 body=72,118,-14,1,1 shout
    1     in   body=60,0,0,1.08,0.9 hip=0,-24 far=-10,0 near=10,0
    1.12       body=54,0,0,1,1
    1.4        rest
  `),
  },

  ani_skill2: {
    hits: [0.34, 0.6, 0.86],
    trails: [
      ['dart', 0.33, 0.48, 8, 8, 0.9],
      ['dart', 0.59, 0.74, 0, 0, 0.9],
      ['dart', 0.85, 1.03, -8, -8, 1.2],
    ],
    poses: poses(`
    0
    0.2   out  hip=4,-10 chest=4 armed=-84,-4 blade=8 free=-84,-20 calm
    0.32       free=-34,-134 chest=-6
    0.38  hit  free=14,-120 chest=-10 shout
    0.46  out  hip=4,-14 chest=1 armed=-89,-4 blade=0 free=-84,-20 calm
    0.58       free=-34,-134 chest=-9
    0.64  hit  free=14,-120 chest=-14 shout
    0.72  out  hip=4,-18 chest=-2 armed=-94,-4 blade=-8 free=-84,-20 calm
    0.84       free=-34,-134 chest=-12
    0.9   hit  free=14,-120 chest=-18 shout
    1.06
    1.4        rest
  `),
  },
};
