import { artifactSlots } from '../../../content/tables/artifact/artifacts';
import { lineIdOf } from '../../../content/tables/hero/heroLines';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Format, Formats, Hero } from '../../game/state';
import { artifactsOf } from '../artifact/artifacts';
import { collect } from '../hero/collection';
import { ARTIFACT_SLOTS, emptyFormat, formatsOf, HERO_SLOTS } from '../hero/heroes';

/** A kind that was never saved is the general formation. */
export const formatOf = ({ formats }: { formats: Formats }, kind: number): Format =>
  formats[kind] ?? formats[FormatType.NORMAL] ?? emptyFormat();

/** Whether no code stands twice. */
export const unique = (codes: readonly (string | number)[]) => new Set(codes).size === codes.length;

/** A formation of a request as it can be kept, or the end of that request. */
export function checkedFormat(player: Player, format: Format | null, { mayBeEmpty = false } = {}): Format {
  if (!format) refuse(Result.ParamError);
  const heroes = HERO_SLOTS.flatMap((slot) => (format[slot] ? [player.hero(format[slot])] : []));
  if (heroes.length === 0 && !mayBeEmpty) refuse(Result.FormatLessHero);
  if (!unique(heroes.map((hero) => lineIdOf(hero.dataId)))) refuse(Result.FormatSameHero);
  const artifacts = ARTIFACT_SLOTS.map((slot) => format[slot]).filter((code) => code !== '');
  const owned = artifactsOf(player).owned.map((artifact) => artifact.code);
  if (!unique(artifacts) || artifacts.some((code) => !owned.includes(code))) refuse(Result.FormatNiubeeError);
  const locked = artifactSlots.rows.filter(({ lv }) => lv > player.profile.level);
  if (locked.some(({ id }) => format[ARTIFACT_SLOTS[id - 1]!])) refuse(Result.FormatNiubeeError);
  return { ...emptyFormat(), ...format };
}

/** The lines of those who stand in the general formation, if the hero is one of them. */
export function linesBeside({ formats, roster }: Player, hero: Hero): number[] {
  const general = formats[FormatType.NORMAL] ?? emptyFormat();
  const codes = HERO_SLOTS.map((slot) => general[slot]);
  if (!codes.includes(hero.code)) return [];
  return roster.heroes.filter(({ code }) => codes.includes(code)).map(({ dataId }) => lineIdOf(dataId));
}

/**
 * The hero becomes one of another line, with its code and all that it wears. No formation holds two of one line: the
 * general one is for the player to put right, who sees it every day; from the others the hero steps out.
 */
export function turnInto(player: Player, hero: Hero, dataId: number): void {
  hero.dataId = dataId;
  collect(player, dataId);
  const twins = player.roster.heroes.filter((other) => other !== hero && lineIdOf(other.dataId) === lineIdOf(dataId));
  const theirs = twins.flatMap(({ code }) => formatsOf({ formats: player.formats }, code));
  for (const kind of formatsOf({ formats: player.formats }, hero.code).filter((own) => theirs.includes(own))) {
    if (kind === FormatType.NORMAL) refuse(Result.FormatSameHero);
    const format = player.formats[kind]!;
    for (const slot of HERO_SLOTS) if (format[slot] === hero.code) format[slot] = '';
  }
}
