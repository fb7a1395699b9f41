import { human } from '../draw/figure/human';
import type { Look } from '../draw/figure/look';
import type { Clip } from '../skeleton/clip';
import type { Puppet, SkeletonPart } from '../skeleton/skeleton';
import { humanClips } from './humanClips';
import { mounted, withMount } from './mount';
import { type TrailName, trailPictures } from './trails';

/** An ordinary hero is 480 drawing units high, and the bar over a fighter hangs at 235. */
export const UNIT = 0.44;
/** Enough for the large figure on a hero's page; in a fight it is shown at half the size. */
export const SCALE = 2.2;

/** The part that shows the lights which the clips ask for. */
export function trailPart(clips: Readonly<Record<string, Clip>>, reach: number, colour: string): SkeletonPart[] {
  const shown = Object.values(clips).flatMap((clip) => clip.pictures?.trail ?? []);
  const names = [...new Set(shown.flatMap(({ name }) => (name ? [name as TrailName] : [])))];
  if (names.length === 0) return [];
  const alternatives = trailPictures(names, reach, colour);
  return [{ name: 'trail', bone: 'trail', z: 20, svg: '', alternatives, hidden: true, detail: 0.3 }];
}

export function heroPuppet(look: Look): Puppet {
  const rider = human(look);
  const mount = mounted(rider);
  const figure = mount?.human ?? rider;
  const clips = humanClips(figure);
  if (mount) for (const [name, clip] of Object.entries(clips)) clips[name] = withMount(name, clip, mount.animal);
  const parts = [...figure.parts, ...(mount?.parts ?? []), ...trailPart(clips, figure.reach, look.accent)];
  return { bones: figure.bones, parts, clips, unit: UNIT, scale: SCALE };
}
