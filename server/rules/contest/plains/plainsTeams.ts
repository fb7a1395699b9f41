/** The three teams of the Central Plains, and how two sides fight with them. */
import type { TierRow } from '../../../../content/tables/contest/plains';
import { lineIdOf } from '../../../../content/tables/hero/heroLines';
import { FightType } from '../../../../protocol/enums/fight';
import { Result } from '../../../../protocol/enums/result';
import { FormatType } from '../../../../protocol/kinds';
import { enemyTeam, heroPool } from '../../../battle/enemies';
import { fight } from '../../../battle/road/fight';
import type { Report } from '../../../battle/road/reports';
import { fielded, type Team } from '../../../battle/team';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import type { Format } from '../../../game/state';
import type { Turn } from '../../../game/turn';
import { armyOf } from '../../battle/army';
import { checkedFormat, formatOf, unique } from '../../battle/formats';
import { ARTIFACT_SLOTS, emptyFormat, HERO_SLOTS } from '../../hero/heroes';
import { plainsTeamsOf } from '../../hero/standing';
import { rankedPlayer } from '../../player/cards';
import { rivalArmy, rivalOf } from '../../player/rivals';

const TEAMS = 3;

const codesIn = (formats: readonly Format[], slots: readonly (keyof Format)[]) =>
  formats.flatMap((format) => slots.map((slot) => format[slot])).filter(Boolean);

/**
 * The teams as they can fight today. A hero that was given away, or has turned into the line of an earlier one, leaves
 * its slot empty; a first team without anybody is the general formation.
 */
export function plainsFormats(player: Player): Format[] {
  const lines = new Map(player.roster.heroes.map(({ code, dataId }) => [code, lineIdOf(dataId)]));
  const [saved = emptyFormat(), second = emptyFormat(), third = emptyFormat()] = plainsTeamsOf(player).formats;
  const first = HERO_SLOTS.some((slot) => lines.has(saved[slot])) ? saved : formatOf(player, FormatType.NORMAL);
  const taken = new Set<number | string>();
  const takes = (key: number | string | undefined) => key && !taken.has(key) && taken.add(key);
  return [first, second, third].map((format) => {
    const kept = emptyFormat();
    for (const slot of HERO_SLOTS) if (takes(lines.get(format[slot]))) kept[slot] = format[slot];
    for (const slot of ARTIFACT_SLOTS) if (takes(format[slot])) kept[slot] = format[slot];
    return kept;
  });
}

export function savePlainsFormats(player: Player, given: readonly Format[]): void {
  if (given.length !== TEAMS) refuse(Result.ParamError);
  const formats = given.map((format, index) => checkedFormat(player, format, { mayBeEmpty: index > 0 }));
  const lines = codesIn(formats, HERO_SLOTS).map((code) => lineIdOf(player.hero(code).dataId));
  if (!unique(lines)) refuse(Result.FormatSameHero);
  if (!unique(codesIn(formats, ARTIFACT_SLOTS))) refuse(Result.FormatNiubeeError);
  plainsTeamsOf(player).formats = formats;
}

/** The first so many teams of anybody, real or invented. Those of a real player may be empty. */
export function sideOf(turn: Turn, code: string, count: number) {
  const rival = rivalOf(turn, code);
  const invented = rival && rivalArmy(rival, count);
  const army = invented ?? armyOf(turn.player(code));
  const formats = invented?.teams ?? plainsFormats(turn.player(code)).slice(0, count);
  const { nickname: name, head } = rankedPlayer(turn, code);
  return { army, formats, teams: formats.map((format) => fielded(army, format, { name, head })) };
}

/** The teams that bar the way out of a tier. They share no line. */
export function guardsOf({ robotid, robotLevel: level }: TierRow): Team[] {
  let pool = heroPool(level);
  return robotid.map((id) => {
    const team = enemyTeam({ seed: `plains${id}`, level, pool, name: '守关者' });
    pool = pool.filter((one) => !team.heroes.some(({ dataId }) => lineIdOf(dataId) === lineIdOf(one)));
    return team;
  });
}

/**
 * Team meets team until a battle is decided; when all are drawn the defender has won. The player needs as many teams as
 * there are to meet, while a defender who has nobody left to send has lost.
 */
export function fightTeams(player: Player, defenders: readonly Team[]): { won: boolean; reports: Report[] } {
  const { teams } = sideOf(player.turn, player.code, defenders.length);
  if (teams.some(({ heroes }) => heroes.length === 0)) refuse(Result.PlainsArenaFormatLess);
  const reports: Report[] = [];
  for (const [index, right] of defenders.entries()) {
    if (right.heroes.length === 0) return { won: true, reports };
    const pair = { left: teams[index]!, right };
    const { won, outcome, playback } = fight(player, FightType.TYPE_修罗试炼, pair, { start: reports.at(-1)?.endtime });
    reports.push(playback);
    if (!outcome.draw) return { won, reports };
  }
  return { won: false, reports };
}
