import type { CommandMessage, Draft, RequestClass } from '../../../../protocol/codec';
import { operation } from '../../../net/operation';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import type { Claimed } from '../activityPage';
import type { ChongZhiLayer } from './ChongZhiLayer';

/** What one tab of the recharge window does. The window asks for its info, whose last answer it keeps. */
export abstract class Pane<Reply extends CommandMessage = CommandMessage, Info = unknown> {
  abstract readonly request: RequestClass<CommandMessage, Reply>;
  protected readonly view: ChongZhiLayer;
  protected info: Info | undefined;

  constructor(view: ChongZhiLayer) {
    this.view = view;
  }

  abstract draw(): void;
  protected abstract read(reply: Reply): Info;

  /** Its tab was chosen. */
  enter(): void {}

  hear(reply: Reply): void {
    this.info = this.read(reply);
    this.view.FlushData();
  }

  protected claim<Request extends CommandMessage, Reply extends Claimed>(
    request: RequestClass<Request, Reply>,
    fields: Draft<Request>,
  ): void {
    operation(request)(fields, this.view, ({ display }) => {
      showRewardLayer(display);
      this.view.ask();
    });
  }
}
