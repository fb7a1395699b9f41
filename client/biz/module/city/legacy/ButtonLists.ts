/*
 * Decides which buttons of the earlier city are visible, puts them in their four lists and folds
 * the lists away. Visibility is settled first, by showDue and then by applyGates, which apart from
 * the two hubs just takes buttons away; the place methods then close the gaps. Folding is
 * separate: it scales whole lists and leaves the visibility of their buttons alone. What a button
 * opens and which activity it belongs to come from the BUTTONS table.
 */
import { ActType } from '../../../../../protocol/enums/activity';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Channel, ChannelType, isMiniGame } from '../../../../core/config/Channel';
import { GameConfig } from '../../../../core/config/GameConfig';
import { getActState } from '../../../../core/general/activities';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { wxStatus } from '../../../../core/native/miniGame/wxUtils';
import { Res } from '../../../../core/res/Res';
import { GameData } from '../../../../core/state/GameData';
import type { Button } from '../../../../engine/controls/button';
import type { Node } from '../../../../engine/nodes/node';
import type { TimeLine } from '../../../../engine/time/timeLine';
import { tweens } from '../../../../engine/time/tweens';
import { UIName } from '../../../../ui/tables/UIName';
import { accountButton } from '../accountButton';
import type { CityLayer } from './CityLayer';
import { BUTTONS, type ButtonName, namesOf, RIGHT, TOP } from './legacyButtons';
import { isOffered } from './Offers';
import { redOf } from './redPoints';

const STEP = 90;
const FOLD_MS = 100;
const NO_RANK = 100;
/** The stage from which each of the two hubs has its button. */
const FROM_STAGE = { btn_fuli: 5, btn_huodong: 1 } as const;

/**
 * Undefined for a button without an activity type as well as for a type without a row; callers
 * treat both alike, as no condition and no rank of its own.
 */
const rowOf = (name: ButtonName) => {
  const { type } = BUTTONS[name];
  return type === undefined ? undefined : CfgUtil.getJsonDataById(Res.Json.JSON_ActControl, 'type', type);
};
const rankOf = (name: ButtonName): number => rowOf(name)?.rank ?? NO_RANK;

/** The place of a list's i-th button: `rows` lie to the left of their corner, `columns` above (-1) or below (1) it. */
type Placing = (i: number) => { x: number; y: number };
/**
 * With six to a line, button 0 stands at x = -110, button 5 at -560, and button 6 starts the next
 * line at -110, 90 further on.
 */
const rows =
  (max: number, down: 1 | -1): Placing =>
  (i) => ({ x: -110 - STEP * (i % max), y: down * STEP * Math.floor(i / max) });
/**
 * With five to a column, button 0 stands at 0, 110 away from the corner, and button 5 starts the
 * next column at x = -90.
 */
const columns =
  (max: number, down: 1 | -1): Placing =>
  (i) => ({ x: 0 - STEP * Math.floor(i / max), y: down * (110 + STEP * (i % max)) });

/** The four lists of buttons over the earlier city: who is in them, where each stands, and their folding. */
export class ButtonLists {
  private readonly city: CityLayer;
  /**
   * The highest rank comes first and so stands nearest the corner. Equal ranks, such as several
   * buttons without a row, keep the order of the TOP table.
   */
  private readonly top = namesOf(TOP).sort((one, other) => rankOf(other) - rankOf(one));
  /**
   * Holds the fold buttons whose lists are folded now; at first both are open.
   */
  private readonly folded = new Set<Button>();

  constructor(city: CityLayer) {
    this.city = city;
    for (const name of namesOf(BUTTONS)) {
      btnAddClick(city[name], city, () => BUTTONS[name].open());
      // Not every button has an effect, hence the optional call; those that do loop it from the
      // start.
      city[name].find<Node & { ani1: TimeLine }>('ui_effect')?.ani1.play(0, true);
    }
    btnAddClick(city.btn_shou, city, () => this.fold(city.btn_shou, 'gengduoyuan', city.img_btns3, city.img_btns4));
    btnAddClick(city.btn_more, city, () => this.fold(city.btn_more, 'gengduo', city.img_btns1, city.img_btns2));
    // These two depend on flags set on the global object. In a mini game showCommunity decides
    // about them anew.
    city.btn_haoping.visible = Reflect.get(globalThis, 'showHaoPing') === true;
    city.btn_jiaqun.visible = Reflect.get(globalThis, 'showJiaQun') === true;
  }

  placeBottom(): void {
    this.place(this.city.img_btns1, ['btn_rank', 'btn_mail', 'btn_friend'], rows(5, -1));
    this.place(this.city.img_btns2, ['btn_daily'], columns(5, -1));
  }
  placeTop(): void {
    this.place(this.city.img_btns3, this.top, rows(6, 1));
    this.place(this.city.img_btns4, namesOf(RIGHT), columns(8, 1));
  }
  private place(holder: Node, names: readonly ButtonName[], placing: Placing): void {
    // Hidden buttons take no place, so the others move up: without `btn_mail`, `btn_friend` goes
    // from -290 to -200. This has to be run again after visibility changes.
    const shown: Node[] = names.map((name) => this.city[name]).filter(({ visible }) => visible);
    // Also hides children of the holder that are not among the names.
    for (const child of holder.children) child.visible = shown.includes(child);
    for (const [i, button] of shown.entries()) Object.assign(button, placing(i));
  }

  /** Those that their activity or the channel calls for, before any gate. */
  showDue(): void {
    for (const name of this.top) {
      const { type } = BUTTONS[name];
      // A definite answer from isOffered wins, even false; the state of the activity counts just
      // when it gives none. `btn_tqsc` is due in any case, though applyGates may still hide it.
      if (type !== undefined) this.city[name].visible = name === 'btn_tqsc' || (isOffered(name) ?? getActState(type));
    }
    this.showCommunity();
  }
  private showCommunity(): void {
    const { city } = this;
    const mini = isMiniGame();
    const isOperator = Channel.CUR_CHANNEL === ChannelType.CHANNEL_QN;
    // These switches count in a mini game alone; elsewhere they are off whatever their value.
    const isOn = (name: keyof typeof wxStatus) => mini && Boolean(wxStatus[name]);
    city.btn_online.visible = isOn('WX_ZXFX') && getActState(ActType.TYPE_在线分享);
    city.btn_collect.visible = isOn('WX_SCFX') && getActState(ActType.TYPE_收藏分享);
    city.btn_gongzhong.visible = accountButton() === 'btn_gongzhong';
    city.btn_gzyl.visible = accountButton() === 'btn_gzyl';
    city.btn_dingyue.visible = isOperator;
    // Outside a mini game the two buttons below keep what the constructor gave them.
    if (!mini) return;
    city.btn_jiaqun.visible = isOn('WX_JQ') && !isOperator;
    city.btn_haoping.visible = isOn('WX_HP');
  }

  /** Hides what the player has not come to or cannot pay, and closes the views behind hidden buttons. */
  applyGates(): void {
    const { city } = this;
    const { curMapData, curMapId } = GameData.gameData.game;
    // The hubs are set both ways here, and before the loop, so that the gates below can still hide
    // them. Without map data they stay as they are.
    if (curMapData) for (const name of namesOf(FROM_STAGE)) city[name].visible = curMapId >= FROM_STAGE[name];
    for (const name of namesOf(BUTTONS)) {
      const { pay, view } = BUTTONS[name];
      const row = rowOf(name);
      // Either condition is enough: a row asking for level 20 hides its button at level 19,
      // however far the player has come on the map.
      const isEarly = row && (ServiceHub.player.info.level < row.gradecondition || curMapId < row.levelcondition);
      if (isEarly || (pay && !GameConfig.isCanPay)) city[name].visible = false;
      // Looks at the final visibility, so a view is closed too when showDue had already hidden its
      // button.
      if (view && !city[name].visible) layerIsInStage<string>(view)?.close();
    }
    layerIsInStage(UIName.UI_Name_ActionBg)?.FlushType();
  }

  private fold(button: Button, skin: string, ...holders: Node[]): void {
    // `delete` tells whether the button was in the set: the first press finds nothing and folds,
    // the second takes it out and unfolds.
    const folds = !this.folded.delete(button);
    if (folds) this.folded.add(button);
    // Folded lists show the plain picture, open ones the picture ending in 1.
    button.skin = `tongyong/btn_${skin}${folds ? '' : '1'}.png`;
    const buttons = holders.flatMap(({ children }) => children);
    // While folded, the button stands in for the red points it hides. Buttons that are not visible
    // themselves do not count.
    redOf(button).visible = folds && buttons.some((child) => child.visible && redOf(child).visible);
    const size = folds ? 0 : 1;
    for (const holder of holders)
      tweens.to(holder, { scaleX: size, scaleY: size, alpha: size }, FOLD_MS, { replace: true });
  }
}
