/** Small things that casters and healers hold. */
import { light } from '../../colour';
import { blob, disc, edge, line, lock, locks, place } from '../../shape';
import { GOLD, gem, WOOD } from '../materials';
import type { Weapons } from './weapon';

/**
 * Strings joined later lie in front, so handles, bindings and gems mostly follow the larger shapes
 * whose joins they cover.
 */
export const charms: Weapons = {
  fan: {
    kind: 'cast',
    len: 190,
    svg: (hero) => {
      // Sideways reach of the seven feathers, which all start at 0,-20. The `Math.abs` term lowers
      // the outer tips into an arc: 0 ends at -190, and 84 at x 96.6, y -143.8. The ribs use
      // smaller factors and so end inside their feathers.
      const F = [-84, -57, -28, 0, 28, 57, 84];
      return (
        blob(
          F.map((x) => lock(0, -20, x * 1.15, -190 + Math.abs(x) * 0.55, 46, 0, 9)),
          '#f6f3ec',
          { bottom: 0.12 },
        ) +
        F.map((x) => line(`M0,-24 L${x * 1.05},${-176 + Math.abs(x) * 0.55}`, '#b8b0a4', 2.6)).join('') +
        blob('M-22,-44 Q0,-70 22,-44 L8,-8 h-16 z', hero.accent, { rim: 4 }) +
        blob('M-7,-12 h14 v60 h-14 z', '#7a2c22', { rim: 4 })
      );
    },
  },
  leaffan: {
    kind: 'cast',
    len: 300,
    // The handle starts at -30, above the leaf's foot at -24, so there is no gap between them, and
    // the gem hides the join.
    svg: (hero) =>
      blob('M0,-24 C-110,-60 -120,-220 -10,-320 C110,-230 120,-70 0,-24 Z', '#4fae5a', {
        lights: ['M-70,-110 C-70,-190 -40,-250 -10,-290 L0,-250 C-30,-210 -40,-160 -40,-90 Z'],
      }) +
      line(
        'M0,-24 V-300 M0,-80 L-64,-130 M0,-80 L64,-130 M0,-140 L-70,-190 M0,-140 L70,-190 M0,-200 L-44,-246 M0,-200 L44,-246',
        '#2a6a34',
        5,
      ) +
      blob('M-8,-30 h16 v90 h-16 z', GOLD) +
      gem(0, -26, 12, hero.accent),
  },
  roundfan: {
    kind: 'cast',
    len: 210,
    // The rim retraces the ellipse of the disc, 74 by 78 around 0,-140, so change both together.
    // The petals stand 72 degrees apart; 0.01745 turns degrees into radians. Their centres are
    // about 19 apart and their radius is 13, so they overlap into one blossom, and the gem covers
    // its middle.
    svg: (hero) =>
      blob(disc(0, -140, 74, 78), '#fff4ec', { bottom: 0.1 }) +
      edge('M-74,-140 a74,78 0 1 1 148,0 a74,78 0 1 1 -148,0', 8, hero.accent) +
      place(
        -14,
        -150,
        blob(
          [0, 72, 144, 216, 288].map((r) => disc(16 * Math.sin(r * 0.01745), -16 * Math.cos(r * 0.01745), 13)),
          '#f08aa8',
          { rim: 3.5 },
        ) + gem(0, 0, 6, GOLD),
      ) +
      line('M10,-130 q30,20 34,44', '#5fae5a', 5) +
      blob('M-6,-64 h12 v120 h-12 z', WOOD, { rim: 4 }),
  },
  orb: {
    kind: 'cast',
    len: 100,
    // The two clear circles make a glow without an outline. Near the ball they overlap, which
    // gives about 0.44 opacity there against 0.2 at the outer edge. The pale arc comes last so
    // that it passes in front of the ball.
    svg: (hero) =>
      `<circle cx="0" cy="-66" r="78" fill="${hero.accent}" opacity=".2"/><circle cx="0" cy="-66" r="58" fill="${hero.accent}" opacity=".3"/>` +
      blob(disc(0, -66, 42), hero.accent, { lights: ['M-32,-76 q12,-26 38,-22 q-20,10 -26,30 z'], lightAlpha: 0.9 }) +
      line('M-58,-36 q58,48 124,-18', light(hero.accent, 0.6), 6, 0.8),
  },
  brush: {
    kind: 'cast',
    len: 320,
    // The ink shape reaches y -350, a little past the tip of the bristles at -346, so that no pale
    // point is left. The handle runs on to 160 below the grip, where the gem closes it.
    svg: (hero) =>
      blob('M-9,-210 h18 v370 h-18 z', '#8a2a2a') +
      edge('M-12,-206 h24 M-12,140 h24', 8) +
      blob('M-18,-212 C-40,-260 -20,-300 -6,-346 C26,-300 38,-256 18,-212 Z', '#f4efe4', {
        inside: '<path d="M-30,-270 L-6,-350 L32,-266 Q0,-284 -30,-270 Z" fill="#1f1a22"/>',
      }) +
      gem(0, 160, 10, hero.accent),
  },
  whisk: {
    kind: 'cast',
    len: 220,
    // The hairs all fall to negative x from roots close together near -94. The handle is painted
    // over those roots and the gold band over the handle's top.
    svg: (hero) =>
      blob(
        locks([
          [-8, -90, -120, -40, 26, 60],
          [-4, -94, -96, 0, 26, 70],
          [0, -98, -60, 30, 24, 70],
          [-8, -92, -136, -90, 24, 40],
        ]),
        '#f8f6f0',
        { bottom: 0.14 },
      ) +
      blob('M-8,-104 h16 v150 h-16 z', WOOD) +
      edge('M-11,-100 h22', 9) +
      gem(0, 50, 8, hero.accent),
  },
  flute: {
    kind: 'cast',
    len: 170,
    // The holes are 30 apart except around the grip, where the step from -30 to 20 leaves room for
    // the hand.
    svg: (hero) =>
      blob('M-9,-170 h18 v270 h-18 z', '#5fae7a', { lights: ['M-7,-168 h5 v266 h-5 z'] }) +
      [-120, -90, -60, -30, 20].map((y) => `<circle cx="0" cy="${y}" r="4.5" fill="#1f3a28"/>`).join('') +
      edge('M-10,-150 h20 M-10,80 h20', 6) +
      line('M0,100 q-14,24 0,56', hero.accent, 7),
  },
  lute: {
    kind: 'cast',
    len: 250,
    // Body and neck are one outline, so no seam shows between them. The strings end at 60, just
    // above the bridge at 66, and the gem lies over them.
    svg: (hero) =>
      blob('M-10,-90 C-70,-60 -84,40 -40,84 Q0,106 40,84 C84,40 70,-60 10,-90 L8,-230 H-8 Z', '#b5702f', {
        lights: ['M-44,-20 q-12,60 20,90 l8,-8 q-26,-36 -14,-84 z'],
      }) +
      blob(lock(0, -224, -30, -266, 26, 4), '#5a2a1a') +
      line('M-5,-220 V60 M5,-220 V60', '#fff0d0', 2.5) +
      gem(0, 20, 14, hero.accent) +
      edge('M-26,66 h52', 7),
  },
  bell: {
    kind: 'cast',
    len: 150,
    // The bell is drawn with its mouth down and then turned by 180, so it opens upward, in the
    // direction weapons point. The gem sits inside the turned group and moves with the mouth.
    svg: (hero) =>
      blob('M-7,-130 h14 v60 h-14 z', WOOD) +
      place(
        0,
        -80,
        blob('M-20,-60 Q0,-76 20,-60 C34,-20 40,10 62,40 Q0,62 -62,40 C-40,10 -34,-20 -20,-60 Z', GOLD, {
          lights: ['M-16,-54 C-26,-20 -30,10 -46,36 l14,4 C-18,10 -12,-20 -8,-58 Z'],
        }) + gem(0, 54, 12, hero.accent),
        1,
        180,
      ),
  },
  tablet: {
    kind: 'cast',
    len: 170,
    // The writing is a single path of one upright and three bars, so its strokes share one colour
    // and width.
    svg: (hero) =>
      blob('M-20,40 L-26,-150 Q0,-176 26,-150 L20,40 Z', '#f4ead0', { lights: ['M-20,-146 h12 v180 h-12 z'] }) +
      line('M0,-130 V10 M-12,-110 h24 M-12,-80 h24 M-12,-50 h24', hero.accent, 6),
  },
  censer: {
    kind: 'cast',
    len: 120,
    // The bowl and its two mirrored feet go into one `blob` call and share its metal. The smoke
    // rises to -160, beyond `len`, so that number does not bound the drawing.
    svg: (hero) =>
      blob(
        [
          'M-46,-60 Q0,-44 46,-60 Q52,10 0,18 Q-52,10 -46,-60 Z',
          'M-30,10 l-8,28 h16 l4,-22 Z M30,10 l8,28 h-16 l-4,-22 Z',
        ],
        hero.metal,
      ) +
      edge('M-48,-58 Q0,-42 48,-58', 9) +
      line('M-14,-70 q-20,-24 0,-46 q20,-20 0,-44 M16,-70 q-14,-20 4,-36 q14,-16 0,-34', '#f4f4ff', 8, 0.75) +
      gem(0, -22, 11, hero.accent),
  },
  seal: {
    kind: 'cast',
    len: 130,
    // The red strip continues the base from y 30 to 44. It is a bare path, so it brings its own
    // outline.
    svg: (hero) =>
      blob('M-48,-40 L-54,30 H54 L48,-40 Z', '#7fd0a8') +
      blob('M-30,-40 C-40,-90 -10,-110 8,-92 C40,-104 44,-60 28,-40 Z', GOLD) +
      `<path d="M-54,30 H54 L52,44 H-52 Z" fill="#d8322e" stroke="#3a1c1c" stroke-width="3"/>` +
      gem(2, -64, 9, hero.accent),
  },
};
