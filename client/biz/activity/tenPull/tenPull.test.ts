/*
 * Plays the card event from both sides: through its window, as a player taps it, and by bare
 * requests to the server. A round goes by reveal first, then keep, and the tests check that order,
 * the end after the third round, and what the guide hears when a reveal is refused. `GameData` is
 * shared state, so a test that swaps a part of it must put that part back.
 */
import { expect, test, vi } from 'vitest';
import { Result } from '../../../../protocol/enums/result';
import {
  ActTenGachaDisplayRequest,
  ActTenGachaDrawRewardRequest,
  ActTenGachaDrawRewardResponse,
  ActTenGachaInfoRequest,
} from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { GameData } from '../../../core/state/GameData';
import { perform } from '../../module/city/shell/guide/actions/GuideActionTable';

const VIEW = 'Act10LIANLayer';

test('a player reveals a card, keeps the very heroes that were behind it, and waits for the next task', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_6');
  const { tgs } = await game.ask(ActTenGachaInfoRequest);
  // Keeping comes after revealing: type 2 has not been revealed yet, so the server refuses.
  await expect(game.ask(ActTenGachaDrawRewardRequest, { type: 2 })).rejects.toThrow(`${Result.ActCannotGet}`);
  await game.reload();
  await game.open(VIEW);
  await game.tap(`${VIEW} img_show2 btn_summon`);
  const show = await game.view('SummonShowLayer');
  // The button stays disabled while the cards come up. A tap on the effect layer, whenever there
  // is one, moves the show on.
  while (show.btn_ok.disabled) {
    if (game.find('SummonEffectLayer img_click')) await game.tap('SummonEffectLayer img_click');
    await game.pass(1000);
  }
  await game.tap('SummonShowLayer btn_ok');
  await game.tap(`${VIEW} img_show2 img_preview`);
  await game.tap('SummonShowLayer btn_ok');

  await game.tap(`${VIEW} img_show2 btn_get`);
  await game.tap('PromptBoardLayer btn_no');
  // The one request is the refused one from the start of the test, so answering no has sent
  // nothing.
  expect(game.sent(ActTenGachaDrawRewardRequest)).toHaveLength(1);
  await game.tap(`${VIEW} img_show2 btn_get`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.closeRewards();
  const { display } = game.received(ActTenGachaDrawRewardResponse).at(-1)!;
  // `tgs` was read before the reveal, so equal ids prove that the heroes were fixed by then. Type
  // 2 sits at index 1.
  expect(display.map(({ dataId }) => dataId)).toEqual(tgs[1]!.heroids);
  expect(game.text(`${VIEW} lab_turn`)).toContain('第2轮');
  expect([game.findAll(`${VIEW} img_random`).length, game.find(`${VIEW} btn_summon`)]).toEqual([3, undefined]);
  await expect(game.ask(ActTenGachaDisplayRequest, { type: 1 })).rejects.toThrow(`${Result.ActNOFinish}`);
});

test('it stays until the third round is kept', async () => {
  const game = await testGame('all');
  for (const type of [1, 2, 3]) {
    await game.see('MainCityView btn_10lian');
    await game.ask(ActTenGachaDisplayRequest, { type });
    await game.ask(ActTenGachaDrawRewardRequest, { type });
  }
  await game.seeNoMore('MainCityView btn_10lian');
  await expect(game.ask(ActTenGachaDisplayRequest, { type: 1 })).rejects.toThrow(`${Result.ActNoOpen}`);
});

test('a refused reveal releases the guide, and only the guide', async () => {
  const game = await testGame('middle');
  // The first card is revealed here already, so the guide's own reveal below is refused.
  await game.ask(ActTenGachaDisplayRequest, { type: 1 });
  await game.open(VIEW);
  const released = vi.fn();
  DataEvents.on(GameEvent.Event_SUMMONEND, game, released);
  const overlay = GameData.newTaskLay;
  for (const visible of [false, true]) {
    Object.assign(GameData, { newTaskLay: { visible, HideDrawEx() {} } });
    perform('tenlian|summon@0');
    await game.settle();
    // The count runs on through both rounds: 0 calls while the guide is hidden, 1 once it is
    // visible.
    expect(released).toHaveBeenCalledTimes(Number(visible));
  }
  Object.assign(GameData, { newTaskLay: overlay });
});
