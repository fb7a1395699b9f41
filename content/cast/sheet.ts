/**
 * Shows clips over time: node --import tsx content/cast/sheet.ts 赵云,后羿 [ani_attack,ani_skill], into out/sheets/.
 * A red line marks a moment of contact.
 */
import { mkdirSync } from 'node:fs';
import { lookNamed } from '../draw/figure/looks';
import { raster } from '../draw/raster';
import { posed } from '../skeleton/poseView';
import { skeletonFiles } from '../skeleton/skeleton';
import { heroPuppet } from './hero';

const [names = '赵云', clips = ''] = process.argv.slice(2);
const COLUMNS = 10;
const WIDTH = 260;
const HEIGHT = 290;

const images: string[] = [];
const rows: string[] = [];
for (const name of names.split(',')) {
  const { data, picture } = await skeletonFiles(heroPuppet(lookNamed(name)));
  const figure = await posed(data, picture);
  images.push(figure.images);
  console.log(name, `${Math.round(data.length / 1024)} + ${Math.round(picture.length / 1024)} KB`);
  for (const clip of figure.clips) {
    if (clips && !clips.split(',').includes(clip.name)) continue;
    for (let i = 0; i < COLUMNS; i++) {
      const time = (clip.duration * i) / (COLUMNS - 1);
      const next = (clip.duration * (i + 1)) / (COLUMNS - 1);
      const hit = clip.hits.some((at) => at >= time && at < next);
      rows.push(
        `<g transform="translate(${i * WIDTH + WIDTH / 2 + 20},${(Math.floor(rows.length / COLUMNS) + 1) * HEIGHT - 30})">` +
          `<path d="M-110,0 H110" stroke="${hit ? '#f42' : '#0006'}" stroke-width="${hit ? 5 : 2}"/>` +
          `${figure.at(clip.name, time)}</g>`,
      );
    }
  }
}
mkdirSync('out/sheets', { recursive: true });
const [width, height] = [COLUMNS * WIDTH, (rows.length / COLUMNS) * HEIGHT];
const { image } = await raster(
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width * 0.7}" height="${height * 0.7}" viewBox="0 0 ${width} ${height}">` +
    `<rect width="100%" height="100%" fill="#5d6b58"/>${images.join('')}${rows.join('')}</svg>`,
);
await image.png().toFile('out/sheets/clips.png');
