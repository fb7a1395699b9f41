/*
 * Shows one shard, what it becomes, and the buttons to get there. The view is kept after closing,
 * so initView runs for each opening and has to set again whatever depends on the shard: texts,
 * visibility, button places and height. It stores the shard first, because showButtons and the
 * button handlers read it from the field. Hero shards are made into heroes here or, for several at
 * once, in the view that asks for a count; artifact shards only lead on to the artifacts.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RewardType } from '../../../../../protocol/enums/reward';
import { ChipCompoundRequest, type ChipCompoundResponse } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { getSkillUpStarList, type HeroSkillSlot } from '../../../../core/general/heroes/skillSlots';
import { getRewardStruct } from '../../../../core/general/rewards';
import { btnAddClickWithName } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import type { RewardLike } from '../../../../core/hub/services';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import type { CellOf } from '../../../../engine/controls/list';
import type { Picture } from '../../../../engine/nodes/picture';
import { operation } from '../../../../net/operation';
import { LinkGo } from '../../../../ui/helper/LinkGo';
import { showTipGoLayer } from '../../../../ui/helper/whereToGet';
import { fitFigure } from '../../../../ui/parts/heroes/fitFigure';
import { flowDown } from '../../../../ui/parts/layout/flowDown';
import { displayComponents, normalised } from '../../../../ui/reward/displayComponents';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ZOrderLevel } from '../../../../ui/tables/ZOrderLevel';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { ItemGridCtrl } from '../../../common/component/ItemGridCtrl';
import { type BagRecord, shardRow } from './bagRecords';
import { UI_suipianxiangqing } from './JiangHunMixLayer.page';

/** From the hero's feet up to the edge of its picture. */
const HEADROOM = 250;

/** The shard of one certain hero or artifact, whose id it has. */
const NAMED = 1;
/**
 * Where the field with the effect ends on the page: 194 + 52.
 */
const TOP = 246;
/** Below the last thing, without and with a line of buttons. */
const MARGIN = 34;
const BUTTONS = 122;
/** From the middle, of a button that has another beside it. */
const ASIDE = 123;

/** A shard and what it becomes. From the bag, it makes heroes. */
@gameview('JiangHunMixLayer', { keepAfterClose: true, zorderLevel: ZOrderLevel.INFO })
export class JiangHunMixLayer extends UI_suipianxiangqing {
  /**
   * Holds nothing real until initView has run.
   */
  private shard: BagRecord = { type: RewardType.TYPE_碎片, id: 0, num: 0 };

  /**
   * The shard may come with an id or with a dataId; normalised gives the id for both. Without the
   * second argument the view only informs.
   */
  initView([given, withButtons = false]: readonly [shard: RewardLike, withButtons?: boolean]): void {
    const { type, id } = normalised(given);
    // The number of a reward is not what the player owns.
    const shard = { type, id, num: ServiceHub.item.getPackageItemNum(type, id) };
    this.shard = shard;
    const row = shardRow(shard);
    displayComponents(this.img_bg.find<Picture>('img_icon'), this.lab_name, null, null, shard);
    this.lab_owned.text = format(UIText.TEXT_BAG_INFO2, shard.num);
    this.lab_type.text = row?.typedes ?? '';
    this.lab_effect.text = row ? UIText.TEXT_PUBLIC_INFO9 + row.effect : '';

    // Other shards, or one without a row, have no certain result, so preview and skills stay
    // hidden.
    const isNamed = row?.type === NAMED;
    const isHero = type !== RewardType.TYPE_神器碎片;
    this.box_preview.visible = isNamed;
    // The skills, the qualification and the hero's figure belong together. An artifact has only
    // its figure, on the same stage.
    this.box_skill.visible = this.lab_qualification.visible = this.ani_hero.visible = isNamed && isHero;
    this.ani_artifact.visible = isNamed && !isHero;
    if (this.ani_hero.visible) this.showHero(id);
    if (this.ani_artifact.visible) this.showArtifact(id);
    this.showButtons(withButtons, isHero);
    // This waits until the boxes are shown or hidden, since the frame has to end below what is
    // left. The space under it is 122 with buttons and 34 without.
    const end = flowDown(TOP, [this.box_preview, 12], [this.box_skill, 12]);
    this.img_frame.height = end + (withButtons ? BUTTONS : MARGIN);
  }

  /**
   * At 50 for a hero, 157 shards allow 3 and open the choice of a count, 57 allow 1 and make it at
   * once, and 7 allow none and show where to get more.
   */
  ButtonMix(): void {
    const { type, id, num: owned } = this.shard;
    const need = shardRow(this.shard)?.synthesis;
    // Covers a shard without a row as well as a need of 0, by which the next line would divide.
    if (!need) return;
    const num = Math.floor(owned / need);
    if (num === 0) showTipGoLayer({ type, id });
    else if (num === 1) this.ButtonMixEx();
    else {
      // The number handed on is that of the heroes that can be made, not that of the shards.
      ViewMgr.createUIByName(UIName.UI_Name_ItemUse, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, [
        { type, id, num },
      ]);
      this.close();
    }
  }
  /** One hero, without asking. */
  ButtonMixEx(): void {
    operation(ChipCompoundRequest)({ dataId: this.shard.id, num: 1 }, this, this.onMade);
  }
  /**
   * The reply brings heroes, which are turned into rewards for display. The number of shards is
   * not corrected here, as the next opening reads it anew.
   */
  private onMade({ heros }: ChipCompoundResponse): void {
    showRewardLayer(getRewardStruct(heros, RewardType.TYPE_HERO));
    this.close();
  }

  private showHero(id: number): void {
    const row = ServiceHub.hero.getHeroCollectCfgByHeroId(id);
    if (!row) return;
    // The figure gets its source first, since the fitting and the animation are meant for the new
    // one.
    this.ani_hero.source = row.animation;
    fitFigure(this.ani_hero, HEADROOM);
    this.ani_hero.play('ani_stand', true);
    this.lab_qualification.text = format(UIText.TEXT_ROLE_INFO13, row.qualifications);
    this.list_skill.onRender(
      this,
      ({ img_bg, dataSource: slot }: CellOf<JiangHunMixLayer['list_skill'], HeroSkillSlot>, index) => {
        const args = [slot.id, row.condition[0], row.initialStartcs, -1, true] as const;
        // The slot goes in as a copy, so that fields written to it do not reach the list's own
        // data. A tap opens the skill with the arguments of this slot.
        img_bg
          .script(ItemGridCtrl)!
          .setData({ ...slot }, index, () => ServiceHub.ui.showView(UIName.UI_Name_SkillInfo, args));
      },
    ).array = getSkillUpStarList(row);
  }
  private showArtifact(id: number): void {
    // The shard's id is the artifact's id too, so it finds the row directly.
    this.ani_artifact.source = CfgTables.getTable(Res.CONFIG.WEAPON).getCfg(id)?.animation ?? '';
    this.ani_artifact.play('ani_stand', true);
  }

  private showButtons(withButtons: boolean, isHero: boolean): void {
    const { btn_source, btn_mix, btn_use, shard } = this;
    // The ways are found by the id alone, which shards of different types may share; the type is
    // compared below.
    const ways = CfgUtil.getJsonDatasById(Res.Json.JSON_GetJump, 'tid', shard.id);
    btn_mix.visible = withButtons && isHero;
    btn_use.visible = withButtons && !isHero;
    // Stands only beside the mix button, and only if a way is known. An artifact shard never shows
    // it.
    btn_source.visible = btn_mix.visible && ways.some(({ type }) => type === shard.type);
    // Left in the middle, the mix button would run into the source button.
    btn_mix.centerX = btn_source.visible ? ASIDE : 0;
    btnAddClickWithName(btn_source, this, this.ButtonSource, UIText.TEXT_PUBLIC_INFO11);
    btnAddClickWithName(btn_mix, this, this.ButtonMix, UIText.TEXT_JIANGHUN_INFO1);
    btnAddClickWithName(btn_use, this, this.ButtonUse, UIText.TEXT_PUBLIC_INFO10);
  }
  private ButtonSource(): void {
    // Closes before the tip opens, whereas ButtonMix leaves the view open under it.
    this.close();
    showTipGoLayer(this.shard);
  }
  /**
   * Nothing is sent here. Once the weapon task is passed the player is led to the artifacts;
   * before that a toast says why not.
   */
  private ButtonUse(): void {
    if (ServiceHub.shenqi.isPassWeaponTask())
      LinkGo({ linktype: UIName.UI_Name_ShenQi, linkmodular: FuncModule.TYPE_神器, linkref: [-1] });
    else showTipLayer(UIText.TEXT_SHENQI_MSG5);
  }
}
