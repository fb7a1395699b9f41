/*
 * Shows the two gifts for the day's payments and lets the player claim them or go to pay.
 * `showInfo` paints everything from a reply and `selectIndex`; a change of tab and a claim run it
 * again without asking the server anew. `info` is the shared state: `go` reads it to choose
 * between claim and recharge, so it must hold the latest reply.
 */
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  ActMrscDrawRewardRequest,
  type ActMrscDrawRewardResponse,
  ActMrscInfoRequest,
  type ActMrscInfoResponse,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { checkRedTipType } from '../../../core/general/redPoints';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { operation } from '../../../net/operation';
import { UIHelper } from '../../../ui/helper/UIHelper';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { UI_meirishouchong } from './ActShouChongLayer.page';

/**
 * The order of the texts matters: the page takes entry 0 as the button's first label, and
 * `showInfo` compares against the third.
 */
const [TO_RECHARGE, CLAIM, CLAIMED] = UIText.TEXT_ACT_MRSC_INFO2;

/**
 * Tabs count from 0 and groups from 1, so tab 1 reads group 2. Both groups must be in the table,
 * as the result is used unchecked.
 */
const tierAt = (tab: number) => CfgUtil.getJsonDataById(Res.Json.JSON_ActFirstCharge, 'group', tab + 1)!;

/** Two gifts for what is paid today, each behind its tab. */
@gameview('ActShouChongLayer')
export class ActShouChongLayer extends activityPage(UI_meirishouchong, ActMrscInfoRequest) {
  selectIndex = 0;
  private readonly tabs = [
    { off: this.img_btn1, on: this.img_select1, title: this.lab_select1, badge: this.img_red1 },
    { off: this.img_btn2, on: this.img_select2, title: this.lab_select2, badge: this.img_red2 },
  ];

  constructor() {
    super();
    this.tabs.forEach(({ off, title }, index) => {
      btnAddClick(off, this, this.select, [index]);
      title.text = tierAt(index).title;
    });
    btnAddClick(this.btn_go, this, this.go);
    this.start();
    checkRedTipType(RedPointId.活动_每日首充显示一次);
  }

  protected showInfo({ cangetid, getid, needtopupexp }: ActMrscInfoResponse): void {
    this.tabs.forEach(({ off, on, badge }, index) => {
      on.visible = index === this.selectIndex;
      off.visible = !on.visible;
      badge.visible = cangetid.includes(tierAt(index).id);
    });
    const { id, itemValue } = tierAt(this.selectIndex);
    // A gift in neither list has not been earned yet, so the button leads to the recharge.
    const words = cangetid.includes(id) ? CLAIM : getid.includes(id) ? CLAIMED : TO_RECHARGE;
    // What is still to be paid: after 18 on a tier of 30 it shows 12. A tier without an entry
    // leaves the digits empty.
    this.fot_cost.value = `${needtopupexp.find((tier) => tier.id === id)?.needexp ?? ''}`;
    btnAddClickWithName(this.btn_go, this, this.go, words);
    this.btn_go.disabled = words === CLAIMED;
    showRewards(this.list_reward, itemValue);
  }

  private select(index: number): void {
    this.selectIndex = index;
    // Before the first reply only the index is kept, and `showInfo` uses it when the reply comes.
    if (this.info) this.showInfo(this.info);
  }

  private go(): void {
    const { id } = tierAt(this.selectIndex);
    // Decided at the moment of the click from the latest reply, not from the label on the button.
    if (this.info?.cangetid.includes(id)) operation(ActMrscDrawRewardRequest)({ rewardid: id }, this, this.heardClaim);
    else UIHelper.openRecharge();
  }

  /** The reply tells all that a new question would. */
  private heardClaim(reply: ActMrscDrawRewardResponse): void {
    showRewardLayer(reply.rewards);
    // Must be replaced along with the drawing; with the old reply, a change of tab would offer the
    // claimed gift again.
    this.info = reply;
    this.showInfo(reply);
  }
}
