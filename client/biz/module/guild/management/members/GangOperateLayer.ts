/*
 * Shows one guild member and sends an officer's actions on them to the server. The constructor
 * ties the member's code to the buttons and draws the first state. The reply to an action ends in
 * `done`, which shows a toast, closes the dialog and has the manager view refresh its list. While
 * the dialog is open, `follow` redraws it from a newer list or closes it.
 */
import { GuildTitle } from '../../../../../../protocol/enums/guild';
import {
  UnionAbdicateRequest,
  UnionExpelRequest,
  type UnionMainResponse,
  type UnionMember,
  UnionViceRequest,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getHeadByPlayerInfo } from '../../../../../core/general/widgets/heads';
import { UIText } from '../../../../../core/text/UIText';
import { operation } from '../../../../../net/operation';
import { openPlayerCard } from '../../../../../ui/popups/player/openPlayerCard';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengcaozuo } from './GangOperateLayer.page';

/** One member, and what an officer can do with them. */
@gameview('GangOperateLayer')
export class GangOperateLayer extends UI_lianmengcaozuo {
  /**
   * Kept as the key for `follow`: a newer list is searched by this code, not for the same object.
   */
  private readonly code: string;

  constructor([member, hall]: readonly [member: UnionMember, hall: UnionMainResponse]) {
    super();
    const code = (this.code = member.info!.playerCode);
    this.lab_code.text = code;
    btnAddClick(this.btn_details, this, () => openPlayerCard(code));
    btnAddClick(this.btn_kick, this, () =>
      operation(UnionExpelRequest)({ code }, this, () => this.done(UIText.TEXT_GANG_OPERATE_MSG1)),
    );
    // Both send the same request with nothing but the code; it holds no direction.
    for (const button of [this.btn_promote, this.btn_demote])
      btnAddClick(button, this, () =>
        operation(UnionViceRequest)({ code }, this, () => this.done(UIText.TEXT_GANG_OPERATE_MSG2)),
      );
    btnAddClick(this.btn_handOver, this, () =>
      operation(UnionAbdicateRequest)({ code }, this, () => this.done(UIText.TEXT_GANG_OPERATE_MSG3)),
    );
    this.showMember(member, hall.type);
  }

  /** The list beneath has a new answer; `own` is the player's post. */
  follow(members: readonly UnionMember[], own: number = GuildTitle.Member): void {
    const member = members.find(({ info }) => info!.playerCode === this.code);
    // Without `own` the post counts as plain member and the dialog closes, as it does when the
    // member has left the list.
    if (member && own !== GuildTitle.Member) this.showMember(member, own);
    else this.close();
  }

  private showMember({ info, type }: UnionMember, own: number): void {
    const player = info!;
    getHeadByPlayerInfo(this.img_head, this.img_headFrame, player);
    this.fot_power.value = `${player.power}`;
    this.lab_name.text = player.nickname;
    this.lab_level.text = this.lab_headLevel.text = `${player.level}`;
    this.showButtons(own, type);
  }

  private showButtons(own: number, other: number): void {
    const leads = own === GuildTitle.Master;
    this.btn_kick.visible = own !== GuildTitle.Member;
    // A vice sees neither promote, demote nor hand-over, so the kick button takes the middle
    // place: x goes from 42 to 222.
    if (!leads) this.btn_kick.x = this.btn_promote.x;
    // The two tests on `other` exclude each other, which keeps the buttons that share a spot from
    // showing together.
    this.btn_promote.visible = leads && other === GuildTitle.Member;
    this.btn_demote.visible = leads && other !== GuildTitle.Member;
    this.btn_handOver.visible = leads;
  }

  private done(toast: string): void {
    showTipLayer(toast);
    this.close();
    // The manager view may not be on stage; then there is no list to refresh.
    layerIsInStage(UIName.UI_Name_GangManager)?.FlushMemberList();
  }
}
