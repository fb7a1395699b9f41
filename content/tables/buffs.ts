import { keyed } from './table';

/** A state that a fighter carries for some rounds. */
export interface BuffRow {
  id: number;
  name: string;
  describe: string;
  /** 1 good, 2 bad. */
  resulttype: number;
  /** The effect over the fighter, "-1" for none, and whether it loops (0) or plays once (1). */
  buffshow: string;
  playtype: number;
  buffZoom: number;
  /** 1 feet, 2 body, 3 head. */
  hiteffectPosition: number;
  bufficon: string;
}

const GOOD = 1;
const BAD = 2;

/** Name, what it does, good or bad, effect, loops, height, icon. */
const BUFFS: readonly [string, string, number, string, boolean, number, string][] = [
  ['攻击提升', '造成的伤害提高', GOOD, 'buff_zengyi', false, 1, 'gongji_sheng'],
  ['攻击降低', '造成的伤害降低', BAD, 'buff_jianyi', false, 1, 'gongji_jiang'],
  ['防御提升', '受到的伤害降低', GOOD, 'buff_zengyi', false, 1, 'fangyu_sheng'],
  ['防御降低', '受到的伤害提高', BAD, 'buff_jianyi', false, 1, 'fangyu_jiang'],
  ['护盾', '抵挡一定数值的伤害', GOOD, 'buff_hudun', true, 2, 'hudun'],
  ['持续恢复', '每回合恢复生命', GOOD, 'buff_huifu', true, 1, 'huifu'],
  ['灼烧', '每回合受到火焰伤害', BAD, 'buff_zhuoshao', true, 2, 'zhuoshao'],
  ['中毒', '每回合受到毒素伤害', BAD, 'buff_zhongdu', true, 2, 'zhongdu'],
  ['冰冻', '无法行动', BAD, 'buff_bingdong', true, 1, 'bingdong'],
  ['眩晕', '无法行动', BAD, 'buff_xuanyun', true, 3, 'xuanyun'],
  ['沉默', '无法使用怒气技能', BAD, 'buff_chenmo', true, 3, 'chenmo'],
  ['暴击提升', '更容易造成暴击', GOOD, 'buff_zengyi', false, 1, 'baoji_sheng'],
];

export const buffs = keyed(
  'buffdate',
  'id',
  BUFFS.map(
    ([name, describe, resulttype, show, loops, hiteffectPosition, icon], index): BuffRow => ({
      id: index + 1,
      name,
      describe,
      resulttype,
      buffshow: `res/ani/effect/${show}.ani`,
      playtype: loops ? 0 : 1,
      buffZoom: 1,
      hiteffectPosition,
      bufficon: `buff/${icon}.png`,
    }),
  ),
);
