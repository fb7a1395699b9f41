import type { CommandMessage, Draft, MessageClass } from '../../../protocol/codec';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { applyFunc } from '../../core/utils/func';
import type { ResponseOptions } from '../../net/NetApi';

interface Sent {
  req: unknown;
}

/** For tests: notes what is asked of the server, and answers in its place. */
export function startTestNet() {
  const sent: Sent[] = [];
  const listeners: { of: unknown; options: ResponseOptions<never> }[] = [];
  const listenResponse = (of: unknown, options: ResponseOptions<never>) => listeners.push({ of, options });
  ServiceHub.net = {
    listenResponse,
    rmListener: (target: object) => {
      const kept = listeners.filter(({ options }) => options.thisObj !== target);
      listeners.splice(0, listeners.length, ...kept);
    },
    sendMsg: (form: Sent, of?: unknown, options?: ResponseOptions<never>) => {
      sent.push(form);
      if (of && options) listenResponse(of, options);
    },
  } as never;
  return {
    /** What was asked since the last time. */
    asked: () => sent.splice(0),
    answer<Reply extends CommandMessage>(of: MessageClass<Reply>, fields: Draft<Reply> = {} as Draft<Reply>): void {
      const reply = Object.assign(new of(), fields) as Reply & { result?: { number: number } };
      for (const { options } of [...listeners].filter((listener) => listener.of === of)) {
        const heard = reply.result?.number ? options.onError : options.func;
        applyFunc(heard, options.thisObj, [reply]);
      }
    },
  };
}
