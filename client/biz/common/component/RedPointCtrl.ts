import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { GameConfig } from '../../../core/config/GameConfig';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { getIsRed } from '../../../core/general/redPoints';
import { overrideProp } from '../../../core/utils/object';
import type { Node } from '../../../engine/nodes/node';
import { Script } from '../../../engine/nodes/script';
import { timers } from '../../../engine/time/timers';
import { RedPointMgr } from '../redPoint/RedPointMgr';

const idOf = (key: string, table: Readonly<Record<string, number>>) => (/^\d+$/.test(key) ? Number(key) : table[key]);

/** "badge" or "badge,activity", each as its name or its number. */
export function isEntryRed(entry: string): boolean {
  const [badge = '', activity] = entry.split(',');
  const id = idOf(badge, RedPointId);
  return id !== undefined && getIsRed(id, activity === undefined ? undefined : idOf(activity, ActType));
}

/** Shows the badge of its node while there is something to do behind it. Pages say by which rule. */
export class RedPointCtrl extends Script {
  /** A node of the tree, a list of badges, or the badges of other buttons. */
  type: '指定索引' | '功能检查' | '容器检查' = '指定索引';
  flag = '';
  funcID: readonly string[] = [];
  /** Their direct children carry the badges. */
  boxToCheck: readonly Node[] = [];
  addition: '' | 'GameConfig.isCanPay' | 'showRed' = '';
  /** The child "img_red", unless the page names another node. */
  redpoint: Node | undefined;
  private wasShown = false;

  /** Whether the player sees it, as far as the button itself decides. */
  get isPointShow(): boolean {
    return this.redpoint?.visible === true && this.owner.visible;
  }

  override onAwake(): void {
    this.redpoint ??= this.owner.find('img_red');
    if (!this.redpoint) {
      console.warn('无法获得红点对象', this.owner.name);
      return;
    }
    this.redpoint.visible = false;
    overrideProp(this.owner, 'visible', {
      set: (visible, write) => {
        write(visible);
        if (this.running) this.refresh();
      },
    });
  }
  override onEnable(): void {
    DataEvents.on(GameEvent.Event_RED_TIP, this, this.refresh);
    if (this.type === '指定索引') RedPointMgr.bindNode(this.flag, this);
    if (this.type === '容器检查')
      for (const button of this.buttons()) button.on(GameEvent.REDPOINT_CHANGED, this, this.refresh);
  }
  override onStart(): void {
    this.refresh();
  }
  override onDisable(): void {
    timers.clearAll(this);
    DataEvents.offTarget(this);
    if (this.type === '指定索引') RedPointMgr.unbindNode(this.flag, this);
    if (this.type === '容器检查')
      for (const button of this.buttons()) button.off(GameEvent.REDPOINT_CHANGED, this, this.refresh);
  }

  refresh(): void {
    // The buttons that it looks at are refreshed by the same event.
    if (this.type === '容器检查') timers.frameOnce(1, this, this.show);
    else this.show();
  }
  /** Its node of the tree has a new count. The engine itself updates only scripts that have an `onUpdate`. */
  override update(_count?: number): void {
    this.refresh();
  }

  private show(): void {
    if (!this.redpoint) return;
    this.redpoint.visible = this.isDue() && this.isAllowed();
    const isShow = this.isPointShow;
    if (isShow === this.wasShown) return;
    this.wasShown = isShow;
    this.owner.event(GameEvent.REDPOINT_CHANGED, { isShow });
  }
  private isDue(): boolean {
    switch (this.type) {
      case '指定索引':
        return (RedPointMgr.getRedPointCount(this.flag) ?? 0) > 0;
      case '功能检查':
        return this.funcID.some(isEntryRed);
      case '容器检查':
        return this.buttons().some((button) => button.script(RedPointCtrl)?.isPointShow);
      default:
        return false;
    }
  }
  private isAllowed(): boolean {
    if (this.addition === 'GameConfig.isCanPay') return GameConfig.isCanPay === true;
    if (this.addition === 'showRed') return (this.owner as Node & { showRed?: boolean }).showRed === true;
    return true;
  }
  private buttons(): readonly Node[] {
    return this.boxToCheck.flatMap((box) => box?.children ?? []);
  }
}
