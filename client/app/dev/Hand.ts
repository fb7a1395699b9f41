import type { Named, ViewOf } from '../../core/hub/views';
import { GameData } from '../../core/state/GameData';
import { List } from '../../engine/controls/list';
import { Panel } from '../../engine/controls/panel';
import { ScrollBox } from '../../engine/controls/scrollBox';
import { TextInput } from '../../engine/controls/textInput';
import { findNodes, labelOf } from '../../engine/nodes/finder';
import { Node } from '../../engine/nodes/node';
import type { Point } from '../../engine/nodes/placed';
import { FRAME, stage } from '../../engine/nodes/stage';
import { View } from '../../engine/nodes/view';
import { STATE_OPEN } from '../../net/WebManager';

/** A node, or its path by the names on the pages: "MailLayer list_mail[3] btn_get". */
export type Target = string | Node;

/** How long a player waits for anything, in the game's time. */
const PATIENCE = 10_000;
/** Where it tries to tap, in parts of the width and the height. */
const SPOTS = [0.5, 0.15, 0.85];

/**
 * Plays the game from within, for tests and tours. The game's time stands still unless the hand lets it pass, and then
 * it passes as fast as the processor allows; answers and files arrive between two frames.
 */
export abstract class Hand {
  /** Ends when all that is on its way to the game has come. */
  protected abstract arrivals(): Promise<void>;

  async pass(ms: number): Promise<void> {
    for (let left = ms; left > 0.001; left -= FRAME) {
      stage.step(Math.min(left, FRAME));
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
      await this.pass(FRAME);
    } while (isSending() && stage.rendering);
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
    const { x, y } = await this.reach(target);
    for (let i = 0; i < times; i++) stage.tap(x, y);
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
    const steps = Math.ceil(ms / FRAME);
    for (let i = 1; i <= steps; i++) {
      await this.pass(FRAME);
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
    input.type(text);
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
    return this.waitFor(() => nodes().map(freeSpot).find(Boolean), whyNot, PATIENCE);
  }

  private async waitFor<T>(holds: () => T, whyNot: () => string, patience: number): Promise<NonNullable<T>> {
    for (let waited = 0; ; waited += FRAME) {
      const result = holds();
      if (result) return result;
      if (waited > patience) throw new Error(`${whyNot()}. ${this.scene()}`);
      await this.pass(FRAME);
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

/** The node and all that hold it. */
const lineOf = (node: Node | null): Node[] => (node ? [node, ...lineOf(node.parent)] : []);
const pathOf = (node: Node) =>
  lineOf(node)
    .map(({ name }) => name)
    .filter(Boolean)
    .reverse()
    .slice(1)
    .join(' ');
const isOpen = (node: Node) => lineOf(node).every((one) => !(one instanceof View) || one.isOpend);
const middleOf = (it: Node | Point): Point => (it instanceof Node ? it.toStage(it.width / 2, it.height / 2) : it);

function hitAt(node: Node): Node {
  const { x, y } = middleOf(node);
  return stage.hit(x, y);
}

/** Its middle, or where else a finger meets it: a backdrop has its panel in the middle. */
function freeSpot(node: Node): Point | undefined {
  if (!node.onStage || !isOpen(node)) return undefined;
  for (const holder of lineOf(node.parent)) if (holder instanceof ScrollBox) scrollTo(node, holder);
  const spots = SPOTS.flatMap((down) => SPOTS.map((across) => node.toStage(node.width * across, node.height * down)));
  return spots.find(({ x, y }) => {
    const hit = stage.hit(x, y);
    // The words on a button let the tap through to it.
    return lineOf(hit).includes(node) || (!node.mouseEnabled && hit !== stage && lineOf(node).includes(hit));
  });
}

/** Brings what lies outside the window into its middle. */
function scrollTo(node: Node, box: ScrollBox): void {
  const middle = middleOf(node);
  const { x, y } = box.fromStage(middle.x, middle.y);
  const across = x < 0 || x > box.width ? x - box.width / 2 : 0;
  const down = y < 0 || y > box.height ? y - box.height / 2 : 0;
  if (!across && !down) return;
  if (box instanceof List) box.scrollBar.value += box.direction === 'vertical' ? down : across;
  else if (box instanceof Panel) {
    box.hScrollBar.value += across;
    box.vScrollBar.value += down;
  }
}
