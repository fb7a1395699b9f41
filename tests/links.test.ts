/** Every way that a table offers is followed once, and leads to what its words say. */

import { expect, test, vi } from 'vitest';
import { closePopups } from '../client/app/dev/play/enterGame';
import { freeSpot, hitAt } from '../client/app/dev/play/reach';
import type { ShopLayer } from '../client/biz/module/city/shop/ShopLayer';
import { XtwdMgr } from '../client/biz/module/platform/XtwdMgr';
import { followTitle } from '../client/biz/social/profile/looks/followTitle';
import { Channel, ChannelType } from '../client/core/config/Channel';
import { DataEvents } from '../client/core/events/DataEvents';
import { GameEvent } from '../client/core/events/GameEvent';
import { wxStatus } from '../client/core/native/miniGame/wxUtils';
import { UIText } from '../client/core/text/UIText';
import type { List } from '../client/engine/controls/list';
import type { Panel } from '../client/engine/controls/panel';
import { dialogs } from '../client/engine/dialogs/dialogs';
import type { Node } from '../client/engine/nodes/node';
import { stage } from '../client/engine/nodes/stage';
import { LinkGo } from '../client/ui/helper/LinkGo';
import { MainMenuBtnType, openArea } from '../client/ui/helper/mainMenu';
import { showTipGoLayer } from '../client/ui/helper/whereToGet';
import { type CityPlace, CityPlaces } from '../client/ui/tables/CityScape';
import { UI_SHOW_TYPE, UI_ZORDER } from '../client/ui/tables/UIConst';
import { activities } from '../content/tables/activity/activities';
import { formats } from '../content/tables/battle/battles';
import { items } from '../content/tables/goods/items';
import { jumps } from '../content/tables/goods/jumps';
import { titles } from '../content/tables/player/appearance';
import { tasks } from '../content/tables/tasks';
import { ActType } from '../protocol/enums/activity';
import { RewardType } from '../protocol/enums/reward';
import { type TestGame, testGame } from './testGame';

/** What players must have in front of them after a way with such words. The first that fits counts. */
const PLACES: readonly [words: RegExp, path: string][] = [
  [/翻牌·幸运夺宝/, 'Act_FPTaskLayer'],
  [/翻牌·许愿/, 'Act_FPWishLayer'],
  [/翻牌·礼包商城/, 'Act_FPShopLayer'],
  [/周卡·许愿/, 'Act_ZKWishLayer'],
  [/周卡·活动商城/, 'Act_ZKShopLayer'],
  [/神魔降临·任务/, 'Act_SMKCTaskLayer'],
  [/神魔降临·商城/, 'Act_SMKCShopLayer'],
  [/神魔降临中召唤/, 'Act_SMKCJiangLinLayer'],
  [/坊市/, 'ShopLayer'],
  [/云游商人/, 'MarketLayer'],
  [/野外|扫荡|修士等级/, 'NewWarLayer'],
  [/召唤|^收集位英雄$/, 'SummonLayer'],
  [/英雄升级|位英雄/, 'RoleBagLayer'],
  [/合成装备|器室合成/, 'GongFangLayer box_equip'],
  [/魂玉合成/, 'GongFangLayer box_soul'],
  [/^修罗试炼布阵/, 'ZyltBuZhenLayer'],
  [/布阵/, 'BuZhenLayer'],
  [/论道会/, 'ArenaLayer'],
  [/镇妖塔/, 'XiuLianTaLayer'],
  [/修罗试炼/, 'ZlzyLayer'],
  [/日常副本|^试炼$/, 'DungeonLayer'],
  [/巅峰斗技|战魂殿/, 'ZsdLayer'],
  [/友情点|道友/, 'FriendLayer'],
  [/兑换灵石/, 'JinBiLayer'],
  [/充值/, 'ChongZhiLayer'],
  [/奇遇/, 'JiaoFeiLayer'],
  [/日常任务/, 'TaskLayer'],
  [/天机阁献祭/, 'AltarWJXJLayer'],
  [/碎片献祭/, 'AltarSPXJLayer'],
  [/天机阁/, 'AltarLayer'],
  [/宗门|宗主/, 'GangMainLayer'],
  [/摘星楼/, 'ZhuGongFuLayer'],
  [/寻宝/, 'ActXUNBAOLayer'],
  [/神器宝库/, 'ShenQiTreasureLayer'],
  [/宝库探险|仙界讨伐|保卫仙界|讨伐魔王/, 'HonorMainLayer'],
  [/天梯|天下第一/, 'KuaFuZhanLayer'],
];

/**
 * One road that a table offers the player: its words decide which view is expected, and `follow`
 * walks it.
 */
interface Way {
  words: string;
  /** Ways with the same words and the same link are one. */
  link: unknown;
  /**
   * May return a promise or nothing of use; the test awaits it either way and ignores the result.
   */
  follow(game: TestGame): unknown;
}

/**
 * The text '-1' marks a task without a link, and such tasks are left out.
 */
const taskWays = tasks.rows
  .filter(({ linktype }) => linktype !== '-1')
  .map(
    (task): Way => ({
      words: task.descriptio1 + task.description2,
      link: [task.linktype, task.linkref, task.linkmodular],
      // The task row is handed over whole, since it carries the link fields that LinkGo reads.
      follow: () => LinkGo(task),
    }),
  );

/**
 * One row can offer several places, so flatMap makes a way out of each name that is not '-1'.
 */
const sourceWays = jumps.rows.flatMap(({ type, tid, listname, linktype, Layernumb, numb, numc }) =>
  listname
    .filter((name) => name !== '-1')
    .map(
      (words, at): Way => ({
        words,
        link: [linktype[at], Layernumb[at], numb[at], numc[at]],
        // The way starts from a tip, not from the city: the tip for this thing is shown first, and
        // then the go button in its list is tapped as a player would.
        follow(game) {
          showTipGoLayer({ type, id: tid, num: 0 });
          return game.tap(`TipGoLayer list_go[${at}] btn_go`);
        },
      }),
    ),
);

/**
 * Three tables with links of different shapes are brought into one form here. Titles mark a
 * missing link with the text '-1', items with the number -1, and formations are taken without a
 * filter.
 */
const otherWays: Way[] = [
  ...titles.rows
    .filter(({ linktype }) => linktype !== '-1')
    .map((title) => ({ words: title.describe, link: title.linktype, follow: () => followTitle(title) })),
  ...formats.rows.map(({ name, link, param }) => ({
    words: name,
    link,
    // A formation row has no fields that LinkGo could read directly, so the link is put together
    // here, with its single `param` wrapped in a list.
    follow: () =>
      LinkGo({ linktype: link, linkref: [param], zorder: UI_ZORDER.ZORDER_5th_UI, showType: UI_SHOW_TYPE.TYPE_POPUP }),
  })),
  ...items.rows
    .filter(({ functionid }) => functionid !== -1)
    .map((item) => ({
      words: item.describe,
      link: item.functionid,
      // The info view has to be open before its use button can be tapped, so both steps are
      // awaited in turn.
      async follow(game: TestGame) {
        await game.open('ItemInfoLayer', [RewardType.TYPE_ITEM, item.id, 1]);
        await game.tap('ItemInfoLayer btn_use');
      },
    })),
];

/** The hubs, with where each of their banners leads. */
const HUBS = [
  ['DungeonLayer', 'list_trials', ['DailyDungeonLayer', 'SjslLayer', 'GgzjSelDifLayer', 'ZsdLayer', 'QlzdjLayer']],
  ['ZlzyLayer', 'list_contests', ['ZyltMainLayer']],
  ['KuaFuZhanLayer', 'list_modes', ['TianTiLayer', 'TXDYMainLayer']],
  ['HonorMainLayer', 'list_modes', ['QxwcFightListLayer', 'WorldBossLayer', 'BwlyWaitLayer', 'HscbMainLayer']],
] as const;

/** By the art key of the building. */
const DOORS: Readonly<Record<string, string>> = {
  suoyaota: 'XiuLianTaLayer',
  xiantaiwudao: 'XianTaiWuDaoLayer',
  kuafuzhan: 'KuaFuZhanLayer',
  zhuluzhongyuan: 'ZyltMainLayer',
  yingxiongshendian: 'AltarLayer',
  zhugongfu: 'ZhuGongFuLayer',
  zhihuanshendian: 'ZHSDMainLayer',
  rongyaozhanchang: 'HonorMainLayer',
  zhaomu: 'SummonLayer',
  jjc: 'ArenaLayer',
  shangpu: 'ShopLayer',
  gongfang: 'GongFangLayer',
  shiji: 'MarketLayer',
};

/** The buttons over the city. */
const FLOATS = {
  mail: 'MailLayer',
  daily: 'TaskLayer',
  friend: 'FriendLayer',
  rank: 'RankPreviewLayer',
  gm: 'McGmView',
  sqbk: 'ShenQiTreasureLayer',
  fuli: 'ActionBgLayer',
  huodong: 'ActionBgLayer',
  czlb: 'ActionBgLayer',
  firstcharge: 'ActCJSCLayer',
  daycharge: 'ActShouChongLayer',
  qtdl: 'ActQTDLLayer',
  qrmb: 'ActQRMBLayer',
  xunbao: 'ActXUNBAOLayer',
  zzrz: 'ActZZRZLayer',
  tqsc: 'ChongZhiLayer',
  '10lian': 'Act10LIANLayer',
  xstz: 'ActXSTZLayer',
  yjj: 'ActYJJLayer',
  xslb: 'ActXSLBLayer',
  zk: 'Act_ZKMainLayer',
  fp: 'Act_FPMainLayer',
  smjl: 'Act_SMKCMainLayer',
  bcsd: 'ActBCSDLayer',
  ryzl: 'Act_WarOrderLayer',
  yylb: 'ActOneYuanGiftLayer',
  wjdc: 'Act_QuestionnaireStartLayer',
  yclb: 'ActYCLBLayer',
  djlb: 'ActDJLB2Layer',
  gyxs: 'ActGYXSLayer',
  haoping: 'JiaqunHaopingLayer',
  jiaqun: 'JiaqunHaopingLayer',
};

/** Those of the mini-game channels, which only the earlier city shows. */
const SHARED = { online: 'ActShareLayer', collect: 'ActCollectLayer', haoping: FLOATS.haoping };
/**
 * The first part is a key of ChannelType, which the last test uses to set the channel. Each
 * channel shows the shared buttons and some of its own.
 */
const CHANNEL_FLOATS = [
  ['CHANNEL_WX', { ...SHARED, jiaqun: FLOATS.jiaqun, gongzhong: 'GongZhongHaoLayer' }],
  ['CHANNEL_QN', { ...SHARED, gzyl: 'GZYLLayer' }],
] as const;

/** Where two buttons share a view. */
const TITLES: Readonly<Record<string, string>> = {
  haoping: UIText.TEXT_JQHP_TITLE_2,
  jiaqun: UIText.TEXT_JQHP_TITLE_1,
};

/**
 * Starts a game from the 'all' state with a high world level, so that the places behind the links
 * are not locked. Popups are closed last, or one raised on the way would cover what the tests want
 * to tap.
 */
async function withAllOpen(): Promise<TestGame> {
  const game = await testGame('all');
  await game.gm('worldLevel_120');
  for (const type of [ActType.TYPE_周卡活动, ActType.TYPE_神魔卡池]) await game.gm(`activity_${type}_1`);
  await closePopups(game);
  return game;
}

/**
 * Brings the game back to a known start: dialogs are closed first, then the main city is opened,
 * and some game time passes so that it can settle before the next tap.
 */
async function goHome(game: TestGame): Promise<void> {
  dialogs.closeAll();
  openArea(MainMenuBtnType.TYPE_主城);
  await game.pass(300);
}

/**
 * A node counts if it is visible and a free spot can be found on it or somewhere below it. An
 * invisible node rules out its children too, while a container without a spot of its own still
 * counts through them.
 */
const isInReach = (node: Node): boolean =>
  node.visible && (freeSpot(node) !== undefined || node.children.some(isInReach));

/** Waits until a finger can meet it, and tells what was there instead. */
const missOf = (game: TestGame, path: string) =>
  game
    .until(() => game.findAll(path).some(isInReach), 3000)
    .then(
      () => undefined,
      (error: Error) => `misses ${path}. ${error.message.replace(/.*(?=On the stage)/s, '')}`,
    );

/** A way into the shops names the one that it opens. */
function wrongShop(game: TestGame, words: string): string | undefined {
  // '坊市·X' gives X, the wanted shop. Words without that mark give undefined, and then there is
  // nothing to compare.
  const [, wanted] = words.split('坊市·');
  if (!wanted) return undefined;
  // The layer can be relied on here because `??` in the test calls this only after `missOf` has
  // found the expected view.
  const { name, pagename } = game.find<ShopLayer>('ShopLayer')!.row!;
  // The words may name either the shop or its page, but the name must match in full.
  return [name, pagename].includes(wanted) ? undefined : `opens the shop ${name} ${pagename}`;
}

// The three groups share one body, and each runs in a game of its own. The first entry of each
// pair fills the %s of the test's name.
test.each([
  ['go button of a task', taskWays],
  ['row of where to get something', sourceWays],
  ['link of a title, a formation or an item', otherWays],
])('every %s lands where its words say', async (_, ways) => {
  const game = await withAllOpen();
  const faults: string[] = [];
  // Ways with the same words and link share a key, so the Map keeps one of them. A link that is a
  // list is joined with commas in the key: ['3', '7'] becomes '3,7'.
  for (const { words, follow } of new Map(ways.map((way) => [`${way.words} ${way.link}`, way])).values()) {
    // The first pattern that fits decides, so narrow ones must stand before wide ones: 天机阁献祭 comes
    // before 天机阁. Words that fit none get a path that tells the reader what to add, and the fault
    // reads 'misses a line in PLACES'.
    const [, path = 'a line in PLACES'] = PLACES.find(([pattern]) => pattern.test(words)) ?? [];
    await follow(game);
    await game.settle();
    // The shop is compared only if the view itself is there; otherwise the miss is the fault that
    // is told.
    const fault = (await missOf(game, path)) ?? wrongShop(game, words);
    // Faults are gathered instead of thrown, so one run names each broken way.
    if (fault) faults.push(`${words} ${fault}`);
    // The next way must not find the view of this one still open, or it could pass without leading
    // anywhere.
    await goHome(game);
  }
  expect(faults).toEqual([]);
  // A way can reach the right view and still raise a toast on the road. That counts as a failure
  // too.
  expect(game.toasts).toEqual([]);
});

test('every banner of a hub leads into its mode', async () => {
  const game = await withAllOpen();
  // The hub is opened anew for each banner, because going home closes it.
  for (const [hub, list, modes] of HUBS)
    for (const [at, mode] of modes.entries()) {
      await game.open(hub);
      // The list must be exactly as long as the modes named in HUBS, so a banner added to the game
      // fails here until its view is entered.
      expect(game.find<List>(`${hub} ${list}`)!.array).toHaveLength(modes.length);
      await game.tap(`${hub} ${list}[${at}] img_bg`);
      // Soft, so that one dead banner does not hide the state of those after it.
      expect.soft(await missOf(game, mode)).toBeUndefined();
      await goHome(game);
    }
});

/**
 * Tells whether `part` is `node` itself or lies anywhere below it, since a hit may land on a child
 * of the building.
 */
const holds = (node: Node, part: Node): boolean => node === part || node.children.some((child) => holds(child, part));

/** Strolls through the city until a finger meets the building, and no button or house before it. */
async function doorOf(game: TestGame, { res, height }: CityPlace) {
  const building = game.find(`building_${res}`)!;
  const { hScrollBar } = game.find<Panel>('sv_city')!;
  // Eleven stops from one end of the city to the other. With a scroll range of 2000 they are 0,
  // 200, 400 and so on up to 2000.
  for (let part = 0; part <= 10; part++) {
    hScrollBar.value = (hScrollBar.max * part) / 10;
    // The scroll needs a moment to take effect before positions on the stage are read.
    await game.pass(50);
    // Three spots going up from the building's origin, where up is negative. A height of 200 gives
    // 5, 50 and 100.
    const doors = [5, height / 4, height / 2].map((up) => building.toStage(0, -up));
    // A spot counts only if it lies on the screen and the topmost node there belongs to the
    // building. A button or another house in front makes the hit land elsewhere, and the next spot
    // or stop is tried.
    const door = doors.find(({ x, y }) => x > 0 && x < stage.width && holds(building, stage.hit(x, y)));
    if (door) return door;
  }
  // Thrown so that a building out of reach fails under its own name, and not later as a tap on
  // nothing.
  throw new Error(`No finger meets ${res}.`);
}

test('every building of the city lets the player in', async () => {
  const game = await withAllOpen();
  // Before its breakthrough the platform calls a guide, who would hold the screen.
  XtwdMgr.sendPlatformUpBroken(game, () => {});
  await game.settle();
  for (const place of CityPlaces) {
    await goHome(game);
    // `doorOf` leaves the city scrolled to where the building was met, so the spot it returns is
    // still right when the tap comes.
    await game.tap(await doorOf(game, place));
    // The expected view is looked up by the building's art key, so a new building needs a line in
    // DOORS.
    expect.soft(await missOf(game, DOORS[place.res]!)).toBeUndefined();
  }
});

async function followFloats(game: TestGame, city: string, floats: Readonly<Record<string, string>>): Promise<void> {
  for (const [name, view] of Object.entries(floats)) {
    await goHome(game);
    const button = game.find(`${city} btn_${name}`);
    // The finger must meet the button itself and not something laid over it. A button that is
    // missing gives undefined and fails as well, with its name as the message.
    expect.soft(button && hitAt(button).name, name).toBe(`btn_${name}`);
    // The failure is already noted, and there is nothing to tap, so the next button follows.
    if (!button) continue;
    await game.tap(button);
    expect.soft(await missOf(game, view)).toBeUndefined();
    // 好评 and 加群 open the same view, so finding it is not enough; the title tells which of the two
    // came up.
    if (TITLES[name]) expect.soft(game.text(`${view} lab_title`)).toBe(TITLES[name]);
  }
}

test('every button over the city lies free and opens its view', async () => {
  const game = await withAllOpen();
  // These two flags are globals that the page around the game would set, so the test puts them
  // there itself.
  for (const flag of ['showHaoPing', 'showJiaQun']) vi.stubGlobal(flag, true);
  // Many of the buttons belong to an activity, so each activity in the table is switched on before
  // the city is checked.
  for (const { type } of activities.rows) await game.gm(`activity_${type}_1`);
  await closePopups(game);
  await followFloats(game, 'MainCityView', FLOATS);
});

test.each(CHANNEL_FLOATS)('every button that %s adds lies free and opens its view', async (channel, floats) => {
  const game = await testGame();
  // Set before the login, so that the earlier city is the one that opens; its buttons are then
  // looked for under CityLayer.
  location.search = '?oldcity';
  await game.logIn('middle');
  // The channel is switched after the login, by plain assignment, and so are the flags below.
  Channel.CUR_CHANNEL = ChannelType[channel];
  Object.assign(wxStatus, { WX_ZXFX: 1, WX_SCFX: 1, WX_GZH: 1, WX_JQ: 1, WX_HP: 1 });
  for (const type of [ActType.TYPE_在线分享, ActType.TYPE_收藏分享]) await game.gm(`activity_${type}_1`);
  await closePopups(game);
  // Assigning the channel and the flags tells nobody, so the event is sent by hand to have the
  // city look at its buttons again.
  DataEvents.emit(GameEvent.Event_ACT_STATE);
  await followFloats(game, 'CityLayer', floats);
});
