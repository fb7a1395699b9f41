/*
 * Turns a link row from a table or button into an open view or a menu area. LinkGo drops rows
 * without a target, then picks a handler from the table of special routes, or else the general
 * one, which passes the row's references on as view arguments. Views go through ViewMgr, areas of
 * the main menu through openArea. The row's own module number is checked in the general handler,
 * while special routes make the checks they need themselves.
 */
import { ActType } from '../../../protocol/enums/activity';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { GameConfig } from '../../core/config/GameConfig';
import { GongFangTab } from '../../core/enums/tabs';
import { getActState } from '../../core/general/activities';
import { checkFunctionIsOpen } from '../../core/general/functions';
import type { LinkRecord } from '../../core/general/late';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { getShopInfo } from '../../core/general/lookUps';
import { UIText } from '../../core/text/UIText';
import { dialogs } from '../../engine/dialogs/dialogs';
import { UI_SHOW_TYPE, UI_ZORDER } from '../tables/UIConst';
import { UIName } from '../tables/UIName';
import { showTipLayer } from '../toast/TipLayer';
import { ViewMgr } from '../view/ViewMgr';
import { MainMenuBtnType, openArea } from './mainMenu';

/** Tables write the end of a list as a number or as a text. */
const isNone = (value: string | number | undefined) => value !== undefined && Number(value) === -1;
/**
 * The second argument makes a refusal visible to the player, so callers just stop when this is
 * false.
 */
const isOpen = (module: number) => checkFunctionIsOpen(module, true);

/**
 * A missing show type or z-order falls back to the defaults. As the test is for null or undefined,
 * a 0 in the row is kept.
 */
function open(name: string, args?: readonly unknown[], { showType, zorder }: Partial<LinkRecord> = {}): void {
  const type = (showType ?? UI_SHOW_TYPE.TYPE_SHOW_TRUE) as UI_SHOW_TYPE;
  ViewMgr.createUIByName(name, type, zorder ?? UI_ZORDER.ZORDER_1st_UI, args);
}
/**
 * Closes the open dialogs first, so that they don't stay above the area.
 */
function openAreaAlone(area: MainMenuBtnType): void {
  dialogs.closeAll();
  openArea(area);
}

const toCampaign = () => openAreaAlone(MainMenuBtnType.TYPE_征战);
const toTrials = () => {
  if (isOpen(FuncModule.TYPE_历练)) openAreaAlone(MainMenuBtnType.TYPE_历练);
};
/**
 * Checks the lock before anything is closed, so a refused player stays where he was. Dialogs are
 * closed here only if the guild's main view is among what is shown.
 */
const toGuild = () => {
  if (!isOpen(FuncModule.TYPE_联盟)) return;
  if (layerIsInStage(UIName.UI_Name_GangMain)) dialogs.closeAll();
  openArea(MainMenuBtnType.TYPE_联盟);
};

/** The items of a card event outlast it, and may be lacking while its window is open. */
const toEvent =
  (host: (typeof UIName)[`UI_Name_Act_${'FP' | 'ZK' | 'SMKC'}Main`], type: ActType) =>
  ({ linkref = [] }: LinkRecord) => {
    // A missing reference and the end mark -1 both give the first tab: -1 becomes max(0, -1) = 0,
    // while '2' becomes 2.
    const tab = Math.max(0, Number(linkref[0] ?? 0));
    const shown = layerIsInStage(host);
    if (!GameConfig.isCanPay || !getActState(type)) showTipLayer(UIText.TEXT_ACT_TIP1);
    else if (shown) shown.selectObject(tab);
    else open(host, [tab]);
  };

/** Views that are reached in a way of their own. */
const special: Readonly<Record<string, (link: LinkRecord) => void>> = {
  // The reference is a shop number, not a tab, and has to be looked up: in the tests 5 becomes the
  // arguments [0, 1, 1].
  [UIName.UI_Name_Shop]: ({ linkref = [] }) => {
    const { type, index, index2 } = getShopInfo(Number(linkref[0]));
    open(UIName.UI_Name_Shop, [type, index, index2]);
  },
  [UIName.UI_Name_GongFang]: (link) => {
    // The soul jade tab has a module lock of its own. Other tabs, and a row without references,
    // take the general way; Number(undefined) is NaN and so equals no tab.
    if (Number(link.linkref?.[0]) !== GongFangTab.SOUL_JADE) openView(link);
    else if (isOpen(FuncModule.TYPE_魂玉合成)) open(UIName.UI_Name_GongFang, [GongFangTab.SOUL_JADE]);
  },
  [UIName.UI_Name_Arena]: () => {
    if (isOpen(FuncModule.TYPE_竞技场)) open(UIName.UI_Name_Arena);
  },
  [UIName.UI_Name_XiuLianTa]: () => {
    if (isOpen(FuncModule.TYPE_修炼塔)) open(UIName.UI_Name_XiuLianTa);
  },
  [UIName.UI_Name_ZYLT]: () => {
    if (isOpen(FuncModule.TYPE_逐鹿中原)) open(UIName.UI_Name_ZLZY);
  },
  // Opened after the other dialogs are closed; in the other order closeAll could take the new view
  // with it.
  [UIName.UI_Name_Summon]: () => {
    dialogs.closeAll();
    open(UIName.UI_Name_Summon);
  },
  [UIName.UI_Name_Act_FPMain]: toEvent(UIName.UI_Name_Act_FPMain, ActType.TYPE_翻牌活动),
  [UIName.UI_Name_Act_ZKMain]: toEvent(UIName.UI_Name_Act_ZKMain, ActType.TYPE_周卡活动),
  [UIName.UI_Name_Act_SMKCMain]: toEvent(UIName.UI_Name_Act_SMKCMain, ActType.TYPE_神魔卡池),
  [UIName.UI_Name_War]: toCampaign,
  [UIName.UI_Name_Sweep]: toCampaign,
  [UIName.UI_Name_GangMain]: toGuild,
  [UIName.UI_Name_GangJuanXian]: toGuild,
  [UIName.UI_Name_GangBoss]: toGuild,
  [UIName.UI_Name_DailyDungeon]: toTrials,
  [UIName.UI_Name_Dungeon]: toTrials,
  [UIName.UI_Name_Zsd]: toTrials,
};

/**
 * Reads up to three references, ended by the first -1. [5, -1, 7] opens the view with [5], and
 * [-1] or no list at all opens it without arguments. Without an end mark three arguments are
 * passed, undefined where the list is shorter, and only then do the row's show type and z-order
 * count.
 */
function openView(link: LinkRecord): void {
  const { linktype, linkref = [-1], linkmodular = -1 } = link;
  // A module number of -1 means that the link has no lock.
  if (linkmodular !== -1 && !isOpen(linkmodular)) return;
  const end = linkref.slice(0, 3).findIndex(isNone);
  if (end < 0) open(`${linktype}`, [linkref[0], linkref[1], linkref[2]], link);
  else open(`${linktype}`, end === 0 ? undefined : linkref.slice(0, end));
}

/** Jumps to where a row of a table or a "go" button leads. What is locked says so instead. */
export function LinkGo(link: LinkRecord): void {
  const { linktype } = link;
  // Tables write "no link" as 0 or -1, as a number or as text; the conversion to text covers both
  // forms.
  if (!linktype || ['0', '-1'].includes(`${linktype}`)) return;
  (special[linktype] ?? openView)(link);
}
