/** Draws the frame animations, each with an atlas of its own. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { packed } from '../../atlas/pack';
import { kept, nameOf } from '../../kept';
import { myShare } from '../../runProgram';
import { frameEffects, INTERVAL, originOf } from './list';
import { picturesOf } from './pictures';
import { SIZE } from './strokes';

const { into, own } = myShare(Object.entries(frameEffects));
const write = (address: string, content: Buffer | string) => {
  mkdirSync(dirname(join(into, address)), { recursive: true });
  writeFileSync(join(into, address), content);
};

/** Gone in half a second: fewer steps of transparency do, and take a third less room. */
const SMALL = { quality: 74, alphaQuality: 80, effort: 5 };
const small = (page: Buffer) =>
  kept(`frames/${nameOf(JSON.stringify(SMALL), page.toString('base64'))}.webp`, () =>
    sharp(page).webp(SMALL).toBuffer(),
  );

for (const [address, effect] of own) {
  const pictures = picturesOf(address, effect);
  const atlas = `${address}.atlas`;
  for (const [file, content] of await packed({ address: atlas, pictures }))
    write(file, file === atlas ? content : await small(content));
  const frames = pictures.map((picture) => picture.address);
  write(`${address}.ani`, JSON.stringify({ interval: INTERVAL, frames, origin: originOf(effect, SIZE) }));
}
