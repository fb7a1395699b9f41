/*
 * Offers a table of functions that lead from the city to a view, or to a message where there is
 * none to open. Small makers build the entries: one passes arguments on to showView, one names the
 * pictures that the view needs, one reports that the place is closed. Building the table opens
 * nothing; that happens when an entry is called.
 */
import { ActHubType } from '../../../../../protocol/enums/activity';
import { RankType } from '../../../../../protocol/enums/social';
import { RechargeTabType, TaskTabType } from '../../../../core/enums/tabs';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { showNoOpen } from '../../../../ui/helper/messages';
import { UIName } from '../../../../ui/tables/UIName';

/**
 * The table is checked against this type by satisfies, which keeps its own keys known, so a
 * misspelt opener does not compile.
 */
type Opener = (...args: unknown[]) => unknown;

/**
 * Read as the module loads, so Res.Png has to be filled by then.
 */
const { PNG_DengLong1, PNG_DengLong2, PNG_JiaoGuan1, PNG_JiaoGuan2 } = Res.Png;
export const LANTERNS = [PNG_DengLong1, PNG_DengLong2];
export const WEEKLY_CARD = [PNG_JiaoGuan1, PNG_JiaoGuan2];

/**
 * The entry's own arguments go before the caller's: openRank('x') calls showView with the rank
 * view, [RankType.TYPE_ZHENGZHAN] and then 'x'.
 */
const open =
  (view: UIName, ...own: unknown[]): Opener =>
  (...args) =>
    ServiceHub.ui.showView(view, ...own, ...args);

/** The view shows itself together with its pictures. */
const openWith =
  (view: UIName, res: readonly string[]): Opener =>
  () =>
    ServiceHub.ui.showView({ name: view, res });

/**
 * Whatever the caller passes is dropped, and the name goes into the message.
 */
const notOpen =
  (name: string): Opener =>
  () =>
    showNoOpen(name);

/** The ways from the city into the game, for those who lead the player there: the guide, pop-ups, a lost battle. */
export const cityOpeners = {
  // Buildings
  openZhugong: open(UIName.UI_Name_ZhuGongFu),
  openJiusi: open(UIName.UI_Name_Summon),
  openGongfang: open(UIName.UI_Name_GongFang),
  openShiji: open(UIName.UI_Name_Market),
  openShangpu: open(UIName.UI_Name_Shop),
  openXiulianta: open(UIName.UI_Name_XiuLianTa),
  openXTWD: open(UIName.UI_Name_XTWD),
  openjingjichang: open(UIName.UI_Name_Arena),
  openZhuluzhongyuan: open(UIName.UI_Name_ZLZY),
  openJitan: open(UIName.UI_Name_Altar),
  openZhihuan: open(UIName.UI_Name_ZHSDMain),
  openKuafu: open(UIName.UI_Name_KuaFuZhan),
  openZhanchang: open(UIName.UI_Name_HonorMain),
  // Opens no view and just floats a tip. The text is read at the call, not when the table is
  // built.
  openTong: () => ServiceHub.ui.floatTips(UIText.TEXT_CITY_TIP),

  // Buttons
  openRank: open(UIName.UI_Name_Rank, [RankType.TYPE_ZHENGZHAN]),
  openFriend: open(UIName.UI_Name_Friend),
  openMail: open(UIName.UI_Name_Mail),
  openDaily: open(UIName.UI_Name_Task, [TaskTabType.TYPE_RICHANG]),
  openQTDL: openWith(UIName.UI_Name_ActQTDL, LANTERNS),
  openQRMB: open(UIName.UI_Name_ActQRMB),
  openXUNBAO: open(UIName.UI_Name_ActXUNBAO),
  open10LIAN: open(UIName.UI_Name_Act10LIAN),
  openXSTZ: openWith(UIName.UI_Name_ActXSTZ, LANTERNS),
  openYJJ: open(UIName.UI_Name_ActYJJ),
  openZK: openWith(UIName.UI_Name_Act_ZKMain, WEEKLY_CARD),
  openFP: open(UIName.UI_Name_Act_FPMain),
  openSMJL: open(UIName.UI_Name_Act_SMKCMain),
  openJRTH: openWith(UIName.UI_Name_ActJRTH, LANTERNS),
  openXSLB: openWith(UIName.UI_Name_ActXSLB, LANTERNS),
  openZZRZ: openWith(UIName.UI_Name_ActZZRZ, LANTERNS),
  openTQSC: open(UIName.UI_Name_ChongZhi, [RechargeTabType.TYPE_TQSC]),
  openFuli: open(UIName.UI_Name_ActionBg, [ActHubType.TYPE_福利]),
  openHuodong: open(UIName.UI_Name_ActionBg, [ActHubType.TYPE_活动]),
  openGangBattle: notOpen('联盟战'),
  openFirstCharge: open(UIName.UI_Name_ActCJSC),
  openDayCharge: open(UIName.UI_Name_ActShouChong),
  openBCSD: open(UIName.UI_Name_ActBCSD),
  openLuckyDraw: notOpen('幸运转盘'),
  openYCLB: open(UIName.UI_Name_ActYCLB),
  openDJLB: open(UIName.UI_Name_ActDJLB2),
  openGYXS: open(UIName.UI_Name_ActGYXS),
  openGift: notOpen('礼包'),
} as const satisfies Record<string, Opener>;
