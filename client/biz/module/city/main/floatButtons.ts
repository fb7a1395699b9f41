import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RechargeTabType } from '../../../../core/enums/tabs';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { OpenRequest, ViewName } from '../../../../core/hub/views';
import { GameData } from '../../../../core/state/GameData';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import type { Entry } from '../../../common/redPoint/badges';
import { rankBadges } from '../../../common/redPoint/rankBadges';
import { welfareBadges } from '../../../common/redPoint/welfareBadges';
import { accountButton } from '../accountButton';

/** A button over the city: what it opens, when it is there, and how it calls the player. */
export interface FloatButton extends OpenRequest {
  view?: ViewName;
  /** Folds a group instead of opening something. */
  fold?: boolean;
  /** It opens nothing, and says under this name that it is closed. */
  noopen?: string;

  /** There while this activity is open; its rank in the activity table is also the button's. */
  actState?: ActType;
  /** There while this function is open. */
  modular?: FuncModule;
  /** There by a rule of its own. */
  isDue?(): boolean;
  /** Hidden where nobody can pay. */
  visibleCond?: 'GameConfig.isCanPay';
  /** False for those that nothing shows yet. */
  visible?: boolean;

  /** Its red point is lit by one of these badges, or by this node of their tree. */
  red?: readonly Entry[] | `main.${string}`;
  /** Nobody is called to what has to be paid where nobody can pay. */
  redForPayers?: boolean;
  /** Light plays on it. */
  shines?: boolean;
}

const { TYPE_SHOW_TRUE: SHOW_TRUE, TYPE_SHOW: SHOW, TYPE_POPUP: POPUP } = UI_SHOW_TYPE;

const button = (name: string, view: ViewName, showType: UI_SHOW_TYPE, more: FloatButton = {}): FloatButton => ({
  name,
  view,
  showType,
  ...more,
});
/** Community pop-ups lie above the others. */
const community = (name: string, view: ViewName, more: FloatButton = {}) =>
  button(name, view, SHOW, { zorder: UI_ZORDER.ZORDER_5th_UI, ...more });
const hub = (name: string, tab: ActHubType, more: FloatButton) =>
  button(name, 'ActionBgLayer', SHOW_TRUE, { args: [tab], ...more });

const during = (actState: ActType, ...red: readonly Entry[]) => ({ actState, red });
const pay = { visibleCond: 'GameConfig.isCanPay' } as const;
const shines = { shines: true };

const isOn = (type: ActType, ...states: readonly number[]) => states.includes(GameData.ActStatus[type] ?? 0);
const hasActivities = (tab: ActHubType) => ServiceHub.action.getActionList(tab).length > 0;
/** A switch that the page around the game may set. */
const isSet = (name: 'showHaoPing' | 'showJiaQun') => Reflect.get(globalThis, name) === true;

// Each group in the order that equal ranks keep, by the names of the buttons' nodes and pictures.
export const TOP = {
  btn_firstcharge: button('首充', 'ActCJSCLayer', SHOW_TRUE, {
    ...during(ActType.TYPE_超值首充, '活动_超值首充奖励', '活动_超值首充显示一次'),
    ...pay,
    ...shines,
  }),
  btn_daycharge: button('每日首充', 'ActShouChongLayer', SHOW_TRUE, {
    ...during(ActType.TYPE_每日首充, '活动_每日首充奖励', '活动_每日首充显示一次'),
    ...pay,
    ...shines,
  }),
  btn_qtdl: button('7天登录', 'ActQTDLLayer', SHOW_TRUE, {
    ...during(ActType.TYPE_七天登录, '活动_七日登陆奖励'),
    ...shines,
  }),
  btn_qrmb: button('7日目标', 'ActQRMBLayer', POPUP, {
    ...during(ActType.TYPE_七日目标, '活动_七日目标奖励'),
    ...pay,
    ...shines,
  }),
  btn_bcsd: button('百抽盛典', 'ActBCSDLayer', SHOW_TRUE, {
    ...during(ActType.TYPE_等级礼包, '活动_等级礼包奖励'),
    ...shines,
  }),
  btn_xstz: button('限时挑战', 'ActXSTZLayer', POPUP, {
    ...during(ActType.TYPE_开服限时挑战, '活动_限时挑战'),
    ...shines,
  }),
  btn_xunbao: button('寻宝', 'ActXUNBAOLayer', POPUP, during(ActType.TYPE_寻宝, '活动_夺宝宝箱奖励')),
  btn_10lian: button('10连', 'Act10LIANLayer', POPUP, during(ActType.TYPE_十连预抽, '活动_十连预抽奖励')),
  btn_smjl: button('神魔降临', 'Act_SMKCMainLayer', POPUP, {
    ...during(ActType.TYPE_神魔卡池, '活动_神魔卡_抽将', '活动_神魔卡_抽将任务', '活动_神魔卡_活跃任务'),
    ...pay,
  }),
  btn_fp: button('翻牌', 'Act_FPMainLayer', POPUP, {
    ...during(ActType.TYPE_翻牌活动, '活动_翻牌_抽奖', '活动_翻牌_活跃任务'),
    ...pay,
  }),
  btn_zk: button('周卡', 'Act_ZKMainLayer', POPUP, {
    ...during(ActType.TYPE_周卡活动, '活动_周卡_许愿未锁定', '活动_周卡_目标任务奖励', '活动_周卡_活跃任务'),
    ...pay,
  }),
  btn_zzrz: button('征战日志', 'ActZZRZLayer', POPUP, {
    ...during(ActType.TYPE_征战日志, '活动_征战日志奖励'),
    ...pay,
  }),
  btn_yjj: button('月基金', 'ActYJJLayer', POPUP, { ...during(ActType.TYPE_月基金, '活动_超值月基金奖励'), ...pay }),
  btn_yylb: button('一元礼包', 'ActOneYuanGiftLayer', SHOW_TRUE, {
    ...during(ActType.TYPE_一元礼包, '活动_一元礼包'),
    ...pay,
  }),
  btn_xslb: button('限时礼包', 'ActXSLBLayer', POPUP, { ...during(ActType.TYPE_限时礼包), ...pay, ...shines }),
  btn_yclb: button('养成礼包', 'ActYCLBLayer', SHOW_TRUE, { ...during(ActType.TYPE_养成礼包), ...pay }),
  btn_wjdc: button('问卷调查', 'Act_QuestionnaireStartLayer', SHOW_TRUE, during(ActType.TYPE_问卷调查, '活动_问卷')),
};

export const RIGHT = {
  btn_huodong: hub('活动', ActHubType.TYPE_活动, {
    isDue: () => hasActivities(ActHubType.TYPE_活动),
    ...shines,
    red: 'main.action.city',
  }),
  btn_czlb: hub('超值礼包', ActHubType.TYPE_礼包, {
    isDue: () => hasActivities(ActHubType.TYPE_礼包),
    ...pay,
    red: ['活动_每日礼包赠送奖励,TYPE_每日礼包', '活动_每周特惠奖励,TYPE_每周特惠', '活动_每月特惠奖励,TYPE_每月特惠'],
  }),
  btn_sqbk: button('神器宝库', 'ShenQiTreasureLayer', SHOW_TRUE, {
    modular: FuncModule.TYPE_神器宝库,
    red: ['神器_神器宝库'],
  }),
  btn_gyxs: button('关羽限时', 'ActGYXSLayer', SHOW_TRUE, {
    isDue: () => isOn(ActType.TYPE_关羽限时, 1, 4),
    ...pay,
    ...shines,
  }),
  btn_djlb: button('等级礼包', 'ActDJLB2Layer', SHOW_TRUE, {
    isDue: () => isOn(ActType.TYPE_等级礼包限时, 1, 4),
    ...pay,
  }),
  btn_ryzl: button('荣耀战令', 'Act_WarOrderLayer', SHOW_TRUE, {
    isDue: () => isOn(ActType.TYPE_日常战令, 1) || isOn(ActType.TYPE_爬塔战令, 1),
    ...pay,
    red: ['活动_日常战令', '活动_爬塔战令'],
  }),
  btn_tqsc: button('特权商城', 'ChongZhiLayer', POPUP, {
    args: [RechargeTabType.TYPE_TQSC],
    ...during(ActType.TYPE_特权商城, '活动_月卡vip奖励', '活动_月卡显示一次'),
  }),
};

export const BOTTOM = {
  btn_mail: button('邮件', 'MailLayer', SHOW_TRUE, { red: ['主城_邮件按钮'] }),
  btn_daily: button('日常', 'TaskLayer', SHOW_TRUE, { modular: FuncModule.TYPE_日常, red: 'main.task.city' }),
  btn_friend: button('好友', 'FriendLayer', SHOW_TRUE, {
    red: ['主城_好友_好友切页', '主城_好友_赠送切页', '主城_好友_申请切页'],
  }),
  btn_rank: button('排行榜', 'RankPreviewLayer', SHOW_TRUE, { modular: FuncModule.TYPE_排行榜, red: rankBadges }),
  btn_fuli: hub('福利', ActHubType.TYPE_福利, { red: welfareBadges, redForPayers: true }),
  btn_lianmengzhan: { name: '联盟战', noopen: '联盟战', visible: false },
  // The right group has room for one column only: a second would lie on the top rows.
  btn_haoping: community('好评', 'JiaqunHaopingLayer', {
    args: [0],
    isDue: () => isSet('showHaoPing'),
    red: ['安卓_好评'],
  }),
  btn_jiaqun: community('加群', 'JiaqunHaopingLayer', {
    args: [1],
    isDue: () => isSet('showJiaQun'),
    red: ['安卓_加群'],
  }),
  btn_online: community('在线分享', 'ActShareLayer', { visible: false }),
  btn_collect: community('收藏分享', 'ActCollectLayer', { visible: false, red: ['活动_微信_邀请好友奖励'] }),
  btn_gongzhong: community('公众号', 'GongZhongHaoLayer', { isDue: () => accountButton() === 'btn_gongzhong' }),
  btn_gzyl: community('关注有礼', 'GZYLLayer', { isDue: () => accountButton() === 'btn_gzyl' }),
  btn_dingyue: { name: '订阅', visible: false },
};

/** The page gives each a place of its own. */
export const SINGLE = {
  btn_sjsl: button('神将试炼', 'DungeonLayer', POPUP, {
    afterOpen: { func: 'openDungeonUI', args: [{ modular: FuncModule.TYPE_神将试炼 }] },
    red: ['历练_神将试炼切页'],
  }),
  btn_gm: button('gm命令', 'McGmView', SHOW_TRUE, { isDue: () => GameData.gm }),
};

const ALL = { ...TOP, ...RIGHT, ...BOTTOM, ...SINGLE };
export type FloatButtonName = keyof typeof ALL;

export const floatButtons: Readonly<Record<string, FloatButton>> = {
  ...ALL,
  btn_more: { fold: true },
  btn_shou: { fold: true },
};
