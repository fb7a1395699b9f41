import { playerName } from '../../content/names/players';
import { formId, heroLines } from '../../content/tables/heroLines';
import { FormatType } from '../../protocol/kinds';
import type { Format, Formats, Hero } from '../game/state';
import { emptyFormat, HERO_SLOTS } from './heroes';

/** An invented player. The same number always gives the same one. */
export interface Rival {
  code: string;
  nickname: string;
  level: number;
  vip: number;
  head: number;
  serverId: number;
  heroes: Hero[];
  formats: Formats;
}

const mix = (number: number, salt: number) => (Math.imul(number + salt * 7919, 2654435761) >>> 0) / 2 ** 32;

export function rival(number: number): Rival {
  const below = (salt: number, limit: number) => Math.floor(mix(number, salt) * limit);
  const level = 20 + below(1, 120);
  const lines = heroLines.filter((line) => line.rank >= (level > 60 ? 4 : 3));
  const first = below(2, lines.length);
  const format: Format = emptyFormat();
  const heroes = HERO_SLOTS.map((slot, place): Hero => {
    // Steps of seven never meet a line twice within six places.
    const line = lines[(first + place * 7) % lines.length]!;
    const code = `r${number}-${place}`;
    format[slot] = code;
    return {
      code,
      dataId: formId(line, line.stars[0]!),
      star: line.stars[0]!,
      level: Math.max(1, level + 10 - below(place + 3, 20)),
      stage: Math.min(5, Math.floor(level / 25)),
      lock: false,
      equips: [0, 0, 0, 0],
      souls: [null, null],
      magics: [0, 0, 0],
      starStage: [],
    };
  });
  return {
    code: `r${number}`,
    nickname: playerName(number),
    level,
    vip: below(10, 10),
    head: Math.floor(heroes[0]!.dataId / 100),
    serverId: 1 + below(11, 100),
    heroes,
    formats: { [FormatType.NORMAL]: format },
  };
}

/** The invented player behind a code, if it is one. */
export function rivalOf(code: string): Rival | undefined {
  const number = /^r(\d{1,9})$/.exec(code)?.[1];
  return number ? rival(Number(number)) : undefined;
}
