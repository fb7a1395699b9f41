/** Who has dealt how much to a foe whom many fight: a guild's boss, a guard of the siege, the world boss. */
import type { Random } from '../../game/random';
import type { Cycle } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { type Habit, inventedMoments, type Stretch } from '../guild/life';
import { rankedPlayer } from '../player/cards';
import { admitted } from '../player/playerIndex';
import { type Rival, rivalOf } from '../player/rivals';

interface Dealer {
  code: string;
  /** All that counted. */
  damage: number;
  /** The latest blow, whole: a sweep repeats it. */
  last: number;
}

export interface DamagePlace {
  code: string;
  /** From 1; 0 for a player who has dealt nothing. */
  rank: number;
  damage: number;
}

/** With a cycle it is empty again in each period. Players share it, so it is not for red points. */
export function damageBoard(turn: Turn, name: string, cycle?: Cycle) {
  /** In the order in which their sums were reached. */
  const dealers = turn.doc(`damage/${name}`, (): Dealer[] => [], cycle);

  /** The most damage first, and of equals who had it first. */
  const places = (): DamagePlace[] =>
    admitted(turn, dealers)
      .filter(({ damage }) => damage > 0)
      .sort((a, b) => b.damage - a.damage)
      .map(({ code, damage }, index) => ({ code, damage, rank: index + 1 }));

  return {
    /** Enters the blow of a player, real or invented, up to the life that is left. Returns what counted. */
    hit(code: string, blow: number, lifeLeft = blow): number {
      const counted = Math.min(blow, lifeLeft);
      const index = dealers.findIndex((one) => one.code === code);
      const before = index < 0 ? 0 : dealers.splice(index, 1)[0]!.damage;
      dealers.push({ code, damage: before + counted, last: blow });
      return counted;
    },
    total: (): number => dealers.reduce((sum, { damage }) => sum + damage, 0),
    lastOf: (code: string): number => dealers.find((one) => one.code === code)?.last ?? 0,
    places,
    /** The first so many, and a player's own place wherever that is. */
    seenBy(code: string, count: number): { top: DamagePlace[]; my: DamagePlace } {
      const all = places();
      return { top: all.slice(0, count), my: all.find((one) => one.code === code) ?? { code, rank: 0, damage: 0 } };
    },
    clear(): void {
      dealers.length = 0;
    },
  };
}

export type DamageBoard = ReturnType<typeof damageBoard>;

/** A place as a `DamageEntry`. */
export const damageEntry = (turn: Turn, { code, rank, damage }: DamagePlace) => ({
  rank,
  damage,
  playerInfo: rankedPlayer(turn, code),
});

/** A place as a `DamageLeader`. */
export const damageLeader = (turn: Turn, { code, rank, damage }: DamagePlace) => ({
  rank,
  damage,
  name: rankedPlayer(turn, code).nickname,
});

/** What an invented player deals to a boss in five rounds: the simulator finds it close to the team's power. */
export const inventedDamage = ({ power }: Rival, random: Random): number =>
  Math.round((power * random.between(80, 125)) / 100);

/**
 * The blows that the invented ones among these players have struck within a stretch and that were not asked for under
 * this name before, the earliest first. Nobody strikes before `joined`.
 */
export function newBlows(
  turn: Turn,
  name: string,
  players: readonly { code: string; joined: number }[],
  habit: Habit,
  { from, to }: Stretch,
) {
  const asked = turn.doc(`damage/${name}/asked`, () => ({ until: from }));
  const stretch = { from: Math.max(from, asked.until), to };
  if (stretch.to <= stretch.from) return [];
  asked.until = to;
  return inventedMoments(turn, players, habit, stretch).map(({ member: { code }, time, random }) => ({
    code,
    time,
    random,
    damage: inventedDamage(rivalOf(turn, code)!, random),
  }));
}
