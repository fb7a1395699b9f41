/*
 * Decides which buttons float over the city, packs them into grids and passes on their clicks, all
 * by the entries of floatButtons. Flush is the one way to refresh: it binds the buttons and sets
 * their visibility, then lays out the three groups. It runs on waking, on a level-up and after a
 * change of an activity, so the boxes have to be assigned before onAwake. Folding keeps its state
 * in two flags that Flush leaves alone, so a refresh does not unfold a group.
 */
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
import { Res } from '../../../../core/res/Res';
import { Button } from '../../../../engine/controls/button';
import type { Node } from '../../../../engine/nodes/node';
import { Script } from '../../../../engine/nodes/script';
import type { TimeLine } from '../../../../engine/time/timeLine';
import { tweens } from '../../../../engine/time/tweens';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';
import { recommendPack } from '../recommendPack';
import { floatButtons } from './floatButtons';

/** A group of buttons: from its origin in steps, in rows of `h` or in columns of `v` buttons. */
interface Grid {
  origin: readonly [x: number, y: number];
  step: readonly [x: number, y: number];
  limit: { h: number } | { v: number };
}

const TOP: Grid = { origin: [-110, 0], step: [-90, 90], limit: { h: 6 } };
const RIGHT: Grid = { origin: [0, 90], step: [-90, 90], limit: { v: 7 } };
/**
 * The step in y is negative, so further rows stack the opposite way from those of the top group.
 */
const BOTTOM: Grid = { origin: [-110, 0], step: [-90, -90], limit: { h: 5 } };

const FOLD_MS = 100;

/** The buttons that float over the city: which are there, where they stand, and what they open. */
export class McFloatBtnCtrl extends Script {
  declare topBtnBox: Node;
  declare rightBtnBox: Node;
  declare bottomBtnBox: Node;
  /** They stay where the page put them. */
  declare otherBtns: Node | readonly Node[];
  declare topFoldBtn: Button;
  declare bottomFoldBtn: Button;
  /** The nodes that were bound last, by their names. */
  private readonly bound = new Map<string, Node>();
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

  /**
   * Hidden buttons are found too, but not those without an entry in floatButtons.
   */
  getBtn(name: string): Node | undefined {
    return this.bound.get(name);
  }

  /** Shows the buttons that are due, and closes the gaps between them. */
  Flush(): void {
    // Binding comes first because it settles what is visible, and the layout leaves no place for
    // hidden buttons.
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
      if (floatButtons[button.name]) this.bound.set(button.name, button);
    }
  }

  private updateVisible(button: Button): void {
    // Later rules overrule earlier ones: isDue, then the activity, then the function. Payment
    // comes last and can only hide. A button with none of these, such as btn_mail, keeps the
    // visibility that its page gave it.
    const { isDue, actState, modular, visibleCond } = floatButtons[button.name] ?? {};
    if (isDue) button.visible = isDue();
    else if (button.name === 'btn_sjsl') button.parent!.visible = getIsRed(RedPointId.历练_神将试炼切页);
    if (actState !== undefined) button.visible = getActState(actState);
    if (modular !== undefined) button.visible = checkFunctionIsOpen(modular);
    if (visibleCond && !GameConfig.isCanPay) button.visible = false;
    if (button.visible) button.find<Node & { ani1: TimeLine }>('ui_effect')?.ani1.play(0, true);
  }

  private layoutBtnBox(box: Node, { origin, step, limit }: Grid): void {
    // filter makes a new array, so the sorting below changes places on the screen but not the
    // order of the children. Equal ranks keep that order, since sort is stable.
    const shown = box.children.filter((child) => child instanceof Button && child.visible && floatButtons[child.name]);
    const ranks = new Map(shown.map((child) => [child, this.rankOf(child.name)]));
    shown.sort((one, other) => ranks.get(other)! - ranks.get(one)!);
    for (const [index, button] of shown.entries()) {
      // Rows fill first under h, columns first under v. The seventh button on top has index 6:
      // column 0, row 1, so it stands at -110,90. The ninth on the right has index 8: column 1,
      // row 1, so it stands at -90,180.
      const [column, row] =
        'h' in limit ? [index % limit.h, Math.floor(index / limit.h)] : [Math.floor(index / limit.v), index % limit.v];
      button.x = origin[0] + step[0] * column;
      button.y = origin[1] + step[1] * row;
    }
  }
  /** Those without an activity come first. */
  private rankOf(name: string): number {
    const type = floatButtons[name]?.actState;
    // Two such buttons differ by 0 and keep their order. A button that isDue ties to an activity
    // has no actState, so it ranks here as well.
    if (type === undefined) return Number.MAX_VALUE;
    return CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', type)?.rank ?? 0;
  }

  private onBtnClick(target: Button): void {
    // The order of the cases matters: btn_lianmengzhan has both a noopen and a name, and must say
    // that it is closed rather than send its entry.
    const entry = floatButtons[target.name];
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
    // The flag turns before the tween has run, so a second tap within the 100 ms already turns the
    // group back.
    if (isBottom) this._isFoldBottom = fold;
    else this._isFoldTop = fold;
    // A folded bottom group gives btn_gengduo.png, an unfolded top group btn_gengduoyuan1.png.
    button.skin = `tongyong/btn_gengduo${isBottom ? '' : 'yuan'}${fold ? '' : '1'}.png`;
    // What is folded away may wait for the player.
    button.showRed = fold;
    button.script(RedPointCtrl)?.refresh();
    const size = fold ? 0 : 1;
    // The top button folds the right group along with its own. The boxes are shrunk and faded, not
    // hidden, so Flush goes on laying out their buttons meanwhile.
    for (const box of isBottom ? [this.bottomBtnBox] : [this.topBtnBox, this.rightBtnBox])
      tweens.to(box, { scaleX: size, scaleY: size, alpha: size }, FOLD_MS, { replace: true });
  }

  private updateActState(record?: { acttype: number; state: number }): void {
    // An event without a record changes nothing. With one, the offer is considered for
    // recommendation before the buttons are refreshed.
    if (!record) return;
    recommendPack(record);
    this.Flush();
  }
}
