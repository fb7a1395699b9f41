/** What stands behind the head: feathers, halos and the discs of sun and moon. */
import { light } from '../../colour';
import { blob, disc, line, lock } from '../../shape';
import type { Drawings } from '../look';
import { beside, bothSides } from './hatParts';

/**
 * Large shapes centred near the head, kept in a table of their own because they stand behind it,
 * apart from the hats worn on top. Each entry gives one string of SVG, painted from back to front.
 * Circles that need no shading are written out directly, the rest goes through blob.
 */
export const behindHead: Drawings = {
  // The sides differ on purpose in the numbers: the left feather ends at x 42 and the right one at
  // 492. The pale bars are therefore written out for each side and must follow any change to the
  // locks.
  pheasant: () =>
    bothSides(
      (k) =>
        blob(lock(beside(k, 60), 86, beside(k, k < 0 ? 200 : 250), -150, 20, k * 110, 1), '#b8642c', { rim: 4.5 }) +
        line(
          k < 0
            ? 'M130,-30 l16,10 M100,-70 l16,14 M76,-110 l14,16'
            : 'M396,-26 l-14,12 M430,-66 l-14,14 M458,-106 l-14,14',
          '#ffe9b8',
          5,
        ),
    ),
  plume: () => blob([lock(262, 60, 420, 40, 30, -70), lock(262, 60, 430, 110, 28, -80)], '#d8382e', { rim: 5 }),
  // Two circles of the same radius make the ring: a pale stroke of 13 with a thin darker one of 4
  // along its middle.
  halo: (hero) =>
    `<g opacity=".95"><circle cx="244" cy="170" r="152" fill="${light(hero.accent, 0.7)}" fill-opacity=".22" stroke="#fff2b8" stroke-width="13"/><circle cx="244" cy="170" r="152" fill="none" stroke="#f0b840" stroke-width="4"/></g>`,
  // Sixteen rays, 22.5 degrees apart, alternate between a reach of 212 and 178. They start 130
  // from the centre, inside the disc of 142, so no gap opens at their roots. Ray 0 runs from
  // 374,165 to 456,165.
  sun: () =>
    `${blob(
      [
        ...Array.from({ length: 16 }, (_, i) => {
          const a = (i * Math.PI) / 8,
            L = i % 2 ? 178 : 212;
          return lock(
            244 + 130 * Math.cos(a),
            165 + 130 * Math.sin(a),
            244 + L * Math.cos(a),
            165 + L * Math.sin(a),
            34,
            0,
          );
        }),
        disc(244, 165, 142),
      ],
      '#f2b431',
      { top: 0.5 },
    )}<circle cx="244" cy="165" r="118" fill="#ffe9a0" stroke="#c0761c" stroke-width="4"/>`,
  // Camp 6 changes both the disc and its spots to purple; the two tests have to stay in step.
  moon: (hero) =>
    blob(disc(262, 130, 208), hero.camp === 6 ? '#3a2050' : '#fff0b8', { top: 0.6, bottom: 0.12 }) +
    (
      [
        [150, 30, 26],
        [380, 60, 34],
        [400, 190, 22],
        [130, 240, 20],
      ] as const
    )
      .map(
        ([x, y, r]) =>
          `<circle cx="${x}" cy="${y}" r="${r}" fill="${hero.camp === 6 ? '#7a3ab0' : '#e8cf84'}" opacity=".6"/>`,
      )
      .join(''),
};
