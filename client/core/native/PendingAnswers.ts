import { NativeEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { safeText } from '../log/safeText';
import { applyFunc, type Callable } from '../utils/func';
import type { NativeMessage } from './NativeHost';

/** The answer to the action "pay" is named "pay-result". */
const nameOf = (action: string) => `${action}-result`;

/** The callbacks that wait for an answer of the host, one for each action. */
export class PendingAnswers {
  private readonly callbacks = new Map<string, Callable>();

  wait(action: string, callback: Callable | null | undefined): void {
    if (callback) this.callbacks.set(nameOf(action), callback);
    else this.callbacks.delete(nameOf(action));
  }

  /** Where no host is to answer, every action succeeds at once. */
  answerAtOnce(action: string): void {
    this.receive({ __action: nameOf(action), code: 0 });
  }

  /** An answer, or something that the host tells on its own. */
  receive(answer: NativeMessage): void {
    console.log('[native]', 'onNativeCall:', safeText(answer));
    const name = answer.__action ?? '';
    const callback = this.callbacks.get(name);
    // Before it runs, since it may ask again.
    this.callbacks.delete(name);
    applyFunc(callback, null, [answer]);
    SystemEvents.event(NativeEvent.NativeCall, answer);
  }
}
