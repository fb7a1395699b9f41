/** A long body strikes from its bends. */
import { poses } from '../../move';
import type { CreatureMoves } from '../rig';

/** The bends of a neck, bone by bone: drawn back, raised, thrust forward; and how many bones its tail has. */
interface Bends {
  /**
   * Entry 0 turns n0, entry 1 n1 and so on. The three lists need the same length, or the last
   * bones keep the bend of an earlier pose.
   */
  back: readonly number[];
  raised: readonly number[];
  out: readonly number[];
  tail: number;
}

/**
 * Writes the bends as pose text, weakened by part: 38 and 30 at 0.6 become "n0=22.8 n1=18".
 */
const neck = (bend: readonly number[], part = 1) =>
  bend.map((turn, bone) => `n${bone}=${Number((turn * part).toFixed(1))}`).join(' ');
/**
 * Gives all tail bones the same turn: 2 bones at -34 become "t0=-34 t1=-34".
 */
const tail = (bones: number, turn: number) => Array.from({ length: bones }, (_, bone) => `t${bone}=${turn}`).join(' ');

/**
 * The blows are shared, and the death is left to each caller. In ani_skill2 the tail whips from
 * -34 to 36 on the first hit while the neck goes out by half; the neck then rises again, so the
 * second hit has its full reach.
 */
const strikes = ({ back, raised, out, tail: bones }: Bends) =>
  ({
    ani_attack: {
      hits: [0.42],
      trails: [['lance', 0.38, 0.56, 4, 4, 0.8]],
      poses: poses(`
    0
    0.26  out  ${neck(back)} head=14 hip=0,20,0
    0.34       hip=0,24,0
    0.43  hit  ${neck(out)} head=-16 hip=0,-56,0 body=0,0,0,1.05,0.97 shout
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
    0.34  out  ${neck(raised)} head=-20 hip=0,20,20 body=0,0,0,1,1.04
    0.58       head=-28
    0.7   hit  ${neck(out, 0.6)} head=4 hip=0,-30,6 body=0,0,0,1.05,0.97 shout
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
    0.28  out  ${neck(back)} hip=0,30,0 body=0,0,0,1.06,0.94
    0.5   out  hip=0,10,60 ${neck(raised)} ${tail(bones, -34)} body=0,0,0,0.95,1.06
    0.66  hit  hip=0,-30,10 ${tail(bones, 36)} ${neck(out, 0.5)} shout
    0.82  out  ${neck(raised)}
    0.96  hit  ${neck(out)} hip=0,-60,-6 body=0,0,0,1.07,0.93
    1.12       body=0,0,0,1,1
    1.5        rest
  `),
    },

    ani_hurt: {
      poses: poses(`
    0
    0.08  hit  ${neck(back, 0.8)} head=-22 hip=0,22,0 shut
    0.22  out  ${neck(out, 0.2)} head=6
    0.46       rest
  `),
    },
  }) satisfies Partial<CreatureMoves>;

/** Struck down; the last bends say how it lies. */
const falls = (back: readonly number[], fallen: string) => ({
  poses: poses(`
    0
    0.14  hit  ${neck(back)} head=-24 shut
    0.6   in   ${fallen}
    0.7   out  body=0,0,6,1,1
    0.82  in   body=0,0,0,1.03,0.97
    1.2        body=0,0,0,1,1
  `),
});

const COILED: Bends = { back: [-30, -24, -20, 26], raised: [-6, -30, -18, 8], out: [38, 30, 14, -34], tail: 2 };
const SWIMMING: Bends = { back: [-30, -26, 10], raised: [-44, -20, 14], out: [20, 34, 4], tail: 5 };

/**
 * The fallen bends name all four neck bones, because any left out would stay drawn back from the
 * pose at 0.14.
 */
export const coiled: CreatureMoves = {
  ...strikes(COILED),
  ani_dead: falls(COILED.back, 'n0=40 n1=40 n2=6 n3=-30 head=-34 hip=0,0,-6'),
};

/**
 * Here the five tail bones each get their own turn, and the hip drops by 176.
 */
export const swimming: CreatureMoves = {
  ...strikes(SWIMMING),
  ani_dead: falls(SWIMMING.back, 'n0=16 n1=4 n2=20 head=10 hip=0,0,-176 t0=-14 t1=40 t2=30 t3=-60 t4=-60'),
};
