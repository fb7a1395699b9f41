/*
 * Builds the fixed wording of several windows once, at load time, as one object of texts, lists
 * and ready rich-text markup. Plain entries are bare words, while coloured sentences are joined
 * from the helpers of markup.ts and the two smaller ones below. Placeholders such as %d and %s
 * pass through the helpers unchanged, so they can be filled after the markup is built. Where
 * `format` of utils/string.ts fills them, it goes from left to right, so a reworded sentence must
 * keep their order. In lists the place counts: the empty first entry of the purchase limits keeps
 * the other kinds at 1 to 4.
 */
import { BR, body, DIAMOND, good, span } from './markup';

/**
 * Size 20 sets these notes below the 24 of `body`, in the brown that `rules` gives its numbered
 * lines. The helper must stand above `city`, because the object calls it while the module loads
 * and a const cannot be read before its declaration has run. In TEXT_ALTAR_INFO22 a `span` between
 * two of these lines takes %s both as colour and as text, so the arguments 3, #ff0000 and a name
 * fill the count, the style and the wording in that order.
 */
const line = (text: string) => span('#855332', 20, text);
/**
 * The green of `good`, but at size 20, so that a stressed phrase keeps the height of the `line`
 * text around it. The bare 100% in TEXT_ALTAR_INFO20 is no placeholder: the character after the
 * sign begins none of the forms that `format` looks for.
 */
const strong = (text: string) => span('#27a800', 20, text);

/** The buildings of the city: shops, summoning, altar, temple and mansion. */
export const city = {
  TEXT_SHOP_INFO1: '基础坊市',
  TEXT_SHOP_INFO2: '战场坊市',
  TEXT_SHOP_INFO3: '免费刷新',
  TEXT_SHOP_INFO4: '刷新',
  TEXT_SHOP_INFO5: '折',
  TEXT_SHOP_INFO6: '免费（%d/%d）',
  TEXT_SHOP_INFO7: '刷新次数',
  /** By kind of limit. */
  TEXT_SHOP_INFO8: ['', '每日限购：', '每周限购：', '每月限购：', '限购：'],
  TEXT_SHOP_INFO9: 'VIP%d专属',
  TEXT_SHOP_MSG1: '刷新成功',
  TEXT_SHOP_MSG2: 'VIP%d以上可购买',
  TEXT_SHOP_TIP1: '已售完',
  TEXT_SHOP_SHOW_INFO1: '购买',
  TEXT_SHOP_SHOW_INFO2: '取消',
  TEXT_SHOP_SHOW_INFO3: '限购%d个',
  TEXT_SHOP_SHOW_INFO4: '总价:',
  TEXT_MARKET_INFO2: '刷新次数:',
  TEXT_MARKET_INFO3: '刷新',
  TEXT_MARKET_INFO4: body('是否购买') + good('%s') + body('？') + BR + body('（当前拥有%s）'),
  TEXT_SJDH_TITLE: '英雄兑换',
  TEXT_LUNHUI_TITLE: '轮回商店',

  TEXT_SUMMON_INFO1: '召唤1次',
  TEXT_SUMMON_INFO2: '召唤%d次',
  TEXT_SUMMON_INFO3: '后免费',
  TEXT_SUMMON_INFO5: '免费',
  TEXT_SUMMON_INFO6: '次内召唤必得      星',
  TEXT_SUMMON_MSG1: '召唤令不足',
  TEXT_SUMMON_MSG2: '友情点不足',
  /** The price, the diamonds owned, the tokens and the experience. */
  TEXT_SUMMON_SPECIAL_TIP1:
    body('是否花费') +
    good('%d') +
    DIAMOND +
    body('(拥有%d)补足高级召唤令，') +
    BR +
    body('进行') +
    good('%d') +
    body('次召唤？') +
    BR +
    body('同时赠送英雄修为') +
    good('%d'),
  /** The price, the diamonds owned, the experience and the number of draws. */
  TEXT_SUMMON_SPECIAL_TIP2:
    body('是否花费') +
    good('%d') +
    DIAMOND +
    body('(拥有%d)购买英雄修为') +
    good('%d') +
    body('？') +
    BR +
    body('同时赠送高级召唤') +
    good('%d') +
    body('次'),
  TEXT_SUMMON_SHOW_INFO1: '确定',
  TEXT_SUMMON_SHOW_INFO2: '再抽10次',
  TEXT_SHARE_INFO1: '分享',
  TEXT_RECOMMEND_INFO1: '推荐阵容',
  TEXT_SUMMON_INFO_INFO1: ['获得积分', '普通召唤', '友情召唤', '高级召唤', '积分召唤'],
  TEXT_SUMMON_INFO_INFO2: '星英雄',
  TEXT_SUMMON_INFO_INFO3: '普通召唤获得1积分，友情召唤获得2积分，高级召唤获得15积分',
  /** The chances of each pool, from few stars to many. */
  TEXT_SUMMON_INFO_PT: ['72.99%', '19.47%', '4.87%', '2.43%', '0.24%'],
  TEXT_SUMMON_INFO_YQ: ['72.99%', '19.47%', '4.87%', '2.43%', '0.24%'],
  TEXT_SUMMON_INFO_GJ: ['77%', '13%', '10%'],
  TEXT_SUMMON_INFO_JF: ['100%'],

  TEXT_ALTAR_INFO1: ['英雄融合', '英雄献祭', '碎片献祭', '七星回退', '英雄置换', '高级回退'],
  TEXT_ALTAR_INFO2: '可献祭英雄:',
  TEXT_ALTAR_INFO3: '已放入英雄:%d/10',
  TEXT_ALTAR_INFO4: '一键献祭',
  TEXT_ALTAR_INFO6: '献祭',
  TEXT_ALTAR_INFO10: '未放入英雄',
  TEXT_ALTAR_INFO11: '未放入英雄碎片',
  TEXT_ALTAR_INFO12: '碎片献祭',
  TEXT_ALTAR_INFO13: '每次最多可献祭10个英雄',
  TEXT_ALTAR_INFO14: body('献祭列表中存在10星以上的英雄，是否继续献祭？'),
  TEXT_ALTAR_INFO15: '只能快速放入4星以下的英雄',
  TEXT_ALTAR_INFO16: '分解英雄',
  TEXT_ALTAR_INFO20: line('献祭英雄可获得以下材料，') + BR + strong('英雄升级、进阶与升星所消耗的资源100%返还'),
  TEXT_ALTAR_INFO21: line('一键献祭所有1星、2星、3星英雄，') + BR + strong('每个种族保留4个3星英雄'),
  /** The count, the colour and the name. */
  TEXT_ALTAR_INFO22: line('献祭%d个') + span('%s', 20, '%s') + line('可获得以下材料'),
  TEXT_ALTAR_RONGHE_INFO2: '融合',
  TEXT_ALTAR_TIP1: '没有英雄可以献祭',
  TEXT_ALTAR_QUICK_ADD: '快速放入',
  TEXT_ALTAR_QUICK_REMOVE: '快速取出',
  TEXT_ALTAR_SHOP: '英雄商店',
  TEXT_ALTAR_PREVIEW: '献祭预览',
  TEXT_ALTAR_MAX: '最大',
  TEXT_ALTAR_NO_TARGETS: '该种族没有可融合的英雄',
  TEXT_ALTAR_NO_SHARDS: '没有碎片可以献祭',
  TEXT_HERO_SELECT_INFO1: '不能选择不同的英雄',

  TEXT_ZHSD_INFO1: ['七星回退', '置换神殿', '高级回退'],
  TEXT_ZHSD_QXJT_INFO1: line('回退可返还') + strong('英雄本体') + line('与') + strong('部分英雄碎片'),
  TEXT_ZHSD_QXJT_INFO2: '选择回退英雄',
  TEXT_ZHSD_QXJT_INFO3: '本体英雄',
  TEXT_ZHSD_QXJT_INFO4: '随机英雄碎片',
  TEXT_ZHSD_QXJT_INFO5: '选择回退英雄',
  TEXT_ZHSD_QXJT_INFO6: '回退',
  TEXT_ZHSD_GJJT_INFO1: '获得预览',
  TEXT_ZHSD_GJJT_INFO2: '选择回退英雄',
  TEXT_ZHSD_GJJT_INFO3: '10级以上英雄可回退至9星，并返还相应的培养材料',
  TEXT_ZHSD_GJJT_INFO4: '回退',
  TEXT_ZHSD_GJJT_TIP1: '请先选择回退英雄',
  TEXT_ZHSD_ZHSD_INFO1: '置换',
  TEXT_ZHSD_ZHSD_TIP1: '请先选择置换英雄',
  TEXT_ZHSD_ZHSD_TIP2: '置换消耗的英雄数量不足',

  TEXT_ZHUGONGFU_INFO1: '随机召唤指定种族4-5星英雄或者英雄碎片',
  TEXT_ZHUGONGFU_INFO2: '寻觅英雄',
  TEXT_ZHUGONGFU_INFO3: '置换',
  TEXT_ZHUGONGFU_INFO4: ['寻仙', '英雄置换'],
  TEXT_ZHUGONGFU_INFO5: '取消',
  TEXT_ZHUGONGFU_INFO6: '确定',
  TEXT_ZHUGONGFU_INFO7: '登坛望远',
  TEXT_ZHUGONGFU_TIP1: '请先放入想要置换的英雄',
  TEXT_ZHUGONGFU_TIP2: '置换成功',
  TEXT_ZHUGONGFU_TIP3: '置换取消',
  TEXT_ZHUGONGFU_TIP4: '请先选择种族',
  TEXT_ZHUGONGFU_TIP5: 'VIP%s方可召唤',
  TEXT_ZHUGONGFU_YULAN_INFO1: '奖励预览',
  TEXT_ZHUGONGFU_YULAN_INFO2: '4星英雄（英雄掉落概率70%）',
  TEXT_ZHUGONGFU_YULAN_INFO3: '5星英雄（英雄掉落概率10%，英雄碎片掉落概率20%）',
  TEXT_ZHUGONGFU_YULAN_SEALED: '该种族尚在封印之中',
};
