/** One guild's side of a battle. It keeps its blows; stars, scores, tries and the gain level follow from them. */

import { parameters } from '../../../../content/tables/parameters';
import type { Goal } from '../../../../content/tables/tasks';
import { GAIN_CHALLENGE } from '../../../../protocol/enums/guild';
import type { Member } from '../../../battle/team';
import type { Turn } from '../../../game/turn';

/** A member as the battle began. */
export interface Fighter {
  code: string;
  name: string;
  power: number;
}

export type Card = Pick<Member, 'code' | 'dataId' | 'star' | 'level'>;

export interface Blow {
  time: number;
  by: string;
  /** The index of the other side's fort. */
  fort: number;
  /** The stars at stake, or `GAIN_CHALLENGE`. */
  level: number;
  won: boolean;
  score: number;
  /** Of a fight that somebody may want to see. */
  seen?: { record: string; power: number; heros: Card[] };
}

export interface Chest {
  points: number;
  opener?: string;
}

export interface Side {
  /** When the battle began. */
  start: number;
  code: string;
  name: string;
  foe: string;
  fighters: Fighter[];
  /** The strongest first. */
  forts: Fighter[];
  blows: Blow[];
  /** Up to when its invented members have fought. */
  until: number;
  chests: Chest[];
}

export interface Battle {
  own: Side;
  foe: Side;
}

export const reversed = ({ own, foe }: Battle): Battle => ({ own: foe, foe: own });

/** It holds the guild's last battle. */
export const sideSlot = (turn: Turn, guild: string) => turn.doc(`guild/${guild}/battle`, (): { side?: Side } => ({}));

export const fighterOf = ({ fighters }: Side, code: string) => fighters.find((one) => one.code === code);

export const starsOf = (blows: readonly Blow[]): number =>
  blows.reduce((sum, { won, level }) => sum + (won ? level : 0), 0);

export const scoreOf = (blows: readonly Blow[]): number => blows.reduce((sum, { score }) => sum + score, 0);

const blowsBy = ({ blows }: Side, code: string) => blows.filter(({ by }) => by === code);

export const blowsOn = (attackers: Side, fort: number) => attackers.blows.filter((blow) => blow.fort === fort);

export const starsTaken = (attackers: Side, fort: number): number => starsOf(blowsOn(attackers, fort));

export const gainOf = ({ blows }: Side): number =>
  blows.filter(({ won, level }) => won && level === GAIN_CHALLENGE).length;

/** None for one who came after the start. */
export const triesOf = (side: Side, code: string): number =>
  fighterOf(side, code) ? parameters.unionBattleChallengeNumber - blowsBy(side, code).length : 0;

/** Those who fought, the best first; of equals the one who began earlier. */
export const standings = (side: Side) =>
  [...new Set(side.blows.map(({ by }) => by))]
    .map((code) => ({ code, star: starsOf(blowsBy(side, code)), score: scoreOf(blowsBy(side, code)) }))
    .sort((a, b) => b.score - a.score || b.star - a.star)
    .map((entry, index) => ({ ...entry, rank: index + 1 }));

/** By stars, then by score. In a tie neither has. */
export const hasWon = ({ own, foe }: Battle): boolean =>
  (starsOf(own.blows) - starsOf(foe.blows) || scoreOf(own.blows) - scoreOf(foe.blows)) > 0;

/** What a guild has done in all its battles, for the achievements. */
export const featsOf = (turn: Turn, guild: string) =>
  turn.doc(`guild/${guild}/feats`, (): Partial<Record<Goal, number>> => ({}));

export function noteFeat(turn: Turn, { code }: Side, goal: Goal, count = 1): void {
  const feats = featsOf(turn, code);
  feats[goal] = (feats[goal] ?? 0) + count;
}
