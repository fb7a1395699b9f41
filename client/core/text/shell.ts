import { picture, span } from './markup';

/** The city, the guide and the chat. */
export const shell = {
  TEXT_CITY_TIP: '后续有天降之财',
  TEXT_QN_BOX_INFO1: '更多游戏',
  TEXT_GUIDE_INFO2: '点击继续',
  TEXT_GUIDE_NO_CLICK: '引导阶段不可点击',

  /** By channel, as the styles below. */
  TEXT_CHAT_TAB_STR: ['系统', '世界', '本服', '宗门', '同省'],
  TEXT_CHAT_HTML: [
    span('#be5e17', 20, '%s'),
    span('#522f09', 20, '%s'),
    span('#1c6ea4', 20, '%s'),
    span('#0a8a1f', 20, '%s'),
    span('#8a3fb0', 20, '%s'),
  ],
  TEXT_CHAT_NAME: span('#855332', 18, '%s'),
  TEXT_CHAT_CITY: span('#0093e8', 18, '[%s]'),
  TEXT_CHAT_CHENGHAO: "<img src='%s'></img>",
  TEXT_CHAT_EMOJI: picture('emoji/%s.png', 30),
  TEXT_CHAT_GM_NAME: '系统小秘书--九尾狐',
  TEXT_CHAT_PROMPT1: '限制20字',
  TEXT_CHAT_PROMPT2: '每次花费%d仙玉',
  TEXT_CHAT_LEVEL: '%d级以后才能发言',
  TEXT_CHAT_ERROR_1: '请先加入一个宗门',
  TEXT_CHAT_ERROR_2: '发送内容不能为空',
  TEXT_CHAT_ERROR_3: '请先在人物信息界面设置省份',
  /** By kind of message. */
  TEXT_CHAT_BTNS: ['', '申请加入'],
  TEXT_CHAT_GANG_INVITES: [
    span('#522f09', 20, '仙途漫漫，独行不易。') +
      span('#0a8a1f', 20, '【%s】') +
      span('#522f09', 20, '广招同门，共证大道！'),
    span('#0a8a1f', 20, '【%s】') + span('#522f09', 20, '山门大开，静候志同道合的道友前来！'),
  ],
};
