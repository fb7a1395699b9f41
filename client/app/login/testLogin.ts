/*
 * Runs the login against a server over a real socket, without the rest of the game. `testLogin`
 * registers a setup and a cleanup for each test and returns one object that the setup refills, so
 * its fields can be read only once a test has begun. Time moves on through `until`, which steps
 * the stage and sends messages while it waits. `TestRoot` takes the place of the root layer and
 * notes where the login led.
 */
import { afterEach, beforeEach, expect, vi } from 'vitest';
import { WebSocket } from 'ws';
import { openTables } from '../../core/cfg/testTables';
import { GameConfig } from '../../core/config/GameConfig';
import { getErrorMsg } from '../../core/general/lookUps';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { AppShell } from '../../core/native/NativeBridge';
import { GameData } from '../../core/state/GameData';
import type { Node } from '../../engine/nodes/node';
import { View } from '../../engine/nodes/view';
import { STATE_NONE } from '../../net/WebManager';
import { UIMgr } from '../../ui/facade/UIMgr';
import type { TipLayer } from '../../ui/toast/TipLayer';
import { startTestViews, type TestViews } from '../../ui/view/testView';
import { PayOrderMgr } from '../pay/PayOrderMgr';
import type { GameBaseLayer } from '../root/GameBaseLayer';
import { SdkModule } from '../sdk/SdkModule';
import { setupFuncMap } from '../start/setupFuncMap';
import './AnnouncementLayer';
import { LoginLayer } from './LoginLayer';
import './SelectServerLayer';
import './UserAgreementLayer';

/** The root layer as far as the login knows it. */
class TestRoot extends View {
  entered: string[] = [];
  login!: LoginLayer;

  showLogin(): LoginLayer {
    this.login = this.addChild(new LoginLayer());
    this.login.initView();
    return this.login;
  }
  /**
   * Needs `showLogin` first. The login is closed before the place is noted, so an entry in
   * `entered` means that the call to close it has returned.
   */
  private enter(where: string): void {
    this.login.close();
    this.entered.push(where);
  }
  switchToGame(): void {
    this.enter('game');
  }
  switchToGameStart(): void {
    this.enter('story');
  }
}

export interface TestLogin extends TestViews {
  root: TestRoot;
  /** Goes on until it holds: answers of the server come in their own time. */
  until(holds: () => unknown): Promise<void>;
  /** The texts of the toasts that can be seen, the oldest first. */
  tips(): string[];
  /** The text of the board that leads back to the login. */
  board(): string | undefined;
}

/** For each test of a file: the root layer before a login at this server. */
export function testLogin(server: { url: string }): TestLogin {
  const play = {} as TestLogin;

  beforeEach(() => {
    for (const level of ['log', 'trace', 'info', 'warn', 'error'] as const) vi.spyOn(console, level).mockReturnValue();
    vi.stubGlobal('WebSocket', WebSocket);
    Object.assign(play, startTestViews());
    const { stage, step } = play;
    openTables({});
    setupFuncMap();
    // An address that ends in a slash would otherwise give "//pay" in the next line.
    const url = server.url.replace(/\/$/, '');
    GameConfig.host = { target: 'prod', prod: { url }, pay: { url: `${url}/pay` } };
    Object.assign(GameConfig, { isUseAccount: true, isShowUser: true });
    const native = new AppShell();
    native.init('', {}, { call: '', callWithBack: '' }, () => {});
    Object.assign(ServiceHub, { native, common: { getCmdResultMsg: getErrorMsg } });
    ServiceHub.sdk = SdkModule.genSDK({ name: 'kroqa' });

    const root = new TestRoot();
    root.addScript(UIMgr);
    root.addScript(PayOrderMgr);
    stage.addChild(root);
    // The cast hides that `TestRoot` has no `switchToLogin`: `GameMgr.toLogin` would throw here
    // once the login has left the stage.
    GameData.gameBaseLayer = root as unknown as GameBaseLayer;
    const tick = () => {
      step(17);
      // Does the work of the `sendCmd` timer in `GameBaseLayer`, which this root lacks.
      if (GameData.webManager?.getState() === WebSocket.OPEN) GameData.webManager.sendRun();
    };
    Object.assign(play, {
      root,
      until: (holds: () => unknown) =>
        vi.waitFor(
          () => {
            // Each attempt, 5 ms after the last, moves the stage on by 17. The condition must
            // answer synchronously, since a promise would count as true at once.
            tick();
            expect(holds()).toBeTruthy();
          },
          { timeout: 5000, interval: 5 },
        ),
      tips: () => stage.children.filter(({ name }) => name === 'TipLayer').map((tip) => (tip as TipLayer).lab_tip.text),
      board: () => stage.find<Node & { html_desc: { innerHTML: string } }>('closeWeb')?.html_desc.innerHTML,
    });
  });
  afterEach(async () => {
    play.stage.destroyChildren();
    const manager = GameData.webManager;
    manager?.closeConnect();
    // The globals and the muted console come back only after the connection has ended. A test that
    // never connected has no manager and passes at once.
    await vi.waitFor(() => expect(manager?.getState() ?? STATE_NONE).toBe(STATE_NONE));
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });
  return play;
}
