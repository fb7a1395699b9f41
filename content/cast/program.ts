/** Makes the skeletons of all heroes and creatures. */
import { writeSkeletons } from '../skeleton/files';
import { fighters } from './figures';

await writeSkeletons(fighters);
