/** Makes the skeletons of all heroes and creatures, and the heads of the creatures. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { packed } from '../atlas/pack';
import { myShare } from '../runProgram';
import { writeSkeletons } from '../skeleton/files';
import { creatureHeads } from './creature/heads';
import { fighters } from './figures';

await writeSkeletons(fighters);

const { into, own } = myShare([{ address: 'res/atlas/monster.atlas', pictures: creatureHeads }]);
for (const atlas of own)
  for (const [address, content] of await packed(atlas)) {
    mkdirSync(dirname(join(into, address)), { recursive: true });
    writeFileSync(join(into, address), content);
  }
