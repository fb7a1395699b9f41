/** The invented players. Nothing of them is stored: all follows from their number and the server's age. */
import { playerName } from '../../../content/names/players';
import { artifacts } from '../../../content/tables/artifact/artifacts';
import { steadyPower } from '../../../content/tables/battle/steadyPower';
import { equipment } from '../../../content/tables/hero/equipment';
import { lineIdOf } from '../../../content/tables/hero/heroLines';
import { avatars, heads } from '../../../content/tables/player/appearance';
import { FormatType } from '../../../protocol/kinds';
import { heroPool, steadyArmy } from '../../battle/enemies';
import { Random } from '../../game/random';
import type { Format, Hero } from '../../game/state';
import { daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { newArtifact } from '../artifact/artifacts';
import type { Army } from '../battle/army';
import { ARTIFACT_SLOTS } from '../hero/heroes';

/** They are numbered by strength, from 0 for the strongest. */
export const RIVALS = 1000;
export const RIVAL_TEAMS = 3;

/** What a list shows of one, which costs next to nothing. Name and looks never change. */
export interface Rival {
  code: string;
  nickname: string;
  level: number;
  vip: number;
  head: number;
  headFrame: number;
  avatar: number;
  serverId: number;
  /** That of the first team. Nobody has more than the one before. */
  power: number;
}

const WEAKEST = 5;
/** The strongest begins at one level and nears the other, halving the way in so many days. */
const STRONGEST = { first: 130, last: 185, halfTime: 45 };

/** Most are of low level, as on any server, and the weakest stay there for the newcomers. */
function strengthOf(days: number, number: number): number {
  const { first, last, halfTime } = STRONGEST;
  const top = last - (last - first) * 0.5 ** (days / halfTime);
  return WEAKEST + (top - WEAKEST) * (1 - number / (RIVALS - 1)) ** 2;
}

/** So many of the last fall short of the curve, down to this share, so that a beginner with few heroes finds a match. */
const NOVICES = { count: 60, share: 0.15 };

function shareOf(number: number): number {
  const { count, share } = NOVICES;
  return Math.min(1, share + ((1 - share) * (RIVALS - 1 - number)) / count);
}

export const rivalCode = (number: number): string => `r${number}`;

/** Of a code that `rivalCode` has made. */
export const rivalNumber = (code: string): number => Number(code.slice(1));

/** Those who were asked for since the server's age was last another. */
let known = { days: 0, rivals: new Map<number, Rival>() };

export function rival(turn: Turn, number: number): Readonly<Rival> {
  const days = turn.period(daily).number - daily(turn.opened, turn).number;
  if (known.days !== days) known = { days, rivals: new Map() };
  let one = known.rivals.get(number);
  if (!one) known.rivals.set(number, (one = Object.freeze(invent(days, number))));
  return one;
}

function invent(days: number, number: number): Rival {
  const random = new Random('rival', number);
  const strength = strengthOf(days, number);
  return {
    code: rivalCode(number),
    nickname: playerName(number),
    level: Math.floor(strength),
    vip: Math.max(Math.round(10 * (1 - number / RIVALS) ** 3) - random.below(3), 0),
    head: random.pick(heads.rows).id,
    headFrame: 1,
    avatar: random.pick(avatars.rows).id,
    serverId: random.between(1, 100),
    power: steadyPower(strength, shareOf(number)),
  };
}

/** The invented player behind a code, if it is one. */
export function rivalOf(turn: Turn, code: string): Rival | undefined {
  const number = Number(/^r(0|[1-9]\d*)$/.exec(code)?.[1]);
  return number < RIVALS ? rival(turn, number) : undefined;
}

/** A step of equipment for each ten levels. */
function gearAt(level: number): Hero['equips'] {
  const piece = (place: number) => {
    const steps = equipment.rows.filter(({ position }) => position === place);
    return steps[Math.min(Math.floor(level / 10), steps.length - 1)]!.id;
  };
  return [piece(1), piece(2), piece(3), piece(4)];
}

const LEVELS_PER_ARTIFACT = 50;
/** What each further team has of the power of the one before. */
const RESERVE = 0.9;

/** The heroes of so many teams, which share no line and no artifact. The first team is the general formation. */
export function rivalArmy({ code, level, power }: Rival, count = 1): Army & { teams: Format[] } {
  const equips = gearAt(level);
  const unused = new Random('artifacts', code).shuffled(artifacts.rows);
  let pool = heroPool(level);
  const parts = Array.from({ length: count }, (_, team) => {
    const seed = `${code}t${team + 1}`;
    const army = steadyArmy({ seed, level, pool, equips, power: Math.round(power * RESERVE ** team) });
    pool = pool.filter((id) => !army.heroes.some(({ dataId }) => lineIdOf(dataId) === lineIdOf(id)));
    const format = army.formats[FormatType.NORMAL]!;
    const worn = ARTIFACT_SLOTS.slice(0, Math.floor(level / LEVELS_PER_ARTIFACT)).map((slot) => {
      const artifact = newArtifact(unused.pop()!.id);
      format[slot] = artifact.code;
      return artifact;
    });
    return { army, format, worn };
  });
  return {
    heroes: parts.flatMap(({ army }) => army.heroes),
    artifacts: parts.flatMap(({ worn }) => worn),
    formats: parts[0]!.army.formats,
    teams: parts.map(({ format }) => format),
    valuesOf: (hero) => parts.find(({ army }) => army.heroes.includes(hero))!.army.valuesOf(hero),
  };
}
