/** Armour, furs and leaves. */
import { dark, light } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import { bareArm, boot, legs, mailArm, plates, shoe, tightArm } from '../limbs';
import { GOLD, gem } from '../materials';
import type { Wardrobe } from './clothes';
import { belt, body, collar, cone, furTrim, hem, muscles, shade } from './cut';

/**
 * Builds every outfit as strings of SVG markup joined with +. SVG paints later markup over
 * earlier, so the order within a torso or skirt is its layering: the body first, ornaments over
 * it, the belt at or near the end. An entry takes its measures from build and most colours from
 * hero. It writes torso and skirt itself, and the spreads of an arm helper and of legs must supply
 * the other four members of Outfit. y is 0 at the hip, negative above it and positive down the
 * leg.
 */
export const armour: Wardrobe = {
  // The gold diamond is drawn with relative steps from its top corner, while the gem uses absolute
  // numbers, so the two must be changed together. With build.T at 100 the top lies at -66, the
  // side corners 20 lower at -46 and the bottom at -22, and the gem sits at -46, level with the
  // corners.
  plate: (build, hero) => ({
    torso:
      blob(body(build), hero.metal, {
        shades: shade(build),
        lights: [
          `M${-build.sh * 0.8},${-build.T * 0.82} q${build.sh * 0.3},-10 ${build.sh * 0.5},0 l-8,${build.T * 0.4} h${-build.sh * 0.34} z`,
        ],
      }) +
      line(`M-4,${-build.T} V0`, dark(hero.metal, 0.5), 4) +
      edge(`M${-build.sh * 0.8},${-build.T + 8} Q-4,${-build.T * 0.7} ${build.sh * 0.8},${-build.T + 8}`, 9) +
      blob(
        `M-4,${-build.T * 0.66} l${build.sh * 0.42},${build.T * 0.2} l${-build.sh * 0.42},${build.T * 0.24} l${-build.sh * 0.42},${-build.T * 0.24} Z`,
        GOLD,
        { rim: 4.5 },
      ) +
      gem(-4, -build.T * 0.46, 11, hero.accent) +
      belt(build, hero.second, hero.accent),
    skirt: blob(cone(build, build.leg[0] * 0.95, 1.5, 3, 20), hero.main) + plates(build, hero, build.leg[0] * 0.86),
    ...mailArm(build, hero),
    ...legs(build, hero.second, boot(build, build.leg[1], hero.metal, GOLD)),
  }),
  // The fractions in the first list are already negative, so build.T * y takes no minus sign. The
  // gold piece at the waist has to follow belt or the belt would cover it, and the two dark marks
  // follow the gold for the same reason. For the skirt, plates gets a copy of hero with main in
  // the place of metal, which leaves hero itself unchanged for the arm and leg helpers.
  general: (build, hero) => ({
    torso:
      blob(body(build), hero.main, { shades: shade(build) }) +
      [-0.78, -0.54, -0.3]
        .map((y) =>
          line(
            `M${-build.sh},${build.T * y} Q0,${build.T * y + 18} ${build.sh},${build.T * y}`,
            dark(hero.main, 0.45),
            4,
          ),
        )
        .join('') +
      [-1, 1]
        .map(
          (k) =>
            blob(disc(k * build.sh * 0.46 - 4, -build.T * 0.6, build.sh * 0.36), GOLD, {
              lights: [`M${k * build.sh * 0.46 - 18},${-build.T * 0.7} q12,-12 26,-4 l-4,8 q-10,-4 -16,4 z`],
            }) + gem(k * build.sh * 0.46 - 4, -build.T * 0.6, 8, hero.accent),
        )
        .join('') +
      edge(
        `M${-build.sh * 0.7},${-build.T + 8} Q0,${-build.T * 0.86} ${build.sh * 0.7},${-build.T + 8}`,
        12,
        hero.second,
      ) +
      belt(build, hero.second, hero.accent) +
      blob(
        `M${-build.hp * 0.5},2 Q-6,-22 ${build.hp * 0.34},2 Q${build.hp * 0.3},40 -6,46 Q${-build.hp * 0.5},38 ${-build.hp * 0.5},2 Z`,
        GOLD,
        { rim: 5 },
      ) +
      '<path d="M-24,8 l14,6 l-13,6 Z M12,8 l-14,6 l13,6 Z" fill="#3a1c1c"/>',
    skirt:
      blob(cone(build, build.leg[0] * 1.3, 1.7, 2, -22), hero.second) +
      plates(build, { ...hero, metal: hero.main }, build.leg[0]),
    ...mailArm(build, hero, 'beast'),
    ...legs(build, dark(hero.second, 0.2), boot(build, build.leg[1], dark(hero.main, 0.3), GOLD)),
  }),
  // The trim repeats the cone's length, scallop count and depth with a slightly smaller flare, so
  // it runs just inside the border. With build.hp at 60 and build.leg[0] at 100 the cone ends at
  // 84.4 to the side and 62 down, the trim at 78 and 57.
  light: (build, hero) => ({
    torso:
      blob(body(build), hero.main, { shades: shade(build) }) +
      collar(build, hero.second) +
      edge(`M${build.sh * 0.8},${-build.T * 0.8} L${-build.hp * 0.9},${-build.T * 0.06}`, 9, '#7a4a2c') +
      belt(build, hero.accent, GOLD),
    skirt:
      blob(cone(build, build.leg[0] * 0.62, 1.34, 3, -16), hero.main) +
      edge(hem(build, build.leg[0] * 0.62, 1.3, 3, -16), 6, hero.second),
    ...tightArm(build, hero),
    ...legs(build, dark(hero.second, 0.1), boot(build, build.leg[1], '#5a3a2c', hero.accent)),
  }),
  // No cone is cut here: the skirt is one row of fur locks. The boot and its fur cuff are joined
  // into the one string that legs takes, so both are handled as a single piece.
  fur: (build, hero) => ({
    torso:
      blob(body(build), hero.skin, { shades: shade(build), shadeAlpha: 0.16, bottom: 0.12 }) +
      muscles(build, hero.skin) +
      furTrim(-build.sh - 6, build.sh + 6, -build.T + 8, hero.main, 7, 30) +
      belt(build, hero.second, hero.accent),
    skirt: furTrim(-build.hp * 1.24, build.hp * 1.24, 8, hero.main, 7, build.leg[0] * 0.8),
    ...bareArm(build, hero, hero.second),
    ...legs(
      build,
      hero.skin,
      boot(build, build.leg[1], hero.second) +
        furTrim(-build.leg[2] * 0.7, build.leg[2] * 0.7, build.leg[1] * 0.34, hero.main, 4, 14),
    ),
  }),
  // The four ribs are joined into one path, and the M that opens each keeps them apart. The
  // skirt's lower corners alternate between long and short drops, which gives the torn edge.
  demon: (build, hero) => ({
    torso:
      blob(body(build), hero.metal, { shades: shade(build) }) +
      line(
        [-0.74, -0.56, -0.38, -0.2]
          .map(
            (y) =>
              `M${-build.sh * 0.72},${build.T * y} Q-10,${build.T * y + 16} -6,${build.T * y + 10} Q0,${build.T * y + 16} ${build.sh * 0.66},${build.T * y}`,
          )
          .join(' '),
        '#e8dcc4',
        9,
      ) +
      line(`M-5,${-build.T * 0.86} V-10`, '#e8dcc4', 11) +
      gem(-5, -build.T * 0.66, 14, hero.accent) +
      belt(build, hero.second, hero.accent),
    skirt: blob(
      `M${-build.hp},-4 L${-build.hp * 1.8},${build.leg[0]} L${-build.hp * 1.1},${build.leg[0] * 0.6} L${-build.hp * 0.8},${build.leg[0] * 0.96} L${-build.hp * 0.2},${build.leg[0] * 0.6} L${build.hp * 0.3},${build.leg[0]} L${build.hp * 0.8},${build.leg[0] * 0.6} L${build.hp * 1.7},${build.leg[0]} L${build.hp},-4 Z`,
      hero.main,
      { shades: [`M${build.hp * 0.4},0 h160 v300 h-140 z`] },
    ),
    ...mailArm(build, hero, 'spike'),
    ...legs(
      build,
      light(hero.second, 0.3),
      boot(build, build.leg[1], hero.metal) +
        blob(lock(0, build.leg[1] * 0.5, -build.leg[2] * 1.1, build.leg[1] * 0.1, 24), '#e8dcc4', { rim: 4 }),
    ),
  }),
  // The helper returns a list of paths, so one blob call colours a whole row of leaves.
  leaves: (build, hero) => {
    const leaf = (n: number, y: number, l: number, k: number) =>
      Array.from({ length: n }, (_, i) => {
        // Spreads the index evenly from -1 to 1: five leaves give -1, -0.5, 0, 0.5 and 1. A single
        // leaf would divide zero by zero and put NaN into the path, so it is set in the middle
        // instead.
        const t = n > 1 ? (i / (n - 1)) * 2 - 1 : 0;
        // With n 5, y 0, l 80, k 1.6 and build.hp 60 the outermost leaf runs from x 54 to x 96 and
        // ends at 70, ten higher than the middle one.
        return lock(t * build.hp * 0.9, y, t * build.hp * k, y + l - Math.abs(t) * 10, (build.hp * 2.5) / n, 0, 1);
      });
    // The skirt's rows go from longest to shortest, so that each shorter row lies over the roots
    // of the one before.
    return {
      torso:
        blob(body(build), hero.skin, { shades: shade(build), shadeAlpha: 0.16 }) +
        blob(
          `M${-build.wa - 4},${-build.T * 0.1} L${-build.sh},${-build.T * 0.66} L${-build.sh * 0.4},${-build.T * 0.9} L${build.sh * 0.2},${-build.T * 0.76} L${build.sh},${-build.T * 0.86} L${build.wa + 4},${-build.T * 0.06} Z`,
          hero.main,
        ) +
        line(
          `M${-build.sh * 0.8},${-build.T * 0.6} Q0,${-build.T * 0.4} ${build.sh * 0.8},${-build.T * 0.7}`,
          hero.second,
          5,
        ) +
        belt(build, '#7a4a2c', hero.accent),
      skirt:
        blob(leaf(6, 4, build.leg[0] * 1.2, 1.9), dark(hero.main, 0.2)) +
        blob(leaf(5, 0, build.leg[0] * 0.8, 1.6), hero.main, { rim: 5 }) +
        blob(leaf(4, -2, build.leg[0] * 0.46, 1.2), hero.second, { rim: 5 }),
      ...bareArm(build, hero, hero.main),
      ...legs(build, hero.skin, shoe(build, build.leg[1], '#7a4a2c')),
    };
  },
};
