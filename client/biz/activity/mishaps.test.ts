/*
 * Checks that pages catch up with the server after a reply is lost or the server restarts. The
 * first three tests lose replies through tapUnheard, which arms the fault, taps and waits for the
 * connection to return. The table of mishaps feeds one of them, which compares a sign on the page
 * before and after the loss. The last test loses no reply: it restarts the server eight days on
 * and looks at the city's buttons and a countdown.
 */
import { expect, it } from 'vitest';
import { water } from '../../../content/tables/activity/cards/treeTasks';
import { ActHubType, ActType } from '../../../protocol/enums/activity';
import { FlipTab, GhostTab, WeeklyTab } from '../../../protocol/enums/cardEvents';
import * as m from '../../../protocol/messages';
import { Deed, did } from '../../../server/game/deeds';
import { DAY } from '../../../server/game/time/periods';
import { grant } from '../../../server/rules/goods/goods';
import { type TestGame, testGame } from '../../../tests/testGame';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { GameData } from '../../core/state/GameData';
import { Button } from '../../engine/controls/button';
import { Label } from '../../engine/text/label';

/** The server does it, and the line breaks before its reply; what it brought is shown when the line is back. */
async function tapUnheard(game: TestGame, path: string): Promise<void> {
  // Responses from earlier restarts must not end the wait, so it looks for a count above this one.
  const returns = game.received(m.RestartGameResponse).length;
  await game.see(path);
  // Armed only once the node is there: the fault strikes a single time, and a request made while
  // the page still opens could use it up before the tap.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(path);
  await game.until(() => game.received(m.RestartGameResponse).length > returns);
  await game.settle();
  // A wheel may turn first.
  await game.pass(6000);
  // Some deeds bring no rewards, so the layer may be absent. Where it is there, it has to go
  // before the next tap on the page.
  layerIsInStage('RewardLayer')?.close();
}

it('leaves no page blocked or spinning when a reply is lost, and shows what the server did', async () => {
  const game = await testGame('middle');
  await game.gm('addGoods_5_1033_3');
  const hunt = await game.open('ActXUNBAOLayer');
  await game.until(() => hunt.info);
  const tickets = Number(hunt.lab_itemnum.text);
  await tapUnheard(game, 'ActXUNBAOLayer btn_num1');
  await tapUnheard(game, 'ActXUNBAOLayer btn_free');
  // Both flags must be down again although neither tap had its reply.
  expect([hunt.spin.beginTurn, hunt.beginFlush]).toEqual([false, false]);
  // The two taps together cost one ticket: from 3 the label must come to 2. A lost reply that was
  // sent again and done twice would show here as a lower number.
  expect([Number(hunt.lab_itemnum.text), hunt.info![0]!.freerefresh]).toEqual([tickets - 1, false]);
  await game.tap(hunt.btn_close);

  // Recorded straight on the server before the page opens, so that its first entry has something
  // to claim.
  game.onServer((player) => did(player, Deed.claimIdleRewards, 3));
  const log = await game.open('ActZZRZLayer');
  await tapUnheard(game, 'ActZZRZLayer list_ml[0] btn_get');
  expect([log.lab_mlnum.text, game.text('ActZZRZLayer list_ml[0] btn_get lab_text')]).toEqual(['10', '已领取']);
});

/**
 * One row of the table. The test uses it in this order: the server's day, before, open, all taps
 * but the last, and then the last with its reply lost, after which the sign must differ.
 */
interface Mishap {
  page: string;
  /** Of the server, on which the activity runs. */
  day: number;
  /**
   * May name a host rather than the page itself: Act_FPTaskLayer is reached by opening
   * Act_FPMainLayer on its TASKS tab, while taps and sign are still looked up under the page.
   */
  open: Parameters<TestGame['open']>;
  /**
   * Runs after the move to the right day and before the page opens, so the page finds its effect
   * on first load.
   */
  before?(game: TestGame): Promise<unknown>;
  /** Within the page. The last is the one whose reply is lost. */
  taps: readonly string[];
  /** A label that changes, or a node that comes. */
  sign: string;
}

/**
 * For a new row, pick a sign that the last tap itself changes; with one that stays the same, the
 * test would wait in vain.
 */
const MISHAPS: readonly Mishap[] = [
  { page: 'ActQTDLLayer', day: 0, open: ['ActQTDLLayer'], taps: ['btn_get'], sign: 'img_day1 img_complete' },
  {
    page: 'Act10LIANLayer',
    day: 0,
    open: ['Act10LIANLayer'],
    taps: ['img_show1 btn_summon'],
    sign: 'img_show1 btn_get',
  },
  { page: 'JinBiLayer', day: 0, open: ['JinBiLayer'], taps: ['btn_gold1'], sign: 'lab_left1' },
  {
    page: 'ActBCSDLayer',
    day: 0,
    open: ['ActBCSDLayer'],
    taps: ['list_array[0] btn_go'],
    sign: 'list_array[0] lab_title',
  },
  {
    page: 'ActQRMBLayer',
    day: 0,
    open: ['ActQRMBLayer'],
    taps: ['tab_type[1]', 'list_array[0] btn_get'],
    sign: 'list_array[0] lab_title',
  },
  {
    page: 'Act_FPChouJiangLayer',
    day: 0,
    open: ['Act_FPMainLayer', [FlipTab.BOARD]],
    before: (game) => game.ask(m.ActFlopCardSelectDrawRequest, { id: 1 }),
    taps: ['list_array[0] img_base'],
    sign: 'lab_cost',
  },
  {
    page: 'Act_FPTaskLayer',
    day: 0,
    open: ['Act_FPMainLayer', [FlipTab.TASKS]],
    taps: ['btn_num1'],
    sign: 'lab_itemnum',
  },
  {
    page: 'Act_FPLuckDrawLayer',
    day: 0,
    open: ['Act_FPMainLayer', [FlipTab.GACHA]],
    before: (game) => game.ask(m.ActFlopCardGachaHeroSelectRequest, { selectedIndex: 0 }),
    taps: ['btn_summon1'],
    sign: 'lab_value',
  },
  {
    page: 'Act_SMKCTaskLayer',
    day: 7,
    open: ['Act_SMKCMainLayer', [GhostTab.TASKS]],
    before: (game) => game.ask(m.ConquestSweepOnceRequest),
    taps: ['img_type2', 'img_task2'],
    sign: 'img_task2 img_got',
  },
  {
    page: 'Act_ZKTaskLayer',
    day: 14,
    open: ['Act_ZKMainLayer', [WeeklyTab.TASKS]],
    // The async keyword makes a promise of whatever onServer returns, as the type of before asks.
    before: async (game) => game.onServer((player) => grant(player, [water(1)])),
    taps: ['btn_tree'],
    sign: 'lab_task',
  },
  {
    page: 'Act_WarOrderLayer',
    day: 0,
    open: ['Act_WarOrderLayer', [ActType.TYPE_爬塔战令]],
    taps: ['box_pata list_array[0] btn_get'],
    sign: 'box_pata list_array[0] btn_again',
  },
];

it.each(MISHAPS)('$page shows a deed whose reply was lost with its line', async (mishap) => {
  const { page, day, open, before, taps, sign } = mishap;
  const game = await testGame('middle');
  // Day 14, for instance, restarts the server 14 * DAY on; day 0 needs no restart.
  if (day > 0) await game.restartServer(day * DAY);
  await before?.(game);
  await game.open(...open);
  // These taps get their replies. For ActQRMBLayer this taps the second tab, leaving the claim
  // button for tapUnheard; with one tap the slice is empty.
  for (const tap of taps.slice(0, -1)) await game.tap(`${page} ${tap}`);
  await game.settle();
  // Looks the node up anew at each call, since a redraw may replace it. A label yields its text,
  // and another node only whether it is found, so both kinds of sign compare with a plain !==.
  const shown = () => {
    const node = game.find(`${page} ${sign}`);
    return node instanceof Label ? node.text : node !== undefined;
  };
  // Read after settling, so that the page's own late filling cannot pass for the change that the
  // lost deed should bring.
  const earlier = shown();
  await tapUnheard(game, `${page} ${taps.at(-1)}`);
  await game.until(() => shown() !== earlier);
});

it('takes a wish as made, and goes on to the next question, although the replies were lost', async () => {
  const game = await testGame('middle');
  await game.restartServer(21 * DAY);
  const host = await game.open('Act_FPMainLayer', [FlipTab.WISH]);
  for (const gift of [1, 2, 3]) await game.tap(`Act_FPWishLayer img_gift${gift}`);
  await tapUnheard(game, 'Act_FPWishLayer btn_wish');
  // The disabled button is the proof that the page knows of the wish, whose reply it never
  // received.
  expect(game.find<Button>('Act_FPWishLayer btn_wish')?.disabled).toBe(true);
  host.close();

  await game.tap('MainCityView btn_wjdc');
  const start = await game.view('Act_QuestionnaireStartLayer');
  await game.tap(start.btn_start);
  const page = await game.view('Act_QuestionnaireLayer');
  // Has to be read before the answer is given, because page.cfg should be the next question's
  // afterwards.
  const next = page.cfg!.next;
  await game.tap('Act_QuestionnaireLayer lst_item[0]');
  await tapUnheard(game, 'Act_QuestionnaireLayer box_normal btn_confirm');
  expect([page.cfg!.id, page.selectIndex, start.visible]).toEqual([next, [], false]);
});

it('shows the day that has come while the server stood still, in two rows over the city', async () => {
  const game = await testGame('middle');
  const rows = async () => {
    const { children } = await game.see('MainCityView box_top');
    // Counts rows as distinct heights: visible buttons at y 10, 10 and 90 would make 2.
    return new Set(children.filter((child) => child instanceof Button && child.visible).map(({ y }) => y)).size;
  };
  const buttons = () => ['xstz', 'qrmb', 'yylb'].filter((name) => game.find(`MainCityView btn_${name}`));
  expect([await rows(), buttons()]).toEqual([2, ['xstz', 'qrmb']]);
  await game.restartServer(8 * DAY);
  // Eight days on, the two earlier buttons must have given way to the new one, with the number of
  // rows unchanged.
  expect([await rows(), buttons()]).toEqual([2, ['yylb']]);
  expect(GameData.ActStatus[ActType.TYPE_点金冲榜]).toBe(1);
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_点金冲榜]);
  // The countdown runs on during the test, so any time from 13:50:00 to 13:59:59 passes.
  await game.until(() => /^13:5\d:\d\d$/.test(game.text('ActionCBMBLayer lab_time') ?? ''));
});
