/** Small companions that hover beside the head. */
import { dark, light } from '../../colour';
import { blob, disc, line, lock, place } from '../../shape';
import type { Drawings } from '../look';
import { gem } from '../materials';

/**
 * Drawn around 0,0 and moved into position by `place`. The glint sits 2 units up and to the left.
 */
const tinyEye = (eye = 0) =>
  `<circle cx="${eye}" cy="0" r="6" fill="#1c1018"/><circle cx="${eye - 2}" cy="-2" r="2.2" fill="#fff"/>`;

/**
 * Each pet is drawn around its own 0,0 and not in head space, so negative coordinates are normal
 * here.
 */
export const pets: Drawings = {
  // The beak points left, as the muzzles of the beasts do. The eye comes last, or the body would
  // cover it.
  bird: (hero) =>
    blob([lock(20, 0, 84, -20, 44, 6), lock(6, -10, 40, -76, 44, 10), disc(0, 0, 34, 30)], hero.accent) +
    blob('M-30,-4 L-58,6 L-28,14 Z', '#f0b030', { rim: 4 }) +
    place(-14, -6, tinyEye()),
  // The colours are fixed and the hero has no influence. The head at -72,-54 sits on the end of
  // the neck at -70,-50: move both together.
  crane: () =>
    blob(
      [
        lock(10, 10, 100, 10, 44, -10),
        lock(10, 0, 60, -96, 50, 14),
        lock(-10, 10, -70, -50, 22, -14),
        disc(6, 10, 40, 26),
      ],
      '#fafaf6',
    ) +
    blob(disc(-72, -54, 15), '#fafaf6') +
    blob('M-84,-58 L-124,-44 L-82,-46 Z', '#f0b030', { rim: 4 }) +
    '<circle cx="-72" cy="-66" r="7" fill="#d8322e"/>' +
    place(-76, -54, tinyEye(), 0.7),
  // The faint halo comes first. The flame's tip at y -76 rises out of its radius of 54.
  wisp: (hero) =>
    `<circle cx="0" cy="0" r="54" fill="${hero.accent}" opacity=".25"/>` +
    blob([lock(0, 20, 10, -76, 60, 16), disc(0, 14, 32)], hero.accent, { top: 0.6 }) +
    '<circle cx="-12" cy="12" r="6" fill="#1c1018"/><circle cx="12" cy="12" r="6" fill="#1c1018"/>',
  // The same path twice: 34 wide and dark, then 25 wide in the accent, which leaves a rim of 4.5
  // on each side. Both copies must stay equal, or the rim slips.
  dragon: (hero) =>
    line('M60,50 C100,10 40,-10 20,20 C0,50 -40,30 -30,-10', dark(hero.accent, 0.6), 34) +
    line('M60,50 C100,10 40,-10 20,20 C0,50 -40,30 -30,-10', hero.accent, 25) +
    blob(
      [
        disc(-40, -24, 30, 24),
        lock(-26, -42, 4, -84, 14, 6),
        lock(-40, -44, -40, -88, 14, -6),
        lock(-56, -16, -86, -8, 24),
      ],
      hero.accent,
    ) +
    place(-46, -28, tinyEye()),
  // The head is turned to the viewer, so it has two eyes, 10 to each side of its middle at x -20.
  fox: (hero) =>
    blob(
      [
        lock(30, 20, 96, -40, 50, -20),
        disc(24, 20, 40, 28),
        disc(-20, -4, 34, 28),
        lock(-30, -20, -50, -66, 26),
        lock(-4, -22, 8, -70, 26),
        lock(-40, 4, -70, 14, 24),
      ],
      hero.accent,
    ) +
    place(-30, -6, tinyEye()) +
    place(-10, -6, tinyEye()),
  // The second wing is the first with the sign of every x turned, so a change to one has to be
  // repeated in the other.
  bat: (hero) =>
    `${blob(
      [
        disc(0, 0, 28),
        'M16,-10 C50,-60 90,-40 116,-10 Q90,-14 84,10 Q60,-6 50,20 Q36,0 16,12 Z',
        'M-16,-10 C-50,-60 -90,-40 -116,-10 Q-90,-14 -84,10 Q-60,-6 -50,20 Q-36,0 -16,12 Z',
        lock(-12, -20, -20, -50, 18),
        lock(12, -20, 20, -50, 18),
      ],
      dark(hero.accent, 0.4),
    )}<circle cx="-9" cy="-2" r="5" fill="#ffe05a"/><circle cx="9" cy="-2" r="5" fill="#ffe05a"/>`,
  rabbit: () =>
    blob(
      [disc(0, 0, 36, 32), disc(30, 24, 34, 26), lock(-8, -24, -28, -92, 26, 6, 3), lock(12, -24, 20, -96, 26, -4, 3)],
      '#fff',
    ) +
    place(-14, -4, tinyEye()) +
    '<circle cx="-30" cy="6" r="5" fill="#f08a9a"/>',
  // `r` gives the tilt and `i` the position: the swords stand at x -46, 0 and 46, the outer ones
  // 20 lower and tilted by 20.4 degrees each way. The middle one keeps a fixed pale blue.
  swords: (hero) =>
    [-34, 0, 34]
      .map((r, i) =>
        place(
          i * 46 - 46,
          Math.abs(i - 1) * 20,
          blob(
            ['M0,-104 L10,-76 L8,20 H-8 L-10,-76 Z', 'M-20,20 h40 v10 h-40 z', 'M-5,30 h10 v26 h-10 z'],
            i === 1 ? '#dff2ff' : light(hero.accent, 0.6),
            { rim: 4.5 },
          ),
          1,
          r * 0.6,
        ),
      )
      .join(''),
  // Here `i` runs from -1 to 1 and serves for position and tilt at once: x -54, 0 and 54, with
  // -14, 0 and 14 degrees. Its absolute value lowers both outer slips by 16.
  talisman: () =>
    [-1, 0, 1]
      .map((i) =>
        place(
          i * 54,
          Math.abs(i) * 16,
          blob('M-20,-44 h40 v88 h-40 z', '#ffe58a', { rim: 4.5 }) +
            line('M-8,-28 h16 M0,-34 V24 M-10,-8 q10,-12 20,0 q-10,16 -20,20', '#c8322e', 4.5),
          1,
          i * 14,
        ),
      )
      .join(''),
  // Legs and thread are one stroke, drawn before the body, which hides where they begin. The
  // thread runs up to y -150.
  spider: (hero) =>
    line(
      'M-10,0 L-50,-40 L-74,0 M-10,6 L-56,-6 L-70,40 M10,0 L50,-40 L74,0 M10,6 L56,-6 L70,40 M0,-30 V-150',
      dark(hero.accent, 0.6),
      8,
    ) +
    blob([disc(0, 0, 36), disc(0, 34, 22)], dark(hero.accent, 0.2)) +
    line('M-12,-14 l24,24 M12,-14 l-24,24', '#ffe05a', 5),
  // The eyes sit on the two small discs, so they have to move with them. Only the gem shows the
  // hero's accent.
  toad: (hero) =>
    blob([disc(0, 10, 50, 36), disc(-28, -22, 16), disc(20, -24, 16)], '#e0b030') +
    place(-30, -22, tinyEye()) +
    place(18, -24, tinyEye()) +
    line('M-40,10 Q0,30 40,8', '#3a1c1c', 4) +
    gem(-4, 40, 12, hero.accent),
};
