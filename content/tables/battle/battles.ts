import { PLAINS_TEAMS } from '../../../protocol/kinds';
import { keyed, listed } from '../table';

/** How a kind of battle is played. */
export interface BattleRow {
  id: number;
  /** 1 when it can be skipped, from a player level or VIP level, -1 for none; `parameter` is a condition of its own. */
  skipSwitch: number;
  levelLimit: number;
  vipLimit: number;
  parameter: number;
  desc: string;
  /** The condition in a word, for the button. */
  lock: string;
  /** The most rounds. */
  huihe: number;
}

const plain = (id: number): BattleRow => ({
  id,
  skipSwitch: 0,
  levelLimit: -1,
  vipLimit: -1,
  parameter: -1,
  desc: '-1',
  lock: '-1',
  huihe: 20,
});

const SPECIAL: Record<number, Partial<BattleRow>> = {
  1: { skipSwitch: 1, levelLimit: 40, vipLimit: 3, desc: 'VIP3或等级达到40级可跳过' },
  2: { skipSwitch: 1, parameter: 50, desc: '通关至50层可跳过', lock: '50层开启' },
  7: { skipSwitch: 1, vipLimit: 1, parameter: 20, desc: '本赛季完成20次挑战后可跳过', lock: '挑战20次开启' },
  8: { huihe: 5 },
  12: { huihe: 5 },
  13: { skipSwitch: 1, parameter: 5, desc: '通关至第5层可以跳过', lock: '第5层开启' },
  15: { huihe: 10 },
};

export const battles = keyed(
  'battle',
  'id',
  Array.from({ length: 18 }, (_, index): BattleRow => ({ ...plain(index + 1), ...SPECIAL[index + 1] })),
);

/** The kinds of formation that the player keeps. */
export interface FormatRow {
  id: number;
  name: string;
  desc: string;
  link: string;
  param: number;
}

export const formats = keyed(
  'formats',
  'id',
  ['通用布阵', '论道会防守布阵', '镇妖塔布阵', '仙界讨伐布阵', '宗门boss布阵', '修罗试炼布阵'].map(
    (name, index): FormatRow => ({
      id: index + 1,
      name,
      desc: '至少上阵一个英雄',
      link: index + 1 === PLAINS_TEAMS ? 'ZyltBuZhenLayer' : 'BuZhenLayer',
      param: index,
    }),
  ),
);

/** The bonus of several heroes of one camp in a line-up; type 7 is for heroes of several camps. */
export interface CampBondRow {
  id: number;
  fettertype: number;
  fetternum: number;
  /** Type 7 only: each of these must be in the line-up. */
  camps?: readonly number[];
  /** What every hero of the line-up gains, in percent. */
  attack: number;
  life: number;
  activation: string;
  notactive: string;
}

const CAMPS = ['', '人族', '妖族', '仙族', '异族', '神族', '魔族'];
/** The number of heroes, and their gain of attack and life. */
const GAINS = [
  [2, 5, 0],
  [3, 8, 8],
  [4, 12, 12],
  [5, 16, 18],
  [6, 20, 25],
] as const;

function bond(id: number, fetternum: number, who: string, attack: number, life: number): CampBondRow {
  const text = `${who}：攻击+${attack}%${life > 0 ? `，生命+${life}%` : ''}`;
  return {
    id,
    fettertype: Math.floor(id / 100),
    fetternum,
    attack,
    life,
    activation: `<span style='color:#1c7a12;fontSize:20;'>${text}</span>`,
    notactive: `<span style='color:#896340;fontSize:20;'>${text}</span>`,
  };
}

export const campBonds = listed('fetterdata', [
  ...[1, 2, 3, 4, 5, 6].flatMap((camp) =>
    GAINS.map(([count, attack, life]) =>
      bond(camp * 100 + count - 1, count, `${count}名${CAMPS[camp]}英雄`, attack, life),
    ),
  ),
  { ...bond(701, 5, '五族齐聚', 15, 15), camps: [1, 2, 3, 5, 6] },
]);
