import type {
  GameReply,
  GameRequest,
  LoginReply,
  LoginRequest,
  ServersReply,
  ServersRequest,
} from '../../../protocol/account';
import { ServiceHub } from '../../core/hub/ServiceHub';
import type { HttpRequest } from '../../engine/loading/http';
import { HttpUtil } from '../../ui/facade/HttpUtil';
import { logStep } from '../sdk/logStep';

/** What the account service is asked for, and what it answers. */
interface Calls {
  login: { body: LoginRequest; reply: LoginReply };
  servers: { body: ServersRequest; reply: ServersReply };
  game: { body: GameRequest; reply: GameReply };
}
export type CallName = keyof Calls;

/** How the log names them: the question, the answer and the failure. */
const steps: Readonly<Record<CallName, { flag: string; lines: readonly [string, string, string] }>> = {
  login: { flag: 'login', lines: ['请求登录', '登录结果', '登录失败'] },
  servers: { flag: 'login-server-getlist', lines: ['请求服务器列表', '请求服务器列表结果', '选择服务器 error '] },
  game: { flag: 'login-gamesvr-login', lines: ['请求登录游戏服务器', '登录游戏服务器结果', '游戏服务器登录失败'] },
};

/** One call to the account service. `offAll` on what it returns makes a late answer fall silent. */
export function askAccounts<C extends CallName>(
  call: C,
  body: Calls[C]['body'],
  onReply: (reply: Calls[C]['reply']) => void,
  onError: () => void,
): HttpRequest {
  const { flag, lines } = steps[call];
  const url = ServiceHub.sdk.getSvrUrl(call);
  logStep('info', lines[0], call === 'login' ? 'login-start' : flag, { url, body });
  const answered = (reply: Calls[C]['reply']) => {
    logStep('info', lines[1], `${flag}-result`, { ...reply, notice: undefined });
    onReply(reply);
  };
  const failed = (error: string) => {
    logStep('error', lines[2], `${flag}-error`, { error });
    onError();
  };
  return HttpUtil.send(url, body, { method: 'post', onComplete: { func: answered }, onError: { func: failed } });
}
