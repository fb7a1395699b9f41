import type { Drawings } from '../look';
import { caps } from './caps';
import { crowns } from './crowns';
import { helmets } from './helmets';
import { horns } from './horns';

/** Everything that is worn, or grows, on top of the head. */
export const hats: Drawings = { ...helmets, ...horns, ...crowns, ...caps };
