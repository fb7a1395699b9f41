import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RechargeTabType } from '../../../../core/enums/tabs';
import type { OpenRequest } from '../../../../core/hub/views';
import type { Node } from '../../../../engine/nodes/node';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';

/** A button over the city: what it opens, and when it is there. */
export interface FloatButton extends OpenRequest {
  /** Folds a group instead of opening something. */
  fold?: boolean;
  /** There while this activity is open; its rank in the activity table is also the button's. */
  actState?: ActType;
  /** There while this function is open. */
  modular?: FuncModule;
  /** Hidden where nobody can pay. */
  visibleCond?: 'GameConfig.isCanPay';
  /** It opens nothing, and says under this name that it is closed. */
  noopen?: string;
  /** The node that was bound last. */
  target?: Node;
}

const { TYPE_SHOW_TRUE: SHOW_TRUE, TYPE_SHOW: SHOW, TYPE_POPUP: POPUP } = UI_SHOW_TYPE;

const button = (name: string, view: UIName, showType: UI_SHOW_TYPE, more: FloatButton = {}): FloatButton => ({
  name,
  view,
  showType,
  ...more,
});
/** Community pop-ups lie above the others. */
const community = (name: string, view: UIName, more: FloatButton = {}) =>
  button(name, view, SHOW, { zorder: UI_ZORDER.ZORDER_5th_UI, ...more });

const pay = { visibleCond: 'GameConfig.isCanPay' } as const;
const during = (actState: ActType) => ({ actState });

/** By the names of their nodes. */
export const floatButtons = (): Record<string, FloatButton> => ({
  btn_more: { fold: true },
  btn_shou: { fold: true },

  btn_mail: button('邮件', UIName.UI_Name_Mail, SHOW_TRUE),
  btn_daily: button('日常', UIName.UI_Name_Task, SHOW_TRUE, { modular: FuncModule.TYPE_日常 }),
  btn_friend: button('好友', UIName.UI_Name_Friend, SHOW_TRUE),
  btn_rank: button('排行榜', UIName.UI_Name_RankPreview, SHOW_TRUE, { modular: FuncModule.TYPE_排行榜 }),
  btn_sjsl: button('神将试炼', UIName.UI_Name_Dungeon, POPUP, {
    afterOpen: { func: 'openDungeonUI', args: [{ modular: FuncModule.TYPE_神将试炼 }] },
  }),
  btn_gm: button('gm命令', UIName.UI_NAME_GM, SHOW_TRUE),
  btn_sqbk: button('神器宝库', UIName.UI_Name_ShenQi_Treasure, SHOW_TRUE, { modular: FuncModule.TYPE_神器宝库 }),
  btn_lianmengzhan: { name: '联盟战', noopen: '联盟战' },

  btn_fuli: button('福利', UIName.UI_Name_ActionBg, SHOW_TRUE, { args: [ActHubType.TYPE_福利] }),
  btn_huodong: button('活动', UIName.UI_Name_ActionBg, SHOW_TRUE, { args: [ActHubType.TYPE_活动] }),
  btn_czlb: button('超值礼包', UIName.UI_Name_ActionBg, SHOW_TRUE, { args: [ActHubType.TYPE_礼包], ...pay }),

  btn_firstcharge: button('首充', UIName.UI_Name_ActCJSC, SHOW_TRUE, { ...during(ActType.TYPE_超值首充), ...pay }),
  btn_daycharge: button('每日首充', UIName.UI_Name_ActShouChong, SHOW_TRUE, {
    ...during(ActType.TYPE_每日首充),
    ...pay,
  }),
  btn_qtdl: button('7天登录', UIName.UI_Name_ActQTDL, SHOW_TRUE, during(ActType.TYPE_七天登录)),
  btn_qrmb: button('7日目标', UIName.UI_Name_ActQRMB, POPUP, { ...during(ActType.TYPE_七日目标), ...pay }),
  btn_xunbao: button('寻宝', UIName.UI_Name_ActXUNBAO, POPUP, during(ActType.TYPE_寻宝)),
  btn_zzrz: button('征战日志', UIName.UI_Name_ActZZRZ, POPUP, { ...during(ActType.TYPE_征战日志), ...pay }),
  btn_tqsc: button('特权商城', UIName.UI_Name_ChongZhi, POPUP, {
    args: [RechargeTabType.TYPE_TQSC],
    ...during(ActType.TYPE_特权商城),
  }),
  btn_yclb: button('养成礼包', UIName.UI_Name_ActYCLB, SHOW_TRUE, { ...during(ActType.TYPE_养成礼包), ...pay }),
  btn_10lian: button('10连', UIName.UI_Name_Act10LIAN, POPUP, during(ActType.TYPE_十连预抽)),
  btn_xstz: button('限时挑战', UIName.UI_Name_ActXSTZ, POPUP, during(ActType.TYPE_开服限时挑战)),
  btn_yjj: button('月基金', UIName.UI_Name_ActYJJ, POPUP, { ...during(ActType.TYPE_月基金), ...pay }),
  btn_xslb: button('限时礼包', UIName.UI_Name_ActXSLB, POPUP, { ...during(ActType.TYPE_限时礼包), ...pay }),
  btn_zk: button('周卡', UIName.UI_Name_Act_ZKMain, POPUP, { ...during(ActType.TYPE_周卡活动), ...pay }),
  btn_fp: button('翻牌', UIName.UI_Name_Act_FPMain, POPUP, { ...during(ActType.TYPE_翻牌活动), ...pay }),
  btn_smjl: button('神魔降临', UIName.UI_Name_Act_SMKCMain, POPUP, { ...during(ActType.TYPE_神魔卡池), ...pay }),
  btn_djlb: button('等级礼包', UIName.UI_Name_ActDJLB2, SHOW_TRUE, pay),
  btn_gyxs: button('关羽限时', UIName.UI_Name_ActGYXS, SHOW_TRUE, pay),
  btn_bcsd: button('百抽盛典', UIName.UI_Name_ActBCSD, SHOW_TRUE, during(ActType.TYPE_等级礼包)),
  btn_ryzl: button('荣耀战令', UIName.UI_Name_Act_WarOrder, SHOW_TRUE, pay),
  btn_yylb: button('一元礼包', UIName.UI_Name_Act_OneYuanGift, SHOW_TRUE, { ...during(ActType.TYPE_一元礼包), ...pay }),
  btn_wjdc: button('问卷调查', UIName.UI_Name_Act_QuestionnaireStart, SHOW_TRUE, during(ActType.TYPE_问卷调查)),

  btn_haoping: community('好评', UIName.UI_Name_JiaqunHaoping, { args: [0] }),
  btn_jiaqun: community('加群', UIName.UI_Name_JiaqunHaoping, { args: [1] }),
  btn_online: community('在线分享', UIName.UI_Name_ActShare),
  btn_collect: community('收藏分享', UIName.UI_Name_ActCollect),
  btn_gongzhong: community('公众号', UIName.UI_Name_GongZhongHao),
  btn_gzyl: community('关注有礼', UIName.UI_Name_GZYL),
  btn_dingyue: { name: '订阅' },
});
