import type { WebSocket } from 'ws';
import type { Draft, MessageClass } from '../../protocol/codec';
import { marked } from '../../protocol/label';
import { Parcal } from '../../protocol/messages';
import type { Misbehaviour } from './misbehaviour';

const VERSION = 0x10000000;
/** A peer that leaves more bytes unread than this is not playing. */
const MAX_UNREAD = 1 << 20;

/** One open socket. */
export class Session {
  /** The code of the player who signed in on it. */
  player = '';
  private readonly socket: WebSocket;
  private readonly mischief: Misbehaviour;
  private held: Uint8Array | undefined;

  constructor(socket: WebSocket, mischief: Misbehaviour) {
    this.socket = socket;
    this.mischief = mischief;
  }

  send<T>(type: MessageClass<T>, message: Draft<T>): void {
    this.forward(type.proto, type.encode(message));
  }

  /** A reply repeats the number of its request. */
  forward(proto: number, data: Uint8Array, serial?: number): void {
    const { mischief } = this;
    const id = mischief.strikes('wrongId') ? proto + 0x10 : proto;
    const frame = Parcal.encode({
      version: VERSION,
      sequence: 1,
      proto: id,
      data: marked({ label: proto, serial }, data),
    });
    if (mischief.strikes('drop')) return;
    if (mischief.strikes('delay')) mischief.delay(() => this.write(frame));
    else if (!this.held && mischief.strikes('reorder')) this.held = frame;
    else this.write(mischief.strikes('cut') ? frame.subarray(0, frame.length >> 1) : frame);
    if (mischief.strikes('double')) this.write(frame);
  }

  private write(frame: Uint8Array): void {
    if (this.socket.bufferedAmount > MAX_UNREAD) this.cut();
    if (this.socket.readyState !== this.socket.OPEN) return;
    this.socket.send(frame);
    const { held } = this;
    this.held = undefined;
    if (held) this.socket.send(held);
  }

  close(): void {
    this.socket.close();
  }

  /** Ends the connection without a word, as a broken line does. */
  cut(): void {
    this.socket.terminate();
  }
}
