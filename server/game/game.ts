import { commandClass, type MessageClass, type RequestClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import { marksOf } from '../../protocol/label';
import {
  AuthenticationRequest,
  AuthenticationResponse,
  HeartbeatRequest,
  HeartbeatResponse,
  KickoutNotification,
  Parcal,
  ReplacedNotification,
  RestartGameRequest,
  TipNotification,
} from '../../protocol/messages';
import { DiskFull, type Store } from '../state/store';
import { Ahead } from './ahead';
import { callOf, Instead, ruleFor } from './answer';
import { formerReply, keepReply } from './answered';
import { Deed, did } from './deeds';
import { Misbehaviour } from './misbehaviour';
import { Random, SystemRandom } from './random';
import { Refusal } from './refusal';
import type { Session } from './session';
import { Clock, type ClockOptions } from './time/clock';
import type { Cycle } from './time/periods';
import type { Push, Turn } from './turn';
import { Turns } from './turns';

/** Tells the code of the player who signs in with a token, or nothing. */
export type SignIn = (turn: Turn, accountId: number, token: string, serverId: number) => string | undefined;

export interface GameOptions extends ClockOptions {
  /** The same seed gives the same luck, for tests. Without one nobody can foretell it. */
  seed?: number;
  /** Opens the prepared accounts and the operator's orders. */
  development?: boolean;
  /** Worth its time for a server that stays, not for the many of the tests. */
  readsAhead?: boolean;
}

/** How often the game looks for what the time has made due. */
export const TICK = 250;

/** Not in the result table: the client must cope with codes that it does not know. */
const UNKNOWN_RESULT = 987654;

const strange = ({ type, message }: Instead) => new Instead(type, { ...message, result: { number: UNKNOWN_RESULT } });

function successOf(type: MessageClass, fields: object = {}): Instead {
  const known = new type();
  for (const name of Object.keys(fields)) if (!(name in known)) throw new Error(`${type.name} has no field ${name}`);
  return new Instead(type, { result: { number: Result.Success }, ...fields });
}

/** The game itself: who is in it, and the steps that it takes. */
export class Game {
  readonly mischief = new Misbehaviour(() => this.now());
  private readonly clock: Clock;
  private readonly turns: Turns;
  private readonly ahead: Ahead | undefined;
  private readonly signIn: SignIn;
  private readonly players = new Map<string, Session>();
  /** What changed for a player who was away. A new start brings it along; a client that goes on has to be told. */
  private readonly missed = new WeakMap<Session, Push[]>();
  private entering: Session | undefined;
  private readonly ticker: NodeJS.Timeout;

  constructor(store: Store, signIn: SignIn, options: GameOptions) {
    this.clock = new Clock(store, options);
    this.signIn = signIn;
    this.ahead = options.readsAhead ? new Ahead() : undefined;
    const random = options.seed === undefined ? new SystemRandom() : new Random(options.seed);
    this.turns = new Turns(store, this.clock, random, {
      development: options.development ?? false,
      online: () => [...this.players.keys()],
      deliver: (pushes) => this.deliver(pushes),
    });
    this.ticker = setInterval(() => this.tick(), TICK).unref();
  }

  now(): number {
    return this.clock.now;
  }

  /** Moves the clock on, by milliseconds or to the next period of a cycle, and does what falls due. */
  pass(span: number | Cycle): void {
    const { now } = this.clock;
    this.clock.pass(typeof span === 'number' ? span : span(now, this.clock).end - now);
    for (const session of this.players.values()) session.send(HeartbeatResponse, { timestamp: this.now() });
    this.tick();
  }

  /** Does what has fallen due. */
  tick(): void {
    this.turns.tick(this.ahead);
    this.mischief.tick();
  }

  /** Does one step, saves what it changed and tells everybody concerned. */
  turn<T>(act: (turn: Turn) => T): T {
    return this.turns.take(act);
  }

  private deliver(pushes: readonly Push[]): void {
    for (const push of pushes)
      for (const code of push.to ?? this.players.keys()) {
        const session = this.players.get(code);
        if (session && session === this.entering) this.missed.get(session)?.push({ ...push, to: [code] });
        else session?.forward(push.proto, push.data);
      }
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
    // Who signs in again on the same connection is in the game already.
    if (result && this.players.get(player) !== session) {
      const former = this.players.get(player);
      if (former) {
        former.send(ReplacedNotification, {});
        former.close();
        this.leave(former);
      }
      // On the same connection somebody else may have played before.
      this.leave(session);
      this.enter(session, player);
    }
    session.send(AuthenticationResponse, { result });
  }

  private answer(session: Session, proto: number, data: Uint8Array): void {
    const request = commandClass(proto) as RequestClass | undefined;
    if (!request?.reply) return;
    if (proto === RestartGameRequest.proto) this.deliver(this.missed.get(session) ?? []);
    this.missed.delete(session);
    const later: Push[] = [];
    const { serial } = marksOf(data);
    const reply = this.replyTo(request, session.player, data, later, serial);
    if (this.mischief.strikes('closeBeforeReply')) session.cut();
    else
      session.forward(reply.type.proto, (this.mischief.strikes('unknownResult') ? strange(reply) : reply).data, serial);
    this.deliver(later);
    if (this.mischief.strikes('kickOut')) this.kickOut(session.player);
  }

  /** What a numbered request has changed it changes once, however often it comes. */
  private replyTo(type: RequestClass, player: string, data: Uint8Array, later: Push[], serial?: number): Instead {
    const refusal = (number: number, params: readonly number[] = [], fields = {}) =>
      new Instead(type.reply, { ...fields, result: { number, params } });
    const rule = ruleFor(type);
    if (!rule) return refusal(Result.ModuleNotOpen);
    const request = type.decode(data);
    const act = (turn: Turn) => {
      const former = serial && formerReply(turn, player, serial);
      if (former) return former;
      const reply = rule(callOf(request, turn.player(player), turn));
      return reply instanceof Instead ? reply : successOf(type.reply, reply);
    };
    try {
      return this.turns.take(act, later, serial ? (turn, reply) => keepReply(turn, player, serial, reply) : undefined);
    } catch (error) {
      if (error instanceof Refusal) return refusal(error.code, error.params, error.fields);
      console.error(error);
      return refusal(error instanceof DiskFull ? Result.NotSaved : Result.DataError);
    }
  }

  private enter(session: Session, player: string): void {
    session.player = player;
    this.players.set(player, session);
    this.missed.set(session, []);
    this.entering = session;
    this.turns.watches.begin(player);
    this.tellDeed(player, Deed.enter);
    this.entering = undefined;
  }

  leave(session: Session): void {
    const { player } = session;
    if (this.players.get(player) !== session) return;
    this.players.delete(player);
    this.turns.watches.end(player);
    this.tellDeed(player, Deed.leave);
  }

  /** Coming and going cannot be refused. */
  private tellDeed(player: string, deed: Deed): void {
    try {
      this.turn((turn) => did(turn.player(player), deed));
    } catch (error) {
      console.error(error);
    }
  }

  stop(): void {
    clearInterval(this.ticker);
    for (const session of this.players.values()) this.leave(session);
  }

  /** Ends a player's stay, as an operator does. */
  kickOut(player: string): void {
    this.players.get(player)?.send(KickoutNotification, {});
    this.players.get(player)?.close();
  }
}
