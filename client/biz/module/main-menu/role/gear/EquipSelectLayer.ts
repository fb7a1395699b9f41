/*
 * Fills the equipment picker and sends the player's choice to the server. The constructor notes
 * hero and place, shows the worn piece when the mode is CHANGE, and requests the pieces for that
 * place; the reply is sorted into the list, whose rows are drawn one by one. Putting on and taking
 * off both end in wear, where only the id that is sent differs, and the view closes when the
 * change succeeds.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroDetail,
  HeroEquipChangeRequest,
  HeroEquipRequest,
  type HeroEquipResponse,
  type RewardRecord,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { EquipSelectMode } from '../../../../../core/enums/popups';
import { CompareEquip } from '../../../../../core/general/heroes/ordering';
import { getPropertyNumShow, getPropertyShow } from '../../../../../core/general/widgets/attributes';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import type { Attribute } from '../../../../../ui/popups/showAttribute';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_zhuangbeixuanze } from './EquipSelectLayer.page';

/**
 * Only the hero's code is read, so a caller may pass a bare base; worn matters in the CHANGE mode
 * alone.
 */
type SelectArgs = readonly [mode: EquipSelectMode, position: number, hero: Pick<HeroDetail, 'base'>, worn?: number];
type Values = EquipSelectLayer['list_valuesWorn'];

/**
 * Sent in place of a piece's id, it leaves the place empty.
 */
const TAKE_OFF = 0;

/** The pieces for one place of a hero. The hero's view hears the change. */
@gameview('EquipSelectLayer')
export class EquipSelectLayer extends UI_zhuangbeixuanze {
  private readonly place: { code: string; equippos: number };

  constructor([mode, equippos, hero, worn = 0]: SelectArgs) {
    super();
    this.place = { code: hero.base?.code ?? '', equippos };
    this.box_worn.visible = mode === EquipSelectMode.CHANGE;
    if (this.box_worn.visible) this.showWorn(worn);
    this.list_equip.scrollBar.hide = true;
    this.list_equip.onRender(this, this.showCandidate);
    // The render handler is set before this request, so that the rows of the first reply already
    // have it.
    live(this, HeroEquipRequest, this.showAll, () => ({ equippos }));
  }

  private showWorn(id: number): void {
    // Without this the candidates would start at 58 and lie over the worn piece.
    this.list_equip.top = this.box_worn.y + this.box_worn.height;
    showPiece(this.img_pieceWorn, this.lab_pieceWorn, this.list_valuesWorn, id);
    btnAddClickWithName(this.btn_off, this, this.wear, UIText.TEXT_EQUIP_CHANGE_INFO2, [TAKE_OFF]);
  }
  private showAll({ pack }: HeroEquipResponse): void {
    // CompareEquip orders the array it is given and its result is not used, so it works on a copy
    // and the reply's own list keeps its order. A reply without a pack gives an empty list and the
    // hint.
    const pieces = [...(pack?.items ?? [])];
    CompareEquip(pieces);
    this.list_equip.array = pieces;
    this.box_empty.visible = pieces.length === 0;
  }
  private showCandidate(row: CellOf<EquipSelectLayer['list_equip'], RewardRecord>): void {
    const { dataId, number } = row.dataSource;
    showPiece(row.img_piece, row.lab_piece, row.list_values, dataId);
    // The count comes from the bag record, as showPiece is given only the id.
    row.img_piece.find<Label>('lab_num')!.text = `${number}`;
    btnAddClickWithName(row.btn_equip, this, this.wear, UIText.TEXT_EQUIP_CHANGE_INFO1, [dataId]);
  }

  private wear(equipid: number): void {
    operation(HeroEquipChangeRequest)({ ...this.place, equipid }, this, () => this.close());
  }
}

/**
 * Shared by the worn piece and the candidates, which is why it takes nodes and not a row. An id
 * without a row in the table gives an empty list of values.
 */
function showPiece(square: Node, name: Label, values: Values, id: number): void {
  displayComponents(square.find<Picture>('img_icon'), name, null, null, { type: RewardType.TYPE_EQUIP, id });
  values.onRender(values, showValue).array =
    CfgUtil.getJsonDataById(Res.Json.JSON_EquipData, 'id', id)?.attributeValue ?? [];
}

function showValue({ img_icon, lab_value, dataSource: { type, count } }: CellOf<Values, Attribute>): void {
  getPropertyShow(img_icon, null, type);
  getPropertyNumShow(lab_value, count, type);
}
