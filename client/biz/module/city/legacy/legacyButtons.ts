/*
 * Ties the buttons of the older city to the function that opens their view and to the data that
 * decides how they are shown. Entries built by free or paid name an activity; the plain ones hold
 * an opener and at times a view. TOP and RIGHT stay separate groups, while ALL joins them with the
 * remaining buttons, and both the names and the common table are drawn from it.
 */
import { ActType } from '../../../../../protocol/enums/activity';
import { UIName } from '../../../../ui/tables/UIName';
import { legacyOpeners as to } from './legacyOpeners';

export interface LegacyButton {
  open(): unknown;
  /** Its activity, whose row gives it a rank and a gate. */
  type?: ActType;
  /** Hidden where nobody can pay. */
  pay?: boolean;
  /** Closes when the button goes. */
  view?: UIName;
}

/**
 * Without a view the entry keeps undefined there, as btn_tqsc does, so it names nothing to close.
 */
const free = (open: () => unknown, type: ActType, view?: UIName): LegacyButton => ({ open, type, view });
const paid = (...same: Parameters<typeof free>): LegacyButton => ({ ...free(...same), pay: true });

/** In the order that equal ranks keep. */
export const TOP = {
  btn_fuli: { open: to.openFuli },
  btn_firstcharge: paid(to.openFirstCharge, ActType.TYPE_超值首充, UIName.UI_Name_ActCJSC),
  btn_daycharge: paid(to.openDayCharge, ActType.TYPE_每日首充, UIName.UI_Name_ActShouChong),
  btn_qtdl: free(to.openQTDL, ActType.TYPE_七天登录, UIName.UI_Name_ActQTDL),
  btn_qrmb: paid(to.openQRMB, ActType.TYPE_七日目标, UIName.UI_Name_ActQRMB),
  btn_xunbao: free(to.openXUNBAO, ActType.TYPE_寻宝, UIName.UI_Name_ActXUNBAO),
  btn_zzrz: paid(to.openZZRZ, ActType.TYPE_征战日志, UIName.UI_Name_ActZZRZ),
  btn_tqsc: paid(to.openTQSC, ActType.TYPE_特权商城),
  btn_yclb: paid(to.openYCLB, ActType.TYPE_养成礼包, UIName.UI_Name_ActYCLB),
  btn_djlb: paid(to.openDJLB, ActType.TYPE_等级礼包限时, UIName.UI_Name_ActDJLB2),
  btn_10lian: free(to.open10LIAN, ActType.TYPE_十连预抽, UIName.UI_Name_Act10LIAN),
  btn_jrth: paid(to.openJRTH, ActType.TYPE_每日特惠, UIName.UI_Name_ActJRTH),
  btn_xstz: free(to.openXSTZ, ActType.TYPE_开服限时挑战, UIName.UI_Name_ActXSTZ),
  btn_yjj: paid(to.openYJJ, ActType.TYPE_月基金, UIName.UI_Name_ActYJJ),
  btn_xslb: paid(to.openXSLB, ActType.TYPE_限时礼包, UIName.UI_Name_ActXSLB),
  btn_zk: paid(to.openZK, ActType.TYPE_周卡活动, UIName.UI_Name_Act_ZKMain),
  btn_fp: paid(to.openFP, ActType.TYPE_翻牌活动, UIName.UI_Name_Act_FPMain),
  btn_smjl: paid(to.openSMJL, ActType.TYPE_神魔卡池, UIName.UI_Name_Act_SMKCMain),
  btn_gyxs: paid(to.openGYXS, ActType.TYPE_关羽限时, UIName.UI_Name_ActGYXS),
  btn_bcsd: free(to.openBCSD, ActType.TYPE_等级礼包, UIName.UI_Name_ActBCSD),
};
/**
 * No entry here has a type, so none has a rank or gate by activity. The wrappers fix the page,
 * because one opener serves two buttons.
 */
export const RIGHT = {
  btn_huodong: { open: to.openHuodong },
  btn_haoping: { open: () => to.openHpJq(0) },
  btn_jiaqun: { open: () => to.openHpJq(1) },
  btn_online: { open: to.openOnLine, view: UIName.UI_Name_ActShare },
  btn_collect: { open: to.openCollect, view: UIName.UI_Name_ActCollect },
  btn_gongzhong: { open: to.openGongZhong, view: UIName.UI_Name_GongZhongHao },
  btn_gzyl: { open: to.openGZYL, view: UIName.UI_Name_GZYL },
  btn_dingyue: { open: to.openDingYue },
};
/**
 * Keys must differ between the groups, since a later spread replaces an earlier entry of the same
 * name.
 */
const ALL = {
  ...TOP,
  ...RIGHT,
  btn_rank: { open: to.openRank },
  btn_mail: { open: to.openMail },
  btn_friend: { open: to.openFriend },
  btn_daily: { open: to.openDaily },
  btn_lianmengzhan: { open: to.openGangBattle },
  btn_sjsl: { open: to.openSjsl },
};

export type ButtonName = keyof typeof ALL;
/**
 * The same object as ALL under a wider type, so that type, pay and view can be read for each name,
 * also where the entry leaves them out.
 */
export const BUTTONS: Readonly<Record<ButtonName, LegacyButton>> = ALL;
export const namesOf = <K extends ButtonName>(buttons: Readonly<Record<K, unknown>>) => Object.keys(buttons) as K[];
