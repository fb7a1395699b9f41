/*
 * Makes one 100 by 100 picture for each entry of MONSTERS, showing the window around a creature's
 * head scaled to fill a rounded 90-unit square.
 */
import type { Picture } from '../../art/picture';
import { clipped } from '../../draw/paint';
import { place, roundRect } from '../../draw/shape';
import { MONSTERS } from '../../names/monsters';
import { creatureHead } from './creature';
import { creatures } from './creatures';

const SIZE = 90;
const FACE = roundRect(5, 5, SIZE, SIZE, 12);

/** The heads of the wild, as large as the heroes'. */
export const creatureHeads: readonly Picture[] = MONSTERS.map((monster, i) => ({
  address: `tx/${28001 + i}.png`,
  width: 100,
  height: 100,
  scale: 1.5,
  draw() {
    // The name is looked up without its last character, and a match must exist.
    const creature = creatures.find(({ name }) => name === monster.slice(0, -1))!;
    const { drawing, window } = creatureHead(creature);
    const [x, y, width] = window;
    // A window 180 wide gives 0.5, and its corner then lands at 5,5.
    const scale = SIZE / width;
    return clipped(FACE, place(5 - x * scale, 5 - y * scale, drawing, scale));
  },
}));
