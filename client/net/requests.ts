import { type CommandMessage, commandClass, type MessageClass, type RequestClass } from '../../protocol/codec';
import { onReset } from '../engine/base/reset';
import { stage } from '../engine/nodes/stage';
import { type CmdCallback, CmdListener } from './CmdListener';

/** By then a reply has come, over another line if need be, or the player knows that there is none. */
export const LONGEST_WAIT = 45_000;

/** The connection's own messages have lower ids. Nobody answers them by number. */
const FIRST_OF_GAME = 2100;

/** A request, until its reply has come. */
export interface Request {
  readonly serial: number;
  readonly cmd: number;
  /** The command of its reply. */
  readonly reply: number;
  readonly bytes: Uint8Array;
  /** What the player tapped for it; nothing if it came by itself. */
  readonly tap: object | null;
  readonly click: number;
  /** He waits for the reply and can tap nothing. */
  readonly waits: boolean;
  /** When it was made, or sent again. */
  since: number;
  repeats: number;
  /** Who hears the reply, apart from those who listen for all of its kind. */
  listener: CmdListener | null;
  isQuestion: boolean;
}

const unanswered = new Map<number, Request>();
let last = 0;
/** The one whose reply is being heard: what follows from it follows from its tap. */
let heard: Request | null = null;

const isSame = (one: Uint8Array, other: Uint8Array) =>
  one.length === other.length && one.every((byte, place) => byte === other[place]);

/** The requests whose replies have not come. Each has a number, which its reply repeats. */
export const requests = {
  /** False for a server that does not repeat the numbers: nothing may be sent to it twice. */
  areNumbered: false,

  /**
   * Numbers a request. Nothing for one that an earlier tap on the same thing has sent already: until the reply comes,
   * tapping again is impatience. What else looks the same may be meant, and a question may come from a view that has
   * been opened anew.
   */
  begin(cmd: number, message: CommandMessage, waits: boolean): Request | undefined {
    const reply = (commandClass(cmd) as RequestClass | undefined)?.reply.proto ?? 0;
    const { tapped, clicks } = stage.touches;
    const [tap, click] = tapped || !heard ? [tapped, clicks] : [heard.tap, heard.click];
    // One after the other, as the server keeps the replies to the last few. A new page begins above the earlier one's.
    const serial = (last || stage.now * 1000) + 1;
    const bytes = (message.constructor as MessageClass<CommandMessage>).encode(message);
    const isUnderWay = (one: Request) =>
      !one.isQuestion && one.tap === tap && one.click !== click && one.cmd === cmd && isSame(one.bytes, bytes);
    if (tap && requests.all().some(isUnderWay)) return undefined;
    last = serial;
    const request = {
      serial,
      cmd,
      reply,
      bytes,
      tap,
      click,
      waits,
      since: stage.now,
      repeats: 0,
      listener: null,
      isQuestion: false,
    };
    unanswered.set(serial, request);
    return request;
  },

  isNumbered: (cmd: number): boolean => cmd >= FIRST_OF_GAME && 'reply' in (commandClass(cmd) ?? {}),

  /** Takes out the request that a message answers. Null for an answer that has come before. */
  end(cmd: number, serial?: number): Request | null | undefined {
    if (serial) requests.areNumbered = true;
    const request = serial ? unanswered.get(serial) : requests.all().find(({ reply }) => reply === cmd);
    if (request) unanswered.delete(request.serial);
    return request ?? (serial ? null : undefined);
  },

  /** The oldest first. */
  all: (): Request[] => [...unanswered.values()],

  /** Whether the player waits for a reply. */
  areAwaited: (): boolean => requests.all().some(({ waits }) => waits),

  /** Says who is to hear the reply to one of them. */
  listen(serial: number, cmd: number, target: object, callback: CmdCallback, isQuestion = false): void {
    const request = unanswered.get(serial);
    if (request) Object.assign(request, { listener: CmdListener.getOne(cmd, target, callback), isQuestion });
  },
  isAsker: (target?: object): boolean => heard?.listener?.getTarget() === target,
  /** Whether the reply that is being heard changes nothing, so that its refusal makes nothing on the screen untrue. */
  isQuestion: (): boolean => heard?.isQuestion ?? false,
  /** What was asked still counts, but the target no longer hears of it. */
  removeListener(target: object, cmd?: number | null): void {
    for (const request of heard ? [heard, ...unanswered.values()] : unanswered.values()) {
      const { listener } = request;
      if (listener?.getTarget() !== target || (cmd && listener.getCmd() !== cmd)) continue;
      listener.recover();
      request.listener = null;
    }
  },

  /** Without a list, all. */
  forget(gone: readonly Request[] = requests.all()): void {
    for (const { serial, listener } of gone) {
      unanswered.delete(serial);
      listener?.recover();
    }
  },

  /** Hands a reply to all, and then to who asked. */
  hear(request: Request | undefined, cmd: number, data: Uint8Array, tellAll: () => void): void {
    heard = request ?? null;
    tellAll();
    const { listener } = request ?? {};
    if (listener?.getCmd() === cmd) listener.excute(data, cmd);
    listener?.recover();
    heard = null;
  },
};
onReset(() => {
  unanswered.clear();
  requests.areNumbered = false;
  heard = null;
});
