import type { SoulRecord } from '../../../../../../protocol/messages';
import { UIText } from '../../../../../core/text/UIText';

/** The places of the furnace. They never hold two kinds, and the picker changes them where they are. */
export type JadeSlots = (SoulRecord | undefined)[];

export const FEWEST = 2;
export const MOST = 5;

export const jadesIn = (slots: JadeSlots): SoulRecord[] => slots.filter((jade) => jade !== undefined);
export const slotOf = (slots: JadeSlots, { code }: SoulRecord): number =>
  slots.findIndex((jade) => jade?.code === code);

/** Takes a jade out or puts it in; when it cannot go in, says why. */
export function toggle(slots: JadeSlots, jade: SoulRecord): string | undefined {
  const own = slotOf(slots, jade);
  const free = slots.indexOf(undefined);
  if (own >= 0) slots[own] = undefined;
  else if (free < 0) return UIText.TEXT_WORKSHOP_LONGHUN_TIP3;
  else if (jadesIn(slots).some(({ dataId }) => dataId !== jade.dataId)) return UIText.TEXT_WORKSHOP_LONGHUN_TIP4;
  else slots[free] = jade;
  return undefined;
}

/** Fills them anew with up to `count` of the first kind of which there are enough to compound. */
export function autoFill(slots: JadeSlots, jades: readonly SoulRecord[], count: number): void {
  const kinds = [...new Set(jades.map(({ dataId }) => dataId))];
  const alike = kinds
    .map((kind) => jades.filter(({ dataId }) => dataId === kind))
    .find(({ length }) => length >= FEWEST);
  for (const index of slots.keys()) slots[index] = index < count ? alike?.[index] : undefined;
}
