/** Heads of the monsters, found by where their faces are: each form wears it elsewhere. */
import { Resvg } from '@resvg/resvg-js';
import { creaturePuppet } from '../../cast/creature/creature';
import { creatures } from '../../cast/creature/creatures';
import { figure } from '../../draw/figure/rig';
import { clipped } from '../../draw/paint';
import { svgFile } from '../../draw/raster';
import { place, roundRect } from '../../draw/shape';
import { MONSTERS } from '../../names/monsters';
import type { Entry, Picture } from '../picture';

/** How many faces wide and high the picture is. */
const VIEW = 2.25;

function head(name: string): string {
  const creature = creatures.find((each) => each.name === name);
  if (!creature) throw new Error(`Nobody has drawn "${name}" yet.`);
  const { bones, parts } = creaturePuppet(creature);
  const face = figure(
    bones,
    parts.filter((part) => part.name === 'face'),
  );
  const box = new Resvg(svgFile(face, [0, 0, 1, 1], 1)).getBBox();
  if (!box) throw new Error(`${name} has no face.`);
  const size = Math.max(box.width, box.height) * VIEW;
  const scale = 90 / size;
  const x = box.x + box.width / 2 - size / 2;
  const y = box.y + box.height / 2 - size * 0.54;
  return clipped(roundRect(5, 5, 90, 90, 12), place(5 - x * scale, 5 - y * scale, figure(bones, parts), scale));
}

// The last letter of a monster is its camp.
const monsterHeadPictures: readonly Picture[] = MONSTERS.map((monster, i) => ({
  address: `tx/${28001 + i}.png`,
  width: 100,
  height: 100,
  scale: 1.5,
  room: 220,
  draw: () => head(monster.slice(0, -1)),
}));

export const entries: Entry[] = [{ atlas: 'res/atlas/monster.atlas', pictures: monsterHeadPictures }];
