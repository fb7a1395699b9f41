/** A battle of the tower in a real browser, from the formation to its replay. */
import { expect, test } from 'vitest';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { FormatType } from '../../protocol/kinds';
import type * as messages from '../../protocol/messages';
import { towerOf } from '../../server/rules/tower';
import { testServer } from '../../server/testServer';
import type { Player } from '../player';
import { testBrowser } from '../testBrowser';

// What the page offers to its console.
declare const qv: typeof ServiceHub;
declare const tvrmsg: typeof messages;

const FIGHT = 'XiuLianTaFightLayer';
const LONGEST = 120_000;
/** Without a graphics chip every pixel costs time. */
const SMALL = { width: 320, height: 568, ratio: 1 };

const server = testServer();
const browser = testBrowser();

/** As the screen of a mode does: the formation first, and its button challenges. */
const challenge = ({ page }: Player, floor: number) =>
  page.evaluate(
    ({ floor, type }) => {
      const req = tvrmsg.TowerChanllengeRequest;
      const replies = {
        once: true,
        func({ battle }: messages.TowerChanllengeResponse) {
          qv.ui.showView('XiuLianTaFightLayer', battle!, false, { floor: floor - 1 });
        },
      };
      const onSaved = () => qv.net.sendMsg({ req, floor }, req.reply, replies);
      qv.ui.showView('BuZhenLayer', { type, saveBtnLabel: '开战', onSaved });
    },
    { floor, type: FormatType.TAIL_TOWER },
  );

const runningBattle = ({ page }: Player) => page.evaluate(() => qv.fight.currPlayingFight?.playback.battlecode ?? '');

const askForReplay = ({ page }: Player, battleCode: string) =>
  page.evaluate((battleCode) => {
    const req = tvrmsg.BattlePlayRequest;
    qv.net.sendMsg({ req, battleCode }, req.reply, {
      once: true,
      func({ playback }: messages.BattlePlayResponse) {
        qv.ui.showView('ReplayLayer', [playback!]);
      },
    });
  }, battleCode);

test.for([
  { outcome: 'victory', floor: 1, result: 'XiuLianTaWinLayer' },
  { outcome: 'defeat', floor: 250, result: 'FailLayer' },
])('formation, fight, $outcome, statistics, replay', { timeout: 2 * LONGEST }, async ({ outcome, floor, result }) => {
  const player = await browser.open(server.url, SMALL);
  await player.enterGame(`middle.${outcome}`);
  await player.seeNoMore('WaitingLayer');
  const code = await player.page.evaluate(() => qv.player.info.code);
  server.game.turn((turn) => Object.assign(towerOf(turn.player(code)), { floor: floor - 1 }));
  await challenge(player, floor);
  await player.see('BuZhenLayer list_array img_icon');
  await player.tap('BuZhenLayer btn_save');

  await player.see(`${FIGHT} boxTotalDamage`, LONGEST);
  const battleCode = await runningBattle(player);
  await player.tap(`${FIGHT} btnSpeedup`);
  await player.see(result, LONGEST);
  await player.seeNoMore(FIGHT);

  await player.tap(`${result} btn_statistics`);
  await player.see('FightStatisticsLayer list_right lab_value');
  expect(await player.find('FightStatisticsLayer list_left lab_hero')).toHaveLength(6);
  await player.tap('FightStatisticsLayer close');
  await player.seeNoMore('FightStatisticsLayer');
  await player.tap(`${result} lab_subtitle`);
  await player.seeNoMore(result);

  await askForReplay(player, battleCode);
  await player.see('ReplayLayer bgRound');
  await player.seeNoMore('ReplayLayer', LONGEST);
  await player.see('MainCityView');
  expect(player.faults).toEqual([]);
  await player.page.context().close();
});
