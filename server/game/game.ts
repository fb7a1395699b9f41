import { commandClass, type MessageClass, type RequestClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import {
  AuthenticationRequest,
  AuthenticationResponse,
  HeartbeatRequest,
  HeartbeatResponse,
  KickoutNotification,
  Parcal,
  ReplacedNotification,
  TipNotification,
} from '../../protocol/messages';
import type { Store } from '../state/store';
import { callOf, Instead, ruleFor } from './answer';
import { tellChanges } from './changes';
import { Misbehaviour } from './misbehaviour';
import { Refusal } from './refusal';
import type { Session } from './session';
import { Turn } from './turn';

/** Tells the code of the player who signs in with a token, or nothing. */
export type SignIn = (turn: Turn, accountId: number, token: string, serverId: number) => string | undefined;

/** Not in the result table: the client must cope with codes that it does not know. */
const UNKNOWN_RESULT = 987654;

function successOf(type: MessageClass, fields: object = {}): Instead {
  const known = new type();
  for (const name of Object.keys(fields)) if (!(name in known)) throw new Error(`${type.name} has no field ${name}`);
  return new Instead(type, { result: { number: Result.Success }, ...fields });
}

/** The game itself: who is in it, and the steps that it takes. */
export class Game {
  readonly now: () => number;
  readonly mischief = new Misbehaviour();
  private readonly store: Store;
  private readonly signIn: SignIn;
  private readonly players = new Map<string, Session>();
  private readonly missed = new Set<RequestClass>();

  constructor(store: Store, now: () => number, signIn: SignIn) {
    this.store = store;
    this.now = now;
    this.signIn = signIn;
  }

  /** Does one step, saves what it changed and tells everybody concerned. */
  turn<T>(act: (turn: Turn) => T): T {
    const turn = new Turn(this.store, this.now(), [...this.players.keys()]);
    const result = act(turn);
    tellChanges(turn, turn.save());
    for (const { to, proto, data } of turn.pushes)
      for (const code of to ?? this.players.keys()) this.players.get(code)?.forward(proto, data);
    return result;
  }

  receive(session: Session, serverId: number, frame: Uint8Array): void {
    const { proto, data } = Parcal.decode(frame);
    if (proto === HeartbeatRequest.proto) session.send(HeartbeatResponse, { timestamp: this.now() });
    else if (proto === AuthenticationRequest.proto)
      this.authenticate(session, serverId, AuthenticationRequest.decode(data));
    else if (session.player) this.answer(session, proto, data);
  }

  private authenticate(session: Session, serverId: number, { uid, token }: AuthenticationRequest): void {
    if (this.mischief.strikes('pushBeforeLogin')) session.send(TipNotification, { tip: { id: 1, open: true } });
    const player = this.turn((turn) => this.signIn(turn, uid, token, serverId));
    const result = player !== undefined && !this.mischief.strikes('refuseToken');
    if (result) {
      const former = this.players.get(player);
      if (former && former !== session) {
        former.send(ReplacedNotification, {});
        former.close();
      }
      // On the same connection somebody else may have played before.
      this.leave(session);
      session.player = player;
      this.players.set(player, session);
    }
    session.send(AuthenticationResponse, { result });
  }

  private answer(session: Session, proto: number, data: Uint8Array): void {
    const request = commandClass(proto) as RequestClass | undefined;
    if (!request?.reply) return;
    const { type, message } = this.replyTo(request, session.player, data);
    if (this.mischief.strikes('closeBeforeReply')) session.cut();
    else if (this.mischief.strikes('unknownResult'))
      session.send(type, { ...message, result: { number: UNKNOWN_RESULT } });
    else session.send(type, message);
    if (this.mischief.strikes('kickOut')) this.kickOut(session.player);
  }

  private replyTo(type: RequestClass, player: string, data: Uint8Array): Instead {
    const refusal = (number: number, params: readonly number[] = []) =>
      new Instead(type.reply, { result: { number, params } });
    const rule = ruleFor(type);
    if (!rule) {
      if (!this.missed.has(type)) console.warn(`Nothing answers ${type.name} yet`);
      this.missed.add(type);
      return refusal(Result.ModuleNotOpen);
    }
    const request = type.decode(data);
    try {
      return this.turn((turn) => {
        const reply = rule(callOf(request, turn.player(player), turn));
        return reply instanceof Instead ? reply : successOf(type.reply, reply);
      });
    } catch (error) {
      if (error instanceof Refusal) return refusal(error.code, error.params);
      console.error(error);
      return refusal(Result.DataError);
    }
  }

  leave(session: Session): void {
    if (this.players.get(session.player) === session) this.players.delete(session.player);
  }

  /** Ends a player's stay, as an operator does. */
  kickOut(player: string): void {
    this.players.get(player)?.send(KickoutNotification, {});
    this.players.get(player)?.close();
  }
}
