import type { CommandMessage, Draft, MessageClass } from '../../protocol/codec';
import type { ResultInfo } from '../../protocol/messages';
import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { applyFunc, type Callable } from '../core/utils/func';
import { late } from '../core/utils/late';
import { onReset } from '../engine/base/reset';
import type { CmdCallback } from './CmdListener';
import type { commandParse } from './commandParse';
import { requests } from './requests';
import type { SendMessage } from './SendMessage';

/** A message class, or the class with the fields of the request beside it. */
type RequestForm<Request> = MessageClass<Request> | ({ req: MessageClass<Request> } & Draft<Request>);

/** What happens with a reply. */
export interface ResponseOptions<Reply> {
  /** Called on success with the reply and `args`. */
  // biome-ignore lint/suspicious/noExplicitAny: runs on thisObj, with the further arguments that args gives
  func?: ((this: any, reply: Reply, ...args: any[]) => unknown) | Exclude<Callable, (...args: never[]) => unknown>;
  thisObj?: object;
  args?: readonly unknown[];
  /** Takes over failures. Without it they are shown to the player; with null they are shown and `func` runs as well. */
  onError?: ResponseOptions<Reply>['func'] | null;
  /**
   * Only asks, and whoever asks does so again after a lost line. Its refusal says nothing about what is on the screen;
   * that of a deed does.
   */
  isQuestion?: boolean;
}

/** The same for whoever listens to all replies of a kind. */
interface ListenOptions<Reply> extends ResponseOptions<Reply> {
  /** Only to the next one. */
  once?: boolean;
}

export interface NetService {
  sendMsg<Request extends CommandMessage, Reply extends CommandMessage>(
    form: RequestForm<Request>,
    response?: MessageClass<Reply> | null,
    options?: ResponseOptions<Reply> | null,
    cmdOrWait?: number | boolean,
    wait?: boolean,
  ): void;
  listenResponse<Reply extends CommandMessage>(response: MessageClass<Reply>, options: ListenOptions<Reply>): void;
  rmListener: typeof commandParse.removeListener;
}

/** Registers somebody for the replies that he hears. */
type Register = (cmd: number, target: object, callback: CmdCallback) => void;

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

  /** The callbacks hear the reply to this very request. */
  sendTvrMsg: ((form, response, options, cmdOrWait, wait) => {
    const serial = NetApi.sendMessage(messageOf(form), cmdOrWait, wait);
    if (response && options)
      hear(response, options, (...record) => requests.listen(serial, ...record, options.isQuestion));
  }) as NetService['sendMsg'],

  /** The callbacks hear all replies of the kind, whoever asked. */
  listenTvrResponse: ((response, options) =>
    hear(response, options, (...record) =>
      NetApi.addMsgListener(...record, options.once),
    )) as NetService['listenResponse'],
};
onReset(() => Object.assign(NetApi, unset()));

function hear<Reply extends CommandMessage>(
  response: MessageClass<Reply>,
  { func, thisObj, args = [], onError }: ResponseOptions<Reply>,
  register: Register,
): void {
  if (!func) return;
  const receive = (data: Uint8Array, cmd: number) => {
    const reply = response.decode(data);
    reply.cmd = cmd;
    console.trace('[通讯]解析数据为', { data: reply, cmd: cmd.toString(16).toUpperCase() });
    const { result } = reply as { result?: ResultInfo };
    const failed = Boolean(result?.number);
    // Who asked a question deals with its refusal; the others need not tell it too.
    const isForeign = requests.isQuestion() && !requests.isAsker(thisObj);
    if (failed && !requests.isQuestion()) SystemEvents.event(GameEvent.OUTDATED);
    if (failed && onError) return applyFunc(onError, thisObj, [reply, ...args]);
    if (failed && !isForeign) NetApi.errHandler(result!);
    if (!failed || onError === null) applyFunc(func, thisObj, [reply, ...args]);
  };
  register(response.proto, thisObj ?? NetApi, receive);
}

/** Takes `req` out of the caller's record; what remains are the fields. */
function messageOf<Request extends CommandMessage>(form: RequestForm<Request>): Request {
  if (!('req' in form)) return new form();
  const { req: Request } = form;
  delete (form as { req?: unknown }).req;
  return Object.assign(new Request(), form);
}
