import type { AttributeValue } from '../../content/tables/values';
import type { Player } from '../game/player';
import type { Formats, Hero } from '../game/state';
import { type Artifact, artifactsOf } from './artifacts';
import { type Attributes, attributesOf } from './attributes';

/** What somebody fights with, a real player or an invented one. Cards, power and battles all take their values here. */
export interface Army {
  heroes: readonly Hero[];
  artifacts: readonly Artifact[];
  formats: Formats;
  valuesOf(hero: Hero): Attributes;
}

/** What its owner's account adds to a hero. */
type Bonuses = (hero: Hero) => readonly AttributeValue[];

const sources: ((player: Player) => Bonuses)[] = [];

/**
 * The one way in for what an account adds to its heroes. `source` reads the player's documents once for an army, and
 * what it returns is asked for each hero.
 */
export function bonus(source: (player: Player) => Bonuses): void {
  sources.push(source);
}

export function armyOf(player: Player): Army {
  const gathered = sources.map((source) => source(player));
  const bonuses: Bonuses = (hero) => gathered.flatMap((of) => of(hero));
  return {
    heroes: player.roster.heroes,
    artifacts: artifactsOf(player).owned,
    formats: player.formats,
    valuesOf: (hero) => attributesOf(hero, bonuses(hero)),
  };
}
