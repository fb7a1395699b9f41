import { GuildTitle } from '../../../../../../protocol/enums/guild';
import {
  UnionAbdicateRequest,
  UnionAbdicateResponse,
  UnionExpelRequest,
  UnionExpelResponse,
  UnionMainRequest,
  type UnionMainResponse,
  type UnionMember,
  UnionViceRequest,
  UnionViceResponse,
} from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getHeadByPlayerInfo } from '../../../../../core/general/widgets/heads';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { openPlayerCard } from '../../../../../ui/popups/player/openPlayerCard';
import { UIName } from '../../../../../ui/tables/UIName';
import { showTipLayer } from '../../../../../ui/toast/TipLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_lianmengcaozuo } from './GangOperateLayer.page';

/** One member, and what an officer can do with them. */
@gameview('GangOperateLayer')
export class GangOperateLayer extends UI_lianmengcaozuo {
  constructor([member, hall]: readonly [member: UnionMember, hall: UnionMainResponse]) {
    super();
    const player = member.info!;
    const code = player.playerCode;
    const { net } = ServiceHub;
    getHeadByPlayerInfo(this.img_head, this.img_headFrame, player);
    this.fot_power.value = `${player.power}`;
    this.lab_name.text = player.nickname;
    this.lab_level.text = this.lab_headLevel.text = `${player.level}`;
    this.lab_code.text = code;
    this.showButtons(hall.type, member.type);
    btnAddClick(this.btn_details, this, () => openPlayerCard(code));
    btnAddClick(this.btn_kick, this, () => net.sendMsg({ req: UnionExpelRequest, code }));
    for (const button of [this.btn_promote, this.btn_demote])
      btnAddClick(button, this, () => net.sendMsg({ req: UnionViceRequest, code }));
    btnAddClick(this.btn_handOver, this, () => net.sendMsg({ req: UnionAbdicateRequest, code }));
    net.listenResponse(UnionExpelResponse, { thisObj: this, func: () => this.done(UIText.TEXT_GANG_OPERATE_MSG1) });
    net.listenResponse(UnionViceResponse, { thisObj: this, func: () => this.done(UIText.TEXT_GANG_OPERATE_MSG2) });
    net.listenResponse(UnionAbdicateResponse, { thisObj: this, func: this.handedOver });
  }

  private showButtons(own: number, other: number): void {
    const leads = own === GuildTitle.Master;
    this.btn_kick.visible = own !== GuildTitle.Member;
    if (!leads) this.btn_kick.x = this.btn_promote.x;
    this.btn_promote.visible = leads && other === GuildTitle.Member;
    this.btn_demote.visible = leads && other !== GuildTitle.Member;
    this.btn_handOver.visible = leads;
  }

  private done(toast: string): void {
    showTipLayer(toast);
    this.close();
    layerIsInStage(UIName.UI_Name_GangManager)?.FlushMemberList();
  }

  private handedOver(): void {
    this.done(UIText.TEXT_GANG_OPERATE_MSG3);
    ServiceHub.net.sendMsg(UnionMainRequest);
  }
}

declare module '../../../../../core/hub/views' {
  interface Views {
    GangOperateLayer: typeof GangOperateLayer;
  }
}
