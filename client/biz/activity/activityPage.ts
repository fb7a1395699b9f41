import type { CommandMessage, Draft, RequestClass } from '../../../protocol/codec';
import type { ResultInfo, RewardRecord } from '../../../protocol/messages';
import type { View } from '../../engine/nodes/view';
import { commandParse } from '../../net/commandParse';
import { live } from '../../net/live';
import { operation } from '../../net/operation';
import { showRewardLayer } from '../../ui/reward/RewardLayer';

export type Answered = CommandMessage & { result?: ResultInfo | null };
export type Claimed = Answered & { display: readonly RewardRecord[] };

// biome-ignore lint/suspicious/noExplicitAny: the language demands it of a class that is mixed in
type PageClass = new (...args: any[]) => View;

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

    /** In the constructor; in `initView` for a window that is kept. The fields are those of the request; null asks nothing. */
    protected start(fields?: () => Draft<Request> | null): void {
      // A window that is kept may be opened while it is open.
      if (this.isOpend) this.ask();
      else this.askNow = live(this, request, this.heardInfo, fields, { onError: this.refused });
    }

    /** After a deed. */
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
