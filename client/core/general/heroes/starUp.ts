import { StarCostType } from '../../../../protocol/enums/hero';
import { CfgTables } from '../../cfg/CfgTables';
import { Res } from '../../res/Res';
import { UIText } from '../../text/UIText';
import { format } from '../../utils/string';
import { lateFunctions } from '../late';
import { campOf, lineOf, starRowOf } from './heroes';

interface Material {
  code: string;
  dataId: number;
  duty?: boolean;
}

/** Heroes that may be given away, by star and camp. */
export type MaterialPool = Readonly<
  Record<number, Readonly<Record<number, readonly Material[] | undefined>> | undefined>
>;

/** Chosen codes: another hero of the same line at 0, then those for each entry of the cost from 1 on. */
export interface MaterialChoice {
  0: string[];
  1: string[];
  2: string[];
  3: string[];
  4: string[];
  /** How many are needed in all, the hero itself and each kind of item counted as one. */
  111: number;
}

/** Chooses the heroes that a star-up takes. High stars are raised in orders, each with a cost of its own. */
export function CheckSelectNum(
  pool: MaterialPool | null | undefined,
  heroId: number,
  star: number,
  camp: number,
  order?: number,
): MaterialChoice {
  const choice: MaterialChoice = { 111: 0, 0: [], 1: [], 2: [], 3: [], 4: [] };
  const cost = pool && costOf(heroId, star, order);
  if (!cost) return choice;

  const line = (pool[star]?.[camp] ?? []).filter(({ dataId }) => lineOf(dataId) === lineOf(heroId));
  const same = line.find(({ duty }) => duty) ?? line[0];
  if (same) choice[0].push(same.code);
  const used = new Set(choice[0]);
  choice[111] = 1;

  // The choosier an entry is, the earlier it chooses.
  for (const type of [StarCostType.APPOINT_HERO, StarCostType.CAMP_HERO, StarCostType.ANY_HERO]) {
    for (const [index, entry] of cost.entries()) {
      if (entry.conditionType !== type) continue;
      choice[111] += entry.count;
      const found = fitting(pool, entry).filter(({ code }) => !used.has(code));
      const codes = found.slice(0, entry.count).map(({ code }) => code);
      choice[(index + 1) as 1 | 2 | 3 | 4] = codes;
      for (const code of codes) used.add(code);
    }
  }
  choice[111] += cost.filter(({ conditionType }) => conditionType === StarCostType.ITEM).length;
  return choice;
}

function costOf(heroId: number, star: number, order?: number) {
  if (!order) return starRowOf(heroId, star)?.starCost;
  const key = `${String(heroId).slice(0, 5)}${star}${order}`;
  return CfgTables.getTable(Res.CONFIG.HERO_STAR_ORDER).getCfg(key)?.starCost;
}

type Cost = NonNullable<ReturnType<typeof costOf>>[number];

function fitting(pool: MaterialPool, { conditionType, heroId, raceId, starLv }: Cost): readonly Material[] {
  const ofStar = pool[starLv] ?? {};
  if (conditionType === StarCostType.CAMP_HERO) return ofStar[raceId] ?? [];
  // Numeric keys come in rising order, so the lower camps give first.
  if (conditionType === StarCostType.ANY_HERO) return Object.values(ofStar).flatMap((heroes) => heroes ?? []);
  const heroes = ofStar[campOf(heroId) ?? -1] ?? [];
  return heroes.filter(({ dataId }) => lineOf(dataId) === lineOf(heroId));
}

/** Heroes that can reach this star are famous. */
const FAMOUS_STAR = 10;

/** The step of a hero's evolution line that makes it famous. */
function famousForm(heroId: number) {
  const forms = CfgTables.getTable(Res.CONFIG.HERO_ADVANCED_DATA);
  let form = forms.getCfg(heroId);
  while (form && form.startop < FAMOUS_STAR) form = form.evolutionid > 0 ? forms.getCfg(form.evolutionid) : undefined;
  return form;
}

export function CheckFamous(heroId: number): boolean {
  return famousForm(heroId) !== undefined;
}

/** Goes on with a star-up, after a question when it would take famous heroes. */
export function CheckStarUp<Argument, T>(
  heroCode: string,
  argument: Argument,
  materials: readonly string[],
  heroes: readonly Material[],
  owner: T,
  callback: (this: T, heroCode: string, argument: Argument) => unknown,
): void {
  const given = materials.flatMap((code) => heroes.find((hero) => hero.code === code) ?? []);
  const names = new Set(given.flatMap(({ dataId }) => famousForm(dataId)?.name ?? []));
  const goOn = () => callback.call(owner, heroCode, argument);
  if (names.size === 0) goOn();
  else
    lateFunctions.showPromptBoard(format(UIText.TEXT_ROLE_STARUP_INFO9, [...names].join('，')), 2, owner, [goOn, null]);
}
