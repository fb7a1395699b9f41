import type { StarCost } from '../../../../../../../content/tables/hero/heroStars';
import type { ItemValue } from '../../../../../../../content/tables/values';
import { StarCostType } from '../../../../../../../protocol/enums/hero';
import type { HeroRecord } from '../../../../../../../protocol/messages';
import { CheckStarUp, type MaterialChoice } from '../../../../../../core/general/heroes/starUp';

/** One entry of a star's price, as it is drawn and handed to the picker. */
export interface StarCostSlot {
  conditiontype: StarCostType;
  /** The hero, the camp, -1 for any hero, or the type of the goods. */
  cost1: number;
  /** The star, or the id of the goods. */
  cost2: number;
  /** How many. */
  cost3: number;
  /** The hero or shard that stands for it. */
  disheroinon?: number;
  /** The heroes that could be given for it. */
  showlist?: readonly string[];
}

/** The codes that the player has chosen, by slot. */
export type StarSelection = Record<number, readonly string[] | undefined>;

interface StarPrice {
  starCost: readonly StarCost[];
  disheroinon?: readonly number[];
}

export function slotsOf({ starCost, disheroinon }: StarPrice, choice: MaterialChoice): StarCostSlot[] {
  const found = [choice[1], choice[2], choice[3], choice[4]];
  return starCost.map(({ conditionType, heroId, raceId, starLv, type = 0, id = 0, count }, index) => {
    const isItem = conditionType === StarCostType.ITEM;
    return {
      conditiontype: conditionType,
      cost1: isItem ? type : conditionType === StarCostType.CAMP_HERO ? raceId : heroId,
      cost2: isItem ? id : starLv,
      cost3: count,
      disheroinon: disheroinon?.[index],
      showlist: found[index]?.length ? found[index] : undefined,
    };
  });
}

/** Goes on with all chosen codes, after a question when a famous hero would go where a plain one does as well. */
export function confirmMaterials(
  raised: { code: string },
  slots: readonly StarCostSlot[],
  selection: StarSelection,
  roster: readonly HeroRecord[],
  send: (code: string, expend: string[]) => void,
): void {
  const all = slots.flatMap((_, index) => selection[index] ?? []);
  const generic = slots.flatMap(({ conditiontype }, index) =>
    conditiontype === StarCostType.APPOINT_HERO ? [] : (selection[index] ?? []),
  );
  CheckStarUp(raised.code, all, generic, roster, null, send);
}

/** Whether there are heroes for every slot, and goods enough by what `owned` says. */
export function isPayable(
  slots: readonly StarCostSlot[],
  base: ItemValue | undefined,
  owned: (type: number, id: number) => number,
): boolean {
  const isCovered = ({ conditiontype, cost1, cost2, cost3, showlist = [] }: StarCostSlot) =>
    (conditiontype === StarCostType.ITEM ? owned(cost1, cost2) : showlist.length) >= cost3;
  return slots.every(isCovered) && (!base || owned(base.type, base.id) >= base.count);
}
