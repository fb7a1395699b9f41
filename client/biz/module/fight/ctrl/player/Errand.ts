import { RestartGameResponse } from '../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { timers } from '../../../../../engine/time/timers';

/** Longer than the waiting layer stays. */
const PATIENCE = 15_000;

/**
 * A request without whose reply a scene cannot go on. What was on its way when the socket broke is lost, so it is sent
 * again when the line is back; the server answers the second as it did the first.
 */
export class Errand {
  get isOpen(): boolean {
    return timers.count(this) > 0;
  }

  watch(sendAgain: () => void, giveUp: () => void): void {
    this.end();
    timers.once(PATIENCE, this, giveUp);
    ServiceHub.net.listenResponse(RestartGameResponse, {
      thisObj: this,
      // Not from inside this reply: the listener that the next errand adds would hear it as well.
      func: () => timers.callLater(this, sendAgain),
      // The root of the game leads back to the login.
      onError: () => {},
    });
  }
  end(): void {
    timers.clearAll(this);
    ServiceHub.net.rmListener(this);
  }
}
