/*
 * Turns a refused reply into what the player sees. The call picks a table, the result code picks a
 * reaction in it, and a code without an entry falls to the default of that call. A reaction is
 * handed the whole reply but reads only the fields it needs.
 */
import { LoginResultCode as Code, type GameReply, type LoginReply } from '../../../protocol/account';
import { UIText } from '../../core/text/UIText';
import { formatUnixtimestamp } from '../../core/utils/time';
import { reloadGame } from '../../ui/helper/reloadGame';
import { showTipLayer } from '../../ui/toast/TipLayer';
import type { CallName } from './accountCalls';

type Refusal = Pick<LoginReply, 'result' | 'reason' | 'endtime'> & Pick<GameReply, 'info'>;
type Reaction = (reply: Refusal) => void;

/** The player may try again at once, or has to sign in anew. */
const toast = (text: string) => () => showTipLayer(text);
const board = (text: string) => () => reloadGame(text);

/**
 * The login and game tables spread these first, so an entry of their own for the same code would
 * win.
 */
const common: Readonly<Record<number, Reaction>> = {
  [Code.Err_密码错误]: toast(UIText.TEXT_LOGIN_ERROR_1),
  [Code.Err_渠道代码错误]: board(UIText.TEXT_LOGIN_ERROR_2),
  [Code.Err_令牌失效]: board(UIText.TEXT_LOGIN_ERROR_3),
  [Code.Err_服务器不存在]: board(UIText.TEXT_LOGIN_ERROR_4),
  [Code.Err_角色不存在]: board(UIText.TEXT_LOGIN_ERROR_5),
};

/**
 * The reason goes to the console only; the player reads the text with `%d` replaced by the
 * formatted end time.
 */
function showBan({ reason = '', endtime = 0 }: Refusal): void {
  console.warn('[login]', `禁止登陆原因：${reason}`);
  showTipLayer(UIText.TEXT_LOGIN_ERROR_8.replace('%d', formatUnixtimestamp(endtime)));
}

const reactions: Readonly<Record<CallName, Readonly<Record<number, Reaction>>>> = {
  login: {
    ...common,
    [Code.Err_用户名错误]: toast(UIText.TEXT_LOGIN_BTN_PROMPT_1),
    [Code.Err_服务器禁止登陆]: showBan,
  },
  servers: common,
  game: {
    ...common,
    [Code.Err_服务器尚未开启]: ({ info = '' }) => showTipLayer(info),
    // Unlike a default value, `||` also replaces an empty `info` with the fixed text.
    [Code.Err_服务器维护中]: ({ info }) => showTipLayer(info || UIText.TEXT_LOGIN_ERROR_6),
    [Code.Err_服务器不能创建新角色]: toast(UIText.TEXT_LOGIN_ERROR_7),
  },
};

/** For codes that a call does not know. The server list can simply be asked for again. */
const others: Readonly<Record<CallName, Reaction>> = {
  // A result of 42 would end the text with `[42]`.
  login: ({ result }) => reloadGame(`${UIText.TEXT_LOGIN_ERROR_TIP}[${result}]`),
  servers: () => {},
  game: ({ result }) => reloadGame(UIText.TEXT_DATA_ERROR + result),
};

/** Tells the player why the account service refused. */
export function showRefusal(call: CallName, reply: Refusal): void {
  (reactions[call][reply.result] ?? others[call])(reply);
}
