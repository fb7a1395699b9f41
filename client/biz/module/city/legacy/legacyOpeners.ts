/*
 * Builds the table of functions through which the older city opens its views. The entries are laid
 * over cityOpeners, so a name given here replaces the one from there and the rest stay reachable.
 * Most come from one of three helpers: open prepares a request, enter puts the gate of a building
 * before it, and community lifts the view to a higher layer. Loading the table shows nothing; that
 * happens when an entry is called.
 */
import { ActHubType } from '../../../../../protocol/enums/activity';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RankType } from '../../../../../protocol/enums/social';
import { RechargeTabType, TaskTabType } from '../../../../core/enums/tabs';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { OpenRequest } from '../../../../core/hub/views';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { cityOpeners, LANTERNS, WEEKLY_CARD } from '../main/cityOpeners';
import { BUILDINGS, type BuildingName } from './buildings';

const { TYPE_SHOW_TRUE: SHOW_TRUE, TYPE_SHOW: SHOW, TYPE_POPUP: POPUP } = UI_SHOW_TYPE;

/**
 * Works in two steps: the outer call fixes the request, the returned function sends it.
 * ServiceHub.ui is read on each call, so the table can be built before there is a ui. The extras
 * are spread last and may thus replace the layer. The returned function takes no arguments, so
 * whatever a caller passes is dropped, and the args given in the table are the same array every
 * time.
 */
const open =
  (name: string, showType: UI_SHOW_TYPE, more: OpenRequest = {}) =>
  () =>
    ServiceHub.ui.showView({ name, showType, zorder: UI_ZORDER.ZORDER_1st_UI, ...more });
/**
 * The gate is asked at each call, not when the table is built, so a building that opens during
 * play needs no new opener. While the gate is closed, the falsy answer of the check is returned
 * and no view is requested.
 */
const enter = (building: BuildingName, name: string, showType: UI_SHOW_TYPE) => () =>
  checkFunctionIsOpen(BUILDINGS[building].gate, true) && open(name, showType)();
/**
 * Its zorder wins over the one that open sets. The arguments are gathered into a list: page 1
 * becomes args [1], and a view without arguments gets an empty list.
 */
const community = (name: string, ...args: unknown[]) => open(name, SHOW, { zorder: UI_ZORDER.ZORDER_5th_UI, args });

/** The ways out of the earlier city. Unlike the main one, it checks the gates itself and says how each view is shown. */
export const legacyOpeners = {
  ...cityOpeners,

  openZhugong: enter('zhugongfu', UIName.UI_Name_ZhuGongFu, SHOW_TRUE),
  openJiusi: enter('jiusi', UIName.UI_Name_Summon, SHOW_TRUE),
  openGongfang: enter('gongfang', UIName.UI_Name_GongFang, SHOW_TRUE),
  openShiji: enter('shiji', UIName.UI_Name_Market, POPUP),
  openShangpu: enter('shangpu', UIName.UI_Name_Shop, POPUP),
  openXiulianta: enter('xiulianta', UIName.UI_Name_XiuLianTa, POPUP),
  openjingjichang: enter('jingjichang', UIName.UI_Name_Arena, POPUP),
  openZhuluzhongyuan: enter('zhuluzhongyuan', UIName.UI_Name_ZLZY, SHOW_TRUE),
  openJitan: enter('jitan', UIName.UI_Name_Altar, POPUP),
  openZhihuan: enter('zhihuan', UIName.UI_Name_ZHSDMain, SHOW_TRUE),
  openKuafu: enter('kuafu', UIName.UI_Name_KuaFuZhan, SHOW_TRUE),
  openZhanchang: enter('zhanchang', UIName.UI_Name_HonorMain, SHOW_TRUE),

  openRank: open(UIName.UI_Name_Rank, SHOW_TRUE, { args: [[RankType.TYPE_ZHENGZHAN]] }),
  openFriend: open(UIName.UI_Name_Friend, SHOW_TRUE),
  openMail: open(UIName.UI_Name_Mail, SHOW_TRUE),
  openDaily: open(UIName.UI_Name_Task, SHOW_TRUE, { args: [[TaskTabType.TYPE_RICHANG]] }),
  openQTDL: open(UIName.UI_Name_ActQTDL, SHOW_TRUE, { res: LANTERNS }),
  openQRMB: open(UIName.UI_Name_ActQRMB, POPUP),
  openXUNBAO: open(UIName.UI_Name_ActXUNBAO, POPUP),
  open10LIAN: open(UIName.UI_Name_Act10LIAN, POPUP),
  openYJJ: open(UIName.UI_Name_ActYJJ, POPUP),
  openFP: open(UIName.UI_Name_Act_FPMain, POPUP),
  openSMJL: open(UIName.UI_Name_Act_SMKCMain, POPUP),
  openXSTZ: open(UIName.UI_Name_ActXSTZ, POPUP, { res: LANTERNS }),
  openJRTH: open(UIName.UI_Name_ActJRTH, POPUP, { res: LANTERNS }),
  openXSLB: open(UIName.UI_Name_ActXSLB, POPUP, { res: LANTERNS }),
  openZZRZ: open(UIName.UI_Name_ActZZRZ, POPUP, { res: LANTERNS }),
  openZK: open(UIName.UI_Name_Act_ZKMain, POPUP, { res: WEEKLY_CARD }),
  openTQSC: open(UIName.UI_Name_ChongZhi, POPUP, { args: [[RechargeTabType.TYPE_TQSC]] }),
  openFuli: open(UIName.UI_Name_ActionBg, SHOW_TRUE, { args: [[ActHubType.TYPE_福利]] }),
  openHuodong: open(UIName.UI_Name_ActionBg, SHOW_TRUE, { args: [[ActHubType.TYPE_活动]] }),
  openFirstCharge: open(UIName.UI_Name_ActCJSC, SHOW_TRUE),
  openDayCharge: open(UIName.UI_Name_ActShouChong, SHOW_TRUE),
  openBCSD: open(UIName.UI_Name_ActBCSD, SHOW_TRUE),
  openYCLB: open(UIName.UI_Name_ActYCLB, SHOW_TRUE),
  openDJLB: open(UIName.UI_Name_ActDJLB2, SHOW_TRUE),
  // Built at the call, unlike its neighbours, because the argument is known only then: 102 gives
  // args [102], no argument gives []. The test is for undefined alone, so 0 or null would still be
  // passed on.
  openGYXS: (arg?: unknown) => open(UIName.UI_Name_ActGYXS, SHOW_TRUE, { args: arg === undefined ? [] : [arg] })(),
  openLuckyDraw: () => console.log('幸运转盘'),
  openSjsl: open(UIName.UI_Name_Dungeon, SHOW_TRUE, {
    afterOpen: { func: 'openDungeonUI', args: [{ modular: FuncModule.TYPE_神将试炼 }] },
  }),

  /** 0 asks for a rating, 1 into the group. */
  openHpJq: (page: 0 | 1) => community(UIName.UI_Name_JiaqunHaoping, page)(),
  openOnLine: community(UIName.UI_Name_ActShare),
  openCollect: community(UIName.UI_Name_ActCollect),
  openGongZhong: community(UIName.UI_Name_GongZhongHao),
  openGZYL: community(UIName.UI_Name_GZYL),
  openDingYue() {},
};
