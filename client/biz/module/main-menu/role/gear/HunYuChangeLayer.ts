/*
 * Lists the player's jades and puts the chosen one into a slot of the hero. The constructor keeps
 * hero and slot and requests the jades; the reply is sorted into the rows, and each row draws its
 * values and skills as lines. A tap on the frame or on a skill opens the jade's own view, while
 * the button sends the change and closes the picker once it is accepted.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  SoulChangeRequest,
  type SoulRecord,
  SoulsRequest,
  type SoulsResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { type HunYuChangeMode, HunYuInfoType } from '../../../../../core/enums/popups';
import { getPropertyNumShow, getPropertyShow } from '../../../../../core/general/widgets/attributes';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import type { CellOf } from '../../../../../engine/controls/list';
import type { Picture } from '../../../../../engine/nodes/picture';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { jadeAttributes } from '../../../../../ui/popups/gear/jades';
import { displayComponents } from '../../../../../ui/reward/displayComponents';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { sortJades } from '../../bag/bagRecords';
import { UI_hunyuxuanze } from './HunYuChangeLayer.page';

/**
 * The constructor reads neither mode nor worn; slot and hero alone decide what is sent.
 */
type ChangeArgs = readonly [
  mode: HunYuChangeMode,
  slot: number,
  worn: SoulRecord | null | undefined,
  hero: Pick<HeroRecord, 'code'>,
];
type Row = CellOf<HunYuChangeLayer['list_jade'], SoulRecord>;

/** The jades for one slot of a hero, whether it is empty or not. */
@gameview('HunYuChangeLayer')
export class HunYuChangeLayer extends UI_hunyuxuanze {
  private readonly place: { hero: string; pos: number };

  constructor([, pos, , hero]: ChangeArgs) {
    super();
    this.place = { hero: hero.code, pos };
    this.list_jade.scrollBar.hide = true;
    this.list_jade.onRender(this, this.showJade);
    btnAddClickWithName(this.btn_source, this, () => showTipLayer(UIText.TEXT_NO_OPEN), UIText.TEXT_HUNYU_SHOW_INFO12);
    live(this, SoulsRequest, this.showAll);
  }

  private showAll({ souls }: SoulsResponse): void {
    this.list_jade.array = sortJades(souls);
    this.box_empty.visible = souls.length === 0;
  }
  private showJade({ img_row, img_bg, lab_name, list_lines, btn_equip, dataSource: jade }: Row): void {
    displayComponents(img_bg.find<Picture>('img_icon'), lab_name, null, null, {
      type: RewardType.TYPE_魂玉,
      id: jade.dataId,
    });
    // A jade with two values and one skill gets two lines, one with neither gets none.
    const length = Math.max(jade.property.length, jade.skill.length);
    // Each line receives the whole jade and finds its own value and skill by its index, since the
    // two arrays may differ in length.
    list_lines.onRender(this, showLine).array = Array.from({ length }, () => jade);
    onTap(img_row, null, preview, [jade]);
    btnAddClickWithName(btn_equip, this, this.wear, UIText.TEXT_EQUIP_CHANGE_INFO1, [jade.code]);
  }

  /**
   * The empty onError leaves a refusal without a message, and the picker stays open because close
   * runs only on success.
   */
  private wear(code: string): void {
    operation(SoulChangeRequest, { onError: () => {} })({ ...this.place, code }, this, () => this.close());
  }
}

function preview(jade: SoulRecord): void {
  ServiceHub.ui.showView(UIName.UI_Name_HunYuInfo, [HunYuInfoType.SHOW, jade]);
}

/** The jade's value and its skill of that number, as far as it has them. */
function showLine(line: CellOf<Row['list_lines'], SoulRecord>): void {
  const { img_icon, lab_value, btn_skill, lab_skill, dataSource: jade, index } = line;
  // Undefined when the jade has fewer skills than lines.
  const skillId = jade.skill[index];
  // The slice holds the one value of this line, or nothing past the end, in which case value is
  // undefined and icon and label are hidden.
  const [value] = jadeAttributes({ dataId: jade.dataId, property: jade.property.slice(index, index + 1) });
  img_icon.visible = lab_value.visible = value !== undefined;
  if (value) {
    getPropertyShow(img_icon, lab_value, value.type);
    // getPropertyShow has just written the value's name into the label. It is read here as the
    // prefix before the label is overwritten, so the text becomes 防御: followed by the number.
    // Swapping the two calls would lose the name.
    getPropertyNumShow(lab_value, value.count, value.type, `${lab_value.text}:`);
  }
  const skill = skillId && CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', skillId);
  lab_skill.text = skill ? `【${skill.name}】` : '';
  // Set on each drawing, so that the tap belongs to the jade now on the line; without a skill it
  // does nothing.
  onTap(btn_skill, null, () => skill && preview(jade), []);
}
