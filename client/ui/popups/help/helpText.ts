/*
 * Finds the help text for a view by its name and, where the view has tabs, by the open tab. The
 * table holds either a text or a function from tab to text, and helpText resolves both to a
 * string. Whatever has no entry yields an empty text instead of an error, so callers can pass an
 * opener without checking it first.
 */
import { UIText } from '../../../core/text/UIText';

/** A view, as far as its name goes. */
export type Opener = { readonly name?: string } | null | undefined;

/**
 * Makes a lookup by position, counted from 0. A tab outside the list, such as the -1 of a missing
 * tab, finds nothing and gives the empty text. Tab 4 of AltarLayer is its fifth entry,
 * TEXT_DES_ZHSD; the order of the arguments must therefore follow the order of the tabs.
 */
const ofTab =
  (...texts: readonly string[]) =>
  (tab: number) =>
    texts[tab] ?? '';

/** What explains each view; of views with tabs, the text of the open one. */
const TEXTS: Readonly<Record<string, string | ((tab: number) => string)>> = {
  // heroes, artifacts and workshop
  RoleLayer: UIText.TEXT_DES_BINGFA,
  RoleInfoLayer: ofTab('', UIText.TEXT_DES_ROLEINFO),
  RoleFetterLayer: UIText.TEXT_DES_ROLE_FETTLE,
  BuZhenLayer: UIText.TEXT_DES_BUZHEN,
  GgzjBuZhenLayer: UIText.TEXT_DES_BUZHEN,
  ZyltBuZhenLayer: UIText.TEXT_DES_BUZHEN,
  ShenQiLayer: UIText.TEXT_DES_SHENQI,
  ShenQiTreasureLayer: UIText.TEXT_DES_SHENQI_TREASURE,
  ShenQiFormationLayer: UIText.TEXT_DES_SHENQI_FORMATION,
  ShenQiFettersLayer: UIText.TEXT_DES_SHENQI_FETTER,
  YuXiLayer: UIText.TEXT_DES_YUXI,
  GongFangLayer: UIText.TEXT_DES_GONGFANG_LONGHUN,
  HunYuRefineLayer: UIText.TEXT_DES_GONGFANG_LONGHUN_REFINE,

  // campaign and trials
  WorldMapLayer: UIText.TEXT_DES_WORLDMAP,
  SweepLayer: UIText.TEXT_DES_SWEEP,
  JiaoFeiLayer: UIText.TEXT_DES_JIAOFEI,
  DungeonLayer: UIText.TEXT_DES_FUBEN,
  DailyDungeonLayer: UIText.TEXT_DES_MEIRIFUBEN,
  SjslLayer: UIText.TEXT_DES_SJSL,
  ZsdLayer: UIText.TEXT_DES_ZSD,
  GgzjLayer: UIText.TEXT_DES_GGZJ,
  QlzdjLayer: UIText.TEXT_DES_QLZDJ,
  XianTaiWuDaoLayer: UIText.TEXT_DES_ROLE_XTWD,

  // city
  SummonLayer: UIText.TEXT_DES_SUMMON,
  ShopLayer: UIText.TEXT_DES_SHOP,
  JinBiLayer: UIText.TEXT_DES_JINBI,
  AltarLayer: ofTab(
    UIText.TEXT_DES_ALTAR,
    UIText.TEXT_DES_ALTAR,
    UIText.TEXT_DES_ALTAR,
    UIText.TEXT_DES_QXJT,
    UIText.TEXT_DES_ZHSD,
    UIText.TEXT_DES_GJJT,
  ),
  ZHSDMainLayer: ofTab(UIText.TEXT_DES_QXJT, UIText.TEXT_DES_ZHSD, UIText.TEXT_DES_GJJT),
  ZhuGongFuLayer: ofTab(UIText.TEXT_DES_ZHUGONGFU_BAIJIANG, UIText.TEXT_DES_ZHUGONGFU_WJZH),

  // contests
  TianTiLayer: UIText.TEXT_DES_TIANTI,
  HonorMainLayer: UIText.TEXT_DES_HONORMAIN,
  TXDYMainLayer: UIText.TEXT_DES_TXDY,
  QxwcMainLayer: UIText.TEXT_DES_QXWC,
  HscbMainLayer: UIText.TEXT_DES_HSCB,
  HscbDetailLayer: UIText.TEXT_DES_HSCB_DETAIL,
  // Written out because each tab other than 2 shares one text, the missing tab included; ofTab
  // would leave that one empty.
  ZyltMainLayer: (tab) => (tab === 2 ? UIText.TEXT_DES_ZLZY2 : UIText.TEXT_DES_ZLZY),

  // guild and world events
  GangMainLayer: UIText.TEXT_DES_LM_MAIN,
  GangSelectLayer: UIText.TEXT_DES_LMJR,
  GangCreateLayer: UIText.TEXT_DES_LMCJ,
  GangJuanXianLayer: UIText.TEXT_DES_LMJX,
  GangSkillLayer: UIText.TEXT_DES_LMKJ,
  GangManagerLayer: UIText.TEXT_DES_LMGL,
  GangRecruitLayer: UIText.TEXT_DES_LMZM,
  GangApplyLayer: UIText.TEXT_DES_LMSQ,
  GangBossLayer: UIText.TEXT_DES_GANG_BOSS,
  GangBattleMapLayer: UIText.TEXT_DES_LMZ,
  GangBattleVSLayer: UIText.TEXT_DES_LMZVS,
  GangBattleShopLayer: UIText.TEXT_DES_LMZSD,
  GangBattleRewardBoxLayer: UIText.TEXT_DES_LMZBX,
  WorldBossLayer: UIText.TEXT_DES_WORLDBOSS,
  BwlyWaitLayer: UIText.TEXT_DES_BWLY_WAIT,
  BwlyBeginLayer: UIText.TEXT_DES_BWLY_BEGIN,
  BwlyBattleLayer: UIText.TEXT_DES_BWLY_BATTLE,

  // activities
  ActionMRLCLayer: UIText.TEXT_DES_ACT_MRLC,
  ActionLCHLLayer: UIText.TEXT_DES_LCHL,
  ActionDJLBLayer: UIText.TEXT_DES_DJLB,
  ActBCSDLayer: UIText.TEXT_DES_DJLB,
  ActXUNBAOLayer: UIText.TEXT_DES_XUNBAO,
  ActZZRZLayer: UIText.TEXT_DES_ZZRZ,
  ActYJJLayer: UIText.TEXT_DES_YJJ,
  ActXSTZLayer: UIText.TEXT_DES_XSTZ,
  ActionPracticeAchieveLayer: UIText.TEXT_DES_ROLE_XXDB,
  Act_FPChouJiangLayer: UIText.TEXT_DES_FP_COUJIANG,
  Act_SMKCJiangLinLayer: UIText.TEXT_DES_SMKC_JIANGLIN,
  Act_SMKCTaskLayer: UIText.TEXT_DES_SMKC_TASK,
  Act_ZKWishLayer: UIText.TEXT_DES_ZK_WISH,
  Act_ZKTargetLayer: UIText.TEXT_DES_ZK_TARGET,
  Act_ZKLuckDrawLayer: UIText.TEXT_DES_ZK_LUCK_DRAW,
};

/** Empty for views that explain themselves. */
export function helpText(opener: Opener, tab = -1): string {
  // A null opener and one without a name take the same way as a name that is not listed. The
  // default of tab applies only when it is undefined, so tab 0 stays a real tab.
  const text = TEXTS[opener?.name ?? ''] ?? '';
  // A plain text ignores the tab.
  return typeof text === 'string' ? text : text(tab);
}
