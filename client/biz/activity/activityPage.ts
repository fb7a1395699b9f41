import type { CommandMessage, Draft, RequestClass } from '../../../protocol/codec';
import type { ResultInfo, RewardRecord } from '../../../protocol/messages';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import type { View } from '../../engine/nodes/view';
import { commandParse } from '../../net/commandParse';
import { operation } from '../../net/operation';
import { showRewardLayer } from '../../ui/reward/RewardLayer';
import { whenReconnected } from '../common/whenOutdated';

export type Answered = CommandMessage & { result?: ResultInfo | null };
export type Claimed = Answered & { display: readonly RewardRecord[] };

// biome-ignore lint/suspicious/noExplicitAny: the language demands it of a class that is mixed in
type PageClass = new (...args: any[]) => View;

interface Start<Request> {
  /** Of the request for the info. */
  fields?: Draft<Request>;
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
    private asking: Start<Request> = {};

    /** For the host that shows it. Its timers and listeners end with it. */
    Clean(): void {
      this.destroy();
    }

    protected abstract showInfo(info: Info): void;

    /** In the constructor; in `initView` for a window that is kept. */
    protected start(asking: Start<Request> = {}): void {
      this.info = undefined;
      this.asking = asking;
      if (asking.orders) DataEvents.on(GameEvent.Event_GOODS_ORDER, this, this.heardOrder);
      whenReconnected(this, this.ask);
      this.ask();
    }

    protected ask(): void {
      const { fields = {} as Draft<Request> } = this.asking;
      operation(request, { onError: this.refused })(fields, this, this.heardInfo);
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

    /** For pages that share their messages, and so hear each other's replies. */
    protected isOwn(_info: Info): boolean {
      return true;
    }

    protected heardInfo(info: Info): void {
      if (!this.isOwn(info)) return;
      this.info = info;
      this.showInfo(info);
    }

    private heardOrder(acttype: number | readonly number[]): void {
      const { orders } = this.asking;
      const [type = 0] = [acttype].flat();
      if (orders === 'all' || orders?.includes(type)) this.ask();
    }
  }
  return ActivityPage;
}
