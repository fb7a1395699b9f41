import { call } from '../base/guard';
import { onReset } from '../base/reset';

/** An animation while it plays. */
export interface Player {
  advance(ms: number): void;
}

/** Moves all animations on, after the timers and tweens of the same update. */
export class Players {
  private readonly _playing = new Set<Player>();

  add(player: Player): void {
    this._playing.add(player);
  }
  remove(player: Player): void {
    this._playing.delete(player);
  }
  count(): number {
    return this._playing.size;
  }
  update(ms: number): void {
    // One that begins again at its end waits for the next update.
    for (const player of [...this._playing])
      if (this._playing.has(player)) call('animation', player, player.advance, undefined, ms);
  }
  reset(): void {
    this._playing.clear();
  }
}

export const players = new Players();
onReset(() => players.reset());
