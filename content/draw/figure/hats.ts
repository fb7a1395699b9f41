import { caps } from './caps';
import { crowns } from './crowns';
import { helmets } from './helmets';
import { horns } from './horns';
import type { Drawings } from './look';

/** Everything that is worn, or grows, on top of the head. */
export const hats: Drawings = { ...helmets, ...horns, ...crowns, ...caps };
