/*
 * Plays the consent question in a test game, from the login view through the prompt to the legal
 * text and back. The tests differ in whether the answer is stored: if so, closing a text brings
 * the question back; if not, neither happens.
 */
import { expect, test } from 'vitest';
import { testGame } from '../../../tests/testGame';
import { GameConfig } from '../../core/config/GameConfig';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { loader } from '../../engine/loading/loader';
import { storage } from '../../engine/loading/storage';

/**
 * Looked up anew at each use, since the question closes and opens again within a test.
 */
const question = () => layerIsInStage('PromptBoardLayer');
const text = () => layerIsInStage('UserAgreementLayer');

test('the question comes back until the player has agreed', async () => {
  const game = await testGame();
  const login = await game.view('LoginLayer');
  login.openUserAgreementTip(false);
  question()!.html_desc.event('link', 'agreement2');
  await game.pass(50);
  expect([question(), text()!.lab_title.text]).toEqual([undefined, '用户隐私政策']);
  await game.tap(text()!.btn_close);
  await game.tap(question()!.btn_no);
  expect(question()!.html_desc.innerHTML).toContain('是否确定拒绝用户和隐私协议？');
  // In this second question btn_no is the answer that asks the first one again; btn_ok would leave
  // the game.
  await game.tap(question()!.btn_no);
  await game.tap(question()!.btn_ok);
  expect([question(), GameData.agreeUser, storage.get('gd.agreeUser'), login.chk_user.selected]).toEqual([
    undefined,
    1,
    '1',
    true,
  ]);
  // Unticking stores the refusal at once, without a question.
  await game.tap(login.chk_user);
  expect(storage.get('gd.agreeUser')).toBe('0');
});

test('the question of the first visit stores nothing, and a text that was opened to read brings none', async () => {
  const game = await testGame();
  loader.put(Res.TXT.TXT_privacy, '隐'.repeat(2500));
  GameConfig.autoShowUser = true;
  GameData.gameBaseLayer!.switchToLogin();
  const login = await game.view('LoginLayer');
  await game.tap(question()!.btn_ok);
  // Agreed, yet still 0: this question was asked without storing.
  expect([GameData.agreeUser, question()]).toEqual([0, undefined]);
  await game.tap(login.lab_privacy);
  // A long text arrives in pieces: 1000 characters at first, all 2500 a second later.
  expect(text()!.lab_text.text).toHaveLength(1000);
  await game.pass(1000);
  expect(text()!.lab_text.text).toHaveLength(2500);
  await game.tap(text()!.btn_close);
  expect(question()).toBeUndefined();
});
