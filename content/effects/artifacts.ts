/** The artifacts, as they hover on their pages and strike in a fight. The middle is 0,0. */
import { artifactLook } from '../art/artifacts/looks';
import { light } from '../draw/colour';
import { rays } from '../draw/glow';
import { place } from '../draw/shape';
import { label } from '../draw/text';
import { ARTIFACTS } from '../names/artifacts';
import type { Clip, Key, Shade } from '../skeleton/clip';
import type { SkeletonSource } from '../skeleton/files';
import { around, between } from '../skeleton/loops';
import { puppetOf, type Thing } from '../skeleton/puppet';
import type { Puppet } from '../skeleton/skeleton';
import { halo } from './halo';
import { burst, ring, star } from './shapes';

/**
 * Enlargement put into the picture of the artifact itself, so the scale keys of the clips can
 * count from 1.
 */
const SIZE = 1.3;

/**
 * A single key at alpha 0 keeps a part unseen for a whole clip. Several clips share this array, so
 * nothing may change it in place.
 */
const hidden: Shade[] = [{ at: 0, alpha: 0 }];

/** Its name over the fight, before it comes down. */
function announce(): Clip {
  const LENGTH = 0.9;
  // Name and artifact share this track, so they come and go together: in by 0.12, out from 0.7 to
  // the end.
  const shown: Shade[] = [
    { at: 0, alpha: 0 },
    { at: 0.12, alpha: 1 },
    { at: 0.7, alpha: 1 },
    { at: LENGTH, alpha: 0 },
  ];
  return {
    length: LENGTH,
    bones: {
      name: [
        { at: 0, y: -30, scaleX: 1.8, scaleY: 1.8 },
        { at: 0.2, ease: 'in', scaleX: 0.95, scaleY: 0.95 },
        { at: 0.28, ease: 'out' },
        { at: 0.7 },
        { at: LENGTH, ease: 'in', y: 40 },
      ],
      thing: [
        { at: 0, y: 60, scaleX: 0.4, scaleY: 0.4 },
        { at: 0.4, ease: 'over', y: 90, scaleX: 0.7, scaleY: 0.7 },
        { at: LENGTH, ease: 'in', y: 130, scaleX: 0.5, scaleY: 0.5 },
      ],
    },
    shades: { name: shown, thing: shown, rays: hidden, ring: hidden, flash: hidden },
  };
}

/**
 * Movement, flash, light and labels all take their times from here. Two blows need at least 0.26
 * between them, or the keys of one flash run into those of the next: the first flash ends at 0.62
 * + 0.24 = 0.86, the second starts at 0.9 - 0.02 = 0.88.
 */
const BLOWS = [0.62, 0.9, 1.2];

/** It grows, turns and strikes three times, to the left as all fighters do. */
function strike(): Clip {
  const LENGTH = 1.7;
  // Scales stay positive here and are mirrored in the returned clip. Each blow stretches the
  // artifact further than the last: 1.1, 1.18, then 1.26.
  const thing: Key[] = [
    { at: 0, y: 160, scaleX: 0.6, scaleY: 0.6 },
    { at: 0.34, ease: 'out', y: 60, scaleX: 1, scaleY: 1 },
    { at: 0.5, turn: -24, y: 74 },
    ...BLOWS.flatMap((at, i): Key[] => [
      { at, ease: 'hit', x: -30, y: -20, turn: 46, scaleX: 1.1 + i * 0.08, scaleY: 0.96 },
      { at: at + 0.16, ease: 'out', y: 50, turn: -20, scaleX: 1, scaleY: 1 },
    ]),
    { at: LENGTH, ease: 'in', y: 190, scaleX: 0.5, scaleY: 0.5 },
  ];
  const flash: Key[] = BLOWS.flatMap((at): Key[] => [
    { at: at - 0.02, ease: 'jump', x: -40, y: -40, scaleX: 0.4, scaleY: 0.4, turn: at * 90 },
    { at: at + 0.24, ease: 'out', x: -40, y: -40, scaleX: 1.4, scaleY: 1.4, turn: at * 90 + 30 },
  ]);
  // Full light falls exactly on the blow. The first is out at 0.84 and the second begins at 0.87,
  // so the flash is dark in between.
  const lit: Shade[] = BLOWS.flatMap((at): Shade[] => [
    { at: at - 0.03, alpha: 0 },
    { at, alpha: 1 },
    { at: at + 0.22, alpha: 0 },
  ]);
  // The minus sign turns the artifact to the left. A key without scaleX counts as 1 and has to
  // become -1 too, or the artifact would flip over on its way to that key.
  return {
    length: LENGTH,
    bones: {
      // Blades are drawn with their points to the right.
      thing: thing.map((key) => ({ ...key, scaleX: -(key.scaleX ?? 1) })),
      flash,
      rays: [{ at: 0 }, { at: LENGTH, ease: 'even', turn: 120 }],
      ring: [
        { at: 0.5, scaleX: 0.3, scaleY: 0.3 },
        { at: LENGTH, ease: 'out', scaleX: 2.6, scaleY: 2.6 },
      ],
    },
    shades: {
      name: hidden,
      thing: [
        { at: 0, alpha: 0 },
        { at: 0.16, alpha: 1 },
        { at: 1.5, alpha: 1 },
        { at: LENGTH, alpha: 0 },
      ],
      rays: [
        { at: 0, alpha: 0 },
        { at: 0.4, alpha: 1 },
        { at: 1.4, alpha: 1 },
        { at: LENGTH, alpha: 0 },
      ],
      ring: [
        { at: 0, alpha: 0 },
        { at: 0.5, alpha: 0.9 },
        { at: LENGTH, alpha: 0 },
      ],
      flash: [{ at: 0, alpha: 0 }, ...lit],
    },
    labels: BLOWS.map((at, i) => ({ at, name: 'atk', int: i + 1 })),
  };
}

function artifact(name: string): Puppet {
  const { colour, draw } = artifactLook(name);
  const title = label(name, 0, 20, 'banner', { size: 58, width: 11 });
  // The ring is flattened to 0.34 of its height inside its picture, so the clips can scale its
  // bone evenly in both directions and it still seems to lie on the ground.
  const things: Record<string, Thing> = {
    rays: { svg: rays(0, 0, 190, 14, colour, 0.4), detail: 0.4 },
    ring: { svg: place(0, 0, ring(120, 9, colour), 1, 0, 0.34), y: 120, detail: 0.6 },
    light: { svg: halo(0, 0, 150, colour, 0.7), detail: 0.3 },
    thing: { svg: place(0, 0, draw(), SIZE) },
    gleam: { svg: star(26, light(colour, 0.5)), x: 50, y: -64, detail: 0.6 },
    flash: { svg: burst(190, colour), add: true, detail: 0.4 },
    name: { svg: title },
  };
  const LOOP = 12;
  // The gleam passes once in each loop, from 1.2 to 1.9. It is dark outside that time, so the
  // return of its turn from 80 to the start is not seen.
  const stand: Clip = {
    length: LOOP,
    loop: true,
    bones: {
      thing: between<Omit<Key, 'at'>>(LOOP, 3, { y: -6, turn: 2 }, { y: 10, turn: -2 }),
      rays: around(LOOP, 1),
      ring: between<Omit<Key, 'at'>>(LOOP, 6, { scaleX: 0.9, scaleY: 0.9 }, { scaleX: 1.06, scaleY: 1.06 }),
      gleam: [{ at: 1.2 }, { at: 1.9, ease: 'even', turn: 80 }],
    },
    shades: {
      light: between(LOOP, 6, { alpha: 0.5 }, { alpha: 0.9 }),
      gleam: [
        { at: 1.2, alpha: 0 },
        { at: 1.55, alpha: 1 },
        { at: 1.9, alpha: 0 },
      ],
      flash: hidden,
      name: hidden,
    },
  };
  // Neither fight clip mentions the light or the gleam of the standing pose, so both are hidden
  // here. The clip's own shades come last and would win.
  const quiet = (clip: Clip): Clip => ({ ...clip, shades: { light: hidden, gleam: hidden, ...clip.shades } });
  return puppetOf(things, { ani_stand: stand, ani_piaozi: quiet(announce()), ani_skill: quiet(strike()) }, 1, 1.6);
}

/**
 * Folder numbers count from 1 and follow the order of the names: a name put in the middle moves
 * every later artifact to another folder.
 */
export const artifactSkeletons: readonly SkeletonSource[] = ARTIFACTS.map((name, index) => ({
  address: `res/ani/shenqi/${index + 1}/skeleton.json`,
  // A function, so that an artifact is drawn only when its puppet is asked for.
  puppet: () => artifact(name),
}));
