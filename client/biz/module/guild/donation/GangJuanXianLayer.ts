/*
 * Shows three kinds of donation with their cost and gain, the guild's level and the row of chests,
 * and sends the donation and the claims. The constructor fills in what stays fixed, draws once
 * with nothing donated, then hands showDay to the live request; each answer replaces done,
 * progress and box together and redraws through showAll. The guild record is shared with the hall
 * that opened the view, so donated writes into it before it has the hall redraw.
 */
import {
  UnionContributeBonusRequest,
  UnionContributeMainRequest,
  type UnionContributeMainResponse,
  UnionContributeRequest,
  type UnionContributeResponse,
  type UnionSummary,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { PublicReceiveType } from '../../../../core/enums/popups';
import { iconOf } from '../../../../core/general/holdings';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { live } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showBoxBar } from '../../../../ui/parts/progress/showBoxBar';
import { showPublicReceiveLayer } from '../../../../ui/reward/PublicReceiveLayer';
import { showRewardLayer } from '../../../../ui/reward/RewardLayer';
import { UIName } from '../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { guildLevelRow } from '../parts/showHeader';
import { UI_lianmengjuanxian } from './GangJuanXianLayer.page';

const KINDS = [1, 2, 3] as const;

const donate = operation(UnionContributeRequest);
const openChest = operation(UnionContributeBonusRequest);

const kindRow = (type: number) => CfgUtil.getJsonDataById(Res.Json.JSON_UnionContribution, 'type', type)!;

/** The day's donation, and the chests that all donations of the day open. */
@gameview('GangJuanXianLayer')
export class GangJuanXianLayer extends UI_lianmengjuanxian {
  /** The hall's own record. */
  private readonly guild: UnionSummary;
  /**
   * Zero while nothing is donated today, afterwards the kind of the donation, as donated stores
   * it.
   */
  private done = 0;
  private progress = 0;
  private box: readonly number[] = [];
  private readonly ask: () => void;

  constructor([guild]: readonly [guild: UnionSummary]) {
    super();
    this.guild = guild;
    for (const type of KINDS) this.showKind(type);
    openInfo(this, this.btn_info);
    this.showAll();
    this.ask = live(this, UnionContributeMainRequest, this.showDay);
  }

  /**
   * Runs once for each kind, since none of this depends on the day; whether the button is usable
   * is left to showAll.
   */
  private showKind(type: (typeof KINDS)[number]): void {
    const { rewardexp, rewardstage, rewardValue, costValue, vipcondition } = kindRow(type);
    this[`lab_exp${type}`].text = `+${rewardexp}`;
    this[`lab_progress${type}`].text = `+${rewardstage}`;
    this[`lab_points${type}`].text = `+${rewardValue.count}`;
    this[`img_price${type}`].skin = iconOf(costValue);
    this[`lab_price${type}`].text = `${CfgUtil.formatNum(costValue.count)}`;
    this[`lab_vip${type}`].text = vipcondition > 0 ? format(UIText.TEXT_GANG_JUANXIAN_INFO10, vipcondition) : '';
    btnAddClick(this[`btn_donate${type}`], this, () => donate({ type }, this, this.donated));
  }

  private showDay({ done, progress, box }: UnionContributeMainResponse): void {
    this.done = done;
    this.progress = progress;
    this.box = box;
    this.showAll();
  }

  private showAll(): void {
    // One donation of whatever kind locks all three buttons, as done is then above zero; before
    // it, a button is locked only below its VIP level.
    for (const type of KINDS)
      this[`btn_donate${type}`].disabled = this.done > 0 || ServiceHub.player.info.vipLvl < kindRow(type).vipcondition;
    this.showLevel();
    this.lab_progress.text = `${UIText.TEXT_GANG_JUANXIAN_INFO8}:${this.progress}`;
    showBoxBar(
      this.box_chests,
      {
        rows: CfgUtil.getJsonRes(Res.Json.JSON_UnionStageReward) ?? [],
        needed: ({ stagecondition }) => stagecondition,
        progress: this.progress,
        claimed: this.box,
        mayOpen: () => this.hasDonated(),
      },
      this,
      ({ itemValue }) => showPublicReceiveLayer([PublicReceiveType.ITEMS, itemValue, 1]),
      ({ id }) => this.claim(id),
    );
  }

  /**
   * Answers no and shows a tip at the same time, so asking has a visible effect and belongs to a
   * tap, not to a redraw.
   */
  private hasDonated(): boolean {
    if (this.done === 0) showTipLayer(UIText.TEXT_GANG_JUANXIAN_TIP1);
    return this.done > 0;
  }

  private showLevel(): void {
    const { level, exp } = this.guild;
    const [now, next] = [guildLevelRow(level), guildLevelRow(level + 1)];
    if (!now) return;
    // No row for level + 1 means the top level: the bar is full, and the figures and the
    // next-level box are hidden. Otherwise 200 of 84,000 fills about 0.24% of the bar.
    this.prg_exp.value = next ? exp / now.exp : 1;
    this.lab_exp.text = `${exp}/${now.exp}`;
    this.lab_level.text = `${level}`;
    this.lab_size.text = `${now.numbermax}`;
    this.lab_exp.visible = this.box_next.visible = !!next;
    this.lab_levelNext.text = `${level + 1}`;
    this.lab_sizeNext.text = `${next?.numbermax ?? ''}`;
  }

  private donated({ type, progress, level, exp }: UnionContributeResponse): void {
    this.done = type;
    this.progress = progress;
    // Changed in place, because the hall draws from the same object; a new one would leave it with
    // the old level. The member limit follows the new level, or stays if the table has no row for
    // it.
    Object.assign(this.guild, { level, exp, size: guildLevelRow(level)?.numbermax ?? this.guild.size });
    layerIsInStage(UIName.UI_Name_GangMain)?.FlushData();
    this.showAll();
    showTipLayer(UIText.TEXT_GANG_JUANXIAN_TIP2);
  }

  /**
   * Asks for the day again after the rewards rather than adding the box here, so the claimed list
   * comes from the server.
   */
  private claim(box: number): void {
    openChest({ box }, this, ({ rewards }) => {
      showRewardLayer(rewards);
      this.ask();
    });
  }
}
