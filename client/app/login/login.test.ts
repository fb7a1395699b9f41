import { expect, test } from 'vitest';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { storage } from '../../engine/storage';
import type { AnnouncementLayer } from './AnnouncementLayer';
import type { LoginLayer } from './LoginLayer';
import { testLogin } from './testLogin';

const { server, play } = testLogin();

/** Types into the account panel and signs in. */
function signIn(login: LoginLayer, name: string, password = name): void {
  login.input_account.text = name;
  login.input_password.text = password;
  play.step(300);
  play.tap(login.btn_login);
}

test('from the account to the game', async () => {
  const login = play.root.showLogin();
  signIn(login, 'new');
  await play.until(() => login.box_server.visible);
  expect([login.lab_server.text, login.box_account.visible, login.input_password.text]).toEqual([
    '128服 灵山',
    false,
    '',
  ]);
  const notice = layerIsInStage<AnnouncementLayer>('AnnouncementLayer')!;
  expect(notice.html_notice.innerHTML).toContain('欢迎');
  play.step(300);
  play.tap(notice.btn_close);

  login.chk_user.selected = true;
  GameData.agreeUser = 1;
  play.step(300);
  play.tap(login.btn_start);
  await play.until(() => play.root.entered.length);
  expect([play.root.entered, login.destroyed, storage.get('userName')]).toEqual([['game'], true, 'new']);
  const { info } = ServiceHub.player;
  expect([info.code, info.name !== '', GameData.gameData.player === info]).toEqual([
    GameData.gameData.playerCode,
    true,
    true,
  ]);
});
