/*
 * Shows the guild's technology lines and lets the player light nodes or reset a line. `tech` holds
 * the server's state and the selected tab says which line is drawn; `lineAt` joins that state with
 * the table row, and the drawing methods work from the result. A first answer replaces `tech`
 * whole, while lighting and resetting swap one line through `replace`, which redraws. Changes in
 * the player's items rerun `showMeans` alone.
 */
import {
  UnionTechLightRequest,
  type UnionTechLightResponse,
  UnionTechRequest,
  type UnionTechResetResponse,
  type UnionTechResponse,
  type UnionTechState,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { getPropertyShow } from '../../../../core/general/widgets/attributes';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showCost } from '../../../../ui/parts/goods/showCost';
import { showAttribute } from '../../../../ui/popups/showAttribute';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { openAbove } from '../parts/openAbove';
import { UI_lianmengkeji } from './GangSkillLayer.page';
import { bonusesOf, canLight, isAtTop, isHeldBack, type Line, nextPrice } from './techRules';

const NODES = [0, 1, 2, 3, 4, 5] as const;

/** The four lines of the guild technology, each a ring of six nodes that are lit in turn. */
@gameview('GangSkillLayer')
export class GangSkillLayer extends UI_lianmengkeji {
  /** In the order of the tabs; empty until the server has told. */
  private tech: UnionTechState[] = [];

  constructor() {
    super();
    // A changed number of items can alter what is affordable, so price and red dots are worked out
    // again.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showMeans);
    this.list_bonus.onRender(this, this.showBonus).array = [];
    this.list_price.onRender(this, (row) => showCost(row.img_cost, row.lab_cost, row.dataSource)).array = [];
    btnAddClick(this.btn_light, this, this.light);
    btnAddClick(this.btn_reset, this, this.offerReset);
    openInfo(this, this.btn_info);
    this.tab_line.selectedIndex = 0;
    this.tab_line.on('change', this, this.showLine);
    this.ani_turn.play(0, true);
    // Draws the sky and the master of the first tab at once; the rest waits for the answer.
    this.showLine();
    live(this, UnionTechRequest, this.showTech);
  }

  private lineAt(tab = this.tab_line.selectedIndex): Line | undefined {
    // Tabs count from 0 and the table's types from 1.
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_UnionSkill, 'type', tab + 1);
    const state = this.tech.find(({ dataId }) => dataId === row?.id);
    // Undefined until the server has told of the line, so callers must test for it.
    return row && state ? { ...row, level: state.level, pos: state.pos } : undefined;
  }

  private showTech({ tech }: UnionTechResponse): void {
    this.tech = tech;
    this.showLine();
  }

  private showLine(): void {
    const type = this.tab_line.selectedIndex + 1;
    this.img_sky.skin = `lianmeng_keji/sky${type}.png`;
    this.img_master.skin = `lianmeng_keji/master${type}.png`;
    const line = this.lineAt();
    if (!line) return;
    this.lab_name.text = format(line.title, line.level);
    this.lab_level.text = `(${line.level}/${line.lvmax})`;
    for (const node of NODES) {
      // `pos` is the next node to light: at 2, nodes 0 and 1 are lit. At the top the whole ring is
      // lit, whatever `pos` says.
      const isLit = isAtTop(line) || node < line.pos;
      this[`img_node${node}`].skin = line.icon[node]!;
      this[`img_node${node}`].gray = !isLit;
      this[`img_halo${node}`].visible = this[`img_arc${node}`].visible = isLit;
    }
    this.showNext(line);
    this.list_bonus.array = bonusesOf(line);
    this.showMeans();
  }

  private showNext(line: Line): void {
    const next = isAtTop(line) ? undefined : line.attributeValue[line.pos];
    // With no next node there is nothing to select, announce or light, so the three go together.
    this.img_select.visible = this.box_next.visible = this.btn_light.visible = !!next;
    if (!next) return;
    Object.assign(this.img_select, this.placeOf(line.pos));
    getPropertyShow(null, this.lab_next, next.type);
    // The table counts in hundredths of a percent: 250 reads +2.5%.
    this.lab_gain.text = `+${next.count / 100}%`;
  }

  /**
   * `pos` must lie from 0 to 5, as there is no box for another.
   */
  private placeOf(pos: number) {
    const { x, y } = this[`box_node${NODES[pos]!}`];
    return { x, y };
  }

  private showBonus(row: CellOf<GangSkillLayer['list_bonus'], { type: number; count: number }>): void {
    showAttribute(row, row.dataSource);
  }

  /** All that follows what the player owns. */
  private showMeans(): void {
    const chosen = this.lineAt();
    if (!chosen) return;
    this.list_price.array = nextPrice(chosen);
    this.btn_light.find('img_red')!.visible = canLight(chosen, this.tech);
    // Goes through the tabs, not just the open one, so a dot can point to a line that is out of
    // sight.
    for (const tab of UIText.TEXT_GANG_SKILL_INFO1.keys()) {
      const line = this.lineAt(tab);
      this.tab_line.tab(tab)!.find('img_red')!.visible = !!line && canLight(line, this.tech);
    }
  }

  private light(): void {
    const line = this.lineAt();
    if (!line) return;
    if (isHeldBack(line, this.tech))
      showTipLayer(format(UIText.TEXT_GANG_SKILL_TIP1, line.level - line.limitLevel + 1));
    else operation(UnionTechLightRequest)({ dataId: line.id }, this, this.lit);
  }

  /**
   * The burst belongs on the node just lit, which is the old `pos`; by now `replace` has stored
   * the new state and redrawn the ring.
   */
  private lit({ tech }: UnionTechLightResponse): void {
    const before = this.replace(tech!);
    if (!before) return;
    Object.assign(this.box_light, this.placeOf(before.pos));
    this.ani_light.play();
  }

  private offerReset(): void {
    const tab = this.tab_line.selectedIndex;
    // Read by position, so this counts on `tech` being in tab order.
    const state = this.tech[tab];
    if (!state) return;
    // Nothing is lit yet, so there is nothing to reset. Level 1 with `pos` 0 does open the dialog.
    if (state.level === 0 && state.pos === 0) showTipLayer(UIText.TEXT_GANG_SKILL_TIP2);
    else openAbove(UIName.UI_Name_GangSkillReset, [state, tab]);
  }

  /** The dialog has done it. */
  wasReset({ tech, back }: UnionTechResetResponse): void {
    // What comes back is shown only if the line was known.
    if (this.replace(tech!)) showRewardLayer(back);
  }

  /** Tells the state that the line had; an unknown line changes nothing. */
  private replace(state: UnionTechState): UnionTechState | undefined {
    const before = this.tech.find(({ dataId }) => dataId === state.dataId);
    // Builds a new array with one entry swapped. If none was found, `before` is undefined, equals
    // no entry, and the states stay as they were.
    this.tech = this.tech.map((one) => (one === before ? state : one));
    this.showLine();
    return before;
  }
}
