import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../protocol/enums/activity';
import * as m from '../../../protocol/messages';
import { Deed, did } from '../../../server/game/deeds';
import { DAY } from '../../../server/game/time/periods';
import { type TestGame, testGame } from '../../../tests/testGame';
import { GameData } from '../../core/state/GameData';
import { Button } from '../../engine/controls/button';

/** The server does it, and the line breaks before its reply. */
async function tapUnheard(game: TestGame, path: string): Promise<void> {
  const returns = game.received(m.RestartGameResponse).length;
  await game.see(path);
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(path);
  await game.until(() => game.received(m.RestartGameResponse).length > returns);
  await game.settle();
}

it('leaves no page blocked or spinning when a reply is lost, and shows what the server did', async () => {
  const game = await testGame('middle');
  await game.gm('addGoods_5_1033_3');
  const hunt = await game.open('ActXUNBAOLayer');
  await game.until(() => hunt.info);
  const tickets = Number(hunt.lab_itemnum.text);
  await tapUnheard(game, 'ActXUNBAOLayer btn_num1');
  await tapUnheard(game, 'ActXUNBAOLayer btn_free');
  expect([hunt.spin.beginTurn, hunt.beginFlush]).toEqual([false, false]);
  await game.tap(hunt.btn_close);
  const again = await game.open('ActXUNBAOLayer');
  await game.until(() => again.info);
  expect([Number(again.lab_itemnum.text), again.info![0]!.freerefresh]).toEqual([tickets - 1, false]);
  await game.tap(again.btn_close);

  game.onServer((player) => did(player, Deed.claimIdleRewards, 3));
  const log = await game.open('ActZZRZLayer');
  await tapUnheard(game, 'ActZZRZLayer list_ml[0] btn_get');
  await game.tap('ActZZRZLayer list_ml[0] btn_get');
  await game.until(() => game.toasts.length > 0);
  await game.tap(log.btn_close);
  const reopened = await game.open('ActZZRZLayer');
  await game.until(() => reopened.info);
  expect([reopened.lab_mlnum.text, game.text('ActZZRZLayer list_ml[0] btn_get lab_text')]).toEqual(['10', '已领取']);
});

it('shows the day that has come while the server stood still, in two rows over the city', async () => {
  const game = await testGame('middle');
  const rows = async () => {
    const { children } = await game.see('MainCityView box_top');
    return new Set(children.filter((child) => child instanceof Button && child.visible).map(({ y }) => y)).size;
  };
  const buttons = () => ['xstz', 'qrmb', 'yylb'].filter((name) => game.find(`MainCityView btn_${name}`));
  expect([await rows(), buttons()]).toEqual([2, ['xstz', 'qrmb']]);
  await game.restartServer(8 * DAY);
  expect([await rows(), buttons()]).toEqual([2, ['yylb']]);
  expect(GameData.ActStatus[ActType.TYPE_点金冲榜]).toBe(1);
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_点金冲榜]);
  await game.until(() => /^13:5\d:\d\d$/.test(game.text('ActionCBMBLayer lab_time') ?? ''));
});
