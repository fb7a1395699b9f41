import { currencies } from './currencies';
import { debris } from './debris';
import { equipment, equipmentSets } from './equipment';
import { functions } from './functions';
import { heroData } from './heroData';
import { items, optionalChoices, packages, randomDrops } from './items';
import type { Table } from './table';

/** Every table with rows. */
export const tables: readonly Table[] = [
  currencies,
  debris,
  equipment,
  equipmentSets,
  functions,
  heroData,
  items,
  optionalChoices,
  packages,
  randomDrops,
];
