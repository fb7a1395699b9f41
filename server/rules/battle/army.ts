import type { AttributeValue } from '../../../content/tables/values';
import { FormatType } from '../../../protocol/kinds';
import { lasting } from '../../game/lasting';
import type { Player } from '../../game/player';
import type { Format, Formats, Hero } from '../../game/state';
import { type Artifact, artifactsOf } from '../artifact/artifacts';
import { lentLevels } from '../city/platform';
import { type TechState, workingTech } from '../guild/tech';
import { type Seal, sealsOf } from '../hero/seals';
import { plainsTeamsOf } from '../hero/standing';
import { type Attributes, attributesOf } from './attributes';

/** What somebody fights with, a real player or an invented one. Cards, power and battles all take their values here. */
export interface Army {
  heroes: readonly Hero[];
  artifacts: readonly Artifact[];
  formats: Formats;
  /** Those of the Central Plains, in which heroes stand too. Invented players have none of their own. */
  plainsTeams?: readonly Format[];
  /** Invented players have none. */
  seals?: readonly Seal[];
  /** The guild technology, while it works. */
  tech?: readonly TechState[];
  /** The levels of the heroes on the platform, by their codes. They count in place of their own. */
  lent?: ReadonlyMap<string, number>;
  /** As it goes into battle in this formation. Without one as its card shows it: in the general one, if it stands there. */
  valuesOf(hero: Hero, format?: Format): Attributes;
}

/** What its owner's account adds to a hero, who stands in this formation or in none. */
type Bonuses = (hero: Hero, format: Format | undefined) => readonly AttributeValue[];

const sources: ((player: Player) => Bonuses)[] = [];

/**
 * The one way in for what an account adds to its heroes. `source` reads the player's documents once for an army, and
 * what it returns is asked for each hero.
 */
export function bonus(source: (player: Player) => Bonuses): void {
  sources.push(source);
}

const accountOf = lasting((player) => ({
  gathered: sources.map((source) => source(player)),
  /** The last values of frozen heroes, and what they are for. */
  known: new WeakMap<Hero, { level: number; format: Format | undefined; values: Attributes }>(),
}));

export function armyOf(player: Player): Army {
  const { gathered, known } = accountOf(player);
  const general = player.formats[FormatType.NORMAL];
  const fielded = new Set(Object.values(general ?? {}));
  const lent = lentLevels(player);
  return {
    heroes: player.roster.heroes,
    artifacts: artifactsOf(player).owned,
    formats: player.formats,
    plainsTeams: plainsTeamsOf(player).formats,
    seals: sealsOf(player),
    tech: workingTech(player),
    lent,
    valuesOf: (hero, format = fielded.has(hero.code) ? general : undefined) => {
      const level = lent.get(hero.code) ?? hero.level;
      const last = known.get(hero);
      if (last?.level === level && last.format === format) return last.values;
      const bonuses: AttributeValue[] = [];
      for (const of of gathered) for (const value of of(hero, format)) bonuses.push(value);
      const values = attributesOf(level === hero.level ? hero : { ...hero, level }, bonuses);
      if (Object.isFrozen(hero) && (!format || Object.isFrozen(format))) known.set(hero, { level, format, values });
      return values;
    },
  };
}
