import { beforeEach, expect, test } from 'vitest';
import { testServer } from '../../../server/testServer';
import { GameConfig } from '../../core/config/GameConfig';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { loader } from '../../engine/loading/loader';
import { storage } from '../../engine/loading/storage';
import type { Node } from '../../engine/nodes/node';
import { testLogin } from './testLogin';

const play = testLogin(testServer());

const question = () => layerIsInStage('PromptBoardLayer');
const text = () => layerIsInStage('UserAgreementLayer');

function tap(node: Node): void {
  play.step(300);
  play.tap(node);
  play.step(50);
}

beforeEach(() => {
  loader.put(Res.TXT.TXT_privacy, '隐'.repeat(2500));
});

test('the question comes back until the player has agreed', () => {
  const login = play.root.showLogin();
  login.openUserAgreementTip(false);
  question()!.html_desc.event('link', 'agreement2');
  play.step(50);
  expect([question(), text()!.lab_title.text]).toEqual([undefined, '用户隐私政策']);
  tap(text()!.btn_close);
  tap(question()!.btn_no);
  expect(question()!.html_desc.innerHTML).toContain('是否确定拒绝用户和隐私协议？');
  tap(question()!.btn_no);
  tap(question()!.btn_ok);
  expect([question(), GameData.agreeUser, storage.get('gd.agreeUser'), login.chk_user.selected]).toEqual([
    undefined,
    1,
    '1',
    true,
  ]);
  tap(login.chk_user);
  expect(storage.get('gd.agreeUser')).toBe('0');
});

test('the question of the first visit stores nothing, and a text that was opened to read brings none', () => {
  GameConfig.autoShowUser = true;
  const login = play.root.showLogin();
  tap(question()!.btn_ok);
  expect([GameData.agreeUser, question()]).toEqual([0, undefined]);
  tap(login.lab_privacy);
  expect(text()!.lab_text.text).toHaveLength(1000);
  play.step(1000);
  expect(text()!.lab_text.text).toHaveLength(2500);
  tap(text()!.btn_close);
  expect(question()).toBeUndefined();
});
