/*
 * Keeps a socket to the operator open and sends a sign of life over it at a fixed interval.
 * Constructing a `LoginRecord` connects at once, or does nothing if no `recordUrl` is configured.
 * Opening starts the loop, and a close or an error stops it and plans the next `connect`.
 */
import { timers } from '../../../engine/time/timers';
import { GameConfig } from '../../config/GameConfig';
import { miniGame, type PlatformSocket } from '../miniGame/platform';

const Message = { Came: 1, StillHere: 4 } as const;

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/** Tells the operator again and again that the player is there. A lost line is opened anew after a growing pause. */
export class LoginRecord {
  private readonly openid: string;
  private readonly interval: number;
  private pause = FIRST_PAUSE;

  /** Seconds between two messages. */
  constructor(openid: string, interval = 30) {
    this.openid = openid;
    this.interval = interval;
    this.connect();
  }

  private connect(): void {
    const url = GameConfig.channels?.operator?.recordUrl;
    if (!url) return;
    const socket = miniGame().connectSocket({ url });
    socket.onOpen(() => this.begin(socket));
    socket.onClose(() => this.lost());
    socket.onError(() => this.lost());
    // Doubled with each attempt, and only an open line sets it back. A line that never opens is
    // therefore retried after 2, 4, 8, 16, 32 and then every 60 seconds.
    this.pause = Math.min(2 * this.pause, LONGEST_PAUSE);
  }
  private begin(socket: PlatformSocket): void {
    this.pause = FIRST_PAUSE;
    this.tell(socket, { code: Message.Came });
    const beat = { code: Message.StillHere, timer: this.interval };
    timers.loop(1000 * this.interval, this, this.tell, [socket, beat]);
  }
  private tell(socket: PlatformSocket, message: object): void {
    socket.send({ data: JSON.stringify({ ...message, wecha_id: this.openid }) });
  }
  private lost(): void {
    // Ends the beat to the dead socket. It also drops a reconnection already planned, so an error
    // followed by a close within the pause leads to one new socket, not two.
    timers.clearAll(this);
    timers.once(this.pause, this, this.connect);
  }
}
