/** Makes the skeletons of all heroes and creatures. */
import { lookNamed } from '../draw/figure/looks';
import { writeSkeletons } from '../skeleton/files';
import { heroLines } from '../tables/heroLines';
import { heroPuppet } from './hero';

await writeSkeletons(
  heroLines.map(({ id, name }) => ({
    address: `res/ani/hero/${id}/skeleton.json`,
    puppet: () => heroPuppet(lookNamed(name)),
  })),
);
