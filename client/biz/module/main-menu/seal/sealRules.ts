/*
 * Works out, without drawing anything, which camps offer a seal, which heroes could be given for
 * it, what its level gives and which of its tabs get a red point. The rows come from three tables
 * searched by camp, and for two of them also by the level or stage held in the seal record. The
 * view and its sheets both draw on these answers.
 */
import { CampOpenDayKeys } from '../../../../../protocol/enums/hero';
import type { HeroRecord, JadeSealRecord } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { getTimeNow } from '../../../../core/general/clock';
import { isFree } from '../../../../core/general/heroes/heroes';
import { isEnoughItem } from '../../../../core/general/widgets/costs';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import type { Attribute } from '../../../../ui/popups/showAttribute';
import { HeroMgr } from '../role/HeroMgr';

export const SACRIFICE_STAR = 5;
const DAY = 86_400;

export const sealRow = (camp: number) => CfgUtil.getJsonDataById(Res.Json.JSON_MedalData, 'type', camp);

/**
 * The `!` expects a row for each level a record can hold; without one, the callers would fail on
 * reading its fields.
 */
export const levelRowOf = ({ camp, level }: JadeSealRecord) =>
  CfgUtil.getJsonDatasById(Res.Json.JSON_MedalGrade, 'type', camp).find((row) => row.level === level)!;

export const stageRowOf = ({ camp, stagelevel, stagestage }: JadeSealRecord) =>
  CfgUtil.getJsonDatasById(Res.Json.JSON_MedalRefine, 'type', camp).find(
    ({ level, stage }) => level === stagelevel && stage === stagestage,
  )!;

/** The camps whose open day is over. */
export function offeredCamps(): number[] {
  // The clock counts in milliseconds, the opening time in seconds. Rounding up counts a day that
  // has begun: 180,000 seconds after the opening make 2.08 days, so day 3, which offers a camp
  // whose parameter is 2 but not one whose parameter is 3.
  const day = Math.ceil((Math.floor(getTimeNow() / 1000) - GameData.openServerTime) / DAY);
  // The camp's number is its place in the keys plus one, so their order matters.
  return CampOpenDayKeys.flatMap((key, index) => (day > globalParameter(key) ? index + 1 : []));
}

/** The heroes that could be given for a camp's seal. */
export const GetRoleCampList = (heroes: readonly HeroRecord[], camp: number): HeroRecord[] =>
  heroes.filter((hero) => hero.star === SACRIFICE_STAR && HeroMgr.getCfg(hero.dataId)?.power === camp && isFree(hero));

/** What the level gives, with the presses made within it. */
export function levelAttributes(seal: JadeSealRecord): Attribute[] {
  const { baseAttributeValue, upAttributeValue, exp } = levelRowOf(seal);
  // Exp within the level adds its share of the up value, divided by the row's `exp`, not by its
  // `expup`. With a base of 100, an up value of 8 and a row `exp` of 10, a seal holding 20 exp
  // gives 100 + 8 * 20 / 10 = 116.
  return baseAttributeValue.map(({ type, count }, index) => ({
    type,
    count: count + ((upAttributeValue[index]?.count ?? 0) * seal.exp) / exp,
  }));
}

/** The red points of a seal's two tabs. That of the level stands for the unlocking too. */
export function redsOf(seal: JadeSealRecord, heroes: readonly HeroRecord[]): [level: boolean, stage: boolean] {
  // A locked seal is answered before its rows are looked up, and its stage tab is never red.
  if (!seal.unlock) return [GetRoleCampList(heroes, seal.camp).length > 0, false];
  const [level, stage] = [levelRowOf(seal), stageRowOf(seal)];
  return [
    level.next !== -1 && isEnoughItem(level.itemValue),
    stage.upgrade === 1 && seal.level >= stage.condition && isEnoughItem(stage.itemValue),
  ];
}
