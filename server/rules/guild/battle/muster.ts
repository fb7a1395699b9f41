/** When battles are fought, and who stands against whom. */
import { forts } from '../../../../content/tables/guild/battle';
import { parameters } from '../../../../content/tables/parameters';
import { UnionWarState } from '../../../../protocol/enums/guild';
import { FormatType } from '../../../../protocol/kinds';
import { defendingTeam } from '../../../battle/road/teams';
import { powerOf, type Team, teamOf } from '../../../battle/team';
import { at, DAY, HOUR, weekly } from '../../../game/time/periods';
import type { Turn } from '../../../game/turn';
import { formatOf } from '../../battle/formats';
import { calendar } from '../../contest/calendar';
import { rivalOf } from '../../player/rivals';
import { type Guild, membersOf } from '../guilds';
import { livingGuilds } from '../life';
import { nicknameOf } from '../log';
import { guildPower } from '../summary';
import { type Fighter, type Side, sideSlot } from './sides';

export const WAR_HOURS = [12, 20] as const;
const NOON = WAR_HOURS[0] * HOUR;
export const WAR_LENGTH = WAR_HOURS[1] * HOUR - NOON;

/** From the start of one battle to that of the next: Monday, Wednesday, Friday. */
export const battleRounds = at(weekly, NOON, 2 * DAY + NOON, 4 * DAY + NOON);

export const battleCalendar = calendar(battleRounds, [
  [UnionWarState.WAR, 0],
  [UnionWarState.SETTLE, WAR_LENGTH],
  [UnionWarState.NONE, WAR_LENGTH + HOUR],
]);

type Entrant = Pick<Guild, 'code' | 'name' | 'level'> & { power: number };
type Pair = readonly [Entrant, Entrant];

const drawOf = (turn: Turn) => turn.doc('guild/battles', () => ({ start: 0, pairs: [] as Pair[] }));

const garrisonOf = (turn: Turn, code: string) => turn.doc(`guild/garrison/${code}`, (): { team?: Team } => ({}));

/** The team in a member's fort. An invented player's does not change within a day, and is not kept. */
export const fortTeam = (turn: Turn, code: string): Team =>
  rivalOf(turn, code) ? defendingTeam(turn, code) : garrisonOf(turn, code).team!;

function enlist(turn: Turn, code: string): Fighter {
  const name = nicknameOf(turn, code);
  const rival = rivalOf(turn, code);
  if (rival) return { code, name, power: rival.power };
  const player = turn.player(code);
  const team = turn.reading(() => teamOf(player, formatOf(player, FormatType.ARENA)));
  garrisonOf(turn, code).team = team;
  return { code, name, power: powerOf(team) };
}

function sideOf(turn: Turn, guild: Guild, foe: Guild, start: number): Side {
  const fighters = membersOf(turn, guild).map(({ code }) => enlist(turn, code));
  const strongest = fighters.filter(({ power }) => power > 0).sort((a, b) => b.power - a.power);
  return {
    start,
    code: guild.code,
    name: guild.name,
    foe: foe.code,
    fighters,
    forts: strongest.slice(0, forts.rows.length),
    blows: [],
    until: start,
    chests: [],
  };
}

/** The strongest first. Of an odd number the weakest without a real player stays at home. */
function entrants(turn: Turn) {
  const { unionBattleLevelCondition: level, unionBattlePeopleNumber: people } = parameters;
  const fit = livingGuilds(turn)
    .filter((guild) => guild.level >= level && membersOf(turn, guild).length >= people)
    .map((guild) => ({ guild, power: turn.reading(() => guildPower(turn, guild)) }))
    .sort((a, b) => b.power - a.power);
  if (fit.length % 2 === 0) return fit;
  return fit.toSpliced(
    fit.findLastIndex(({ guild }) => membersOf(turn, guild).every(({ code }) => rivalOf(turn, code))),
    1,
  );
}

/** Pairs the guilds, and fixes their members and forts. */
export function muster(turn: Turn, start: number): void {
  const all = entrants(turn);
  const entered = all.map(({ guild, power }, index): Entrant => {
    const { code, name, level } = guild;
    sideSlot(turn, code).side = sideOf(turn, guild, all[index ^ 1]!.guild, start);
    return { code, name, level, power };
  });
  const pairs = entered.flatMap((one, index): Pair[] => (index % 2 === 0 ? [[one, entered[index + 1]!]] : []));
  Object.assign(drawOf(turn), { start, pairs });
}

/** Those of the present round. A server that opened in the middle of a battle draws them when it is first asked. */
export function pairsNow(turn: Turn): readonly Pair[] {
  const { state, season } = battleCalendar.now(turn);
  const draw = drawOf(turn);
  if (draw.start !== season.start && state !== UnionWarState.NONE) muster(turn, season.start);
  return draw.start === season.start ? draw.pairs : [];
}
