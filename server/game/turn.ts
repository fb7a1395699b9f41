import type { Draft, MessageClass } from '../../protocol/codec';
import type { Store } from '../state/store';
import { type Change, Work } from '../state/work';
import { Player } from './player';

export interface Push {
  /** Player codes; everybody in the game when absent. */
  to: readonly string[] | undefined;
  proto: number;
  data: Uint8Array;
}

/** One step of the game: what a request or a job reads, changes and tells the players, all or nothing. */
export class Turn {
  readonly now: number;
  /** The codes of the players in the game. */
  readonly online: readonly string[];
  readonly pushes: Push[] = [];
  private readonly work: Work;
  private readonly players = new Map<string, Player>();

  constructor(store: Store, now: number, online: readonly string[]) {
    this.now = now;
    this.online = online;
    this.work = new Work(store);
  }

  player(code: string): Player {
    let player = this.players.get(code);
    if (!player) this.players.set(code, (player = new Player(this.work, code)));
    return player;
  }

  /** A document that belongs to no single player. */
  doc<T extends object>(name: string, fresh: () => T): T {
    return this.work.doc(`world/${name}`, fresh);
  }

  /** The same, if there is one. */
  find<T extends object>(name: string): T | undefined {
    return this.work.find(`world/${name}`);
  }

  /** Tells players something of their own accord; it leaves before the reply. */
  push<T>(to: readonly string[] | undefined, type: MessageClass<T>, message: Draft<T>): void {
    this.pushes.push({ to, proto: type.proto, data: type.encode(message) });
  }

  save(): Change[] {
    return this.work.save();
  }
}
