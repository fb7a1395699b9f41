/*
 * Shows one mail and lets the player claim its rewards or delete it. The constructor gets only a
 * code, so the window stays unfilled until the read request is answered; that record lands in
 * `info`, and FlushData draws from it. Claiming replaces the record and redraws, while deleting
 * closes the window once the server has replied.
 */
import {
  MailReadRequest,
  MailReceivedRemoveRequest,
  MailReceivedRequest,
  type MailRecord,
} from '../../../../protocol/messages';
import { btnAddClick, btnAddClickWithName } from '../../../core/general/widgets/buttons';
import { UIText } from '../../../core/text/UIText';
import { formatUnixtimestamp } from '../../../core/utils/time';
import { operation } from '../../../net/operation';
import { showRewards } from '../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { gameview } from '../../../ui/view/gameview';
import { UI_youjianxiangqing } from './MailShowLayer.page';

/** So many rewards stand still, each in so much room. */
const FEW = 4;
/**
 * Three rewards make a list 300 wide, which stays centered. Above four the list keeps its width
 * from the page and scrolls instead.
 */
const REWARD_WIDTH = 100;
/** The paper takes the place of the rewards when there are none. */
const PAPER = { short: 400, long: 540, margins: 128 };
/** Where the middle of the button lies: beside the one that claims, or in the middle. */
const DELETE = { beside: 166, alone: 280 };

const read = operation(MailReadRequest);
const receive = operation(MailReceivedRequest);
const remove = operation(MailReceivedRemoveRequest);

/** One letter or notice, with what is attached to it. */
@gameview('MailShowLayer')
export class MailShowLayer extends UI_youjianxiangqing {
  /**
   * Null until the mail has been read; claiming and deleting do nothing before then.
   */
  info: MailRecord | null = null;

  /**
   * The heading comes from the tab and not from the mail, so it can stand before the answer
   * arrives.
   */
  constructor([{ code }, tab]: readonly [mail: Pick<MailRecord, 'code'>, tab: number]) {
    super();
    this.lab_title.text = UIText.TEXT_MAIL_INFO1[tab] ?? '';
    btnAddClick(this.btn_del, this, this.deleteMail);
    read({ code }, this, ({ mail }) => this.takeMail(mail));
  }

  FlushData(): void {
    if (!this.info) return;
    const { title, content, sendtime, expirytime, rewards, rewarded } = this.info;
    this.lab_name.text = title;
    this.lab_timetag.text = formatUnixtimestamp(sendtime);
    this.lab_timesave.text = UIText.TEXT_MAIL_INFO8 + formatUnixtimestamp(expirytime);
    this.html_content.innerHTML = content;

    const { list_reward: list } = this;
    const gifts = [this.lab_info1, list, this.lab_timesave, this.btn_receive];
    for (const node of gifts) node.visible = rewards.length > 0;
    // Takes its cue from the visibility set just above, so it must come after that loop.
    this.btn_del.x = list.visible ? DELETE.beside : DELETE.alone;
    this.img_paper.height = list.visible ? PAPER.short : PAPER.long;
    // Follows the paper: 400 - 128 = 272 with rewards, 540 - 128 = 412 without.
    this.panel_content.height = this.img_paper.height - PAPER.margins;
    list.scrollBar.touchScrollEnable = rewards.length > FEW;
    if (rewards.length <= FEW) list.width = rewards.length * REWARD_WIDTH;
    showRewards(list, rewards);

    // Bound again at each redraw because the caption depends on the state: entry 0 before the
    // claim, entry 1 after it, when the button is also disabled.
    btnAddClickWithName(this.btn_receive, this, this.claim, UIText.TEXT_MAIL_INFO9[rewarded ? 1 : 0]);
    this.btn_receive.disabled = rewarded;
  }

  /**
   * A null mail empties `info`, and FlushData then returns early, leaving the last drawing in
   * place.
   */
  private takeMail(mail: MailRecord | null): void {
    this.info = mail;
    this.FlushData();
  }
  /**
   * The mail in the reply becomes the new record, and that is what turns the button to its claimed
   * state.
   */
  private claim(): void {
    if (!this.info) return;
    receive({ code: this.info.code }, this, ({ rewards, mail }) => {
      showRewardLayer(rewards);
      this.takeMail(mail);
    });
  }
  /**
   * Closes only in the reply, so the window stays open if the removal does not go through.
   * MailLayer drops the row on hearing the same response.
   */
  private deleteMail(): void {
    if (!this.info) return;
    remove({ code: this.info.code }, this, ({ rewards }) => {
      showRewardLayer(rewards);
      this.close();
    });
  }
}
