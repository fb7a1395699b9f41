import type { CommandMessage, Draft, RequestClass } from '../../protocol/codec';
import { ServiceHub } from '../core/hub/ServiceHub';
import type { ResponseOptions } from './NetApi';

export type Replied<Caller, Reply> = ((this: Caller, reply: Reply) => unknown) | null;

interface OperationOptions<Reply> extends Pick<ResponseOptions<Reply>, 'onError'> {
  /** False for what only refreshes a screen: no waiting layer takes the player's taps. */
  wait?: boolean;
}

/**
 * A request as a data service offers it: `static getHeroLock = operation(HeroLockRequest)` is called with the fields,
 * the caller and its method for the reply. A refusal is shown to the player; `onError` can say otherwise.
 */
export const operation =
  <Request extends CommandMessage, Reply extends CommandMessage>(
    req: RequestClass<Request, Reply>,
    { wait, ...options }: OperationOptions<Reply> = {},
  ) =>
  <Caller extends object>(fields: Draft<Request>, caller: Caller, func?: Replied<Caller, Reply>): void =>
    ServiceHub.net.sendMsg<Request, Reply>(
      { req, ...fields },
      req.reply,
      {
        ...options,
        thisObj: caller,
        func: func ?? undefined,
      },
      wait,
    );

/** The same for a request without fields. */
export const bareOperation =
  <Request extends CommandMessage, Reply extends CommandMessage>(
    req: RequestClass<Request, Reply>,
    options?: OperationOptions<Reply>,
  ) =>
  <Caller extends object>(caller: Caller, func?: Replied<Caller, Reply>): void =>
    operation(req, options)({} as Draft<Request>, caller, func);

/** The start of a battle. A refusal is shown and reaches the callback too, or the scene would wait on for its report. */
export const executeOperation =
  <Request extends CommandMessage, Reply extends CommandMessage>(req: RequestClass<Request, Reply>) =>
  <Caller extends object>(fields: Draft<Request>, caller: Caller, func?: Replied<Caller, Reply>): void =>
    operation(req, { onError: null })(fields, caller, func);

export interface ClearOptions {
  /** A refusal is shown, and the callback runs all the same. */
  errorBack?: boolean;
}

/** The settlement of a battle, whose caller must go on whatever the answer is. */
export const clearOperation =
  <Request extends CommandMessage, Reply extends CommandMessage>(req: RequestClass<Request, Reply>) =>
  <Caller extends object>(
    fields: Draft<Request>,
    caller: Caller,
    func?: Replied<Caller, Reply>,
    { errorBack }: ClearOptions = {},
  ): void =>
    operation(req, { onError: errorBack ? null : undefined })(fields, caller, func);
