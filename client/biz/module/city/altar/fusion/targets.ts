import type { HeroRow } from '../../../../../../content/tables/hero/heroData';
import { StarCostType } from '../../../../../../protocol/enums/hero';
import type { HeroRecord } from '../../../../../../protocol/messages';
import { isFree } from '../../../../../core/general/heroes/heroes';
import { CheckSelectNum, type MaterialPool } from '../../../../../core/general/heroes/starUp';
import { held } from '../../../../../core/general/holdings';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { CountHeroType } from '../../../main-menu/role/stars/materials/candidates';
import { type StarCostSlot, type StarSelection, slotsOf } from '../../../main-menu/role/stars/materials/StarCostSlot';

/** A form that can be fused to its next star, with how many heroes that takes and how many of them are there. */
export interface FusionTarget extends HeroRow {
  ronghetarget: number;
  ronghecur: number;
}

/** Holds the copy that is raised; the slots of the price count from 0. */
export const TARGET_SLOT = 11;
const FUSED_STARS = [5, 4];
/** Heroes of this star are put in without asking. */
const PLAIN_STAR = 3;

function canRise({ id, startcs }: HeroRow): boolean {
  const form = HeroMgr.getCfg(id, 'HERO_ADVANCED_DATA');
  return !form || startcs < form.startop || form.evolutionid > -1;
}

export function fusionTargets(): HeroRow[] {
  const forms = HeroMgr.getTable('HERO_COLLECTION').rows.flatMap(({ condition }) => condition);
  const rows = forms.flatMap((id) => HeroMgr.getCfg(id) ?? []).filter(canRise);
  return FUSED_STARS.flatMap((star) => rows.filter(({ startcs }) => startcs === star));
}

export const countMaterials = (roster: readonly HeroRecord[]): MaterialPool =>
  CountHeroType(roster.filter(({ star }) => star <= Math.max(...FUSED_STARS)));

/** The slot of the copy and those of the price, each with the heroes that could fill it. */
export function searchMaterials(pool: MaterialPool, { id, startcs, power }: HeroRow) {
  const choice = CheckSelectNum(pool, id, startcs, power);
  const price = HeroMgr.getAdvanceCfg(id, startcs);
  const copy: StarCostSlot = {
    conditiontype: StarCostType.APPOINT_HERO,
    cost1: id,
    cost2: startcs,
    cost3: 1,
    disheroinon: id,
    showlist: choice[0],
  };
  return { copy, slots: price ? slotsOf(price, choice) : [], total: choice[111] };
}

function foundFor({ conditiontype, cost1, cost2, cost3, showlist = [] }: StarCostSlot): number {
  if (conditiontype !== StarCostType.ITEM) return showlist.length;
  return held({ type: cost1, id: cost2 }) >= cost3 ? 1 : 0;
}

export const isComplete = ({ ronghecur, ronghetarget }: FusionTarget): boolean => ronghecur >= ronghetarget;

/** With their progress: the complete ones first, then by star, then those that lack least. */
export function rankTargets(rows: readonly HeroRow[], pool: MaterialPool): FusionTarget[] {
  const targets = rows.map((row) => {
    const { copy, slots, total } = searchMaterials(pool, row);
    return { ...row, ronghetarget: total, ronghecur: [copy, ...slots].reduce((sum, slot) => sum + foundFor(slot), 0) };
  });
  return targets.sort(
    (a, b) => Number(isComplete(b)) - Number(isComplete(a)) || b.startcs - a.startcs || b.ronghecur - a.ronghecur,
  );
}

/** What stands in the slots before the player has chosen: the best copy, and plain heroes that nothing holds. */
export function firstChoice(target: HeroRow, roster: readonly HeroRecord[]): StarSelection {
  const copy = roster.find(({ dataId, star }) => dataId === target.id && star === target.startcs);
  const selection: StarSelection = copy ? { [TARGET_SLOT]: [copy.code] } : {};
  for (const [index, { cost2, showlist }] of searchMaterials(
    countMaterials(roster.filter(isFree)),
    target,
  ).slots.entries())
    if (cost2 === PLAIN_STAR && showlist) selection[index] = showlist;
  return selection;
}
