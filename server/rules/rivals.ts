import { playerName } from '../../content/names/players';
import { heroPool, steadyArmy } from '../battle/enemies';
import type { Army } from './army';

/** An invented player. The same number always gives the same one. */
export interface Rival {
  code: string;
  nickname: string;
  level: number;
  vip: number;
  head: number;
  serverId: number;
  army: Army;
}

const mix = (number: number, salt: number) => (Math.imul(number + salt * 7919, 2654435761) >>> 0) / 2 ** 32;

export function rival(number: number): Rival {
  const below = (salt: number, limit: number) => Math.floor(mix(number, salt) * limit);
  const level = 20 + below(1, 120);
  const army = steadyArmy({ seed: `r${number}`, level, pool: heroPool(level) });
  return {
    code: `r${number}`,
    nickname: playerName(number),
    level,
    vip: below(10, 10),
    head: Math.floor(army.heroes[0]!.dataId / 100),
    serverId: 1 + below(11, 100),
    army,
  };
}

/** The invented player behind a code, if it is one. */
export function rivalOf(code: string): Rival | undefined {
  const number = /^r(\d{1,9})$/.exec(code)?.[1];
  return number ? rival(Number(number)) : undefined;
}
