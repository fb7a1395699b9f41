import type { CommandMessage, Draft, RequestClass } from '../../../protocol/codec';
import type { ResultInfo, RewardRecord } from '../../../protocol/messages';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import type { View } from '../../engine/nodes/view';
import { commandParse } from '../../net/commandParse';
import { live } from '../../net/live';
import { operation } from '../../net/operation';
import { showRewardLayer } from '../../ui/reward/RewardLayer';

export type Answered = CommandMessage & { result?: ResultInfo | null };
export type Claimed = Answered & { display: readonly RewardRecord[] };

// biome-ignore lint/suspicious/noExplicitAny: the language demands it of a class that is mixed in
type PageClass = new (...args: any[]) => View;

interface Start<Request> {
  /** Of the request for the info; null while the page shows something else. */
  fields?: () => Draft<Request> | null;
  /** After which completed orders it asks again: those of these activities, or all. */
  orders?: readonly number[] | 'all';
}

/**
 * The base of a page or window of an activity: it asks, shows, claims, shows the reward and asks again.
 * `class ActionMRQDLayer extends activityPage(UI_fuli_meiriqiandao, ActSigninInfoRequest)` calls `start` and has a `showInfo`.
 */
export function activityPage<Page extends PageClass, Request extends CommandMessage, Info extends Answered>(
  page: Page,
  request: RequestClass<Request, Info>,
) {
  abstract class ActivityPage extends page {
    /** The last that the server told. */
    info: Info | undefined;
    private askNow: (() => void) | undefined;

    /** For the host that shows it. Its timers and listeners end with it. */
    Clean(): void {
      this.destroy();
    }

    protected abstract showInfo(info: Info): void;

    /** In the constructor; in `initView` for a window that is kept. */
    protected start({ fields, orders }: Start<Request> = {}): void {
      this.info = undefined;
      this.askNow = live(this, request, this.heardInfo, fields, {
        onError: this.refused,
      });
      if (!orders) return;
      DataEvents.on(GameEvent.Event_GOODS_ORDER, this, (types: number | readonly number[]) => {
        const [type = 0] = [types].flat();
        if (orders === 'all' || orders.includes(type)) this.ask();
      });
    }

    /** After a deed or a payment. */
    protected ask(): void {
      this.askNow?.();
    }

    protected claim<Claim extends CommandMessage, Reply extends Claimed>(
      claim: RequestClass<Claim, Reply>,
      fields: Draft<Claim>,
    ): void {
      operation(claim, { onError: this.claimRefused })(fields, this, this.claimed);
    }

    protected claimed({ display }: Claimed): void {
      showRewardLayer(display);
      this.ask();
    }

    protected claimRefused(reply: Answered): void {
      this.refused(reply);
    }

    /** Of info and claim alike. The page stays as it is. */
    protected refused({ result }: Answered): void {
      if (result) commandParse.showErrorByResult(result);
    }

    protected heardInfo(info: Info): void {
      this.info = info;
      this.showInfo(info);
    }
  }
  return ActivityPage;
}
