import { RewardType } from '../../../protocol/enums/reward';
import { formId, heroLines } from '../hero/heroLines';
import { titles } from '../player/appearance';
import { listed } from '../table';
import type { ItemValue } from '../values';

export interface SeatRow {
  id: number;
  /** Its place in the hall, 1 for the highest. */
  level: number;
  /** The last rank in the arena that may challenge it. */
  condition: number;
  /** The hero who leads its guards. */
  main: number;
  name: string;
  /** The title of its holder. */
  itemValue: ItemValue;
  /** The level of the steady player whom its guards match, and the part by which each evolution raises them. */
  guardLevel: number;
  evolution: number;
}

const SEATS: readonly (readonly [hero: string, title: string, condition: number, guardLevel: number])[] = [
  ['真武大帝', '斗战圣皇', 10, 150],
  ['杨戬', '九天战神', 20, 130],
  ['蚩尤', '荡魔天尊', 20, 130],
  ['关羽', '破军星君', 30, 110],
  ['吕布', '七杀星君', 30, 110],
  ['哪吒', '贪狼星君', 30, 110],
];

export const seats = listed(
  'godwar',
  SEATS.map(([name, title, condition, guardLevel], index): SeatRow => {
    const line = heroLines.find((one) => one.name === name)!;
    return {
      id: 201 + index,
      level: index + 1,
      condition,
      main: formId(line, line.stars.at(-1)!),
      name,
      itemValue: { type: RewardType.TYPE_称号, id: titles.rows.find((row) => row.name === title)!.id, count: 1 },
      guardLevel,
      evolution: 0.02,
    };
  }),
);
