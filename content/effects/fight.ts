/** What moves on the fight's own pages. */

import { menuIcons, sword } from '../art/common/menuIcons';
import { button, buttonColours } from '../art/kit/buttons';
import { chest } from '../art/kit/chest';
import { gradient } from '../draw/paint';
import { path, place, roundRect } from '../draw/shape';
import { label } from '../draw/text';
import type { Clip, Key, Shade } from '../skeleton/clip';
import { between } from '../skeleton/loops';
import { puppetOf, type Thing } from '../skeleton/puppet';
import { Scene } from '../skeleton/scene';
import type { Puppet } from '../skeleton/skeleton';
import { elementsOf } from '../skeleton/takeApart';
import { halo } from './halo';
import { pulse, twinkle } from './lights';
import { burst, star } from './shapes';

/** A stroke of red lacquer, as wide as the screen. */
const stroke = () => {
  // The third value of a stop is its opacity. The gradient runs from left to right, so the lacquer
  // fades out over the outer 16% at both ends, like a brush running dry.
  const face = gradient(
    [
      [0, '#7a1410', 0],
      [0.16, '#a8201a', 0.95],
      [0.84, '#a8201a', 0.95],
      [1, '#7a1410', 0],
    ],
    0,
    0,
    1,
    0,
  );
  return (
    path('M-330,-44 Q-160,-66 0,-58 T330,-50 L300,46 Q140,62 0,56 T-320,50 Z', { fill: face }) +
    path('M-280,-46 Q-120,-62 40,-54 T290,-48 M-280,50 Q-120,58 40,54 T280,48', {
      stroke: '#ffd66a',
      width: 4,
      alpha: 0.8,
    })
  );
};

/** Two swords cross, and the word stands. */
export function fightStart(): Puppet {
  // The parts hold their pose until 1.2 and fade from 1.25. The second word settles at 0.56 + 0.22
  // = 0.78, which leaves it time to be read.
  const LENGTH = 1.5;
  // The first two elements of the icon become the swords, so their order in that drawing decides
  // which is left and which is right; further elements are dropped, and a lacking one becomes an
  // empty drawing. The shift puts the icon's point 50,54.4 on 0,0, since 90 / 1.8 = 50 and 98 /
  // 1.8 = 54.4.
  const [left = '', right = ''] = elementsOf(menuIcons.campaign()).map((sword) => place(-90, -98, sword, 1.8));
  // The two words stand 124 apart, at -62 and 62. A Chinese character is about as wide as its
  // size, 112, so some 12 remain between them before the outline.
  const word = (text: string) => label(text, 0, 38, 'banner', { size: 112, width: 16 });
  // `side` is -1 or 1 and mirrors the whole flight. The swords meet at 0.3, when the flash begins,
  // and spring 14 apart by 0.36.
  const fly = (side: number): Key[] => [
    { at: 0, x: side * 420, y: 80, turn: -side * 200 },
    { at: 0.3, ease: 'hit' },
    { at: 0.36, ease: 'out', x: side * 14 },
    { at: 1.2 },
    { at: LENGTH, ease: 'in', x: side * 60, y: 30 },
  ];
  // The word drops from 2.6 times its size, is pressed a little too small, then settles. `from`
  // has to match the time given to the shade of the same word, or it would land unseen or show too
  // early.
  const stamp = (from: number): Key[] => [
    { at: from, scaleX: 2.6, scaleY: 2.6 },
    { at: from + 0.14, ease: 'in', scaleX: 0.94, scaleY: 0.94 },
    { at: from + 0.22, ease: 'out' },
    { at: 1.2 },
    { at: LENGTH, ease: 'in', scaleX: 1.25, scaleY: 1.25 },
  ];
  // The second key at alpha 0 holds the part dark until its time; without it the part would creep
  // into view from the start of the clip.
  const from = (time: number): Shade[] => [
    { at: 0, alpha: 0 },
    { at: time, alpha: 0 },
    { at: time + 0.08, alpha: 1 },
    { at: 1.25, alpha: 1 },
    { at: LENGTH, alpha: 0 },
  ];
  return puppetOf(
    {
      stroke: { svg: stroke() },
      left: { svg: left },
      right: { svg: right },
      flash: { svg: burst(220, '#ffd66a'), detail: 0.35 },
      first: { svg: word('开'), x: -62 },
      second: { svg: word('战'), x: 62 },
    },
    {
      start: {
        length: LENGTH,
        bones: {
          stroke: [
            { at: 0, scaleX: 0.1, scaleY: 0.6 },
            { at: 0.24, ease: 'out' },
            { at: 1.2 },
            { at: LENGTH, ease: 'in', scaleY: 0.2 },
          ],
          left: fly(-1),
          right: fly(1),
          flash: [
            { at: 0.3, scaleX: 0.3, scaleY: 0.3 },
            { at: 0.62, ease: 'out', scaleX: 1.5, scaleY: 1.5, turn: 30 },
          ],
          first: stamp(0.42),
          second: stamp(0.56),
        },
        shades: {
          stroke: from(0),
          left: from(0),
          right: from(0),
          flash: [
            { at: 0, alpha: 0 },
            { at: 0.3, alpha: 0 },
            { at: 0.34, alpha: 1 },
            { at: 0.7, alpha: 0 },
          ],
          first: from(0.42),
          second: from(0.56),
        },
      },
    },
  );
}

/** The great button that begins a fight; its middle is 0,0. */
export function fightButton(): Puppet {
  const [WIDTH, HEIGHT] = [240, 88];
  const scene = new Scene(3);
  const gleam = gradient(
    [
      [0, '#fff6c8', 0],
      [0.5, '#fff6c8', 0.75],
      [1, '#fff6c8', 0],
    ],
    0,
    0,
    1,
    0,
  );
  // The strip reaches 30 to each side of its bone, so at x 92 it ends at 122, just past the
  // button's edge at 120. Its alpha is 0 at both ends of the way, so the overhang does not show.
  scene.add(
    path('M-30,38 L-2,-38 H30 L2,38 Z', { fill: gleam }),
    0,
    0,
    {
      bone: [
        { at: 0, x: -92 },
        { at: 0.9, ease: 'soft', x: 92 },
      ],
      shade: [
        { at: 0, alpha: 0 },
        { at: 0.2, alpha: 1 },
        { at: 0.7, alpha: 1 },
        { at: 0.9, alpha: 0 },
      ],
    },
    { add: true },
  );
  pulse(scene, 0, 0, 120, '#ffb83a', 2, 0.5);
  twinkle(scene, [-110, -36, 220, 70], 6, '#fff0a8', 12);
  return scene.puppet(place(-WIDTH / 2, -HEIGHT / 2, button(WIDTH, HEIGHT, buttonColours.gold)));
}

/** Invites a tap on the speed button; its middle is 0,0. */
export function speedLight(): Puppet {
  const scene = new Scene(3);
  // The same outline is drawn again, thinner and at half opacity, as the still part of the scene.
  // It remains when this bright one sinks to 0.15.
  const rim = path(roundRect(-82, -32, 164, 62, 16), { stroke: '#ffe27a', width: 4 });
  scene.add(rim, 0, 0, { shade: between(scene.length, 2, { alpha: 1 }, { alpha: 0.15 }) }, { add: true });
  twinkle(scene, [-76, -28, 152, 56], 4, '#fff0a8', 11);
  return scene.puppet(path(roundRect(-82, -32, 164, 62, 16), { stroke: '#ffe27a', width: 1.5, alpha: 0.5 }));
}

/** The chest that fills while the heroes fight by themselves: it hops when it has something. Stands on 0,0. */
export function idleChest(): Puppet {
  // Both states get the same shift and scale, so the chest does not jump when the picture changes.
  // The drawing's point 50,93.3 comes to 0,0, and the chest squashes and stretches from there.
  const drawn = (state: 'ready' | 'open') => place(-60, -112, chest(state), 1.2);
  // Wide and low before a jump and on landing, narrow and tall in the air. The last key repeats
  // the rest pose of the first, so the loop closes without a jerk; its time has to equal the
  // length of the idle clip.
  const hop: Key[] = [
    { at: 0 },
    { at: 1.2 },
    { at: 1.32, scaleX: 1.08, scaleY: 0.9 },
    { at: 1.5, ease: 'out', y: 18, turn: 5, scaleX: 0.95, scaleY: 1.07 },
    { at: 1.68, ease: 'in', scaleX: 1.08, scaleY: 0.9 },
    { at: 1.82, ease: 'out', y: 8, turn: -4 },
    { at: 1.94, ease: 'in', scaleX: 1.04, scaleY: 0.95 },
    { at: 2.06, ease: 'out' },
    { at: 2.6 },
  ];
  const things: Record<string, Thing> = {
    light: { svg: halo(0, 0, 84, '#ffd24a', 0.8), y: -50, add: true, detail: 0.4 },
    chest: { svg: drawn('ready'), alternatives: { open: drawn('open') } },
    gleam: { svg: star(16, '#fff6d8'), x: 30, y: -80, add: true },
  };
  const gleam: Shade[] = [
    { at: 0, alpha: 0 },
    { at: 0.3, alpha: 1 },
    { at: 0.6, alpha: 0 },
    { at: 2.6, alpha: 0 },
  ];
  const idle: Clip = { length: 2.6, loop: true, bones: { chest: hop }, shades: { gleam } };
  // The lid changes at 0.16, in the midst of the quick stretch that peaks at 0.2, which covers the
  // swap of pictures. The clip runs once, and the light stays at 1.2 times its size at the end.
  const open: Clip = {
    length: 0.8,
    bones: {
      chest: [
        { at: 0, scaleX: 1.12, scaleY: 0.86 },
        { at: 0.2, ease: 'out', y: 16, scaleX: 0.92, scaleY: 1.14 },
        { at: 0.4, ease: 'in', scaleX: 1.06, scaleY: 0.94 },
        { at: 0.55, ease: 'out' },
      ],
      light: [
        { at: 0 },
        { at: 0.3, ease: 'out', scaleX: 2, scaleY: 2 },
        { at: 0.8, ease: 'soft', scaleX: 1.2, scaleY: 1.2 },
      ],
    },
    pictures: {
      chest: [
        { at: 0, name: 'chest' },
        { at: 0.16, name: 'open' },
      ],
    },
    shades: { gleam: [{ at: 0, alpha: 0 }] },
  };
  return puppetOf(things, { ani_stand: idle, open });
}

/** Two swords that strike at each other: a fight goes on out of sight. Their crossing is 0,0. */
export function clashingSwords(): Puppet {
  // The sword's point 50,88.6 lies on 0,0, since 35 / 0.7 = 50 and 62 / 0.7 = 88.6, and the blade
  // turns about it. Another shift would change where the two blades cross.
  const blade = place(-35, -62, sword(), 0.7);
  // The left sword goes from -8 to 42 degrees and the right one from 8 to -42. Both end as they
  // began, for the loop.
  const swing = (side: number): Key[] => [
    { at: 0, turn: side * 8 },
    { at: 0.3, ease: 'in', turn: -side * 42 },
    { at: 0.45, ease: 'out', turn: -side * 34 },
    { at: 0.9, ease: 'soft', turn: side * 8 },
  ];
  // Brightest at 0.32, just after the blades reach their furthest turn at 0.3.
  const spark: Shade[] = [
    { at: 0, alpha: 0 },
    { at: 0.27, alpha: 0 },
    { at: 0.32, alpha: 1 },
    { at: 0.6, alpha: 0 },
    { at: 0.9, alpha: 0 },
  ];
  return puppetOf(
    {
      left: { svg: blade, x: -22, y: 26 },
      right: { svg: blade, x: 22, y: 26 },
      spark: { svg: star(24, '#fff6d8'), add: true },
    },
    { clash: { length: 0.9, loop: true, bones: { left: swing(-1), right: swing(1) }, shades: { spark } } },
  );
}
