import type { CommandMessage, Draft, RequestClass } from '../../../../protocol/codec';
import { OrderRequest, type ResultInfo } from '../../../../protocol/messages';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import type { Named, ViewOf } from '../../../core/hub/views';
import { GameData } from '../../../core/state/GameData';
import { HOUR } from '../../../core/utils/durations';
import { TextInput } from '../../../engine/controls/textInput';
import { findNodes, labelOf } from '../../../engine/nodes/finder';
import { Node } from '../../../engine/nodes/node';
import type { Point } from '../../../engine/nodes/placed';
import { FRAME, stage } from '../../../engine/nodes/stage';
import { View } from '../../../engine/nodes/view';
import { commandParse } from '../../../net/commandParse';
import { SendMessage } from '../../../net/SendMessage';
import { STATE_OPEN } from '../../../net/WebManager';
import { UIName } from '../../../ui/tables/UIName';
import { operate } from './operate';
import { freeSpot, hitAt, isOpen, middleOf, pathOf } from './reach';

/** A node, or its path by the names on the pages: "MailLayer list_mail[3] btn_get". */
export type Target = string | Node;

/** How long a player waits for anything, in the game's time. */
const PATIENCE = 10_000;
/** Buttons take quicker taps for one. */
const BETWEEN_TAPS = 300;

/**
 * Plays the game from within, for tests and tours. The game's time stands still unless the hand lets it pass, and then
 * it passes as fast as the processor allows; answers and files arrive between two frames.
 */
export abstract class Hand {
  /** Milliseconds from one update to the next. Longer ones are a slow phone's, and let time pass more cheaply. */
  protected frame = FRAME;
  private readonly tapped = new WeakMap<Node, number>();

  /** Ends when all that is on its way to the game has come. */
  protected abstract arrivals(): Promise<void>;

  async pass(ms: number): Promise<void> {
    for (let left = ms; left > 0.001; left -= this.frame) {
      stage.step(Math.min(left, this.frame), this.frame);
      await this.arrivals();
    }
  }

  /** Lets time pass until it holds, and tells what it gave. */
  until<T>(holds: () => T, patience = PATIENCE): Promise<NonNullable<T>> {
    return this.waitFor(holds, () => `It did not come to ${holds}`, patience);
  }

  /** Until all that waits to be sent has been answered and shown. */
  async settle(): Promise<void> {
    const isSending = () => GameData.webManager?.getState() === STATE_OPEN && GameData.webManager.sendList.length > 0;
    do {
      await this.until(() => !isSending() || !stage.rendering);
      await this.pass(this.frame);
    } while (isSending() && stage.rendering);
  }

  /** Asks the server as the client would, and waits for its yes. */
  async ask<Request extends CommandMessage, Reply extends CommandMessage>(
    type: RequestClass<Request, Reply>,
    fields = {} as Draft<Request>,
  ): Promise<Reply> {
    let reply: Reply | undefined;
    commandParse.once(type.reply.proto, {}, (data) => {
      reply = type.reply.decode(data);
    });
    SendMessage(Object.assign(new type(), fields), false);
    const answer = await this.waitFor(
      () => reply,
      () => `${type.name} was not answered`,
      PATIENCE,
    );
    const { result } = answer as { result?: ResultInfo };
    if (result?.number) throw new Error(`${type.name} was refused with ${result.number}`);
    return answer;
  }
  /** Orders goods of the charge table and pays for them, without the prompt. What they bring is shown as a reward. */
  async pay(goodsid: number): Promise<void> {
    const { orderinfo } = await this.ask(OrderRequest, { channel: 'kroqa', goodsid, system: 1 });
    const body = JSON.stringify({ orderid: JSON.parse(orderinfo).myorderid, outcome: 'pay' });
    await fetch(new URL('/pay', location.href), { method: 'POST', body });
    await this.settle();
  }
  /** A game master's order for this player: "levelUp_50". */
  async gm(text: string): Promise<void> {
    await this.order({ order: 'gm', player: GameData.gameData.playerCode, text });
    // A new level may unlock a pack, whose praise would cover what the order was meant to show.
    layerIsInStage(UIName.UI_Name_ActRecommend)?.close();
  }
  /** The server's clock leaps and the client's follows; no frames are played meanwhile. */
  leap(span: number | 'day' | 'week' | 'month'): Promise<void> {
    return this.order({ order: 'pass', ...(typeof span === 'number' ? { ms: span } : { to: span }) });
  }
  /** Into the next week; Monday is its day 0. */
  async leapToWeekday(day: number, hour = 0): Promise<void> {
    await this.leap('week');
    if (day > 0 || hour > 0) await this.leap((day * 24 + hour) * HOUR);
  }
  private async order(order: object): Promise<void> {
    await operate(order);
    // Its answer comes behind all that the order has pushed.
    GameData.gameLayer?.updateHeat();
    await this.settle();
  }

  /** What is shown under this path now. */
  find<T extends Node = Node>(path: string): T | undefined {
    return this.findAll<T>(path)[0];
  }
  findAll<T extends Node = Node>(path: string): T[] {
    return findNodes(path) as T[];
  }
  /** The words of what is shown there now, or those on it. */
  text(path: string): string | undefined {
    const node = this.find(path);
    return node && labelOf(node);
  }
  /** Waits until it is shown, and its view has opened. */
  see<T extends Node = Node>(path: string, patience = PATIENCE): Promise<T> {
    const opened = () => this.findAll<T>(path).find(isOpen);
    return this.waitFor(opened, () => `"${path}" did not appear`, patience);
  }
  /** The same for a view, which comes with its class. */
  view<N extends string>(name: Named<N>, patience = PATIENCE): Promise<ViewOf<N>> {
    return this.see(name, patience) as Promise<ViewOf<N>>;
  }
  async seeNoMore(path: string, patience = PATIENCE): Promise<void> {
    await this.waitFor(
      () => !this.find(path),
      () => `"${path}" did not go`,
      patience,
    );
  }

  /** Taps it once nothing covers it, and settles. Several taps come within one frame, as a double tap may. */
  async tap(target: Target | Point, times = 1): Promise<void> {
    let spot = await this.reach(target);
    const since = stage.now - (this.tapped.get(stage.hit(spot.x, spot.y)) ?? 0);
    if (since < BETWEEN_TAPS) {
      await this.pass(BETWEEN_TAPS - since);
      spot = await this.reach(target);
    }
    this.tapped.set(stage.hit(spot.x, spot.y), stage.now);
    for (let i = 0; i < times; i++) stage.tap(spot.x, spot.y);
    await this.settle();
  }
  /** Holds the finger on it. */
  async press(target: Target | Point, ms: number): Promise<void> {
    const { x, y } = await this.reach(target);
    stage.pointer('down', x, y);
    await this.pass(ms);
    stage.pointer('up', x, y);
    await this.settle();
  }
  /** Points are those of the stage. `hold` is for what must be pressed a while before it follows. */
  async drag(from: Target | Point, to: Target | Point, { ms = 200, hold = 0 } = {}): Promise<void> {
    const start = await this.reach(from);
    const end = middleOf(typeof to === 'string' ? await this.see(to) : to);
    stage.pointer('down', start.x, start.y);
    await this.pass(hold);
    const steps = Math.ceil(ms / this.frame);
    for (let i = 1; i <= steps; i++) {
      await this.pass(this.frame);
      stage.pointer('move', start.x + ((end.x - start.x) * i) / steps, start.y + ((end.y - start.y) * i) / steps);
    }
    stage.pointer('up', end.x, end.y);
    await this.settle();
  }
  async type(target: Target, text: string): Promise<void> {
    const { x, y } = await this.reach(target);
    const input = stage.hit(x, y);
    if (!(input instanceof TextInput)) throw new Error(`Nobody can type into ${pathOf(input)}`);
    stage.tap(x, y);
    // The page's field must hold it too: it has the last word when it closes.
    input.text = input.type(text);
    input.focus = false;
  }

  /** Where a finger meets it, as soon as one can. */
  private async reach(target: Target | Point): Promise<Point> {
    if (typeof target !== 'string' && !(target instanceof Node)) return target;
    const nodes = () => (typeof target === 'string' ? this.findAll(target) : [target]);
    const whyNot = () => {
      const [node] = nodes();
      if (!node) return `"${target}" did not appear`;
      return `A tap on "${pathOf(node)}" goes to "${pathOf(hitAt(node))}"`;
    };
    // Looking for a spot scrolls, so the first that is found must be the last looked for.
    const spot = () => nodes().reduce<Point | undefined>((found, node) => found ?? freeSpot(node), undefined);
    return this.waitFor(spot, whyNot, PATIENCE);
  }

  private async waitFor<T>(holds: () => T, whyNot: () => string, patience: number): Promise<NonNullable<T>> {
    for (let waited = 0; ; waited += this.frame) {
      const result = holds();
      if (result) return result;
      if (waited > patience) throw new Error(`${whyNot()}. ${this.scene()}`);
      await this.pass(this.frame);
    }
  }

  /** For whoever wonders why something did not happen. */
  protected scene(): string {
    const views = (node: Node): string[] =>
      node.children.flatMap((child) =>
        child.visible ? [...(child instanceof View ? [child.name] : []), ...views(child)] : [],
      );
    return `On the stage: ${views(stage).filter(Boolean).join(', ')}.`;
  }
}
