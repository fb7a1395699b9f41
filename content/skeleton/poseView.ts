/** Draws poses of finished skeleton files, through the player of the game itself. */
import sharp from 'sharp';
import { Pose } from '../../client/engine/animation/pose';
import { readRig } from '../../client/engine/animation/rig';
import type { SkeletonFile } from '../../client/engine/animation/skeletonFile';

/**
 * The strings from at refer to ids defined in images, so they show nothing in an SVG that lacks
 * it. The hits are the times of the labels named 'atk'.
 */
export interface Posed {
  clips: readonly { name: string; duration: number; hits: readonly number[] }[];
  /** Belongs once into the SVG that shows poses. */
  images: string;
  /** SVG of a moment (milliseconds), the root at 0,0. */
  at(clip: string, time: number): string;
}

/**
 * Several skeletons can stand in one page, where ids must differ, so each call of posed takes the
 * next number for its prefix.
 */
let count = 0;

/**
 * Cuts each region out of the picture beforehand and embeds it as a PNG. A moment then needs just
 * a reference with a matrix for each part, however many moments are drawn.
 */
export async function posed(data: string, picture: Buffer): Promise<Posed> {
  const own = `posed${count++}`;
  const file = JSON.parse(data) as SkeletonFile;
  const whole = await sharp(picture).png({ compressionLevel: 1 }).toBuffer();
  // The numbers of the region make the id, so a part of the pose finds its image without knowing
  // its name: 0, 0, 64, 32 in the first skeleton gives posed0-0-0-64-32.
  const idOf = (region: readonly number[]) => `${own}-${region.join('-')}`;
  const images = await Promise.all(
    Object.values(file.regions).map(async (region) => {
      const [left = 0, top = 0, width = 0, height = 0] = region;
      const part = await sharp(whole).extract({ left, top, width, height }).png({ compressionLevel: 1 }).toBuffer();
      const content = `data:image/png;base64,${part.toString('base64')}`;
      return `<image id="${idOf(region)}" width="${width}" height="${height}" href="${content}"/>`;
    }),
  );
  const rig = readRig(file, '');
  const pose = new Pose(rig);
  return {
    clips: rig.clips.map(({ name, duration, labels }) => ({
      name,
      duration,
      hits: labels.filter((label) => label.name === 'atk').map((label) => label.time),
    })),
    images: `<defs>${images.join('')}</defs>`,
    // All calls share one pose: take sets it to the moment, and the parts are read right after.
    // The clip must exist, as the result of find is used unchecked.
    at(name, time) {
      pose.take(rig.clips.find((clip) => clip.name === name)!, time, 0);
      return pose.parts
        .map(({ region, matrix, alpha, add }) => {
          // Screen blending stands in for the additive light of the skeleton, as it too can only
          // brighten what lies behind.
          const blend = add ? ' style="mix-blend-mode:screen"' : '';
          return (
            `<g transform="matrix(${matrix.join(' ')})" opacity="${alpha}"${blend}>` +
            `<use href="#${idOf(region!)}"/></g>`
          );
        })
        .join('');
    },
  };
}
