import { parameters } from '../../../content/tables/parameters';
import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';

export interface Slot {
  /** The code of its hero; empty for none. */
  hero: string;
  /** When its cool-down ends. */
  lockTime: number;
}

interface Platform {
  slots: Slot[];
  /** How many of them were paid for. */
  unlockedIndex: number;
  /** The level from the breakthrough on, 0 before it. */
  ownLevel: number;
}

const [ELDERS = 0, BREAKING_LEVEL = 0] = parameters.platformUpBreachCondition;

export { BREAKING_LEVEL, ELDERS };

export const emptySlots = (count: number): Slot[] => Array.from({ length: count }, () => ({ hero: '', lockTime: 0 }));

export const platformOf = (player: Player) =>
  player.doc(
    'platform',
    (): Platform => ({ slots: emptySlots(parameters.platformUpInitialLatticeNum), unlockedIndex: 0, ownLevel: 0 }),
  );

export const isBroken = (player: Player): boolean => platformOf(player).ownLevel > 0;

export const isSeated = (player: Player, { code }: Hero): boolean =>
  platformOf(player).slots.some(({ hero }) => hero === code);

export function seatedCodes(player: Player): Set<string> {
  const codes = new Set<string>();
  for (const { hero } of platformOf(player).slots) if (hero) codes.add(hero);
  return codes;
}

/** The highest heroes that are not seated, the lowest of them last. The breakthrough ends their office. */
export function eldersOf(player: Player): Hero[] {
  if (isBroken(player)) return [];
  const seated = seatedCodes(player);
  // Every army asks for them, and the roster is too long to sort each time.
  const elders: Hero[] = [];
  for (const hero of player.roster.heroes) {
    let place = elders.length;
    while (place > 0 && (hero.level - elders[place - 1]!.level || hero.star - elders[place - 1]!.star) > 0) place--;
    if (place >= ELDERS || seated.has(hero.code)) continue;
    elders.splice(place, 0, hero);
    if (elders.length > ELDERS) elders.pop();
  }
  return elders;
}

export const platformLevel = (player: Player): number =>
  platformOf(player).ownLevel || (eldersOf(player).at(-1)?.level ?? 1);

/** By the codes of the seated heroes. When the elders sink, nobody falls below the level that was paid for. */
export function lentLevels(player: Player): Map<string, number> {
  const seated = seatedCodes(player);
  if (seated.size === 0) return new Map();
  const lent = platformLevel(player);
  const heroes = player.roster.heroes.filter(({ code }) => seated.has(code));
  return new Map(heroes.map(({ code, level }) => [code, Math.max(level, lent)]));
}
