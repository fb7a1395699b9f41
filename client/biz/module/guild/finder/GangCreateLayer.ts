import { GangCreateMode } from '../../../../../protocol/enums/guild';
import {
  UnionCreateRequest,
  UnionCreateResponse,
  UnionInfoRemendRequest,
  UnionInfoRemendResponse,
  type UnionMainResponse,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { gameview } from '../../../../ui/view/gameview';
import { showGuildFlag } from '../parts/showHeader';
import { UI_chuangjianlianmeng } from './GangCreateLayer.page';
import { hearHall } from './hearHall';

const FLAGS = [1, 2, 3] as const;

/** Name, mark and flag: of a new guild, or new ones for the player's own. */
@gameview('GangCreateLayer')
export class GangCreateLayer extends UI_chuangjianlianmeng {
  private readonly renames: boolean;
  private flag = 1;

  constructor(args?: readonly [mode?: GangCreateMode, hall?: UnionMainResponse] | null) {
    super();
    const [mode, hall] = args ?? [];
    const renames = (this.renames = mode === GangCreateMode.RENAME);
    const { net } = ServiceHub;
    hearHall(this);
    net.listenResponse(UnionCreateResponse, { thisObj: this, func: () => showTipLayer(UIText.TEXT_GANG_CREATE_MSG1) });
    // The management view beneath tells of a refusal.
    net.listenResponse(UnionInfoRemendResponse, { thisObj: this, func: () => this.close(), onError() {} });
    this.lab_vip.text = format(UIText.TEXT_GANG_CREATE_INFO2, globalParameter('unionCreateVipLevel'));
    this.lab_vip.visible = this.btn_info.visible = !renames;
    this.lab_action.text = renames ? UIText.TEXT_GANG_CREATE_INFO8 : UIText.TEXT_GANG_CREATE_INFO5;
    this.lab_cost.text = `${globalParameter(renames ? 'unionRenameCost' : 'unionCreateCost')}`;
    if (renames && hall?.info) {
      this.input_name.text = hall.info.name;
      this.input_abbr.text = hall.info.abbr;
    }
    for (const flag of FLAGS) onTap(this[`btn_flag${flag}`], this, this.choose, [flag]);
    this.input_abbr.on('change', this, this.showPreview);
    openInfo(this, this.btn_info);
    btnAddClick(this.btn_create, this, this.send);
    this.showPreview();
  }

  private choose(flag: number): void {
    this.flag = flag;
    this.showPreview();
  }

  private showPreview(): void {
    for (const flag of FLAGS) this[`img_chosen${flag}`].visible = flag === this.flag;
    showGuildFlag(this, { flag: this.flag, abbr: this.input_abbr.text });
  }

  private send(): void {
    const banner = { name: this.input_name.text, abbr: this.input_abbr.text, flag: this.flag };
    const { net, player } = ServiceHub;
    if (banner.name === '') showTipLayer(UIText.TEXT_GANG_CREATE_TIP1);
    else if (banner.abbr === '') showTipLayer(UIText.TEXT_GANG_CREATE_TIP2);
    else if (this.renames) net.sendMsg({ req: UnionInfoRemendRequest, ...banner });
    else if (player.info.vipLvl < globalParameter('unionCreateVipLevel')) showTipLayer(this.lab_vip.text);
    else net.sendMsg({ req: UnionCreateRequest, ...banner });
  }
}

declare module '../../../../core/hub/views' {
  interface Views {
    GangCreateLayer: typeof GangCreateLayer;
  }
}
