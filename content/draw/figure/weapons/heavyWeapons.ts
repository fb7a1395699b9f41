/** Axes, hammers and clubs. */
import { dark } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import { GOLD, gem, STEEL, WOOD } from '../materials';
import { pole, shining } from './gearParts';
import type { Weapons } from './weapon';

/**
 * Each drawing has the grip at the origin and y falling upward, so a head lies near minus `len`:
 * the hammer's crest is at -285 for a `len` of 280. The parts are joined text, and SVG paints
 * later ones over earlier ones. Keys must differ from those of the other sets, because `weapons`
 * spreads all sets into one object and the later entry replaces the earlier without notice.
 */
export const heavyWeapons: Weapons = {
  axe: {
    kind: 'swing',
    len: 300,
    // The gem comes last, at x 0, as it sits on the joint between the blade, whose inner side is
    // at -8, and the spike behind it, which starts at 6.
    svg: (hero) =>
      pole(-270, 130, WOOD) +
      blob(
        'M-8,-270 C-50,-300 -96,-290 -112,-262 C-84,-236 -84,-196 -108,-160 C-70,-150 -34,-170 -8,-196 Z',
        STEEL,
        shining('M-108,-262 C-84,-236 -84,-196 -104,-162 L-92,-162 C-72,-196 -72,-236 -94,-268 Z'),
      ) +
      blob(lock(6, -250, 62, -214, 30, 6), STEEL) +
      gem(0, -232, 10, hero.accent),
  },
  doubleaxe: {
    kind: 'swing',
    len: 310,
    // `k` flips only the x values, so the outer corner at 108 becomes -108 and both halves, with
    // their shine, are exact mirrors. The `join('')` matters: adding the array itself to a string
    // would put a comma between the halves.
    svg: (hero) =>
      pole(-290, 140, WOOD, 13) +
      [-1, 1]
        .map((k) =>
          blob(
            `M${k * 6},-282 C${k * 50},-316 ${k * 96},-300 ${k * 108},-274 C${k * 84},-240 ${k * 84},-206 ${k * 108},-172 C${k * 80},-150 ${k * 40},-170 ${k * 6},-196 Z`,
            STEEL,
            shining(
              `M${k * 106},-274 C${k * 84},-240 ${k * 84},-206 ${k * 106},-172 L${k * 94},-170 C${k * 70},-206 ${k * 70},-240 ${k * 92},-282 Z`,
            ),
          ),
        )
        .join('') +
      gem(0, -238, 14, hero.accent),
  },
  hammer: {
    kind: 'swing',
    len: 280,
    // The two bands repeat the bow of the head's top and bottom and stop about one unit inside its
    // slanting sides: at y -256 the side is at 63 and the band ends at 62. Reshape the head and
    // they must follow.
    svg: (hero) =>
      pole(-190, 130) +
      blob('M-62,-274 Q0,-296 62,-274 L68,-170 Q0,-150 -68,-170 Z', hero.metal, {
        lights: ['M-58,-270 h20 v100 h-20 z'],
        lightAlpha: 0.6,
      }) +
      edge('M-62,-256 Q0,-276 62,-256 M-66,-188 Q0,-168 66,-188', 7) +
      gem(0, -222, 17, hero.accent),
  },
  maces: {
    kind: 'swing',
    len: 250,
    // The step of 0.785 is about an eighth of a full turn, so eight spikes close the circle. They
    // start at 42, inside the disc of 52, which leaves no gap at their roots, and end at 74. For
    // `i` = 2 the spike runs straight down from (0,-138) to (0,-106).
    svg: (hero) =>
      pole(-120, 50, WOOD) +
      blob(
        [
          disc(0, -180, 52),
          ...Array.from({ length: 8 }, (_, i) =>
            lock(
              42 * Math.cos(i * 0.785),
              -180 + 42 * Math.sin(i * 0.785),
              74 * Math.cos(i * 0.785),
              -180 + 74 * Math.sin(i * 0.785),
              22,
            ),
          ),
        ],
        GOLD,
        shining('M-40,-210 q20,-26 50,-16 q-30,6 -36,30 z'),
      ) +
      gem(0, -180, 14, hero.accent),
  },
  club: {
    kind: 'swing',
    len: 280,
    // Each pair is the middle of a thorn, not its tip: [-28,-230] gives corners (-37,-225),
    // (-30,-245) and (-19,-226).
    svg: () =>
      blob(
        'M-10,50 L-14,-60 C-46,-140 -56,-250 -16,-280 Q24,-296 44,-262 C60,-200 28,-110 12,-60 L10,50 Z',
        '#9a6a3a',
      ) +
      (
        [
          [-28, -230],
          [26, -240],
          [-2, -256],
          [-24, -180],
          [24, -190],
          [0, -210],
          [2, -150],
        ] as const
      )
        .map(
          ([x, y]) =>
            `<path d="M${x - 9},${y + 5} L${x - 2},${y - 15} L${x + 9},${y + 4} Z" fill="#efe6d2" stroke="#3a1c1c" stroke-width="3"/>`,
        )
        .join(''),
  },
  bone: {
    kind: 'swing',
    len: 270,
    svg: () =>
      blob(
        [
          'M-10,40 L-10,-210',
          disc(-18, 44, 18),
          disc(16, 46, 18),
          disc(-22, -236, 28),
          disc(20, -240, 28),
          'M-13,40 L-12,-220 H12 L13,40 Z',
        ],
        '#efe6d2',
      ),
  },
  goldstaff: {
    kind: 'swing',
    len: 300,
    // The gold ends are 26 wide on a shaft of 20 and reach past it, from -300 against -290 and to
    // 172 against 160, so they must be painted after it.
    svg: () =>
      blob('M-10,-290 h20 v450 h-20 z', '#c0322a', { rim: 5 }) +
      blob(['M-13,-300 h26 v62 h-26 z', 'M-13,110 h26 v62 h-26 z'], GOLD, { lights: ['M-10,-296 h7 v470 h-7 z'] }),
  },
  whip: {
    kind: 'swing',
    len: 300,
    // The same curve is drawn twice, dark at 15 and then in the accent at 9, which leaves a dark
    // border of 3 on either side. Both path texts must stay identical.
    svg: (hero) =>
      blob('M-8,-20 h16 v60 h-16 z', WOOD) +
      line(
        'M0,-20 C-20,-140 90,-180 40,-270 C0,-340 -90,-280 -70,-220 C-60,-190 -20,-200 -30,-230',
        dark(hero.accent, 0.6),
        15,
      ) +
      line('M0,-20 C-20,-140 90,-180 40,-270 C0,-340 -90,-280 -70,-220 C-60,-190 -20,-200 -30,-230', hero.accent, 9) +
      gem(0, 44, 9, GOLD),
  },
};
