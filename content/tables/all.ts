import { activities, signInWindows } from './activities';
import { avatars, headFrames, heads, titles } from './appearance';
import { artifactShards, artifactSlots, artifacts } from './artifacts';
import { attributes } from './attributes';
import { battles, campBonds, formats } from './battles';
import { buffs } from './buffs';
import { buildings } from './buildings';
import { chapters, produce, stageRewards, stages } from './campaign';
import { charges } from './charges';
import { currencies } from './currencies';
import { debris } from './debris';
import { equipment, equipmentSets } from './equipment';
import { functions } from './functions';
import { heroCollection } from './heroCollection';
import { heroData } from './heroData';
import { heroGrades, heroLevels, heroStages } from './heroLevels';
import { heroForms, heroStars, starOrders } from './heroStars';
import { items, optionalChoices, packages, randomDrops } from './items';
import { jumps } from './jumps';
import { playerLevels } from './playerLevels';
import { cities, regions } from './regions';
import { results } from './results';
import { shops } from './shops';
import { skillShows, skills } from './skills';
import { soulAttributes, soulRefining, souls } from './souls';
import { strategies } from './strategies';
import { dailyTasks, tasks, vitalityBoxes } from './tasks';
import { vip } from './vip';

/** Every table with rows. The others are written empty. */
export const tables = [
  activities,
  signInWindows,
  heads,
  headFrames,
  avatars,
  titles,
  artifacts,
  artifactShards,
  artifactSlots,
  attributes,
  battles,
  formats,
  campBonds,
  buffs,
  buildings,
  chapters,
  stages,
  produce,
  stageRewards,
  charges,
  currencies,
  debris,
  equipment,
  equipmentSets,
  functions,
  heroCollection,
  heroData,
  heroLevels,
  heroStages,
  heroGrades,
  heroStars,
  heroForms,
  starOrders,
  items,
  packages,
  randomDrops,
  optionalChoices,
  jumps,
  playerLevels,
  regions,
  cities,
  results,
  shops,
  skills,
  skillShows,
  souls,
  soulAttributes,
  soulRefining,
  strategies,
  tasks,
  dailyTasks,
  vitalityBoxes,
  vip,
] as const;
