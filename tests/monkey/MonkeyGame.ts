import { inspect } from 'node:util';
import { vi } from 'vitest';
import * as paymentPrompt from '../../client/app/pay/paymentPrompt';
import * as clipboard from '../../client/core/native/copyStr';
import { Random } from '../../server/game/random';
import { TestGame } from '../testGame';

const SLOW_FRAME = 100;

/** The game on a slow phone, where all follows from a seed: the client's luck, and how a payment ends. */
export class MonkeyGame extends TestGame {
  protected override frame = SLOW_FRAME;
  private readonly luck: Random;
  private readonly noteRejection = (error: unknown) => void this.faults.push(`[promise] ${inspect(error)}`);

  constructor(seed: number, height: number) {
    super({ height });
    this.luck = new Random('device', seed);
  }

  override async start(): Promise<void> {
    const { luck } = this;
    process.on('unhandledRejection', this.noteRejection);
    vi.spyOn(Math, 'random').mockImplementation(() => luck.next());
    vi.spyOn(paymentPrompt, 'askOutcome').mockImplementation((_goods, _price, done) =>
      done(luck.pick(['pay', 'pay', 'fail', 'cancel'] as const)),
    );
    vi.spyOn(clipboard, 'copyStr').mockImplementation(() => true);
    await super.start();
  }

  override async end(): Promise<void> {
    process.off('unhandledRejection', this.noteRejection);
    await super.end();
  }

  /** With every frame, so that the server's own timer, which runs on the machine's time, never finds anything to do. */
  protected override arrivals(): Promise<void> {
    this.server.game.tick();
    return super.arrivals();
  }
}
