/*
 * Sends the login body and arms a timer beside it, so that an error and plain silence both lead to
 * the same retry. Whichever of reply, error or timeout comes first calls `end`, which drops the
 * other two. A retry pauses and then goes through `send` again with the same body, while a reply
 * closes the wait layer and goes to the callback or to the refusal text.
 */
import { type LoginReply, type LoginRequest, LoginResultCode } from '../../../protocol/account';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { UIText } from '../../core/text/UIText';
import { format } from '../../core/utils/string';
import type { HttpRequest } from '../../engine/loading/http';
import { timers } from '../../engine/time/timers';
import { reloadGame } from '../../ui/helper/reloadGame';
import { showTipLayer } from '../../ui/toast/TipLayer';
import { logStep } from '../sdk/logStep';
import { askAccounts } from './accountCalls';
import { showRefusal } from './showRefusal';

const PATIENCE = 5000;
const MAX_RETRIES = 3;
/** Before each, since a service that just went away needs a moment. */
const PAUSE = 1000;

/** Signs in at the account service, and tries again by itself when no answer comes. */
export class SignIn {
  private readonly onSuccess: (reply: LoginReply) => void;
  private request: HttpRequest | null = null;
  private retries = 0;

  constructor(onSuccess: (reply: LoginReply) => void) {
    this.onSuccess = onSuccess;
  }

  send(body: LoginRequest): void {
    this.end();
    ServiceHub.ui.showWaitLayer();
    const again = () => this.retry(body);
    this.request = askAccounts('login', body, (reply) => this.answered(reply), again);
    timers.once(PATIENCE, this, again);
  }
  /** A late answer is heard no more. */
  end(): void {
    // Both the patience timer and the pause before a retry are registered under `this`, so ending
    // also cancels a retry that is still waiting.
    timers.clearAll(this);
    this.request?.offAll();
    this.request = null;
  }

  private retry(body: LoginRequest): void {
    this.end();
    this.retries++;
    logStep('info', '登录失败', 'login-relogin', { reconnTimes: this.retries });
    // The count is raised first, so failures 1 to 3 each lead to another attempt and the fourth
    // reloads the game.
    if (this.retries > MAX_RETRIES) {
      reloadGame(UIText.TEXT_LOGIN_ERROR_TIP);
      return;
    }
    showTipLayer(format(UIText.TEXT_RELOGIN, this.retries));
    timers.once(PAUSE, this, this.send, [body]);
  }
  private answered(reply: LoginReply): void {
    this.end();
    ServiceHub.ui.closeWaitLayer();
    if (reply.result === LoginResultCode.OK) this.onSuccess(reply);
    else showRefusal('login', reply);
  }
}
