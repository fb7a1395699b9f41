/** A picture of clips over time, to look at: one row for each clip, a red line where a label lies. */
import { mkdirSync } from 'node:fs';
import { raster } from '../draw/raster';
import { posed } from './poseView';
import { type Puppet, skeletonFiles } from './skeleton';

interface Cells {
  width: number;
  height: number;
  /** How far below the root a cell ends. */
  below: number;
  /**
   * At least 2, as the time between cells is the duration divided by one less than this.
   */
  columns?: number;
  zoom?: number;
  /** Only these clips. */
  clips?: readonly string[];
}

export async function clipSheet(
  file: string,
  puppets: readonly (readonly [name: string, puppet: Puppet])[],
  { width, height, below, columns = 10, zoom = 0.7, clips }: Cells,
): Promise<void> {
  const images: string[] = [];
  const cells: string[] = [];
  for (const [name, puppet] of puppets) {
    const { data, picture } = await skeletonFiles(puppet);
    console.log(name, `${Math.round(data.length / 1024)} + ${Math.round(picture.length / 1024)} KB`);
    const figure = await posed(data, picture);
    images.push(figure.images);
    for (const clip of figure.clips) {
      if (clips && !clips.includes(clip.name)) continue;
      // The first cell shows the start and the last the very end: 1.8 seconds in 10 columns gives
      // steps of 0.2.
      const step = clip.duration / (columns - 1);
      for (let i = 0; i < columns; i++) {
        const time = step * i;
        // Each cell answers for the time from its own moment up to, but not including, the next,
        // so a label on a border is not marked twice.
        const hit = clip.hits.some((at) => at >= time && at < time + step);
        // The row follows from the cells already there, so clips left out leave no gap. With 20
        // cells in 10 columns, the next root line lies at 3 * height - below.
        const [x, y] = [(i + 0.5) * width, (Math.floor(cells.length / columns) + 1) * height - below];
        cells.push(
          `<g transform="translate(${x},${y})"><path d="M${-width * 0.4},0 H${width * 0.4}" ` +
            `stroke="${hit ? '#f42' : '#0004'}" stroke-width="${hit ? 5 : 2}"/>${figure.at(clip.name, time)}</g>`,
        );
      }
    }
  }
  const [right, bottom] = [columns * width, (cells.length / columns) * height];
  // Zoom changes only the size in pixels; the view box stays in drawing units, so places and line
  // widths above need no scaling.
  const { image } = await raster(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${right * zoom}" height="${bottom * zoom}" viewBox="0 0 ${right} ${bottom}">` +
      `<rect width="100%" height="100%" fill="#5d6b70"/>${images.join('')}${cells.join('')}</svg>`,
  );
  mkdirSync('out/sheets', { recursive: true });
  await image.png().toFile(`out/sheets/${file}.png`);
}
