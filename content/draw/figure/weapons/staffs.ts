/** Staffs of casters. */
import { dark } from '../../colour';
import { blob, disc, edge, line, lock, place } from '../../shape';
import { GOLD, gem, WOOD } from '../materials';
import { pole } from './gearParts';
import type { Weapons } from './weapon';

/**
 * Every entry is of the kind `cast`, which selects the stance and clips. The grip is again the
 * origin, with the head near minus `len`.
 */
export const staffs: Weapons = {
  staff: {
    kind: 'cast',
    len: 340,
    // The gold head is an open hook that curls around (0,-326), where the gem sits; its foot
    // reaches down to about -286 to overlap the top of the pole.
    svg: (hero) =>
      pole(-290, 170, '#8a5a2c') +
      blob(
        'M-36,-318 C-42,-364 -8,-384 14,-370 C50,-352 40,-296 6,-288 C32,-312 20,-352 -4,-346 C-26,-340 -18,-304 2,-286 C-20,-288 -34,-304 -36,-318 Z',
        GOLD,
      ) +
      gem(0, -326, 18, hero.accent),
  },
  ringstaff: {
    kind: 'cast',
    len: 350,
    // The ring is stroked twice along one path, dark at 20 and gold at 12, which leaves 4 of dark
    // on both sides. The crystal comes afterwards because its points, at -380 and -292, reach onto
    // the ring.
    svg: (hero) =>
      pole(-280, 170, '#8a5a2c') +
      line('M-48,-334 a48,48 0 1 0 96,0 a48,48 0 1 0 -96,0', dark(GOLD, 0.7), 20) +
      line('M-48,-334 a48,48 0 1 0 96,0 a48,48 0 1 0 -96,0', GOLD, 12) +
      blob('M0,-380 L14,-336 L0,-292 L-14,-336 Z', hero.accent, { rim: 4 }) +
      [-1, 1].map((k) => line(`M${k * 42},-312 a12,14 0 1 0 ${k * 14},18`, GOLD, 6)).join(''),
  },
  gourdstaff: {
    kind: 'cast',
    len: 320,
    // The crooked wood is drawn as a shape of its own and takes the place of `pole`. Gourd and
    // cord are drawn around their own origin and then placed as one, so they shift and tilt
    // together.
    svg: (hero) =>
      blob(
        'M-8,170 C-16,60 6,-60 -10,-180 C-16,-250 -60,-280 -40,-320 C-20,-350 20,-330 8,-300 C-8,-290 14,-240 12,-180 C20,-60 4,60 10,170 Z',
        '#8a5a2c',
      ) +
      place(
        34,
        -230,
        blob([disc(0, 20, 32, 36), disc(0, -26, 20)], '#e0a040') + edge('M-16,-8 h32', 7, hero.accent),
        1,
        -8,
      ) +
      blob(lock(-30, -320, -80, -350, 26, 8), '#5fae5a', { rim: 4 }),
  },
  moonstaff: {
    kind: 'cast',
    len: 350,
    // Both arcs join the horns at (-56,-372) and (56,-372) and bend downward. As half that
    // distance is 56, SVG enlarges the inner radius of 50 to 56, which puts the inner curve's
    // lowest point at -316 and the outer one's at about -283. The gem at -346 rests in the hollow
    // between.
    svg: (hero) =>
      pole(-280, 170, '#4a4a7a') +
      blob('M-56,-372 A62,62 0 1 0 56,-372 A50,50 0 1 1 -56,-372 Z', '#ffe9a0') +
      gem(0, -346, 15, hero.accent),
  },
  skullstaff: {
    kind: 'cast',
    len: 330,
    // The horns come before the skull, which hides their roots at x -30 and 30. The eye sockets
    // are fixed in colour, and only the pupils take the accent.
    svg: (hero) =>
      pole(-270, 170, '#3a2a3a') +
      blob([lock(-30, -330, -86, -384, 24, -14), lock(30, -330, 86, -384, 24, 14)], '#5a3a4a') +
      blob(
        'M-40,-326 C-44,-372 44,-372 40,-326 Q38,-302 22,-298 L20,-270 H-20 L-22,-298 Q-38,-302 -40,-326 Z',
        '#efe6d2',
      ) +
      `<circle cx="-16" cy="-322" r="11" fill="#2a1620"/><circle cx="16" cy="-322" r="11" fill="#2a1620"/><circle cx="-16" cy="-322" r="5" fill="${hero.accent}"/><circle cx="16" cy="-322" r="5" fill="${hero.accent}"/>`,
  },
  umbrella: {
    kind: 'cast',
    len: 300,
    // The ribs run from the top to the points of the hem at x -76, 0 and 76, all at y -168. Moving
    // a point of the hem means moving its rib. The knob is last, over the place where the ribs
    // meet.
    svg: (hero) =>
      blob('M-5,-260 h10 v330 h-10 z', WOOD) +
      blob(
        'M-150,-170 Q-110,-270 0,-300 Q110,-270 150,-170 Q112,-190 76,-168 Q38,-192 0,-168 Q-38,-192 -76,-168 Q-112,-190 -150,-170 Z',
        hero.accent,
        { lights: ['M-130,-190 Q-90,-266 0,-292 l0,14 Q-80,-250 -112,-184 Z'] },
      ) +
      line('M0,-296 V-168 M0,-296 Q-60,-250 -76,-168 M0,-296 Q60,-250 76,-168', dark(hero.accent, 0.4), 4) +
      gem(0, -304, 9, GOLD),
  },
  lantern: {
    kind: 'cast',
    len: 210,
    // The lantern hangs beside the pole, so its parts are centred on x -64, below the hook's end
    // at (-64,-214). The pale halo must come before the body, or it would tint it.
    svg: (hero) =>
      pole(-230, 110, '#3a2a2a') +
      line('M0,-226 Q-40,-250 -64,-214', GOLD, 7) +
      `<circle cx="-64" cy="-150" r="82" fill="#ffd65a" opacity=".22"/>` +
      blob(disc(-64, -150, 46, 54), hero.accent, { top: 0.5 }) +
      edge('M-90,-198 h52 M-90,-102 h52', 8) +
      line('M-64,-98 v40 M-76,-98 v30 M-52,-98 v30', '#d8382e', 5) +
      line('M-80,-196 Q-98,-150 -80,-104 M-48,-196 Q-30,-150 -48,-104', dark(hero.accent, 0.3), 3),
  },
  banner: {
    kind: 'cast',
    len: 370,
    // The strokes of the sign are even about x -68: -96 to -40 and -102 to -34 both have their
    // middle there. A new stroke has to keep to that to read the same when mirrored.
    svg: (hero) =>
      pole(-360, 170, WOOD) +
      blob(
        'M-6,-350 H-130 Q-116,-300 -136,-250 Q-112,-200 -128,-150 L-96,-176 L-66,-146 L-36,-176 L-6,-150 Z',
        hero.accent,
        { lights: ['M-40,-346 h30 v180 h-30 z'] },
      ) +
      // A sign that reads alike from both sides: half of all fighters are mirrored.
      line('M-96,-308 H-40 M-96,-266 H-40 M-102,-222 H-34 M-68,-308 V-222', '#ffe9a8', 10),
  },
};
