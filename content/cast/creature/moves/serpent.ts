/** A long body strikes from its bends. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

export const coiled: CreatureMoves = {
  ani_attack: {
    hits: [0.42],
    trails: [['lance', 0.38, 0.56, 4, 4, 0.8]],
    poses: poses(`
    0
    0.26  out  n0=-30 n1=-24 n2=-20 n3=26 head=14 hip=0,20,0
    0.34       hip=0,24,0
    0.43  hit  n0=38 n1=30 n2=14 n3=-34 head=-16 hip=0,-56,0 body=0,0,0,1.05,0.97 shout
    0.56  out  hip=0,-50,0 body=0,0,0,1,1
    0.95       rest
  `),
  },

  ani_skill: {
    hits: [0.7, 0.86, 1.02],
    trails: [
      ['spark', 0.22, 0.62, 0, 100, 1],
      ['bolt', 0.66, 1.14, 0, 0, 1.6],
    ],
    poses: poses(`
    0
    0.34  out  n0=-6 n1=-30 n2=-18 n3=8 head=-20 hip=0,20,20 body=0,0,0,1,1.04
    0.58       head=-28
    0.7   hit  n0=22.8 n1=18 n2=8.4 n3=-20.4 head=4 hip=0,-30,6 body=0,0,0,1.05,0.97 shout
    0.78  even head=-2
    0.86  even head=10
    0.94  even head=-2
    1.02  even head=10
    1.1   even head=-2
    1.5        rest
  `),
  },

  ani_skill2: {
    hits: [0.66, 0.96],
    trails: [
      ['ring', 0.56, 0.82, -8, 8, 1.1],
      ['burst', 0.9, 1.16, 0, 20, 1.1],
    ],
    poses: poses(`
    0
    0.28  out  n0=-30 n1=-24 n2=-20 n3=26 hip=0,30,0 body=0,0,0,1.06,0.94
    0.5   out  hip=0,10,60 n0=-6 n1=-30 n2=-18 n3=8 t0=-34 t1=-34 body=0,0,0,0.95,1.06
    0.66  hit  hip=0,-30,10 t0=36 t1=36 n0=19 n1=15 n2=7 n3=-17 shout
    0.82  out  n0=-6 n1=-30 n2=-18 n3=8
    0.96  hit  n0=38 n1=30 n2=14 n3=-34 hip=0,-60,-6 body=0,0,0,1.07,0.93
    1.12       body=0,0,0,1,1
    1.5        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  n0=-24 n1=-19.2 n2=-16 n3=20.8 head=-22 hip=0,22,0 shut
    0.22  out  n0=7.6 n1=6 n2=2.8 n3=-6.8 head=6
    0.46       rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.14  hit  n0=-30 n1=-24 n2=-20 n3=26 head=-24 shut
    0.6   in   n0=40 n1=40 n2=6 n3=-30 head=-34 hip=0,0,-6
    0.7   out  body=0,0,6,1,1
    0.82  in   body=0,0,0,1.03,0.97
    1.2        body=0,0,0,1,1
  `),
  },
};

export const swimming: CreatureMoves = {
  ani_attack: {
    hits: [0.42],
    trails: [['lance', 0.38, 0.56, 4, 4, 0.8]],
    poses: poses(`
    0
    0.26  out  n0=-30 n1=-26 n2=10 head=14 hip=0,20,0
    0.34       hip=0,24,0
    0.43  hit  n0=20 n1=34 n2=4 head=-16 hip=0,-56,0 body=0,0,0,1.05,0.97 shout
    0.56  out  hip=0,-50,0 body=0,0,0,1,1
    0.95       rest
  `),
  },

  ani_skill: {
    hits: [0.7, 0.86, 1.02],
    trails: [
      ['spark', 0.22, 0.62, 0, 100, 1],
      ['bolt', 0.66, 1.14, 0, 0, 1.6],
    ],
    poses: poses(`
    0
    0.34  out  n0=-44 n1=-20 n2=14 head=-20 hip=0,20,20 body=0,0,0,1,1.04
    0.58       head=-28
    0.7   hit  n0=12 n1=20.4 n2=2.4 head=4 hip=0,-30,6 body=0,0,0,1.05,0.97 shout
    0.78  even head=-2
    0.86  even head=10
    0.94  even head=-2
    1.02  even head=10
    1.1   even head=-2
    1.5        rest
  `),
  },

  ani_skill2: {
    hits: [0.66, 0.96],
    trails: [
      ['ring', 0.56, 0.82, -8, 8, 1.1],
      ['burst', 0.9, 1.16, 0, 20, 1.1],
    ],
    poses: poses(`
    0
    0.28  out  n0=-30 n1=-26 n2=10 hip=0,30,0 body=0,0,0,1.06,0.94
    0.5   out  hip=0,10,60 n0=-44 n1=-20 n2=14 t0=-34 t1=-34 t2=-34 t3=-34 t4=-34 body=0,0,0,0.95,1.06
    0.66  hit  hip=0,-30,10 t0=36 t1=36 t2=36 t3=36 t4=36 n0=10 n1=17 n2=2 shout
    0.82  out  n0=-44 n1=-20 n2=14
    0.96  hit  n0=20 n1=34 n2=4 hip=0,-60,-6 body=0,0,0,1.07,0.93
    1.12       body=0,0,0,1,1
    1.5        rest
  `),
  },

  ani_hurt: {
    poses: poses(`
    0
    0.08  hit  n0=-24 n1=-20.8 n2=8 head=-22 hip=0,22,0 shut
    0.22  out  n0=4 n1=6.8 n2=0.8 head=6
    0.46       rest
  `),
  },

  ani_dead: {
    poses: poses(`
    0
    0.14  hit  n0=-30 n1=-26 n2=10 head=-24 shut
    0.6   in   n0=16 n1=4 n2=20 head=10 hip=0,0,-176 t0=-14 t1=40 t2=30 t3=-60 t4=-60
    0.7   out  body=0,0,6,1,1
    0.82  in   body=0,0,0,1.03,0.97
    1.2        body=0,0,0,1,1
  `),
  },
};
