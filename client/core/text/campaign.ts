/*
 * Holds the wordings of the campaign as one object, which is spread into the common text table, so
 * a key used here must not occur in another text file. Entries are plain strings, lists of
 * strings, or markup joined from coloured pieces when the module loads. Places such as %d stay in
 * the text for whoever shows it, and their number and order have to fit the values given there:
 * '通关%d关(%d/%d)' takes three. The sweep overflow text begins with a line break, so it can follow
 * another text.
 */
import { BR, body, DIAMOND, span } from './markup';

/**
 * Brown running text at size 20. Both helpers must stand above the object, which calls them while
 * it is being built.
 */
const plain = (text: string) => span('#7c4c3a', 20, text);
/**
 * Green, for the figures inside a plain sentence: the sweep text switches between the two for 120,
 * 3 and 8. The line for the activated privilege writes out the same colour and size itself, so a
 * change here does not reach it.
 */
const value = (text: string) => span('#007c0e', 20, text);

/** The campaign with its idle rewards, sweeps and side views, and the errands of the heroes. */
export const campaign = {
  TEXT_GUAJI_BTN_1: '详 情',
  TEXT_GUAJI_BTN_2: '扫荡',
  TEXT_GUAJI_BTN_3: '挑战关卡',
  TEXT_GUAJI_BTN_5: '%d级开启',
  TEXT_GUAJI_BTN_6: '阵 容',
  TEXT_GUAJI_BTN_7: '敬请期待',
  TEXT_GUAJI_LAB_3: '关后可领奖',
  TEXT_GUAJI_LAB_TIP: body('情报领取后超出上限部分将会清除，是否继续？'),
  TEXT_GUAJI_TIP: '没有可领取奖励',
  TEXT_GUAJI_REWARD_LAB_1: '获得物品',
  TEXT_GUAJI_REWARD_LAB_2: '挂机时间:',
  TEXT_GUAJI_REWARD_LAB_3: 'VIP可获额外收益加成',
  TEXT_GUAJI_WORLDLEVEL_LAB_1: '世界等级',
  TEXT_GUAJI_WORLDLEVEL_LAB_2: '世界等级根据本服玩家等级前20名平均值判断',
  TEXT_GUAJI_WORLDLEVEL_LAB_3: '世界等级:',
  TEXT_GUAJI_REWARD_TOP_LEVEL: '已满级',
  TEXT_ONLINE_MINUTES: '%d分钟',
  TEXT_GJSY_LAB_1: '挂机时间：',
  TEXT_GJSY_LAB_2: '挂机收益可有几率获得以下奖励',

  TEXT_GJ_REWARD_LAB_TITLE: '通关奖励',
  TEXT_GJ_REWARD_LAB_1: '通关%d关(%d/%d)',
  TEXT_GJ_REWARD_LAB_TEXT1: '领 取',
  TEXT_GJ_REWARD_LAB_TEXT2: '已领取',
  TEXT_ZZ_LAB_1: '掉落信息',
  TEXT_DROP_INFO_LAB_1: '当前关卡掉落',
  TEXT_DROP_INFO_LAB_2: '%d关掉落',
  TEXT_DROP_INFO_LAB_3: '%d关 - %d关掉落',
  TEXT_WORLD_TEXT_LAB: '当前位置：',
  TEXT_WAR_RANK_TITLE: '野外排行榜',
  TEXT_WAR_RANK_LAB_1: '排名',
  TEXT_WAR_RANK_LAB_2: '姓名',
  TEXT_WAR_RANK_LAB_3: '进度',
  TEXT_WAR_RANK_LAB_4: '我的排名',
  /** What heroes say while they fight on the map. */
  TEXT_WAR_TEXT: [
    '此地灵气充沛，正好练手！',
    '区区小妖，也敢拦路？',
    '修士放心，有我在！',
    '打完这一战，回去喝一壶桃花酿。',
    '前面好像有宝贝！',
    '大道在前，不可懈怠。',
    '痛快！再来一个！',
    '听说下一关的掉落更好。',
  ],

  TEXT_SWEEP_LAB_TITLE: '扫荡',
  TEXT_SWEEP_LAB_1: '本关掉落',
  TEXT_SWEEP_BTN_TEXT: '扫荡',
  TEXT_SWEEP_BTN_TEXT2: '获取更多次数',
  TEXT_SWEEP_BTN_TEXT3: '扫荡次数用完',
  TEXT_SWEEP_BTN_TEXT4: '前往激活',
  TEXT_SWEEP_FREE: '本次免费',
  TEXT_SWEEP_TIMES: '今日剩余：%d次',
  TEXT_SWEEP_BUY: body('是否花费%d') + DIAMOND + body('扫荡一次？'),
  TEXT_SWEEP_OVERFLOW: BR + body('情报超出上限部分将会清除。'),
  TEXT_SWEEP_ERROR_1: '今日扫荡已达最大次数',
  TEXT_SWEEP_HTML:
    plain('扫荡礼包可获得') +
    value('120') +
    plain('分钟的挂机收益，激活扫荡特权。每天免费') +
    value('3') +
    plain('次') +
    plain(',额外购买') +
    value('8') +
    plain('次。'),
  TEXT_SWEEP_HTML_1: span('#ff0a00', 20, '（特权未激活）'),
  TEXT_SWEEP_HTML_2: span('#007c0e', 20, '（特权已激活）'),
  TEXT_SWEEP2_BTN_LAB_1: '去购买',

  TEXT_JIAOFEI_TITLE: '奇遇',
  TEXT_JIAOFEI_LAB_1: '消耗:',
  TEXT_JIAOFEI_BTN_1: '接 受',
  TEXT_JIAOFEI_BTN_3: '免费刷新',
  TEXT_JIAOFEI_BTN_4: '刷新',
  TEXT_JIAOFEI_BTN_6: '领 取',
  TEXT_JIAOFEI_BTN_7: '一键领取',
  TEXT_JIAOFEI_TIP: '没有可领取奖励',
  TEXT_JIAOFEI_TIP_1: '刷新成功',
  TEXT_JIAOFEI_REFRESH_TIP_1: body('有'),
  TEXT_JIAOFEI_REFRESH_TIP_2: span('#ff5f20', 24, '橙品'),
  TEXT_JIAOFEI_REFRESH_TIP_3: body('以上的奇遇任务未接取，是否继续？'),
  TEXT_JIAOFEI_SEL_TITLE: '选择英雄',
  TEXT_JIAOFEI_SEL_LAB_1: '达成条件',
  TEXT_JIAOFEI_SEL_BTN_LAB_1: '一键调遣',
  TEXT_JIAOFEI_SEL_BTN_LAB_2: '派出',
  TEXT_JIAOFEI_SEL_ERROR_1: '需要一个%d星英雄',
  TEXT_JIAOFEI_SEL_ERROR_2: '需要一个%s英雄',
};
