/** Makes every moving thing of the pages and of the city. */
import { effectSkeletons } from '../effects/skeletons';
import { writeSkeletons } from '../skeleton/files';
import { livingBuildings, passingThings } from './city';

await writeSkeletons([...livingBuildings, ...passingThings, ...effectSkeletons]);
