/*
 * Drives the share button on the page that shows a drawn hero. With each hero, offer puts the
 * button back to its first state and, while the activity runs, asks the server whether sharing
 * still earns a reward. The answer shows the reward or lowers the button; a reward that comes in
 * is shown on top, and the question is asked again.
 */
import { ActType } from '../../../../../../protocol/enums/activity';
import { SummonPoolType } from '../../../../../../protocol/enums/shop';
import {
  WeiXinHeroCanShareRequest,
  WeiXinHeroCanShareResponse,
  WeiXinHeroShareDrawRewardResponse,
} from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { isMiniGame } from '../../../../../core/config/Channel';
import { getActState } from '../../../../../core/general/activities';
import { btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { SDKUtils } from '../../../../../core/native/SDKUtils';
import { Res } from '../../../../../core/res/Res';
import { UIText } from '../../../../../core/text/UIText';
import { stage } from '../../../../../engine/nodes/stage';
import { RewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import type { UI_wujiang_dh } from './SummonEffectLayer.page';

/**
 * The id of the table row whose first value gives the number shown under the button.
 */
const SHARE_REWARD = 40;
/** Without the reward below it, the button moves down. */
const LOW = 1082;

/** The button with which a drawn hero is shown to friends, on the channels that can do so. */
export class HeroShare {
  private readonly page: InstanceType<typeof UI_wujiang_dh>;
  private readonly high: number;
  private heroid = 0;

  constructor(page: HeroShare['page']) {
    this.page = page;
    // Kept before any answer can lower the button, so that offer can put it back.
    this.high = page.btn_share.y;
    btnAddClickWithName(page.btn_share, this, this.share, UIText.TEXT_SHARE_INFO1);
  }

  offer(heroid: number, mode: SummonPoolType): void {
    const { page } = this;
    const { net } = ServiceHub;
    this.heroid = heroid;
    net.listenResponse(WeiXinHeroCanShareResponse, { thisObj: page, func: (reply) => this.showReward(reply) });
    net.listenResponse(WeiXinHeroShareDrawRewardResponse, { thisObj: page, func: (reply) => this.takeReward(reply) });
    // The last hero's answer may have left the reward showing or the button low, so both are reset
    // before asking.
    page.img_gold.visible = false;
    page.lab_num.text = `${CfgUtil.getJsonDataById(Res.Json.JSON_PackAgeData, 'id', SHARE_REWARD)?.itemValue[0]?.count}`;
    page.btn_share.y = this.high;
    // Draw types numbered above the friend pool get no button at all.
    page.btn_share.visible = mode <= SummonPoolType.TYPE_FRIEND && isMiniGame();
    if (page.btn_share.visible && getActState(ActType.TYPE_武将分享)) this.ask();
  }

  private ask(): void {
    ServiceHub.net.sendMsg({ req: WeiXinHeroCanShareRequest, heroid: this.heroid });
  }
  private share(): void {
    // The visible reward doubles as the flag that tells the share call whether one is to be had.
    SDKUtils.SDKShareHero(this.page.lab_name.text, this.heroid, this.page.img_gold.visible);
  }
  private showReward({ canshare }: WeiXinHeroCanShareResponse): void {
    this.page.img_gold.visible = canshare;
    if (!canshare) this.page.btn_share.y = LOW;
  }
  /** The hero's show lies above all dialogs, so this one is put on the stage by hand. */
  private takeReward({ display }: WeiXinHeroShareDrawRewardResponse): void {
    const { img_dim } = this.page;
    const board = new RewardLayer([display]);
    // The 103 lifts the board above the layer that the hero's show lies in.
    board.zOrder = UI_ZORDER.ZORDER_HERO_SHOW + 103;
    board.centerX = board.centerY = 0;
    img_dim.visible = true;
    // The dimming goes with the board's removal, however the board comes to be closed.
    board.on('removed', img_dim, () => {
      img_dim.visible = false;
    });
    stage.addChild(board).onOpened();
    // Whether another share still earns something may have changed with this reward.
    this.ask();
  }
}
