/*
 * Keeps one static map from dotted paths to nodes and feeds the leaves from the rules. A red-tip
 * event, or enabling the manager, schedules a count; the count writes each rule's result into its
 * node, and the nodes pass their sums up to the parents later. Controls bind to a node by its flag
 * to be told of the total. The map has to be built before anything is bound or counted.
 */
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { GameData } from '../../../core/state/GameData';
import { onReset } from '../../../engine/base/reset';
import { timers } from '../../../engine/time/timers';
import { BaseMgr } from '../../../net/BaseMgr';
import type { RedPointCtrl } from '../component/RedPointCtrl';
import { FLAGS } from './flags';
import { leafRules } from './leafRules';
import { RedPointNode } from './RedPointNode';

const ROOT = 'main';

/** Counts what waits for the player in a tree, so that a button knows of all that lies behind it. */
export class RedPointMgr extends BaseMgr {
  static readonly FLAGS = FLAGS;
  private static readonly nodes = new Map<string, RedPointNode>();

  /** With each of its prefixes, from the shortest on. */
  static addPath(path: string): void {
    if (!path) {
      console.warn('非法 flag');
      return;
    }
    const names = path.split('.');
    for (let depth = 1; depth <= names.length; depth++) RedPointMgr.addNode(names.slice(0, depth).join('.'));
  }
  private static addNode(flag: string): void {
    const { nodes } = RedPointMgr;
    if (nodes.has(flag)) return;
    // For "main.arena.city" this is "main.arena". "main" has no dot, so the index -1 becomes 0 and
    // the parent flag is empty, which makes it a root without a warning.
    const parentFlag = flag.slice(0, Math.max(0, flag.lastIndexOf('.')));
    const parent = nodes.get(parentFlag) ?? null;
    if (parentFlag && !parent) console.warn(`找不到父节点 ${parentFlag}`);
    else nodes.set(flag, new RedPointNode(flag, parent));
  }

  static getNode(flag: string): RedPointNode | undefined {
    return RedPointMgr.nodes.get(flag);
  }
  static getRootNode(): RedPointNode | undefined {
    return RedPointMgr.getNode(ROOT);
  }
  static getRedPointCount(flag: string): number | undefined {
    return RedPointMgr.getNode(flag)?.pointCount;
  }
  static setRedPointCount(flag: string, count: number | boolean): void {
    const node = RedPointMgr.getNode(flag);
    // True counts as 1 and false as 0. An unknown flag is passed over silently, and a node that
    // has children refuses the number.
    if (node) node.pointCount = Number(count);
  }

  static bindNode(flag: string, ctrl: RedPointCtrl): void {
    const node = RedPointMgr.getNode(flag);
    if (!node) return;
    if (node.ctrl && node.ctrl !== ctrl) console.warn(`此红点已挂载显示控制 ${flag}`);
    // The newcomer takes over even after the warning.
    node.ctrl = ctrl;
  }
  /** Whoever took its place keeps it. */
  static unbindNode(flag: string, ctrl: RedPointCtrl): void {
    const node = RedPointMgr.getNode(flag);
    if (node?.ctrl === ctrl) node.ctrl = null;
  }

  protected override initGameAPI(): void {}

  /** The player has changed when it comes back after a log-out. */
  override onEnable(): void {
    DataEvents.on(GameEvent.Event_RED_TIP, RedPointMgr, RedPointMgr.onRedTips);
    RedPointMgr.onRedTips();
  }
  override onDisable(): void {
    DataEvents.offTarget(RedPointMgr);
  }

  private static onRedTips(): void {
    timers.callLater(RedPointMgr, RedPointMgr.count);
  }
  private static count(): void {
    if (!GameData.isInGame) return;
    // Flags without a rule are not touched here and keep the number last set by other callers.
    for (const [name, rule] of Object.entries(leafRules))
      RedPointMgr.setRedPointCount(FLAGS[name as keyof typeof FLAGS], rule());
  }

  private static build(): void {
    // Counts and bound controls go with the old nodes, so whatever was bound has to bind again.
    RedPointMgr.nodes.clear();
    for (const path of Object.values(FLAGS)) RedPointMgr.addPath(path);
  }
  static {
    // Static parts run from top to bottom, so this has to stay below the nodes field that it
    // fills.
    RedPointMgr.build();
    onReset(RedPointMgr.build);
  }
}
