import type { CommandMessage, Draft, MessageClass } from '../../protocol/codec';
import type { ResultInfo } from '../../protocol/messages';
import { applyFunc, type Callable } from '../core/utils/func';
import { late } from '../core/utils/late';
import { onReset } from '../engine/base/reset';
import type { commandParse } from './commandParse';
import type { SendMessage } from './SendMessage';

/** A message class, or the class with the fields of the request beside it. */
type RequestForm<Request> = MessageClass<Request> | ({ req: MessageClass<Request> } & Draft<Request>);

/** What happens with a reply. */
export interface ResponseOptions<Reply> {
  /** Called on success with the reply and `args`. */
  // biome-ignore lint/suspicious/noExplicitAny: runs on thisObj, with the further arguments that args gives
  func?: ((this: any, reply: Reply, ...args: any[]) => unknown) | Exclude<Callable, (...args: never[]) => unknown>;
  thisObj?: object;
  once?: boolean;
  args?: readonly unknown[];
  /** Takes over failures. Without it they are shown to the player; with null they are shown and `func` runs as well. */
  onError?: ResponseOptions<Reply>['func'] | null;
}

export interface NetService {
  sendMsg<Request extends CommandMessage, Reply extends CommandMessage>(
    form: RequestForm<Request>,
    response?: MessageClass<Reply> | null,
    options?: ResponseOptions<Reply> | null,
    cmdOrWait?: number | boolean,
    wait?: boolean,
  ): void;
  listenResponse<Reply extends CommandMessage>(response: MessageClass<Reply>, options: ResponseOptions<Reply>): void;
  rmListener: typeof commandParse.removeListener;
}

interface Slots {
  sendMessage: typeof SendMessage;
  addMsgListener: typeof commandParse.addListener;
  rmMsgListener: typeof commandParse.removeListener;
  errHandler(result: ResultInfo): void;
}

const unset = (): Slots => ({
  sendMessage: late('NetApi.sendMessage'),
  addMsgListener: late('NetApi.addMsgListener'),
  rmMsgListener: late('NetApi.rmMsgListener'),
  errHandler: late('NetApi.errHandler'),
});

/** Requests with their replies in one call. The first service component fills the slots. */
export const NetApi = {
  ...unset(),

  sendTvrMsg: ((form, response, options, cmdOrWait, wait) => {
    NetApi.sendMessage(messageOf(form), cmdOrWait, wait);
    if (response && options) NetApi.listenTvrResponse(response, options);
  }) as NetService['sendMsg'],

  listenTvrResponse: ((response, options) => {
    const { func, thisObj, once, args = [], onError } = options;
    if (!response || !func) return;
    const receive = (data: Uint8Array, cmd: number) => {
      const reply = response.decode(data);
      reply.cmd = cmd;
      console.trace('[通讯]解析数据为', { data: reply, cmd: cmd.toString(16).toUpperCase() });
      const { result } = reply as { result?: ResultInfo };
      const failed = Boolean(result?.number);
      if (failed && onError) return applyFunc(onError, thisObj, [reply, ...args]);
      if (failed) NetApi.errHandler(result!);
      if (!failed || onError === null) applyFunc(func, thisObj, [reply, ...args]);
    };
    NetApi.addMsgListener(response.proto, thisObj ?? NetApi, receive, once);
  }) as NetService['listenResponse'],
};
onReset(() => Object.assign(NetApi, unset()));

/** Takes `req` out of the caller's record; what remains are the fields. */
function messageOf<Request extends CommandMessage>(form: RequestForm<Request>): Request {
  if (!('req' in form)) return new form();
  const { req: Request } = form;
  delete (form as { req?: unknown }).req;
  return Object.assign(new Request(), form);
}
