/** Shows the frame animations in rows: node --import tsx content/effects/frames/sheet.ts [zhiliao] */
import { mkdirSync } from 'node:fs';
import { raster, svgFile } from '../../draw/raster';
import { place, rect } from '../../draw/shape';
import { frameEffects } from './list';
import { picturesOf } from './pictures';
import { SIZE } from './strokes';

/**
 * Lays the pictures of the chosen effects on a grey ground, one effect to a row and time running
 * to the right, and writes them as one PNG.
 */
const [word = ''] = process.argv.slice(2);
/**
 * Any part of an address will do; without a word the empty string matches them all.
 */
const rows = Object.entries(frameEffects).filter(([address]) => address.includes(word));
const drawn = rows.flatMap(([address, effect], row) =>
  picturesOf(address, effect).map((picture, i) => place(i * SIZE, row * SIZE, picture.draw())),
);
/**
 * The longest effect sets the width, so shorter rows end early.
 */
const [width, height] = [Math.max(...rows.map(([, { frames }]) => frames)) * SIZE, rows.length * SIZE];
const ground = rect(0, 0, width, height, { fill: '#3a3a48' });
const { image } = await raster(svgFile(ground + drawn.join(''), [0, 0, width, height], 0.4));
mkdirSync('out/sheets', { recursive: true });
await image.png().toFile('out/sheets/frames.png');
