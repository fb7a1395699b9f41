/*
 * Shows one piece of equipment and wires its two buttons by the mode it was opened in. The
 * constructor looks up the piece's row, fills the picture, attributes and set, then chooses the
 * buttons, and last stacks the parts and fits the frame around them. That order matters, since the
 * height rests on what was filled and hidden before. Selling and changing hand over to other
 * views, while taking off asks the server and waits for its answer.
 */
import { RewardType } from '../../../../protocol/enums/reward';
import { type HeroDetail, HeroEquipChangeRequest } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { EquipInfoType, EquipSelectMode } from '../../../core/enums/popups';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { operation } from '../../../net/operation';
import { MainMenuBtnType, openArea } from '../../helper/mainMenu';
import { flowDown } from '../../parts/layout/flowDown';
import { displayComponents } from '../../reward/displayComponents';
import { UIName } from '../../tables/UIName';
import { UISkin } from '../../tables/UISkin';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { closeAtOnce } from '../closeAtOnce';
import { type Attribute, showAttribute, showAttributePairs } from '../showAttribute';
import { UI_zhuangbeixiangqing } from './EquipInfoLayer.page';

type Piece = Readonly<{ id: number }>;
/**
 * Also the order of the handlers' parameters and of what the select view gets, so a change here
 * reaches all of them.
 */
type Worn = readonly [slot: number, hero: Pick<HeroDetail, 'base' | 'equips'>, id: number];
/**
 * The mode comes first and decides what follows: a lone piece, or a slot with its hero and the id
 * worn there.
 */
type EquipArgs =
  | readonly [mode: typeof EquipInfoType.BAG | typeof EquipInfoType.SHOW, piece: Piece]
  | readonly [mode: typeof EquipInfoType.SLOT, ...Worn];

/**
 * A piece with this `group` belongs to no set, so no table is asked.
 */
const NO_SET = -1;
/**
 * Only for the words of the count; how many ids the set's row lists is not looked at.
 */
const PIECES = 4;
/** The first bonus comes with this many pieces, each further one with one more. */
const FIRST_BONUS = 2;
/**
 * The same as the `y` of `list_base` in the page, just under its heading; move both together.
 */
const BASE_TOP = 232;
/** Below the last thing, without and with a line of buttons. */
const MARGIN = 36;
const BUTTONS = 126;

/** A piece of equipment with its set, and what can be done with it where it was found. */
@gameview('EquipInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class EquipInfoLayer extends UI_zhuangbeixiangqing {
  constructor(args: EquipArgs) {
    super();
    const isWorn = args[0] === EquipInfoType.SLOT;
    const id = isWorn ? args[3] : args[1].id;
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_EquipData, 'id', id);
    if (!row) {
      // Without a row there is nothing to show, and the steps below read it. The buttons stay
      // unwired, as the view is hidden already and closes a little later.
      closeAtOnce(this);
      return;
    }
    displayComponents(this.img_bg.find<Picture>('img_icon'), this.lab_name, null, null, {
      type: RewardType.TYPE_EQUIP,
      id,
    });
    this.lab_type.text = UIText.TEXT_EQUIP_INFO6 + UIText.TEXT_EQUIP_INFO5[row.position];
    showAttributePairs(this.list_base, row.attributeValue);
    // Only a worn piece has a hero to count by; elsewhere the empty list gives 0 of 4 and every
    // bonus stays idle.
    this.showSet(row.group, isWorn ? args[2].equips : []);

    const hasButtons = args[0] !== EquipInfoType.SHOW;
    this.btn_left.visible = this.btn_right.visible = hasButtons;
    // SHOW takes the second way too, but its buttons stay hidden.
    if (isWorn) this.wireWorn([args[1], args[2], args[3]]);
    else this.wireOwned(args[1]);
    // Must come after `showSet`, which decides whether `img_set` is seen and how high it is.
    const end = flowDown(BASE_TOP, [this.list_base, 0], [this.img_set, 8]);
    this.img_frame.height = end + (hasButtons ? BUTTONS : MARGIN);
  }

  /**
   * Hides the sheet if the piece has no set or the table lacks it. Otherwise it sizes list and
   * sheet by the number of bonuses: three rows of 38 make 114, and the sheet is 52 + 114 + 12 =
   * 178 high.
   */
  private showSet(group: number, worn: readonly number[]): void {
    const set = group === NO_SET ? undefined : CfgUtil.getJsonDataById(Res.Json.JSON_EquipFetterData, 'id', group);
    this.img_set.visible = set !== undefined;
    if (!set) return;
    // Goes through the set's ids, not the worn ones, so a piece worn twice counts once. A set of
    // 11, 12, 13, 14 against worn 11, 12, 13, 0 gives 3.
    const active = set.equipid.filter((id) => worn.includes(id)).length;
    const { list_set: list } = this;
    this.lab_set.text = `${set.name}（${active}/${PIECES}）`;
    list.height = set.attributeValue.length * list.cellHeight;
    list.onRender(this, (row, index) => this.showBonus(row, index, active)).array = set.attributeValue;
    this.img_set.height = list.y + list.height + 12;
  }
  private showBonus(row: CellOf<EquipInfoLayer['list_set'], Attribute>, index: number, active: number): void {
    showAttribute(row, row.dataSource);
    row.lab_stage.text = UIText.TEXT_EQUIP_INFO8[index]!;
    // Bonus 0 needs 2 pieces, bonus 1 needs 3, bonus 2 needs 4. With 3 active, the first two are
    // lit and the third is idle.
    const color = UISkin.ACTIVATION_COLOR[active >= index + FIRST_BONUS ? 1 : 0];
    for (const label of [row.lab_name, row.lab_value, row.lab_stage]) label.color = color;
  }

  private wireOwned(piece: Piece): void {
    btnAddClickWithName(this.btn_left, this, this.ButtonSell, UIText.TEXT_EQUIP_INFO1, [piece]);
    btnAddClickWithName(this.btn_right, this, this.ButtonEquip, UIText.TEXT_EQUIP_INFO2);
  }
  private ButtonSell(piece: Piece): void {
    this.close();
    ServiceHub.ui.showView(UIName.UI_Name_EquipSell, [piece]);
  }
  /**
   * Goes to the area where a hero is chosen; this view does not close itself here.
   */
  private ButtonEquip(): void {
    openArea(MainMenuBtnType.TYPE_武将);
  }

  private wireWorn(worn: Worn): void {
    // The list becomes the handler's parameters, so its order must match their signature.
    btnAddClickWithName(this.btn_left, this, this.ButtonUnEquip, UIText.TEXT_EQUIP_INFO3, [worn[0], worn[1]]);
    btnAddClickWithName(this.btn_right, this, this.ButtonChange, UIText.TEXT_EQUIP_INFO4, [...worn]);
  }
  private ButtonUnEquip(slot: number, { base }: Worn[1]): void {
    const place = { code: base!.code, equippos: slot };
    // Id 0 empties the slot. The view closes only in the callback for success, so a refused
    // request leaves it open for another try.
    operation(HeroEquipChangeRequest)({ ...place, equipid: 0 }, this, () => this.close());
  }
  private ButtonChange(...worn: Worn): void {
    this.close();
    ServiceHub.ui.showView(UIName.UI_Name_EquipSelect, [EquipSelectMode.CHANGE, ...worn]);
  }
}
