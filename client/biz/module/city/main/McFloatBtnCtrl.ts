import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { GameConfig } from '../../../../core/config/GameConfig';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { getActState } from '../../../../core/general/activities';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { getIsRed } from '../../../../core/general/redPoints';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import { Button } from '../../../../engine/controls/button';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import type { TimeLine } from '../../../../engine/time/timeLine';
import { tweens } from '../../../../engine/time/tweens';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';
import { accountButton } from '../accountButton';
import { recommendPack } from '../recommendPack';
import { type FloatButton, floatButtons } from './floatButtons';

/** A group of buttons: from its origin in steps, in rows of `h` or in columns of `v` buttons. */
interface Grid {
  origin: readonly [x: number, y: number];
  step: readonly [x: number, y: number];
  limit: { h: number } | { v: number };
}

const TOP: Grid = { origin: [-110, 0], step: [-90, 90], limit: { h: 6 } };
const RIGHT: Grid = { origin: [0, 90], step: [-90, 90], limit: { v: 7 } };
const BOTTOM: Grid = { origin: [-110, 0], step: [-90, -90], limit: { h: 5 } };

const FOLD_MS = 100;

const isOn = (type: ActType, ...states: readonly number[]) => states.includes(GameData.ActStatus[type] ?? 0);
const hasActivities = (tab: ActHubType) => ServiceHub.action.getActionList(tab).length > 0;
/** A switch that the page around the game may set. */
const isSet = (name: 'showHaoPing' | 'showJiaQun') => Reflect.get(globalThis, name) === true;

/** When those buttons are there whose activity alone does not tell. */
const conditions: Readonly<Record<string, () => boolean>> = {
  btn_huodong: () => hasActivities(ActHubType.TYPE_活动),
  btn_czlb: () => hasActivities(ActHubType.TYPE_礼包),
  btn_haoping: () => isSet('showHaoPing'),
  btn_jiaqun: () => isSet('showJiaQun'),
  btn_djlb: () => isOn(ActType.TYPE_等级礼包限时, 1, 4),
  btn_gyxs: () => isOn(ActType.TYPE_关羽限时, 1, 4),
  btn_ryzl: () => isOn(ActType.TYPE_日常战令, 1) || isOn(ActType.TYPE_爬塔战令, 1),
  btn_gongzhong: () => accountButton() === 'btn_gongzhong',
  btn_gzyl: () => accountButton() === 'btn_gzyl',
  btn_gm: () => GameData.gm,
};

/** The buttons that float over the city: which are there, where they stand, and what they open. */
export class McFloatBtnCtrl extends Script {
  declare topBtnBox: Node;
  declare rightBtnBox: Node;
  declare bottomBtnBox: Node;
  /** They stay where the page put them. */
  declare otherBtns: Node | readonly Node[];
  declare topFoldBtn: Button;
  declare bottomFoldBtn: Button;
  private readonly btnMap = floatButtons();
  private _isFoldTop = false;
  private _isFoldBottom = false;

  override onAwake(): void {
    this.Flush();
  }
  override onEnable(): void {
    DataEvents.on(GameEvent.Event_ACT_STATE, this, this.updateActState);
    DataEvents.on(GameEvent.SHOW_LEVEL_UP, this, this.Flush);
  }
  override onStart(): void {
    for (const button of [this.topFoldBtn, this.bottomFoldBtn])
      button.offPointer().on('click', this, this.onBtnClick, [button]).mouseThrough = false;
  }
  override onDisable(): void {
    DataEvents.offTarget(this);
  }

  getBtn(name: string): Node | undefined {
    return this.btnMap[name]?.target;
  }

  /** Shows the buttons that are due, and closes the gaps between them. */
  Flush(): void {
    for (const box of [this.topBtnBox, this.rightBtnBox, this.bottomBtnBox, this.otherBtns]) this.bindBtns(box);
    this.layoutBtnBox(this.topBtnBox, TOP);
    this.layoutBtnBox(this.rightBtnBox, RIGHT);
    this.layoutBtnBox(this.bottomBtnBox, BOTTOM);
  }

  private bindBtns(box: Node | readonly Node[]): void {
    const nodes = 'children' in box ? box.children : box;
    for (const button of nodes) {
      if (!(button instanceof Button)) continue;
      this.updateVisible(button);
      button.mouseThrough = false;
      btnAddClick(button, this, this.onBtnClick, [button]);
      const entry = this.btnMap[button.name];
      if (entry) entry.target = button;
    }
  }

  private updateVisible(button: Button): void {
    const { actState, modular, visibleCond }: FloatButton = this.btnMap[button.name] ?? {};
    const condition = conditions[button.name];
    if (condition) button.visible = condition();
    else if (button.name === 'btn_sjsl') button.parent!.visible = getIsRed(RedPointId.历练_神将试炼切页);
    if (actState !== undefined) button.visible = getActState(actState);
    if (modular !== undefined) button.visible = checkFunctionIsOpen(modular);
    if (visibleCond && !GameConfig.isCanPay) button.visible = false;
    if (button.visible) button.find<Node & { ani1: TimeLine }>('ui_effect')?.ani1.play(0, true);
  }

  private layoutBtnBox(box: Node, { origin, step, limit }: Grid): void {
    const shown = box.children.filter((child) => child instanceof Button && child.visible && this.btnMap[child.name]);
    const ranks = new Map(shown.map((child) => [child, this.rankOf(child.name)]));
    shown.sort((one, other) => ranks.get(other)! - ranks.get(one)!);
    for (const [index, button] of shown.entries()) {
      const [column, row] =
        'h' in limit ? [index % limit.h, Math.floor(index / limit.h)] : [Math.floor(index / limit.v), index % limit.v];
      button.x = origin[0] + step[0] * column;
      button.y = origin[1] + step[1] * row;
    }
  }
  /** Those without an activity come first. */
  private rankOf(name: string): number {
    const type = this.btnMap[name]?.actState;
    if (type === undefined) return Number.MAX_VALUE;
    return CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', type)?.rank ?? 0;
  }

  private onBtnClick(target: Button): void {
    const entry = this.btnMap[target.name];
    if (!entry) {
      console.warn('此按钮未配置对应功能', target.name);
    } else if (entry.fold) {
      this.foldRoot(target, !this.isFolded(target));
    } else if (entry.noopen) {
      SystemEvents.event(GameEvent.OPEN_FUNC, { view: `noopen:${entry.noopen}` });
    } else if (entry.name) {
      console.log(`点击 ${entry.name}`);
      SystemEvents.event(GameEvent.OPEN_FUNC, entry);
    }
  }

  private isFolded(button: Node): boolean {
    return button === this.bottomFoldBtn ? this._isFoldBottom : this._isFoldTop;
  }
  private foldRoot(button: Button & { showRed?: boolean }, fold: boolean): void {
    if (fold === this.isFolded(button)) return;
    const isBottom = button === this.bottomFoldBtn;
    if (isBottom) this._isFoldBottom = fold;
    else this._isFoldTop = fold;
    button.skin = `tongyong/btn_gengduo${isBottom ? '' : 'yuan'}${fold ? '' : '1'}.png`;
    // What is folded away may wait for the player.
    button.showRed = fold;
    button.script(RedPointCtrl)?.refresh();
    const size = fold ? 0 : 1;
    for (const box of isBottom ? [this.bottomBtnBox] : [this.topBtnBox, this.rightBtnBox])
      tweens.to(box, { scaleX: size, scaleY: size, alpha: size }, FOLD_MS, { replace: true });
  }

  private updateActState(record?: { acttype: number; state: number }): void {
    if (!record) return;
    recommendPack(record);
    this.Flush();
  }
}
