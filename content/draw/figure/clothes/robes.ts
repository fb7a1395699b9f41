/** Clothes of cloth. */
import { dark, light } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import { bareArm, boot, legs, shoe, sleeves, tightArm, tube } from '../limbs';
import { GOLD, gem } from '../materials';
import type { Wardrobe } from './clothes';
import { belt, body, cloud, collar, cone, hem, muscles, shade } from './cut';

/**
 * Cuts long clothes around one length L, a share of both leg parts together, which sets how far
 * the skirt falls and is used again for trims, folds and panels, so that changing the share moves
 * them all. As with the armour, later markup covers earlier, and the spreads of an arm helper and
 * of legs complete the outfit. Most trims repeat the scallop count and depth of the skirt they
 * border; altering one without the other pulls them apart.
 */
export const robes: Wardrobe = {
  robe: (build, hero) => {
    // Legs of 100 and 100 give 186; the scallops then dip 8 further, to 194.
    const L = (build.leg[0] + build.leg[1]) * 0.93;
    // The front panel is painted over the cone, and the gold trim after both, so that it runs
    // unbroken across the panel. The clouds come last and sit at 0.84 of the length, just above
    // the trim.
    return {
      torso:
        blob(body(build), hero.main, { shades: shade(build) }) +
        collar(build, hero.second) +
        belt(build, dark(hero.second, 0.3), '#5ecf9a'),
      skirt:
        blob(cone(build, L, 1.62), hero.main, {
          shades: [`M${build.hp * 0.4},0 L${build.hp * 3},0 V${L + 30} H${build.hp * 0.7} Z`],
        }) +
        blob(
          `M${-build.hp * 0.56},-4 H${build.hp * 0.3} L${build.hp * 0.56},${L + 2} Q${-build.hp * 0.2},${L + 18} ${-build.hp * 0.9},${L - 2} Z`,
          hero.second,
          { rim: 5 },
        ) +
        edge(hem(build, L, 1.6), 8) +
        cloud(-build.hp * 1.4, L * 0.84, 1, light(GOLD, 0.2)) +
        cloud(build.hp * 0.76, L * 0.84, 1, light(GOLD, 0.2)),
      ...sleeves(build, hero, 1),
      ...legs(build, light(hero.second, 0.4), shoe(build, build.leg[1], dark(hero.main, 0.4))),
    };
  },
  // Three skirts of falling length, 1, 0.74 and 0.46 of L, are stacked with the longest first, so
  // each shorter one leaves the border of the one below in view.
  gown: (build, hero) => {
    const L = (build.leg[0] + build.leg[1]) * 0.95;
    // The order of the members matters: upper stands after the spread of sleeves and so replaces
    // the upper arm that came with it. Placed before the spread, it would be overwritten. The
    // sleeves get a copy of hero with a lighter main, while the new upper arm reads the unchanged
    // one.
    return {
      torso:
        blob(body(build), hero.second, { shades: shade(build) }) +
        blob(
          `M${-build.hp},12 L${-build.wa - 3},${-build.T * 0.46} Q0,${-build.T * 0.62} ${build.wa + 3},${-build.T * 0.46} L${build.hp},12 Z`,
          hero.main,
        ) +
        `<path d="M${-build.sh * 0.5},${-build.T} Q-6,${-build.T * 0.62} ${build.sh * 0.4},${-build.T} Z" fill="${hero.skin}"/>` +
        edge(`M${-build.wa - 3},${-build.T * 0.46} Q0,${-build.T * 0.62} ${build.wa + 3},${-build.T * 0.46}`, 7) +
        belt(build, hero.accent, '#fff0a8'),
      skirt:
        blob(cone(build, L, 2.1, 5, 20), hero.second) +
        blob(cone(build, L * 0.74, 1.84, 4, 30), light(hero.main, 0.3), { rim: 5 }) +
        blob(cone(build, L * 0.46, 1.54, 3, 34), hero.main, { rim: 5 }) +
        edge(hem(build, L * 0.46, 1.5, 3, 34), 5),
      ...sleeves(build, { ...hero, main: light(hero.main, 0.25) }, 1.5),
      upper: blob(tube(build.arm[2] + 10, build.arm[2] + 8, build.arm[0]), hero.main),
      ...legs(build, hero.skin, shoe(build, build.leg[1], hero.accent)),
    };
  },
  // The square on the chest has to follow the body and come before its cloud. It spans from -0.6
  // to 0.5 of build.sh, so its middle lies slightly to the left of 0, and from -0.64 to -0.2 of
  // build.T.
  official: (build, hero) => {
    const L = (build.leg[0] + build.leg[1]) * 0.9;
    // The belt is drawn here and not by belt, since it stands out 16 beyond build.hp. Its studs
    // rise towards the ends to follow the curve: the one at -0.2 lies at 7.8, the one at 0.8 at
    // 4.2. On the skirt the row of waves is four fixed steps of 28, so it stays 112 long on any
    // build.
    return {
      torso:
        blob(body(build), hero.main, { shades: shade(build) }) +
        edge(
          `M${-build.sh * 0.46},${-build.T + 2} Q-4,${-build.T * 0.76} ${build.sh * 0.4},${-build.T + 2}`,
          12,
          hero.second,
        ) +
        `<rect x="${-build.sh * 0.6}" y="${-build.T * 0.64}" width="${build.sh * 1.1}" height="${build.T * 0.44}" fill="${hero.second}" stroke="${GOLD}" stroke-width="6"/>` +
        cloud(-build.sh * 0.34, -build.T * 0.38, 1.1, GOLD) +
        blob(
          `M${-build.hp - 16},-8 Q0,12 ${build.hp + 16},-8 L${build.hp + 16},10 Q0,30 ${-build.hp - 16},10 Z`,
          '#2a2430',
        ) +
        [-0.7, -0.2, 0.3, 0.8].map((x) => gem(x * build.hp, 9 - Math.abs(x) * 6, 7, GOLD)).join(''),
      skirt:
        blob(cone(build, L, 1.42, 2, 14), hero.main, {
          shades: [`M${build.hp * 0.4},0 H${build.hp * 3} V${L + 30} H${build.hp * 0.6} Z`],
        }) +
        line(`M${-build.hp * 1.36},${L * 0.9} q14,-26 28,0 q14,-26 28,0 q14,-26 28,0 q14,-26 28,0`, GOLD, 6) +
        edge(hem(build, L, 1.4, 2, 14), 10, hero.second),
      ...sleeves(build, hero, 1.2),
      ...legs(build, '#fff', shoe(build, build.leg[1], '#2a2430')),
    };
  },
  // The cloth covers the right shoulder and runs down to the left hip, leaving the left of the
  // chest bare. Skin and muscles must therefore be painted before it, and the beads after it so
  // that they lie on top of the cloth.
  monk: (build, hero) => {
    const L = (build.leg[0] + build.leg[1]) * 0.8;
    return {
      torso:
        blob(body(build), hero.skin, { shades: shade(build), shadeAlpha: 0.16, bottom: 0.12 }) +
        muscles(build, hero.skin) +
        blob(
          `M${build.sh * 0.2},${-build.T - 4} Q${build.sh},${-build.T} ${build.sh + 2},${-build.T + 26} L${build.hp + 4},14 H${-build.hp} L${-build.wa},${-build.T * 0.26} Z`,
          hero.main,
          { shades: [`M${build.sh * 0.6},${-build.T} h90 v200 h-100 z`] },
        ) +
        Array.from({ length: 9 }, (_, i) => {
          // Nine beads take t from 0 to 1 in steps of an eighth. The sine is 0 at both ends and 1
          // in the middle, which makes the string hang: with build.T at 160 the end beads lie at
          // -150 and the fifth at -70. Changing the count means changing the divisor to one less
          // than the new count.
          const t = i / 8,
            x = -build.sh * 0.7 + build.sh * 1.3 * t,
            y = -build.T + 10 + Math.sin(Math.PI * t) * build.T * 0.5;
          // Each bead is a blob of its own, so it keeps its own rim and overlaps the bead before
          // it.
          return blob(disc(x, y, 9), '#7a3a22', { rim: 4 });
        }).join('') +
        belt(build, hero.second, hero.accent),
      skirt:
        blob(cone(build, L, 1.5, 3, 12), hero.main) +
        edge(hem(build, L, 1.46, 3, 12), 8, hero.second) +
        line(
          `M${-build.hp * 0.5},10 L${-build.hp * 0.8},${L - 8} M${build.hp * 0.2},10 L${build.hp * 0.3},${L}`,
          dark(hero.main, 0.4),
          4,
          0.6,
        ),
      ...bareArm(build, hero, hero.accent),
      ...legs(build, hero.skin, shoe(build, build.leg[1], '#8a5a34')),
    };
  },
  rags: (build, hero) => {
    // Here w is half the width at the torn hem and n the number of tatters across it.
    const L = (build.leg[0] + build.leg[1]) * 0.96,
      w = build.hp * 1.7,
      n = 7;
    // The hem steps along 2 * w in n slots, with a tip in the middle of a slot and a notch at its
    // end. Odd tips reach 1.08 of L and even ones 0.98, so the tear looks uneven. With build.hp
    // 70, L 200 and n 7, a slot is 34 wide: the first tip lies at -102,196 and the notch after it
    // at -85,156. The last notch falls on w, from where the right side runs back up to the waist.
    return {
      torso:
        blob(body(build), hero.main, { shades: shade(build) }) +
        `<path d="M${-build.sh * 0.5},${-build.T} L-8,${-build.T * 0.4} L${build.sh * 0.4},${-build.T} Z" fill="${hero.skin}"/>` +
        edge(`M${build.sh * 0.4},${-build.T} L-8,${-build.T * 0.38} L${-build.sh * 0.5},${-build.T}`, 9, hero.second) +
        line(`M${-build.hp},2 Q0,16 ${build.hp},2 M0,10 L-8,60 M0,10 L12,52`, hero.accent, 9),
      skirt:
        blob(
          `M${-build.hp},-6 L${-w},${L * 0.8} ` +
            Array.from(
              { length: n },
              (_, i) =>
                `L${-w + (2 * w * (i + 0.5)) / n},${L * (i % 2 ? 1.08 : 0.98)} L${-w + (2 * w * (i + 1)) / n},${L * 0.78}`,
            ).join(' ') +
            ` L${build.hp},-6 Z`,
          hero.main,
          { bottom: 0.5 },
        ) +
        line(
          `M${-build.hp * 0.4},20 L${-build.hp * 0.9},${L * 0.7} M${build.hp * 0.3},20 L${build.hp * 0.6},${L * 0.7}`,
          dark(hero.main, 0.5),
          5,
          0.6,
        ),
      ...sleeves(build, hero, 1.5),
      ...legs(build, hero.skin, shoe(build, build.leg[1], dark(hero.skin, 0.2))),
    };
  },
  // The negative depth bows the scallops of the short skirt upward. The long front panel falls to
  // the full L over it, and is painted second so that its upper part stays in view.
  sash: (build, hero) => {
    const L = (build.leg[0] + build.leg[1]) * 0.86;
    // The trim follows the panel's notched lower edge slightly inside it, with corners at 0.64 and
    // 0.34 of build.hp against 0.66 and 0.36. These numbers are written out twice, so a new panel
    // shape needs a new trim.
    return {
      torso:
        blob(body(build), hero.main, { shades: shade(build) }) +
        blob(
          `M${-build.sh - 10},${-build.T + 34} Q0,${-build.T - 40} ${build.sh + 10},${-build.T + 34} Q${build.sh * 0.4},${-build.T * 0.7} -4,${-build.T * 0.52} Q${-build.sh * 0.5},${-build.T * 0.7} ${-build.sh - 10},${-build.T + 34} Z`,
          hero.second,
        ) +
        gem(-4, -build.T * 0.58, 12, hero.accent) +
        belt(build, hero.second, hero.accent),
      skirt:
        blob(cone(build, L * 0.56, 1.56, 3, -30), hero.main) +
        blob(
          `M${-build.hp * 0.5},0 H${build.hp * 0.26} L${build.hp * 0.36},${L} L${-build.hp * 0.1},${L * 0.9} L${-build.hp * 0.66},${L} Z`,
          hero.accent,
          { rim: 5 },
        ) +
        edge(`M${-build.hp * 0.64},${L - 6} L${-build.hp * 0.1},${L * 0.88} L${build.hp * 0.34},${L - 6}`, 7),
      ...tightArm(build, hero),
      ...legs(build, hero.second, boot(build, build.leg[1], hero.main, GOLD)),
    };
  },
  // The coat hangs open: two separate panels leave the body's second colour visible between them
  // on the chest, and the trousers below.
  coat: (build, hero) => {
    const L = (build.leg[0] + build.leg[1]) * 0.82;
    // The collar's locks start on the chest and end 34 above build.T, so they must follow the
    // panels they rise from. On the skirt the panels differ on purpose of shape, 1.9 of build.hp
    // to the left and 2.1 to the right, and their inner corners end higher than the outer ones.
    // The trim is one path with a second M, which lifts the pen across the opening; without it a
    // line would join the two panels.
    return {
      torso:
        blob(body(build), hero.second, { shades: shade(build) }) +
        blob(
          [
            `M${-build.hp - 4},14 L${-build.sh - 2},${-build.T + 26} Q${-build.sh * 0.6},${-build.T - 6} ${-build.sh * 0.3},${-build.T} L${-build.wa * 0.5},14 Z`,
            `M${build.hp + 4},14 L${build.sh + 2},${-build.T + 26} Q${build.sh * 0.6},${-build.T - 6} ${build.sh * 0.3},${-build.T} L${build.wa * 0.1},14 Z`,
          ],
          hero.main,
        ) +
        blob(
          [
            lock(-build.sh * 0.3, -build.T * 0.5, -build.sh * 0.9, -build.T - 34, 34, 6, 3),
            lock(build.sh * 0.3, -build.T * 0.5, build.sh * 0.9, -build.T - 34, 34, -6, 3),
          ],
          hero.accent,
          { rim: 5 },
        ) +
        belt(build, '#4a2c22', hero.accent),
      skirt:
        blob(
          [
            `M${-build.hp},-4 L${-build.hp * 1.9},${L} L${-build.hp * 0.7},${L * 0.86} L${-build.hp * 0.36},0 Z`,
            `M${build.hp},-4 L${build.hp * 2.1},${L} L${build.hp * 0.5},${L * 0.88} L${build.hp * 0.1},0 Z`,
          ],
          hero.main,
          { shades: [`M${build.hp * 0.8},0 h200 v400 h-140 z`] },
        ) +
        edge(
          `M${-build.hp * 1.86},${L - 6} L${-build.hp * 0.72},${L * 0.85} M${build.hp * 0.52},${L * 0.87} L${build.hp * 2.06},${L - 6}`,
          7,
          hero.accent,
        ),
      ...tightArm(build, hero),
      ...legs(build, dark(hero.second, 0.25), boot(build, build.leg[1], '#3a2a2e', hero.accent)),
    };
  },
};
