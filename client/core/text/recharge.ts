import { BR, body, DIAMOND, picture, span } from './markup';

/** The recharge window with its VIP page, and the conversion of diamonds into gold. */
export const recharge = {
  TEXT_CHONGZHI_TITLE: ['充值', 'VIP', '每日礼包', '特权商城'],
  TEXT_CHONGZHI_INFO1:
    span('#855332', 20, '再充值') +
    DIAMOND +
    span('#ff5f20', 20, '%d') +
    span('#855332', 20, '即可成为') +
    span('#ff5f20', 20, 'VIP%d'),
  TEXT_CHONGZHI_INFO5: '首充',
  TEXT_TQSD_INFO2: ['', '每周限购', '每月限购', '永久限购'],

  TEXT_VIP_INFO1: 'VIP',
  TEXT_VIP_INFO3: 'VIP特权',
  TEXT_VIP_INFO4: '激活尊贵月卡每日额外获得专属奖励',
  TEXT_VIP_INFO5: '特权礼包',
  TEXT_VIP_INFO6: '原价:',
  TEXT_VIP_INFO7: '购买',
  TEXT_VIP_INFO8: ['待激活', '领取', '已领取'],
  TEXT_VIP_INFO9: 'VIP%d特权',
  /** In the order of the columns `var1` to `var8` of the VIP table. */
  TEXT_VIP_PRIVILEGE: [
    '经验提升+%d%',
    '灵石挂机收益+%d%',
    '英雄修为挂机收益+%d%',
    '离线挂机收益时长+%d小时',
    '获取灵石额外加成+%d%',
    '英雄行囊可购买上限+%d',
    '每日修行购买次数%d次',
    '仙境闯关每天复活次数%d次',
  ].map(body),
  TEXT_VIP_PRIVILEGE_IMG: picture('tongyong/img_xin.png', 40),
  TEXT_VIP_PRIVILEGE_BR: BR,

  TEXT_JINBI_INFO1: '刷新时间：',
  TEXT_JINBI_INFO2: '剩余:',
  TEXT_JINBI_INFO3: '点击空白处关闭界面',
  TEXT_JINBI_INFO4: '每天来领取海量灵石！',
};
