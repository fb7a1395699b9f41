import type { CommandMessage, Draft, RequestClass } from '../../../../protocol/codec';
import { operation } from '../../../net/operation';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import type { Claimed } from '../activityPage';
import type { ChongZhiLayer } from './ChongZhiLayer';

/** What one tab of the recharge window does. It hears its replies while the window is open, and keeps the last. */
export abstract class Pane<Info = unknown> {
  /** Of the orders that change what it shows. */
  readonly acttype: number | undefined;
  protected readonly view: ChongZhiLayer;
  protected info: Info | undefined;

  constructor(view: ChongZhiLayer, acttype?: number) {
    this.view = view;
    this.acttype = acttype;
  }

  abstract ask(): void;
  abstract draw(): void;

  /** Its tab was chosen. */
  enter(): void {
    this.ask();
  }

  protected store(info: Info): void {
    this.info = info;
    this.view.FlushData();
  }

  protected claim<Request extends CommandMessage, Reply extends Claimed>(
    request: RequestClass<Request, Reply>,
    fields: Draft<Request>,
  ): void {
    operation(request)(fields, this.view, ({ display }) => {
      showRewardLayer(display);
      if (this.view.pane === this) this.ask();
    });
  }
}
