/*
 * Turns a compact list of tuples into the rows of the `currency` table, one for each reward type
 * listed. A tuple holds only what differs between currencies, and the mapping at the end adds the
 * fixed label and builds the description sentence. The reward type serves as the row's key too, so
 * a reward of a given type leads straight to its name and picture.
 */
import { RewardType } from '../../../protocol/enums/reward';
import { keyed } from '../table';
import type { GoodsRow } from '../values';

/**
 * `id` and `type` carry the same number: the first is the key of the table, the second the field
 * that this row adds to the goods fields.
 */
export interface CurrencyRow extends GoodsRow {
  /** The reward type, by which the game looks a currency up. */
  type: RewardType;
}

/** Type, name, picture within the item atlas or whole address, quality, where it comes from, what it buys. */
const CURRENCIES: readonly [RewardType, string, string, number, string, string][] = [
  [
    RewardType.TYPE_DIAMOND,
    '仙玉',
    'item/dj_yuanbao.png',
    5,
    '充值、活动与各类奖励',
    '通行三界的珍贵货币，几乎什么都能换来',
  ],
  [RewardType.TYPE_GOLD, '灵石', 'tongyong/dj_qianbi.png', 3, '野外历练与灵石副本', '英雄升级、进阶和合成装备'],
  [RewardType.TYPE_HERO_EXP, '英雄修为', 'item/dj_wujiangjingyan.png', 3, '野外历练与修为副本', '提升英雄等级'],
  [RewardType.TYPE_PLAYER_EXP, '玩家经验', 'item/dj_zhugongjingyan.png', 3, '野外历练与日常任务', '提升修士等级'],
  [RewardType.TYPE_情报, '情报', 'item/dj_qingbao.png', 3, '野外历练与扫荡', '接取奇遇任务'],
  [RewardType.TYPE_友情点, '友情点', 'item/dj_youqingdian.png', 2, '与道友互赠', '在召唤阵进行友情召唤'],
  [RewardType.TYPE_武将精魄, '英雄精魄', 'item/dj_jingpo.png', 4, '在天机阁献祭英雄', '在坊市兑换英雄碎片'],
  [RewardType.TYPE_过关斩将积分, '闯关积分', 'item/dj_chuangguanjifen.png', 3, '仙境闯关', '在坊市兑换闯关珍品'],
  [RewardType.TYPE_竞技场积分, '论道积分', 'item/dj_jingjijifen.png', 3, '论道会', '在坊市兑换论道珍品'],
  [
    RewardType.TYPE_联盟积分,
    '宗门贡献',
    'item/dj_lianmengjifen.png',
    3,
    '宗门捐献与宗门首领',
    '学习宗门仙术，在坊市兑换珍品',
  ],
  [RewardType.TYPE_锦盒积分, '锦盒积分', 'item/dj_jinhejifen.png', 4, '寻宝', '在坊市兑换寻宝珍品'],
  [RewardType.TYPE_招募积分, '招募积分', 'item/dj_zhaomujifen.png', 4, '在召唤阵召唤英雄', '进行积分召唤'],
  [RewardType.TYPE_将点魂, '点将魂', 'item/dj_dianjianghun.png', 4, '在天机阁献祭碎片', '在坊市兑换星辰珍品'],
  [RewardType.TYPE_装扮券, '装扮券', 'item/dj_zhuangbanquan.png', 4, '节日活动', '兑换形象与头像框'],
  [RewardType.TYPE_招贤积分, '招贤积分', 'item/dj_zhaoxianjifen.png', 4, '在摘星楼寻仙', '在摘星楼兑换英雄'],
  [RewardType.TYPE_VIP经验, 'VIP经验', 'item/dj_vipjingyan.png', 5, '充值', '提升VIP等级'],
  [RewardType.TYPE_普通寻宝幸运值, '普通寻宝幸运值', 'item/dj_xingyunzhi1.png', 3, '普通寻宝', '领取寻宝幸运奖励'],
  [RewardType.TYPE_高级寻宝幸运值, '高级寻宝幸运值', 'item/dj_xingyunzhi2.png', 4, '高级寻宝', '领取高级寻宝幸运奖励'],
  [RewardType.TYPE_联盟战积分, '宗门战积分', 'item/dj_lianmengzhanjifen.png', 4, '宗门战', '在宗门战商店兑换珍品'],
  [RewardType.TYPE_天梯积分, '天梯积分', 'item/dj_tiantijifen.png', 4, '天梯争霸', '在天梯商店兑换珍品'],
  [RewardType.TYPE_平叛积分, '平叛积分', 'item/dj_pingpanjifen.png', 4, '讨伐魔王', '在魔王商店兑换珍品'],
  [RewardType.TYPE_限时兑换积分, '限时兑换积分', 'item/dj_xianshijifen.png', 4, '限时活动', '在限时兑换中换取珍品'],
  [
    RewardType.TYPE_树神水晶,
    '树神水晶',
    'item/dj_shushenshuijing.png',
    4,
    '周卡活动任务与活动商城',
    '解锁收集活动的奖励',
  ],
  [RewardType.TYPE_营养水, '营养水', 'item/dj_yingyangshui.png', 3, '周卡活动任务', '浇灌神树'],
  [RewardType.TYPE_金锭, '金锭', 'item/dj_jinding.png', 5, '保卫仙界', '在战场坊市兑换珍品'],
  [RewardType.TYPE_仙石, '仙石', 'item/dj_xianshi.png', 5, '在摘星楼寻仙', '在摘星楼召唤顶级英雄'],
  [RewardType.TYPE_神器召唤积分, '神器召唤积分', 'item/dj_shenqijifen.png', 4, '在神器宝库寻宝', '进行神器积分召唤'],
];

/**
 * Each type may stand in the list once, since it becomes the key. The fifth element is set between
 * fixed words, so it must be a phrase that reads well there: '充值' gives '通过充值获得。'. The last
 * element is shown as it stands and needs no such care. Name, picture, source and effect are all
 * plain strings, so the compiler does not notice when two of them are swapped. A picture is passed
 * on unchanged and therefore needs its folder, as in 'item/dj_qingbao.png'.
 */
export const currencies = keyed(
  'currency',
  'id',
  CURRENCIES.map(
    ([type, name, icon, quality, source, effect]): CurrencyRow => ({
      id: type,
      type,
      name,
      icon,
      quality,
      describe: `通过${source}获得。`,
      typedes: '货币',
      effect,
    }),
  ),
);
