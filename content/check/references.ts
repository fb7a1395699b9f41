/*
 * Follows the ids in the tables to the rows they mean and returns a line for each that leads
 * nowhere. `referenceFaults` puts the report together: `valueFaults` recognises rewards and
 * attributes by their shape wherever they stand, `wareFaults` does the same work for the shops,
 * and `refer` and `chain` check the named columns listed there. All of them only read the tables
 * and return texts, so their order decides nothing but the order of the report.
 */
import { ActType } from '../../protocol/enums/activity';
import { CurrencyTypes, RewardType } from '../../protocol/enums/reward';
import { activities, signInWindows } from '../tables/activity/activities';
import { artifactBonds } from '../tables/artifact/artifactBonds';
import { artifactStars } from '../tables/artifact/artifactGrowth';
import { artifacts } from '../tables/artifact/artifacts';
import { attributes } from '../tables/battle/attributes';
import { skills } from '../tables/battle/skills';
import { chapters, produce, stages } from '../tables/campaign/campaign';
import { buildings } from '../tables/city/buildings';
import { currencies } from '../tables/goods/currencies';
import { itemPoolDates, itemPools, itemPoolTypes } from '../tables/goods/itemPools';
import { items, packages, randomDrops } from '../tables/goods/items';
import { jumps } from '../tables/goods/jumps';
import { rewardTable } from '../tables/goods/rewardTables';
import { guideFlows, guideSegments } from '../tables/guide/guide';
import { guideSay } from '../tables/guide/guideSay';
import { equipment, equipmentSets } from '../tables/hero/equipment';
import { heroCollection } from '../tables/hero/heroCollection';
import { heroData } from '../tables/hero/heroData';
import { heroFetterLevels, heroFetters } from '../tables/hero/heroFetters';
import { heroGrades, heroStages } from '../tables/hero/heroLevels';
import { heroForms, heroStars, starOrders } from '../tables/hero/heroStars';
import { souls } from '../tables/hero/souls';
import { strategies } from '../tables/hero/strategies';
import { functions } from '../tables/player/functions';
import { cities, regions } from '../tables/player/regions';
import { stocks } from '../tables/shopGoods/stocks';
import type { Table } from '../tables/table';
import { dailyTasks, tasks } from '../tables/tasks';
import type { AttributeValue, ItemValue } from '../tables/values';
import { everyValue } from './walk';

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;
/**
 * Only the presence of the three fields is tested, not what they hold, which is why `rewardFault`
 * must cope with odd numbers.
 */
export const isReward = (value: unknown): value is ItemValue =>
  isRecord(value) && 'type' in value && 'id' in value && 'count' in value;
const isAttribute = (value: unknown): value is AttributeValue =>
  isRecord(value) && 'type' in value && 'condition' in value && 'count' in value;

/** What is wrong with a reward, if anything. */
function rewardFault({ type, id, count }: ItemValue): string | undefined {
  // Written as a negation so that NaN is caught as well; `count < 0` would let it pass. Zero is
  // allowed.
  if (!(count >= 0)) return `gives ${count}`;
  // A currency is told by its type alone, so its `id` must be -1. Any other id is a fault, even if
  // some table has such a row.
  if (CurrencyTypes.includes(type) || type === RewardType.TYPE_招募积分)
    return id === -1 ? undefined : `names the entry ${id} of a currency`;
  // For other rewards the type chooses the table and the id the row: a type without a table and an
  // id without a row give different messages.
  const table = rewardTable(type);
  if (!table) return `has a reward of type ${type}, which has no table`;
  return table.find(id) ? undefined : `names ${id}, which is not in ${table.file}`;
}

/** The field, or each entry of its list, is a key of the other table. -1 and 0 are none. */
function refer<Row extends object>(from: Table<Row>, field: keyof Row & string, to: Table): string[] {
  // `flat` lets a single key and a list of keys take the same way: 5 and [5, -1] both look up only
  // 5. The message names the row by its first column, so that column should be the one that
  // identifies it.
  return from.rows.flatMap((row) =>
    [row[field]]
      .flat()
      .filter((key) => key !== -1 && key !== 0 && !to.find(key as number))
      .map((key) => `${from.file} ${Object.values(row)[0]} ${field} names ${key}, which is not in ${to.file}`),
  );
}

/** The same for a chain of rows, which must come to an end. */
function chain<Row extends object>(table: Table<Row>, field: keyof Row & string): string[] {
  // Starts once from every row, so a row that merely leads into a circle is reported as well: with
  // A to B, B to C and C to B, all three are.
  const circles = table.rows.filter((first) => {
    const seen = new Set<Row>();
    let row: Row | undefined = first;
    // Ends either at a key without a row or at a row already met; without `seen` a circle would
    // keep it running for ever.
    while (row && !seen.has(row)) {
      seen.add(row);
      row = table.find(row[field] as number);
    }
    // A row still in hand means that the walk stopped at one it had met before.
    return row !== undefined;
  });
  // The walk takes a key without a row for an ordinary end, so `refer` has to report broken links
  // separately.
  return [
    ...refer(table, field, table),
    ...circles.map((row) => `${table.file} ${Object.values(row)[0]} ${field} leads round in a circle`),
  ];
}

/** Rewards, costs and attributes wherever they stand. */
function valueFaults(): string[] {
  const faults: string[] = [];
  for (const { where, value } of everyValue()) {
    // Attributes are asked for first; a value with `type`, `id`, `condition` and `count` would
    // count as an attribute and not be checked as a reward.
    if (isAttribute(value)) {
      if (!attributes.find(value.type)) faults.push(`${where} names the attribute ${value.type}, which does not exist`);
    } else if (isReward(value)) {
      const fault = rewardFault(value);
      if (fault) faults.push(`${where} ${fault}`);
    }
  }
  return faults;
}

/** The shops' goods stand in no table of the client. */
function wareFaults(): string[] {
  const wares = stocks.flatMap(({ wares }) => wares);
  return wares.flatMap((ware) => {
    // `find` returns the first ware with this id, so that one is spared and each later one is
    // reported: of three wares with one id, the second and third.
    const twin = wares.find(({ id }) => id === ware.id) === ware ? undefined : 'has the id of another';
    const faults = [twin, rewardFault(ware.purchase), rewardFault(ware.cost)];
    // One ware may give up to three lines; checks that found nothing drop out as empty lists.
    return faults.flatMap((fault) => (fault ? `the ware ${ware.id} ${fault}` : []));
  });
}

/** Ids that lead nowhere. */
export function referenceFaults(): string[] {
  // A new column of ids is checked as a reference only once it has a line here. `chain` includes
  // `refer`, so a column needs just one of them. `jumps` is checked by hand because the table for
  // `tid` depends on the type of each row; there only -1 means none, and a type without a table is
  // a fault too. The last two checks go the other way, from the enums to the tables, and find
  // members that have no row.
  return [
    ...valueFaults(),
    ...wareFaults(),
    ...refer(buildings, 'id', functions),
    ...refer(cities, 'regionid', regions),
    ...refer(guideSegments, 'flow', guideFlows),
    ...refer(guideSegments, 'guidesay', guideSay),
    ...refer(heroCollection, 'condition', heroData),
    ...refer(heroFetters, 'fetterHeroIdHashType', heroCollection),
    ...refer(heroFetterLevels, 'heroFetterId', heroFetters),
    ...refer(heroData, 'collectionId', heroCollection),
    ...refer(heroGrades, 'id', heroData),
    ...refer(heroGrades, 'stagemax', heroStages),
    ...refer(heroForms, 'id', heroData),
    ...refer(heroForms, 'degenerationid', heroData),
    ...refer(heroStars, 'heroid', heroData),
    ...(['puanger', 'anger', 'skill', 'passive1', 'passive2', 'passive3'] as const).flatMap((slot) =>
      refer(heroStars, slot, skills),
    ),
    ...refer(starOrders, 'heroid', heroData),
    ...refer(items, 'packageid', packages),
    ...refer(items, 'randomid', randomDrops),
    ...refer(items, 'functionid', functions),
    ...refer(artifacts, 'skillId', skills),
    ...refer(artifacts, 'taskid', tasks),
    ...refer(artifactStars, 'skillId', skills),
    ...refer(artifactBonds, 'weaponID', artifacts),
    ...refer(itemPoolTypes, 'routinePool', itemPools),
    ...refer(itemPoolDates, 'Jackpot', itemPools),
    ...refer(equipment, 'group', equipmentSets),
    ...refer(equipmentSets, 'equipid', equipment),
    ...refer(produce, 'monster', heroData),
    ...refer(signInWindows, 'id', activities),
    ...refer(stages, 'state', chapters),
    ...refer(strategies, 'skillid', skills),
    ...refer(dailyTasks, 'taskid', tasks),
    ...chain(equipment, 'upgradeid'),
    ...chain(guideSegments, 'next'),
    ...chain(heroForms, 'evolutionid'),
    ...chain(souls, 'upgradeid'),
    ...chain(stages, 'nextid'),
    ...chain(strategies, 'upgradeid'),
    ...jumps.rows
      .filter(({ type, tid }) => tid !== -1 && !rewardTable(type)?.find(tid))
      .map(({ id, tid }) => `${jumps.file} ${id} tid names ${tid}, which does not exist`),
    ...CurrencyTypes.filter((type) => !currencies.find(type)).map(
      (type) => `${currencies.file} has no row for the currency ${type}`,
    ),
    ...Object.values(ActType)
      .filter((type) => !activities.find(type))
      .map((type) => `${activities.file} has no row for the activity ${type}`),
  ];
}
