/*
 * Shows a jade's present attributes and skills beside a roll that is not saved yet. The info,
 * recast and save replies share one shape and all end in redraw, which works out from them alone
 * whether a roll is pending. The server keeps the roll: both buttons send just the jade's code.
 * Saving also marks other live data as outdated.
 */
import {
  SoulRecoinInfoRequest,
  SoulRecoinRequest,
  type SoulRecoinResponse,
  SoulRecoinSaveRequest,
  type SoulRecoinSaveResponse,
  type SoulRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { GameEvent } from '../../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../../core/events/SystemEvents';
import { getSkillInfo } from '../../../../../core/general/heroes/skillTexts';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import { live, outdate } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showCost } from '../../../../../ui/parts/goods/showCost';
import { jadeAttributes, jadeRow } from '../../../../../ui/popups/gear/jades';
import { showAttribute } from '../../../../../ui/popups/showAttribute';
import { gameview } from '../../../../../ui/view/gameview';
import { showJade } from '../cells';
import { UI_hunyuchongzhu } from './HunYuCZLayer.page';

/**
 * The part that the replies have in common, so that one redraw serves them all.
 */
type Recast = Pick<SoulRecoinResponse, 'soul' | 'reproperty' | 'reskill'>;

/** In place of a skill that is not rolled yet. */
const UNKNOWN = 0;
/** How far the recast button steps aside for the save button. */
const ASIDE = -139;

/** Rolls a jade anew. The roll stands beside what the jade has, until the player saves it. */
@gameview('HunYuCZLayer')
export class HunYuCZLayer extends UI_hunyuchongzhu {
  private readonly code: string;

  constructor([jade]: readonly [jade: SoulRecord]) {
    super();
    const { code, dataId } = jade;
    this.code = code;
    showJade(this.img_bg, dataId, this.lab_name);
    this.showCosts(jade);
    btnAddClick(this.btn_recast, this, this.ButtonRecast);
    btnAddClick(this.btn_save, this, this.ButtonSave);
    // The renderers are set before the first reply can fill the lists.
    for (const list of [this.list_attrNow, this.list_attrNew])
      list.onRender(this, (cell) => showAttribute(cell, cell.dataSource));
    for (const list of [this.list_skillNow, this.list_skillNew]) list.onRender(this, this.showSkill);
    // The costs are drawn again when item numbers change. The jade from the opening is enough for
    // this, as only its dataId is used to find the row.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showCosts, [jade]);
    live(this, SoulRecoinInfoRequest, this.redraw, () => ({ code }));
  }

  private ButtonRecast(): void {
    const redraw = (recast: Recast) => this.redraw(recast, UIText.TEXT_HUNYU_CZ_MSG1);
    operation(SoulRecoinRequest)({ code: this.code }, this, redraw);
  }
  private ButtonSave(): void {
    operation(SoulRecoinSaveRequest)({ code: this.code }, this, this.onSaved);
  }

  private onSaved(reply: SoulRecoinSaveResponse): void {
    this.redraw(reply, UIText.TEXT_HUNYU_CZ_MSG2);
    // The bag or the hero that has the jade lies below.
    outdate();
  }

  /**
   * The toast is left out for the plain info request, which is no action of the player. A reply
   * without a soul changes nothing and shows no toast.
   */
  private redraw({ soul, reproperty, reskill }: Recast, toast?: string): void {
    if (!soul) return;
    this.list_attrNow.array = jadeAttributes(soul);
    this.list_skillNow.array = soul.skill;
    // The rolled values are paired with the jade's own dataId, so both sides are worked out by the
    // same function.
    this.list_attrNew.array = jadeAttributes({ dataId: soul.dataId, property: reproperty });
    this.list_attrNew.visible = reproperty.length > 0;
    this.box_random.visible = reproperty.length === 0;
    // Without rolled skills, one placeholder stands for each present skill: two skills give [0,
    // 0]. A jade without skills gets an empty list.
    this.list_skillNew.array = reskill.length > 0 ? reskill : soul.skill.map(() => UNKNOWN);
    // Either part is enough: 3 attributes and no skills already count as a roll to save.
    const isPending = reproperty.length + reskill.length > 0;
    this.btn_save.visible = isPending;
    // The save button's middle is 324 + 115 = 439, which is 139 to the right of the sheets' common
    // middle at 300. The recast button moves as far to the left, so the two mirror each other.
    this.btn_recast.centerX = isPending ? ASIDE : 0;
    if (toast) ServiceHub.ui.floatTips(toast);
  }

  /**
   * The position in recostValue decides the place. If a jade has fewer costs than places, or no
   * row at all, the remaining places are left as they are.
   */
  private showCosts(jade: SoulRecord): void {
    const places = [
      [this.img_cost1, this.lab_cost1],
      [this.img_cost2, this.lab_cost2],
    ] as const;
    for (const [index, [picture, label]] of places.entries()) {
      const cost = jadeRow(jade)?.recostValue[index];
      if (cost) showCost(picture, label, cost);
    }
  }

  /**
   * The placeholder 0 is never looked up. Without a row the cell gets the question mark, an empty
   * name and the label for a random skill.
   */
  private showSkill(cell: CellOf<HunYuCZLayer['list_skillNow'], number>): void {
    const id = cell.dataSource;
    const row = id === UNKNOWN ? undefined : CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', id);
    const icon = row?.icon ?? 'tongyong/pingzhi_wenhao.png';
    // A row can have '-1' as its icon, which means no picture and must not be used as a path.
    cell.img_icon.skin = icon === '-1' ? '' : icon;
    cell.lab_name.text = row?.name ?? '';
    cell.lab_info.text = getSkillInfo(row, 1);
    cell.lab_random.visible = !row;
  }
}
