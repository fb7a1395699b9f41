/*
 * Defines the states by id and builds the table of how each is named, judged good or bad, and
 * drawn. Code refers to a state through the Buff constants; the BUFFS tuples repeat those ids and
 * are expanded into rows, from which isBad reads its answer. A new state therefore needs both a
 * constant and a tuple.
 */
import type { Values } from '../../../protocol/enums/values';
import { keyed } from '../table';

/** A state that a fighter carries for some rounds. */
export interface BuffRow {
  id: number;
  name: string;
  describe: string;
  /** 1 good, 2 bad. */
  resulttype: number;
  /** The effect over the fighter, "-1" for none, and whether it loops (0) or plays once (1). */
  buffshow: string;
  /**
   * Runs against the flag in BUFFS: true there, for a loop, becomes 0 here.
   */
  playtype: number;
  buffZoom: number;
  /** 1 feet, 2 body, 3 head. */
  hiteffectPosition: number;
  bufficon: string;
}

/**
 * `as const` keeps the literal ids; without it they would widen to number, and the type below
 * would no longer reject an unknown id.
 */
export const Buff = {
  attackUp: 1,
  attackDown: 2,
  defenceUp: 3,
  defenceDown: 4,
  shield: 5,
  mending: 6,
  burn: 7,
  poison: 8,
  frost: 9,
  stun: 10,
  silence: 11,
  critUp: 12,
  ward: 13,
  guard: 14,
  thorns: 15,
  curse: 16,
  secondLife: 17,
} as const;
export type Buff = Values<typeof Buff>;

const GOOD = 1;
const BAD = 2;

/** Id, name, what it does, good or bad, effect, loops, height, icon. */
const BUFFS: readonly [Buff, string, string, number, string, boolean, number, string][] = [
  [Buff.attackUp, '攻击提升', '造成的伤害提高', GOOD, 'buff_zengyi', false, 1, 'gongji_sheng'],
  [Buff.attackDown, '攻击降低', '造成的伤害降低', BAD, 'buff_jianyi', false, 1, 'gongji_jiang'],
  [Buff.defenceUp, '防御提升', '受到的伤害降低', GOOD, 'buff_zengyi', false, 1, 'fangyu_sheng'],
  [Buff.defenceDown, '防御降低', '受到的伤害提高', BAD, 'buff_jianyi', false, 1, 'fangyu_jiang'],
  [Buff.shield, '护盾', '抵挡一定数值的攻击伤害', GOOD, 'buff_hudun', true, 2, 'hudun'],
  [Buff.mending, '持续恢复', '每回合恢复生命', GOOD, 'buff_huifu', true, 1, 'huifu'],
  [Buff.burn, '灼烧', '每回合受到火焰伤害', BAD, 'buff_zhuoshao', true, 2, 'zhuoshao'],
  [Buff.poison, '中毒', '每回合受到毒素伤害', BAD, 'buff_zhongdu', true, 2, 'zhongdu'],
  [Buff.frost, '冰冻', '无法行动', BAD, 'buff_bingdong', true, 1, 'bingdong'],
  [Buff.stun, '眩晕', '无法行动', BAD, 'buff_xuanyun', true, 3, 'xuanyun'],
  [Buff.silence, '沉默', '无法使用怒气技能', BAD, 'buff_chenmo', true, 3, 'chenmo'],
  [Buff.critUp, '暴击提升', '更容易造成暴击', GOOD, 'buff_zengyi', false, 1, 'baoji_sheng'],
  [Buff.ward, '减伤', '受到的伤害按比例降低', GOOD, 'buff_jianshang', false, 2, 'jianshang'],
  [Buff.guard, '援护', '有概率替队友承受单体攻击', GOOD, 'buff_yuanhu', false, 2, 'yuanhu'],
  [Buff.thorns, '荆棘', '将所受攻击的部分伤害反弹给攻击者', GOOD, 'buff_jingji', true, 1, 'jingji'],
  [Buff.curse, '诅咒', '每回合受到伤害，所受治疗减半', BAD, 'buff_zuzhou', true, 3, 'zuzhou'],
  [Buff.secondLife, '涅槃', '阵亡时复活，每场战斗限1次', GOOD, 'buff_fuhuo', false, 1, 'niepan'],
];

/**
 * Burn, for example, becomes id 7 with the effect res/ani/effect/buff_zhuoshao.ani, playtype 0,
 * position 2 and the icon buff/zhuoshao.png.
 */
export const buffs = keyed(
  'buffdate',
  'id',
  BUFFS.map(
    ([id, name, describe, resulttype, show, loops, hiteffectPosition, icon]): BuffRow => ({
      id,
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

/**
 * The `!` relies on every Buff having its tuple in BUFFS, which the compiler does not check; an
 * undefined row would throw here. Poison gives true, ward false.
 */
export const isBad = (buff: Buff): boolean => buffs.find(buff)!.resulttype === BAD;
