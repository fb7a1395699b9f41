/*
 * Edits a guild's slogan and joining rules, starting from the hall's record, and sends them
 * together when saved. The level lives in the text field alone: the `level` getter reads it and
 * `showLevel` writes it back within bounds, and the buttons, the blur event and saving all rely on
 * this pair. After a successful save the reply is handed to the hall and the form closes.
 */
import {
  UnionJoinSetRequest,
  type UnionJoinSetResponse,
  type UnionMainResponse,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { UIText } from '../../../../../core/text/UIText';
import { operation } from '../../../../../net/operation';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengzhaomu } from './GangRecruitLayer.page';

/** The guild's slogan, and who may join it. */
@gameview('GangRecruitLayer')
export class GangRecruitLayer extends UI_lianmengzhaomu {
  constructor([hall]: readonly [hall: UnionMainResponse]) {
    super();
    // A guild without joining rules is shown as free to join from level 1.
    const { slogan, join } = hall.info!;
    this.input_slogan.text = slogan;
    // The choice has to come before the level, because choosing free entry resets the level to 1.
    // In the other order a guild with free entry and level 2 would open showing 1.
    this.choose(join?.audit ?? false);
    this.showLevel(join?.value ?? 1);
    // Both handlers set both boxes, so tapping the one already selected cannot leave the form
    // without a choice.
    this.chk_free.on('change', this, () => this.choose(false));
    this.chk_audit.on('change', this, () => this.choose(true));
    // Typing is left alone until the field loses focus. An emptied field then turns to 1.
    this.input_level.on('blur', this, () => this.showLevel(this.level));
    onTap(this.btn_plus, this, () => this.showLevel(this.level + 1), []);
    onTap(this.btn_minus, this, () => this.showLevel(this.level - 1), []);
    btnAddClick(this.btn_save, this, this.save);
    openInfo(this, this.btn_info);
  }

  /**
   * Empty text gives 0 and unreadable text gives NaN, and both fall back to 1.
   */
  private get level(): number {
    return Number(this.input_level.text) || 1;
  }

  /**
   * The lower bound is kept here: minus at level 1 asks for 0 and shows 1. There is no upper bound
   * in this method.
   */
  private showLevel(level: number): void {
    this.input_level.text = `${Math.max(level, 1)}`;
  }

  private choose(audit: boolean): void {
    this.chk_audit.selected = audit;
    this.chk_free.selected = !audit;
    if (!audit) this.showLevel(1);
  }

  private save(): void {
    const slogan = this.input_slogan.text;
    // The level is read through the getter, so an empty field is sent as 1 and not as 0.
    const join = { condition: 1, value: this.level, audit: this.chk_audit.selected };
    if (slogan === '') showTipLayer(UIText.TEXT_GANG_RECRUIT_TIP1);
    else operation(UnionJoinSetRequest)({ join, slogan }, this, this.saved);
  }

  private saved(reply: UnionJoinSetResponse): void {
    // The hall takes the new rules from the reply, so that the form shows them when it is opened
    // again.
    layerIsInStage(UIName.UI_Name_GangMain)?.FlushRecruit(reply);
    this.close();
    showTipLayer(UIText.TEXT_GANG_RECRUIT_MSG1);
  }
}
