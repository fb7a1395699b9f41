/** The mail that lies in a new mailbox. */
import { Item } from '../goods/itemIds';
import { diamonds, gold, heroExp, item } from '../values';

export const welcomeLetter = {
  title: '欢迎来到修行世界',
  content:
    '道友亲启：\n山门已开，群英待召。此去仙途漫漫，妖魔横行，特备薄礼一份，助道友踏出第一步。\n每日完成日常任务可积攒活跃度，开启宝箱，切莫错过。\n愿道友早证大道！',
  goods: [diamonds(100), gold(20000), heroExp(10000), item(Item.summonToken, 1)],
};

export const openingNotice = {
  title: '开服公告',
  content:
    '各位道友：\n本界今日灵气充盈，正式开启。\n日常任务每日零点刷新；排名与活动的奖励将以飞书送达。飞书保留七日，请及时领取。\n祝各位修行顺遂！',
};

/** For the prepared accounts, which have been playing for a while. */
export const laterLetters = [
  {
    title: '全服补偿：服务器维护致歉',
    content: '各位道友：\n护山大阵已修缮完毕。耽误诸位修行，深感抱歉，特奉上补偿，还望笑纳。',
    goods: [
      diamonds(200),
      gold(50000),
      heroExp(30000),
      item(Item.stageJade, 50),
      item(Item.summonToken, 2),
      item(Item.arenaTicket, 3),
    ],
  },
  {
    title: '云游仙人的馈赠',
    content: '小友根骨不凡，老道云游至此，留下些许进阶之物。他日有缘，山水再会。',
    goods: [item(Item.stageJade, 100)],
  },
];
