/*
 * Shows one soul jade with its attributes and skills, and offers what its mode allows. The
 * constructor keeps the jade for the handlers, fills both lists, sets the buttons, and only then
 * stacks the parts and fits the frame's height. Slot and hero are not kept: they travel as
 * arguments to the two handlers that need them. Resolving asks the player and then waits for the
 * server, while taking off sends its message and closes at once.
 */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { RewardType } from '../../../../protocol/enums/reward';
import { SoulChangeRequest, type SoulRecord, SoulResolveRequest } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { HunYuChangeMode, HunYuInfoType } from '../../../core/enums/popups';
import { GongFangTab } from '../../../core/enums/tabs';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { getSkillInfo } from '../../../core/general/heroes/skillTexts';
import { btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import type { CellOf } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { operation } from '../../../net/operation';
import { gameScreen, MainMenuBtnType, openArea } from '../../helper/mainMenu';
import { flowDown } from '../../parts/layout/flowDown';
import { showPromptBoard } from '../../prompt/showPromptBoard';
import { displayComponents } from '../../reward/displayComponents';
import { UI_SHOW_TYPE } from '../../tables/UIConst';
import { UIName } from '../../tables/UIName';
import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { showAttributePairs } from '../showAttribute';
import { UI_hunyuxiangqing } from './HunYuInfoLayer.page';
import { jadeAttributes, jadeRow } from './jades';

/**
 * A jade in a slot comes with the slot's number and its hero; the other modes know neither.
 */
type HunYuArgs =
  | readonly [mode: typeof HunYuInfoType.BAG | typeof HunYuInfoType.SHOW, jade: SoulRecord]
  | readonly [mode: typeof HunYuInfoType.SLOT, jade: SoulRecord, slot: number, hero: { readonly code: string }];

/**
 * Where the attributes begin, under their heading at 190; the page gives `list_base` no `y`.
 */
const BASE_TOP = 232;
/** Below the last thing, without and with two lines of buttons. */
const MARGIN = 28;
/**
 * The upper line stands 114 above the bottom, which leaves 92 for its buttons and the space over
 * them.
 */
const BUTTONS = 206;

/** A soul jade, and what can be done with it where it was found. */
@gameview('HunYuInfoLayer', { zorderLevel: ZOrderLevel.INFO })
export class HunYuInfoLayer extends UI_hunyuxiangqing {
  private readonly jade: SoulRecord;

  constructor(args: HunYuArgs) {
    super();
    const [mode, jade] = args;
    this.jade = jade;
    const icon = this.img_bg.find<Picture>('img_icon');
    displayComponents(icon, this.lab_name, null, null, { type: RewardType.TYPE_魂玉, id: jade.dataId });
    this.lab_type.text = UIText.TEXT_HUNYU_SHOW_INFO10;
    showAttributePairs(this.list_base, jadeAttributes(jade));
    this.showSkills(jade.skill);
    this.showButtons(mode);
    // Tests `args[0]` and not `mode`, because only that narrows the tuple so that `args[2]` and
    // `args[3]` exist.
    if (args[0] === HunYuInfoType.SLOT) this.wireWorn(args[2], args[3]);
    // Comes last, as `showSkills` decides the height of the skills and whether they are seen.
    const end = flowDown(BASE_TOP, [this.list_base, 0], [this.img_skill, 12], [this.list_skill, 10]);
    this.img_frame.height = end + (mode === HunYuInfoType.SHOW ? MARGIN : BUTTONS);
  }

  /**
   * A jade without skills hides the list, its heading and the preview button together. The height
   * follows the count: two skills with cells of 116 take 232.
   */
  private showSkills(skills: readonly number[]): void {
    const { list_skill: list } = this;
    list.visible = this.img_skill.visible = this.btn_skilllook.visible = skills.length > 0;
    list.height = skills.length * list.cellHeight;
    list.onRender(this, this.showSkill).array = skills;
  }
  private showSkill(cell: CellOf<HunYuInfoLayer['list_skill'], number>): void {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', cell.dataSource);
    // An icon of '-1' means none: the picture is left as it is, and so it is for a skill that the
    // table lacks.
    if (row && row.icon !== '-1') cell.img_icon.skin = row.icon;
    cell.lab_name.text = row?.name ?? '';
    cell.lab_info.text = getSkillInfo(row, 1);
  }

  /**
   * BAG shows mix, recast, resolve and equip; SLOT shows mix, recast, take off and change; SHOW
   * shows none of these six. Five buttons are wired in every mode, as their handlers need at most
   * the jade; the two for a worn jade are left to `wireWorn`.
   */
  private showButtons(mode: HunYuInfoType): void {
    const { btn_mix, btn_chongzhu, btn_del, btn_equip, btn_unequip, btn_change } = this;
    btn_mix.visible = btn_chongzhu.visible = mode !== HunYuInfoType.SHOW;
    btn_del.visible = btn_equip.visible = mode === HunYuInfoType.BAG;
    btn_unequip.visible = btn_change.visible = mode === HunYuInfoType.SLOT;
    btnAddClickWithName(this.btn_skilllook, this, this.ButtonSkillLook, UIText.TEXT_HUNYU_SHOW_INFO3);
    btnAddClickWithName(btn_chongzhu, this, this.ButtonChongZhu, UIText.TEXT_HUNYU_SHOW_INFO7);
    btnAddClickWithName(btn_mix, this, this.ButtonMix, UIText.TEXT_HUNYU_SHOW_INFO11);
    btnAddClickWithName(btn_del, this, this.ButtonDel, UIText.TEXT_HUNYU_SHOW_INFO13);
    btnAddClickWithName(btn_equip, this, this.ButtonEquip, UIText.TEXT_HUNYU_SHOW_INFO14);
  }
  private ButtonSkillLook(): void {
    ServiceHub.ui.showView(UIName.UI_Name_BingFaLook);
    this.close();
  }
  private ButtonChongZhu(): void {
    this.close();
    ServiceHub.ui.showView(UIName.UI_Name_HunYuCZ, [this.jade]);
  }
  private ButtonMix(): void {
    // Stops here while the function is still locked, before anything on the screen changes.
    if (!checkFunctionIsOpen(FuncModule.TYPE_魂玉合成, true)) return;
    gameScreen()?.showMainUI(true);
    const { TYPE_POPUP_TRUE: showType } = UI_SHOW_TYPE;
    ServiceHub.ui.showView({ name: UIName.UI_Name_GongFang, args: [[GongFangTab.SOUL_JADE]], showType });
  }
  private ButtonEquip(): void {
    openArea(MainMenuBtnType.TYPE_武将);
  }
  private ButtonDel(): void {
    gameScreen()?.showMainUI(true);
    // The first gain is the one named in the question. With no row or an empty `resolveValue` no
    // question is asked, so nothing can be resolved.
    const gain = jadeRow(this.jade)?.resolveValue[0];
    if (!gain) return;
    // Runs only when the player agrees; the view then stays until the server has confirmed.
    const resolve = () => operation(SoulResolveRequest)({ code: this.jade.code }, this, () => this.close());
    showPromptBoard(format(UIText.TEXT_HUNYU_DEL_TIP, gain.count), 2, this, [resolve, null]);
  }

  private wireWorn(slot: number, hero: { readonly code: string }): void {
    btnAddClickWithName(this.btn_unequip, this, this.ButtonUnEquip, UIText.TEXT_HUNYU_SHOW_INFO8, [slot, hero]);
    btnAddClickWithName(this.btn_change, this, this.ButtonChange, UIText.TEXT_HUNYU_SHOW_INFO9, [slot, hero]);
  }
  private ButtonUnEquip(pos: number, { code: hero }: { readonly code: string }): void {
    // Sent without waiting for an answer, so the view closes whatever the server says.
    ServiceHub.net.sendMsg({ req: SoulChangeRequest, hero, pos });
    this.close();
  }
  private ButtonChange(slot: number, hero: { readonly code: string }): void {
    // The jade stands before the hero here, unlike in this view's own arguments, where it comes
    // before the slot.
    ServiceHub.ui.showView(UIName.UI_Name_HunYuChange, [HunYuChangeMode.INFO, slot, this.jade, hero]);
    this.close();
  }
}
