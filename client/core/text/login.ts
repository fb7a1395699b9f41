import { BR, body } from './markup';

/** Loading, log-in, the server list, the announcement and the agreements. */
export const login = {
  TEXT_LOADING_TEXT: '正在努力加载，请修士耐心等待...',
  TEXT_GAMEVERSION: '游戏版本号 ',
  TEXT_RESVERSION: '资源版本号 ',

  TEXT_LOGIN_LAB_1: '账号:',
  TEXT_LOGIN_LAB_2: '密码:',
  TEXT_LOGIN_LAB_3: '抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。',
  TEXT_LOGIN_LAB_4: '暂无可用服务器',
  TEXT_LOGIN_LAB_5: '适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。',
  TEXT_LOGIN_BTN_LAB_1: '登录',
  TEXT_LOGIN_BTN_LAB_2: '开始游戏',
  TEXT_LOGIN_BTN_PROMPT_1: '请输入账号',
  TEXT_LOGIN_BTN_PROMPT_2: '请输入密码',
  TEXT_NOACCOUNT: '请输入账号密码',

  TEXT_NOCONNECT: '当前无可用服务器，请稍后重试',
  TEXT_RELOGIN: '登录失败，第%d次重连中',
  TEXT_LOGIN_ERROR_1: '密码错误,请重新输入!',
  TEXT_LOGIN_ERROR_2: '渠道验证失败,请重新登录',
  TEXT_LOGIN_ERROR_3: '令牌失效,请重新登录',
  TEXT_LOGIN_ERROR_4: '服务器不存在',
  TEXT_LOGIN_ERROR_5: '角色不存在',
  TEXT_LOGIN_ERROR_6: '服务器维护中，请修士稍作等待',
  TEXT_LOGIN_ERROR_7: '服务器人数已达上限，请修士更换其他服务器',
  TEXT_LOGIN_ERROR_8: '您已被服务器禁止登录，截止日期为%d',
  TEXT_LOGIN_ERROR_TIP: '登录异常，请重新登录',
  TEXT_LOGIN_ERROR_GOGAME: '进入游戏失败，请重试',
  TEXT_LOGIN_USER_ERROR_2: '正在连接服务器，请耐心等待',
  TEXT_LOGIN_USER_ERROR_3: '选择服务器异常，请重试',

  TEXT_LOGIN_SERVER_STATE: ['维护', '流畅', '火爆', '新服'],
  TEXT_SELECT_SERVER_TITLE: '选择服务器',
  TEXT_SELECT_SERVER_TIP: '没有可选择的服务器',
  TEXT_SELECT_SERVER_1: '推荐服务器',
  TEXT_SELECT_SERVER_3: '登录过的服务器',
  TEXT_SELECT_SERVER_6: '所有服务器',

  TEXT_ANNOUNCEMENT_TITLE: '公告',
  /** The user agreement, the privacy guide, the age tip. */
  TEXT_USERAGREEMENT_TITLE: ['用户服务协议', '用户隐私政策', '适龄提示'],
  TEXT_LOGIN_USER_1: '我已详细阅读并同意',
  TEXT_LOGIN_USER_2: '用户协议',
  TEXT_LOGIN_USER_3: '和',
  TEXT_LOGIN_USER_4: '隐私保护指引',
  TEXT_LOGIN_AGREE_USER:
    body('为了保证您的个人隐私和隐私安全，还请详细阅读并同意') +
    "<span href='agreement' style='color:#ff0000;fontSize:24;'>用户协议</span>" +
    body('和') +
    "<span href='agreement2' style='color:#ff0000;fontSize:24;'>隐私保护指引</span>",
  TEXT_LOGIN_AGREE_USER2: body('是否确定拒绝用户和隐私协议？') + BR + body('拒绝后将直接退出游戏'),
};
