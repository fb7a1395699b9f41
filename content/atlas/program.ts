/** Draws every still picture: node --import tsx content/atlas/program.ts <folder> */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { atlases, singles } from '../art/catalogue';
import type { Picture } from '../art/picture';
import { useTexts } from '../draw/fonts';
import { forgetOld } from '../kept';
import { type Atlas, packed } from './pack';
import { scaleOf, textsOn } from './pixels';
import { singleFile } from './single';

const into = process.argv[2];
if (!into) throw new Error('Name the folder that the pictures go to.');

const write = (address: string, content: Buffer | string) => {
  const file = join(into, address);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, content);
};

/**
 * Maps each packed picture to the address of the atlas that holds it; plain singles stay out, as
 * they lie at their own address.
 */
const homes: Record<string, string> = {};
/** A file of its own has no place for a scale, so a picture that needs one gets an index. */
const alone = (picture: Picture): Atlas => ({
  address: picture.address.replace(/\.\w+$/, '.atlas'),
  pictures: [picture],
});
/**
 * A scale other than 1 sends a single through `alone`, where `a/b.png` becomes an atlas of one
 * picture at `a/b.atlas`.
 */
const isPlain = (picture: Picture) => scaleOf(picture) === 1;

useTexts(() => textsOn([...atlases.flatMap(({ pictures }) => pictures), ...singles]));
await Promise.all([
  ...[...atlases, ...singles.filter((picture) => !isPlain(picture)).map(alone)].map(async (atlas) => {
    // This loop runs before the first await of its callback, so no other atlas comes between check
    // and claim. An address listed twice within one atlas is refused too.
    for (const { address } of atlas.pictures) {
      if (homes[address]) throw new Error(`"${address}" is in ${homes[address]} and in ${atlas.address}.`);
      homes[address] = atlas.address;
    }
    for (const [address, content] of await packed(atlas)) write(address, content);
  }),
  ...singles.filter(isPlain).map(async (picture) => write(picture.address, await singleFile(picture))),
]);
// Reached only when all pictures are written: one rejected promise ends the program before the
// index, the credits and `forgetOld`.
write('fileconfig.json', JSON.stringify(homes));
write('credits/CREDITS.md', readFileSync('content/CREDITS.md'));
for (const name of readdirSync('content/licences'))
  write(`credits/${name}`, readFileSync(join('content/licences', name)));
forgetOld();
