/** A formation as the messages carry it, and as the six slots in which the player edits it. */
import type { FormatRecord, HeroRecord } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { campOf, lineOf } from '../../../../core/general/heroes/heroes';
import { Res } from '../../../../core/res/Res';

/** In the order of the slots: the front column from above, then the back column. */
export const HERO_FIELDS = ['FU', 'FM', 'FD', 'BU', 'BM', 'BD'] as const;
export const ARTIFACT_FIELDS = ['NB1', 'NB2', 'NB3'] as const;

/** A field that is left out is as empty as an empty text. */
export type Format = Partial<FormatRecord>;

export type SlotHero = Pick<HeroRecord, 'code' | 'dataId' | 'star' | 'level' | 'platformLv' | 'battlepower'>;
export const EMPTY_SLOT = { code: -1, dataId: -1, star: -1, level: -1, platformLv: -1, battlepower: -1 } as const;
export type SlotEntry = SlotHero | typeof EMPTY_SLOT;

export const isFilled = (slot: SlotEntry): slot is SlotHero => slot.code !== EMPTY_SLOT.code;
export const heroRowOf = (dataId: number) => CfgUtil.getJsonDataById(Res.Json.JSON_HeroData, 'id', dataId);

export function entryOf(hero: SlotHero | undefined): SlotEntry {
  if (!hero) return EMPTY_SLOT;
  const { code, dataId, star, level, platformLv, battlepower } = hero;
  return { code, dataId, star, level, platformLv, battlepower };
}

/** Who is not among the heroes leaves an empty slot. */
export const slotsOf = (format: Format, heroes: readonly SlotHero[]): SlotEntry[] =>
  HERO_FIELDS.map((field) => entryOf(heroes.find(({ code }) => code === format[field])));

export const artifactsOf = ({ NB1 = '', NB2 = '', NB3 = '' }: Format) => ({ NB1, NB2, NB3 });
export const firstArtifactOf = (format: Format): string =>
  ARTIFACT_FIELDS.map((field) => format[field]).find(Boolean) ?? '';

/** The heroes of the slots with the artifacts of a record. */
export function recordOf(slots: readonly SlotEntry[], artifacts: Format): Format {
  const record: Format = artifactsOf(artifacts);
  for (const [index, slot] of slots.entries()) if (isFilled(slot)) record[HERO_FIELDS[index]!] = slot.code;
  return record;
}

export const formatsDiffer = (one: Format, other: Format): boolean =>
  [...HERO_FIELDS, ...ARTIFACT_FIELDS].some((field) => (one[field] ?? '') !== (other[field] ?? ''));

export const powerOf = (slots: readonly SlotEntry[]): number =>
  slots.reduce((sum, { battlepower }) => sum + Math.max(0, battlepower), 0);

/** One for each hero; empty slots and unknown heroes have none. */
export const campsOf = (heroes: readonly { dataId: number }[]): number[] =>
  heroes.flatMap(({ dataId }) => (dataId > 0 ? (campOf(dataId) ?? []) : []));

const CampIcon = { all: 7, several: 8, none: 9 } as const;

/** The key in `UISkin.CAMP_TYPE`. So many different camps count as all of them. */
export function campIconOf(camps: readonly number[], allCamps = 5): number {
  const present = [...new Set(camps)];
  const [first, second] = present.filter((camp) => camps.indexOf(camp) !== camps.lastIndexOf(camp));
  if (second) return CampIcon.several;
  return first ?? (present.length >= allCamps ? CampIcon.all : CampIcon.none);
}

/** The first six of different lines, warriors and tanks before mages and supports. */
export function autoPicks(sorted: readonly SlotHero[]): SlotHero[] {
  const byLine = new Map<number, SlotHero>();
  for (const hero of sorted) if (!byLine.has(lineOf(hero.dataId))) byLine.set(lineOf(hero.dataId), hero);
  const duty = ({ dataId }: SlotHero) => heroRowOf(dataId)?.herotype ?? Number.MAX_SAFE_INTEGER;
  return [...byLine.values()].slice(0, HERO_FIELDS.length).sort((a, b) => duty(a) - duty(b));
}
