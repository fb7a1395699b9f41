/*
 * Fills the list of month cards from the info reply. The list calls showCard for each card, which
 * chooses by canget between the panel of payments, with a way to recharge, and the panel of the
 * daily gift, with its claim button. The layer keeps no state of its own, so a new reply redraws
 * everything.
 */
import { CanGet } from '../../../../protocol/enums/activity';
import {
  ActMonthCardDrawRewardRequest,
  ActMonthCardInfoRequest,
  type ActMonthCardInfoResponse,
  type MonthCard,
} from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { progressText } from '../../../core/cfg/numberText';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { Res } from '../../../core/res/Res';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { formatUnixtimestampEx } from '../../../core/utils/time';
import { openRecharge } from '../../../ui/helper/shortages';
import { showItem } from '../../../ui/parts/goods/showRewards';
import { gameview } from '../../../ui/view/gameview';
import { activityPage } from '../activityPage';
import { showClaim } from '../parts/showClaim';
import { UI_fuli_yueka } from './ActionYKLayer.page';

type Card = InstanceType<typeof UI_fuli_yueka>['list_array']['cells'][number];

const FACES = ['res/ui/fuli_bg_yueka1.png', 'res/ui/fuli_bg_yueka2.png'];

/** The two month cards: how far the payments are that start one, or its gift of the day. */
@gameview('ActionYKLayer', { subView: true })
export class ActionYKLayer extends activityPage(UI_fuli_yueka, ActMonthCardInfoRequest) {
  constructor() {
    super();
    // The renderer is set before any data comes, and the empty array keeps the list free of cells
    // until the first reply.
    this.list_array.onRender(this, this.showCard).array = [];
    this.start();
  }

  protected showInfo({ mcs }: ActMonthCardInfoResponse): void {
    this.list_array.array = mcs;
  }

  /**
   * Deliberately empty: a refused request leaves the page as it stands.
   */
  protected override refused(): void {}

  private showCard(card: Card, index: number): void {
    const { group, canget, vipexp, getdays, starttime, endtime } = card.dataSource as MonthCard;
    // FACES has two pictures; a card beyond them keeps the skin it has.
    card.img_ykbg.skin = FACES[index] ?? card.img_ykbg.skin;
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_ActPrivilege, 'group', group);
    // Without a row for the group, neither the price nor the gift is known, so the rest of the
    // cell stays untouched.
    if (!row) return;

    // The table holds tenths of a yuan, while vipexp is in whole yuan. A condition of 300 gives
    // 30, and with 18 paid the bar stands at 18 / 30 = 0.6.
    const yuan = row.condition / 10;
    card.img_chongzhi.visible = canget === CanGet.NOT_YET;
    card.lab_info1.text = format(UIText.TEXT_ACT_YK_INFO3, yuan);
    card.prg_num.value = vipexp / yuan;
    card.lab_num.text = `${UIText.TEXT_ACT_YK_INFO2}${progressText(vipexp, yuan)}`;
    btnAddClick(card.btn_chongzhi, this, () => openRecharge());

    // The exact opposite of the test for img_chongzhi, so one panel is visible in every state.
    card.img_receive.visible = canget !== CanGet.NOT_YET;
    showItem(card.img_bg, row.itemValue[0]!);
    card.lab_receivenum.text = format(UIText.TEXT_ACT_YK_INFO5, getdays);
    card.lab_receivetime.text = format(UIText.TEXT_ACT_YK_INFO6, ...[starttime, endtime].map(formatUnixtimestampEx));
    // The group is taken from this render, so each card's button claims for its own card.
    showClaim(card.btn_receive, canget, { get: () => this.claim(ActMonthCardDrawRewardRequest, { group }) });
  }
}
