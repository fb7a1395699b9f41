import type { ItemValue } from '../../content/tables/values';
import type { Draft, MessageClass, RequestClass } from '../../protocol/codec';
import type { RewardRecord } from '../../protocol/messages';
import { grant, pay } from '../rules/goods/goods';
import type { Player } from './player';
import { refuse, refuseWith } from './refusal';
import type { Turn } from './turn';

/** What a rule gets: the request, who sent it, and the usual things to do. */
export interface Call<Request, Reply = object> {
  req: Request;
  player: Player;
  turn: Turn;
  now: number;
  /** Takes the cost, or ends the request with what is missing. */
  pay(cost: readonly ItemValue[]): void;
  /** Gives the goods and returns them for the reply. */
  grant(goods: readonly ItemValue[]): Draft<RewardRecord>[];
  /** Ends the request with a code of the result table and changes nothing. */
  refuse(code: number, ...params: number[]): never;
  /** The same, with fields of the reply: how long to wait, when it opens. */
  refuseWith(code: number, fields: Draft<Reply>): never;
}

/** A reply of another kind than the request's own. */
export class Instead {
  readonly type: MessageClass;
  readonly message: object;
  private bytes: Uint8Array | undefined;

  constructor(type: MessageClass, message: object) {
    this.type = type;
    this.message = message;
  }

  /** As it travels. */
  get data(): Uint8Array {
    return (this.bytes ??= this.type.encode(this.message));
  }
}

export const instead = <T>(type: MessageClass<T>, message: Draft<T>): Instead =>
  new Instead(type as MessageClass, message as object);

type Rule = (call: Call<unknown>) => object | undefined;

const rules = new Map<RequestClass, Rule>();

/** Says how a request is answered. The reply's `result` is success unless the rule gives one. */
export function answer<Request, Reply>(
  request: RequestClass<Request, Reply>,
  rule: (call: Call<Request, Reply>) => Draft<Reply> | Instead | undefined,
): void {
  if (rules.has(request as RequestClass)) throw new Error(`${request.name} is answered twice`);
  rules.set(request as RequestClass, rule as Rule);
}

export const ruleFor = (request: RequestClass): Rule | undefined => rules.get(request);

export const callOf = <Request>(req: Request, player: Player, turn: Turn): Call<Request> => ({
  req,
  player,
  turn,
  now: turn.now,
  pay: (cost) => pay(player, cost),
  grant: (goods) => grant(player, goods),
  refuse,
  refuseWith,
});
