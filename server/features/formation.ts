/*
 * Reads, saves and edits a player's formations, which are kept in player.formats under their kind.
 * A save runs through all its checks first and replaces the stored formation only after the last
 * one. Unloading a hero then works on the stored formations in place, one kind at a time.
 */
import { Result } from '../../protocol/enums/result';
import { FormatType } from '../../protocol/kinds';
import { FormatInfoRequest, FormatSaveRequest, HeroUnloadFormatsRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import type { Format } from '../game/state';
import { artifactsOf } from '../rules/artifacts';
import { ARTIFACT_SLOTS, emptyFormat, formatsOf, HERO_SLOTS, heroRecords } from '../rules/heroes';

const KINDS: readonly number[] = Object.values(FormatType);

answer(FormatInfoRequest, ({ req: { type }, player }) => ({
  format: player.formats[type] ?? emptyFormat(),
  heros: heroRecords(player),
  niubees: artifactsOf(player).owned,
}));

/** Whether no code stands twice. */
const unique = (codes: readonly (string | number)[]) => new Set(codes).size === codes.length;

answer(FormatSaveRequest, ({ req: { type, format }, player, refuse }) => {
  if (!format || !KINDS.includes(type)) return refuse(Result.ParamError);
  const heroes = HERO_SLOTS.flatMap((slot) => (format[slot] ? [player.hero(format[slot])] : []));
  if (heroes.length === 0) refuse(Result.FormatLessHero);
  // Ids that differ only in their last two digits count as the same hero: 2140105 and 2140107 both
  // come to 21401.
  if (!unique(heroes.map((hero) => Math.floor(hero.dataId / 100)))) refuse(Result.FormatSameHero);
  const artifacts = ARTIFACT_SLOTS.map((slot) => format[slot]).filter((code) => code !== '');
  const owned = artifactsOf(player).owned.map((artifact) => artifact.code);
  if (!unique(artifacts) || artifacts.some((code) => !owned.includes(code))) refuse(Result.FormatNiubeeError);
  // A slot the request leaves out keeps its default from emptyFormat().
  const saved: Format = { ...emptyFormat(), ...format };
  player.formats[type] = saved;
  return { type, format: saved, heros: heroRecords(player) };
});

answer(HeroUnloadFormatsRequest, ({ req: { heroCode }, player }) => {
  const failFormats: number[] = [];
  // One kind can fail while the others go through: a hero with company in kind 1 but alone in kind
  // 2 leaves kind 1, and failFormats is [2].
  for (const kind of formatsOf(player.formats, heroCode)) {
    const format = player.formats[kind]!;
    const others = HERO_SLOTS.filter((slot) => format[slot] && format[slot] !== heroCode);
    // A formation keeps at least one hero.
    if (others.length === 0) failFormats.push(kind);
    else for (const slot of HERO_SLOTS) if (format[slot] === heroCode) format[slot] = '';
  }
  return { heroCode, failFormats };
});
