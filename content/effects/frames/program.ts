/** Draws the frame animations, each with an atlas of its own. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { packed } from '../../atlas/pack';
import { myShare } from '../../runProgram';
import { frameEffects, INTERVAL, originOf } from './list';
import { picturesOf } from './pictures';
import { SIZE } from './strokes';

const { into, own } = myShare(Object.entries(frameEffects));
const write = (address: string, content: Buffer | string) => {
  mkdirSync(dirname(join(into, address)), { recursive: true });
  writeFileSync(join(into, address), content);
};

/** Black adds nothing to what lies below, so pictures of light need no transparency: that is three quarters of a file. */
const small = (page: Buffer, isLight: boolean) =>
  (isLight ? sharp(page).flatten({ background: '#000' }) : sharp(page))
    .webp({ quality: 78, alphaQuality: 60, effort: 5 })
    .toBuffer();

for (const [address, effect] of own) {
  const pictures = picturesOf(address, effect);
  const atlas = `${address}.atlas`;
  for (const [file, content] of await packed({ address: atlas, pictures }))
    write(file, file === atlas ? content : await small(content, effect.add === true));
  const frames = pictures.map((picture) => picture.address);
  const add = effect.add ? { add: true } : {};
  write(`${address}.ani`, JSON.stringify({ interval: INTERVAL, frames, origin: originOf(effect, SIZE), ...add }));
}
