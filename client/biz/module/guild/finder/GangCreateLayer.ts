/*
 * Takes a name, a mark and a flag, previews mark and flag as a banner, and sends all three, either
 * to found a guild or to rename the player's own. The mode is settled in the constructor and
 * decides the texts, the price and which request send uses. Typing a mark and tapping a flag both
 * end in showPreview. A renaming closes the view with its reply; a creation only gives a tip, and
 * a hall message is handled through hearHall.
 */
import { GangCreateMode } from '../../../../../protocol/enums/guild';
import {
  UnionCreateRequest,
  UnionInfoRemendRequest,
  type UnionMainResponse,
  type UnionSummary,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { onTap } from '../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { operation } from '../../../../net/operation';
import { openInfo } from '../../../../ui/helper/infoButtons';
import { UIName } from '../../../../ui/tables/UIName';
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
    // Creation is what remains for any other mode, and for no arguments at all.
    const renames = (this.renames = mode === GangCreateMode.RENAME);
    hearHall(this);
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

  /**
   * Reads flag and mark afresh, so it must run after either changes; the constructor calls it
   * last, when the inputs are filled.
   */
  private showPreview(): void {
    for (const flag of FLAGS) this[`img_chosen${flag}`].visible = flag === this.flag;
    showGuildFlag(this, { flag: this.flag, abbr: this.input_abbr.text });
  }

  /**
   * Stops at the first thing amiss: an empty name, then an empty mark, then, for a new guild only,
   * too low a VIP level. A renaming goes out before the VIP check is reached.
   */
  private send(): void {
    const banner = { name: this.input_name.text, abbr: this.input_abbr.text, flag: this.flag };
    const { vipLvl } = ServiceHub.player.info;
    if (banner.name === '') showTipLayer(UIText.TEXT_GANG_CREATE_TIP1);
    else if (banner.abbr === '') showTipLayer(UIText.TEXT_GANG_CREATE_TIP2);
    else if (this.renames) operation(UnionInfoRemendRequest)(banner, this, this.renamed);
    else if (vipLvl < globalParameter('unionCreateVipLevel')) showTipLayer(this.lab_vip.text);
    else operation(UnionCreateRequest)(banner, this, () => showTipLayer(UIText.TEXT_GANG_CREATE_MSG1));
  }

  /**
   * The hall may not be on stage; if it is, it takes over the banner and redraws before this view
   * closes.
   */
  private renamed(banner: Pick<UnionSummary, 'name' | 'abbr' | 'flag'>): void {
    layerIsInStage(UIName.UI_Name_GangMain)?.FlushFlag(banner);
    this.close();
  }
}
