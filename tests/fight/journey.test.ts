/** A battle of the tower in a real browser, from its floor to the replay of its record. */
import { expect, test } from 'vitest';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { TOP_FLOOR } from '../../content/tables/trial/tower';
import { towerOf } from '../../server/rules/trial/towerFloor';
import { testServer } from '../../server/testServer';
import { SMALL, testBrowser } from '../browser/testBrowser';

// What the page offers to its console.
declare const qv: typeof ServiceHub;

const FIGHT = 'XiuLianTaFightLayer';
/**
 * The limit for a single wait on a battle in real time, not for the whole test.
 */
const LONGEST = 120_000;

const server = testServer();
const browser = testBrowser();

// The floor decides the outcome: the same sort of player wins on floor 1 and loses on floor 250.
test.for([
  { outcome: 'victory', floor: 1, result: 'XiuLianTaWinLayer' },
  { outcome: 'defeat', floor: 250, result: 'FailLayer' },
])(
  'formation, fight, $outcome, statistics, the record',
  { timeout: 2 * LONGEST },
  async ({ outcome, floor, result }) => {
    const player = await browser.open(server.url, SMALL);
    // Each outcome plays under a name of its own, so the floor that is set for one does not reach
    // the other.
    await player.enterGame(`middle.${outcome}`);
    await player.seeNoMore('WaitingLayer');
    const code = await player.page.evaluate(() => qv.player.info.code);
    // The floors below are marked as done on the server, 249 of them for floor 250, which makes
    // the wanted floor the next to fight. This happens before the tower's view is opened, so the
    // view starts from it.
    server.game.turn((turn) => Object.assign(towerOf(turn.player(code)), { floor: floor - 1 }));
    await player.page.evaluate(() => qv.ui.linkGo('XiuLianTaLayer'));
    await player.see('XiuLianTaLayer list_top lab_leader');
    await player.tap('XiuLianTaLayer btn_fight');
    await player.see('BuZhenLayer list_array img_icon');
    await player.tap('BuZhenLayer btn_save');

    await player.see(`${FIGHT} boxTotalDamage`, LONGEST);
    await player.tap(`${FIGHT} btnSpeedup`);
    await player.see(result, LONGEST);
    await player.seeNoMore(FIGHT);

    await player.tap(`${result} btn_statistics`);
    await player.see('FightStatisticsLayer list_right lab_value');
    // The whole formation of six is listed, including anyone who fell.
    expect(await player.find('FightStatisticsLayer list_left lab_hero')).toHaveLength(6);
    await player.tap('FightStatisticsLayer close');
    await player.seeNoMore('FightStatisticsLayer');
    await player.tap(`${result} lab_subtitle`);
    await player.seeNoMore(result);

    // Only victories are recorded.
    if (outcome === 'victory') {
      await player.see('XiuLianTaLayer btn_sweep');
      // The list runs from the top down. The top floor has index 1 and floor 1 has index
      // TOP_FLOOR, so index 0 does not belong to a floor.
      await player.tap(`XiuLianTaLayer list_floor[${TOP_FLOOR + 1 - floor}] img_plate`);
      await player.tap('XiuLianTaDetailLayer btn_log');
      await player.tap('XiuLianTaLogLayer btn_look');
      await player.see('ReplayLayer bgRound');
      // Nobody closes the replay: it has to play to its end and go away by itself.
      await player.seeNoMore('ReplayLayer', LONGEST);
    }
    await player.see('XiuLianTaLayer btn_fight');
    expect(player.faults).toEqual([]);
    // Closes the whole browser context, so the page does not go on running beside the next
    // outcome.
    await player.page.context().close();
  },
);
