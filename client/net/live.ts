import type { CommandMessage, Draft, RequestClass } from '../../protocol/codec';
import type { ResultInfo } from '../../protocol/messages';
import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { ServiceHub } from '../core/hub/ServiceHub';
import { timers } from '../engine/time/timers';
import { NetApi } from './NetApi';

/** A request with its fields. */
type Question<Request, Reply> = { req: RequestClass<Request, Reply> } & Draft<Request>;

interface LiveOptions<Owner, Reply> {
  /** Takes over refusals. Without it the player reads those of what he asked for himself. */
  onError?: (this: Owner, reply: Reply) => unknown;
  /** False for what the player need not wait for. */
  wait?: boolean;
}

/**
 * Asks the server for what a view shows: at once, and again whenever the answer may no longer hold, until the view
 * closes. `show` gets each answer and keeps what the player has chosen. `fields` are read anew each time; null asks
 * nothing, for a tab that shows no answer. Returns "ask now", for a new tab or a countdown that has ended; of several
 * questions only the last one's answer is shown.
 */
export function live<Owner extends object, Request extends CommandMessage, Reply extends CommandMessage>(
  owner: Owner,
  request: RequestClass<Request, Reply>,
  show: (this: Owner, reply: Reply) => unknown,
  fields: () => NoInfer<Draft<Request>> | null = () => ({}) as Draft<Request>,
  options?: LiveOptions<Owner, Reply>,
): () => void {
  return liveAny(owner, () => withClass(request, fields()), show, options);
}

const withClass = <Request, Reply>(req: RequestClass<Request, Reply>, fields: Draft<Request> | null) =>
  fields && ({ req, ...fields } as Question<Request, Reply>);

/** As `live`, for a view whose tabs ask with different requests that are answered alike. */
export function liveAny<Owner extends object, Request extends CommandMessage, Reply extends CommandMessage>(
  owner: Owner,
  question: () => Question<Request, Reply> | null,
  show: (this: Owner, reply: Reply) => unknown,
  { onError, wait = true }: LiveOptions<Owner, Reply> = {},
): () => void {
  let asked = 0;
  let isAwaited = wait;
  // Until the player has got an answer, also if it is the one to a later question.
  let isWanted = true;
  const refuse = onError ?? ((reply: Reply & { result?: ResultInfo }) => isWanted && NetApi.errHandler(reply.result!));
  const ask = () => {
    const turn = ++asked;
    const ifLast = (hear: typeof show) => (reply: Reply) => {
      if (turn !== asked) return;
      hear.call(owner, reply);
      isWanted = false;
    };
    const form = question();
    const options = { thisObj: owner, func: ifLast(show), onError: ifLast(refuse), isQuestion: true };
    if (form) ServiceHub.net.sendMsg<Request, Reply>(form, form.req.reply, options, isAwaited);
    isAwaited = false;
  };
  // Once a frame at most, whatever has happened in it.
  const askSoon = () => timers.callLater(owner, ask);
  SystemEvents.on(GameEvent.OUTDATED, owner, (isBack = false) => {
    if (!isBack) return askSoon();
    // After a lost line nothing can be tapped that has changed meanwhile, not even within this frame.
    isAwaited = true;
    ask();
  });
  ask();
  return () => {
    isAwaited ||= wait;
    isWanted = true;
    askSoon();
  };
}

/** Says that a deed has changed what the views below show, as when a dialog closes with a choice. */
export function outdate(): void {
  SystemEvents.event(GameEvent.OUTDATED);
}
