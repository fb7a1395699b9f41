/** What follows from an artifact's rows and record: its score, and what can be done with it now. */
import type { Values } from '../../../../../protocol/enums/values';
import type { ShenqiRecord, TaskRecord } from '../../../../../protocol/messages';
import { isEnoughItem } from '../../../../core/general/widgets/costs';
import { ARTIFACT_FIELDS, type Format } from '../../fight/formation/formatRecord';
import {
  getTable,
  getWeaponCultureCfg,
  getWeaponForgingCfg,
  getWeaponTalentCfg,
  getWeaponUpCfg,
  levelsOf,
  type ShenqiEntry,
} from './shenqiTables';

export const RED_POINT_TYPE = { ACTIVE: 0, UP: 1, STAR: 2, FORGING: 3, TALENT: 4 } as const;
export type RedPointType = Values<typeof RED_POINT_TYPE>;

/** The `order` of an artifact outside the chain. */
const UNCHAINED = -1;

export function getWeaponScore(entry: ShenqiEntry): number {
  const { id } = entry.cfg;
  const { star, strong, forging, talent } = levelsOf(entry);
  const { basicScore = 0, upScore = 0 } = getWeaponCultureCfg(id, star) ?? {};
  const forged = getWeaponForgingCfg(forging)?.forgingScore ?? 0;
  return basicScore + strong * upScore + forged + (getWeaponTalentCfg(id, talent)?.talentScore ?? 0);
}

/** What the next step of a kind costs; nothing where it cannot be taken. */
function nextCost({ cfg, info }: ShenqiEntry, kind: RedPointType) {
  if (kind === RED_POINT_TYPE.ACTIVE) return info ? undefined : getWeaponCultureCfg(cfg.id, 1)?.upStar;
  if (!info) return undefined;
  switch (kind) {
    case RED_POINT_TYPE.UP:
      return getWeaponUpCfg(info.strong, cfg.quality)?.itemValue;
    case RED_POINT_TYPE.STAR:
      return getWeaponCultureCfg(cfg.id, info.star + 1)?.upStar;
    case RED_POINT_TYPE.FORGING: {
      const [present, next] = [getWeaponForgingCfg(info.forging), getWeaponForgingCfg(info.forging + 1)];
      return present && next && next.forgingLimit <= info.strong ? [present.itemValue] : undefined;
    }
    case RED_POINT_TYPE.TALENT: {
      const next = getWeaponTalentCfg(cfg.id, info.talent + 1);
      return next && next.lvLimit <= info.strong ? [next.consume] : undefined;
    }
  }
}

/** Whether the player can take the next step of a kind. Without a kind, and with `ACTIVE` too, of any kind. */
export function getWeaponRed(entry: ShenqiEntry, kind?: RedPointType): boolean {
  return (kind ? [kind] : Object.values(RED_POINT_TYPE)).some((one) => {
    const cost = nextCost(entry, one) ?? [];
    return cost.length > 0 && isEnoughItem(cost);
  });
}

export function getForgingMaxLv({ strong }: Pick<ShenqiRecord, 'strong'>): number {
  const { rows } = getTable('WEAPON_FORGING');
  const barred = rows.findIndex(({ forgingLimit }) => forgingLimit > strong);
  return rows.at(barred < 0 ? -1 : Math.max(barred - 1, 0))?.forgingLevel ?? 0;
}

/** The `order` of the last artifact that tasks unlock. */
export function chainEnd(): number {
  const { rows } = getTable('WEAPON');
  return rows.findLast(({ order }) => order !== UNCHAINED)?.order ?? 0;
}

export const isChainPassed = ({ act, tasks }: { act: number; tasks: readonly unknown[] }): boolean =>
  tasks.length === 0 && act >= chainEnd();

export const getTaskRewardProgress = (tasks?: readonly TaskRecord[] | null): [claimed: number, all: number] => [
  tasks?.filter(({ reward }) => reward).length ?? 0,
  tasks?.length ?? 0,
];

export type ShenqiSlots = Pick<Format, (typeof ARTIFACT_FIELDS)[number]>;

/** Empty slots close up. */
export const getIdByCode = (format: ShenqiSlots | null | undefined, owned: readonly ShenqiRecord[]): number[] =>
  ARTIFACT_FIELDS.flatMap((slot) => owned.find(({ code }) => code === format?.[slot])?.dataId ?? []);

export function getCodeById(ids: readonly (number | undefined)[], owned: readonly ShenqiRecord[]): ShenqiSlots {
  const slots: ShenqiSlots = {};
  for (const [index, slot] of ARTIFACT_FIELDS.entries()) {
    const record = owned.find(({ dataId }) => dataId === ids[index]);
    if (record) slots[slot] = record.code;
  }
  return slots;
}
