/*
 * Builds the table that gives an attribute its display name, its icon and the scale of its stored
 * numbers. The tuples in ATTRIBUTES become rows keyed by their type id, so a new attribute needs
 * one more tuple and no other change here. A row holds no fighter's value; it only tells how such
 * a value is to be read.
 */
import { AttrType } from '../../../protocol/enums/hero';
import { keyed } from '../table';

export interface AttributeRow {
  typeId: AttrType;
  /**
   * Not unique: LIFE and LIFE_RATE have the same name and icon, so only the type id and the scale
   * tell them apart.
   */
  chineseName: string;
  icon: string;
  /** 1 for a plain number; anything else counts in hundredths of a percent. */
  percentParameter: number;
}

const PLAIN = 1;
/**
 * A stored 500 on this scale reads as 5 percent, since 500 / 100 = 5; on the plain scale it stays
 * 500.
 */
const PERCENT = 100;

/**
 * Type, name, icon, scale. Name and icon are both strings, so swapping them still compiles, and so
 * does leaving an attribute out.
 */
const ATTRIBUTES: readonly [AttrType, string, string, number][] = [
  [AttrType.LIFE, '生命', 'tongyong/shengming.png', PLAIN],
  [AttrType.ATTACK, '攻击', 'tongyong/gongji.png', PLAIN],
  [AttrType.DEFENCE, '防御', 'tongyong/wufang.png', PLAIN],
  [AttrType.SPEED, '速度', 'tongyong/sudu.png', PLAIN],
  [AttrType.INIT_RAGE, '初始怒气', 'tongyong/buff_nuqi.png', PLAIN],
  [AttrType.MAX_RAGE, '怒气上限', 'tongyong/buff_nuqi.png', PLAIN],
  [AttrType.CRIT, '暴击', 'tongyong/buff_baoji.png', PERCENT],
  [AttrType.CRIT_RESIST, '抗暴', 'tongyong/buff_kangbao.png', PERCENT],
  [AttrType.HIT, '命中', 'tongyong/buff_mingzhong.png', PERCENT],
  [AttrType.DODGE, '闪避', 'tongyong/buff_shanbi.png', PERCENT],
  [AttrType.CONTROL, '控制', 'tongyong/buff_kongzhi.png', PERCENT],
  [AttrType.CONTROL_RESIST, '抗控', 'tongyong/buff_kangkong.png', PERCENT],
  [AttrType.DAMAGE_BONUS, '增伤', 'tongyong/buff_zengshang.png', PERCENT],
  [AttrType.DAMAGE_REDUCE, '减伤', 'tongyong/buff_jianshang.png', PERCENT],
  [AttrType.PHYSICAL_BONUS, '物理增伤', 'tongyong/buff_wushang.png', PERCENT],
  [AttrType.MAGIC_BONUS, '法术增伤', 'tongyong/buff_fashang.png', PERCENT],
  [AttrType.PHYSICAL_REDUCE, '物理减伤', 'tongyong/buff_wumian.png', PERCENT],
  [AttrType.MAGIC_REDUCE, '法术减伤', 'tongyong/buff_famian.png', PERCENT],
  [AttrType.HEAL, '治疗', 'tongyong/buff_zhiliao.png', PERCENT],
  [AttrType.HEALED, '受疗', 'tongyong/buff_shouliao.png', PERCENT],
  [AttrType.CRIT_DAMAGE_BONUS, '暴击伤害', 'tongyong/buff_baoshang.png', PERCENT],
  [AttrType.CRIT_DAMAGE_REDUCE, '韧性', 'tongyong/buff_renxing.png', PERCENT],
  [AttrType.DEBUFFED_BONUS, '乘势增伤', 'tongyong/buff_zengshang.png', PERCENT],
  [AttrType.RAGE_BONUS, '怒气增伤', 'tongyong/buff_zengshang.png', PERCENT],
  [AttrType.DEFENCE_GROWTH, '防御成长', 'tongyong/wufang.png', PERCENT],
  [AttrType.LIFE_GROWTH, '生命成长', 'tongyong/shengming.png', PERCENT],
  [AttrType.ATTACK_GROWTH, '攻击成长', 'tongyong/gongji.png', PERCENT],
  [AttrType.LIFE_RATE, '生命', 'tongyong/shengming.png', PERCENT],
  [AttrType.ATTACK_RATE, '攻击', 'tongyong/gongji.png', PERCENT],
  [AttrType.DEFENCE_RATE, '防御', 'tongyong/wufang.png', PERCENT],
];

export const attributes = keyed(
  'attribute',
  'typeId',
  ATTRIBUTES.map(
    ([typeId, chineseName, icon, percentParameter]): AttributeRow => ({
      typeId,
      chineseName,
      icon,
      percentParameter,
    }),
  ),
);
