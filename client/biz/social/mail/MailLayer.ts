/*
 * Runs the mailbox from one sorted array that holds the mail of both tabs. The live list, the
 * replies to the bulk buttons and the replies meant for the open letter all end in takeMails,
 * which sorts and redraws. Tapping a row opens the letter window, which sends its own requests;
 * this view follows along by listening for the same responses, so the two need not call each
 * other.
 */
import {
  MailListRequest,
  MailReadResponse,
  MailReceivedAllRequest,
  MailReceivedRemoveResponse,
  MailReceivedResponse,
  type MailRecord,
  MailRemoveReadedRequest,
} from '../../../../protocol/messages';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { format } from '../../../core/utils/string';
import { formatUnixtimestamp } from '../../../core/utils/time';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { operation } from '../../../net/operation';
import { showRewardLayer } from '../../../ui/reward/RewardLayer';
import { Kit } from '../../../ui/tables/Kit';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { UI_youjian } from './MailLayer.page';

/**
 * A mail type, not a tab index: types count from 1 and tabs from 0, so notices lie on tab 1.
 */
const NOTICE = 2;
/** Letters of a title that fit beside its button. */
const TITLE_ROOM = 13;

const receiveAll = operation(MailReceivedAllRequest);
const removeClaimed = operation(MailRemoveReadedRequest);

/** The mailbox: letters on one tab, notices on the other. */
@gameview('MailLayer')
export class MailLayer extends UI_youjian {
  mailList: readonly MailRecord[] = [];
  selectTab = 0;

  constructor() {
    super();
    // These answer the open letter, which tells of a refused claim or removal itself.
    const { listenResponse } = ServiceHub.net;
    const quietly = { thisObj: this, onError: () => {} };
    listenResponse(MailReadResponse, { thisObj: this, func: this.onChanged });
    listenResponse(MailReceivedResponse, { ...quietly, func: this.onChanged });
    listenResponse(MailReceivedRemoveResponse, { ...quietly, func: this.onRemoved });
    this.tab_type.on('change', this, this.onSelect);
    this.list_array.onRender(this, this.showMail);
    btnAddClick(this.btn_allreceive, this, this.AllReceive);
    btnAddClick(this.btn_alldelete, this, this.AllDelete);
    // Gives the view a defined, empty look until the mail list arrives.
    this.FlushData();
    live(this, MailListRequest, ({ mails }) => this.takeMails(mails));
  }

  /**
   * Asks the server for nothing, as mailList already holds the mail of both tabs.
   */
  onSelect(index: number): void {
    this.selectTab = index;
    this.FlushData();
    this.list_array.scrollTo(0);
  }

  /** Unclaimed before claimed, unread before read, newer before older. */
  SortMail(a: MailRecord, b: MailRecord): number {
    // A difference of 0 falls through to the next key. An unclaimed mail against a claimed one
    // gives 0 - 1 = -1 and leads, however old it is. The method must not use `this`, since
    // takeMails hands it to sort unbound.
    return Number(a.rewarded) - Number(b.rewarded) || Number(a.readed) - Number(b.readed) || b.sendtime - a.sendtime;
  }

  FlushData(): void {
    const lines = this.mailList.filter(({ type }) => type === this.selectTab + 1);
    const unclaimed = lines.filter(({ rewarded }) => !rewarded).length;
    this.list_array.array = lines;
    this.btn_alldelete.visible = this.btn_allreceive.visible = lines.length > 0;
    this.img_none.visible = lines.length === 0;
    // Notices bring nothing.
    this.lab_tip.visible = lines.length > 0 && this.selectTab + 1 !== NOTICE;
    // Of 5 letters with 2 claimed, the text gets 3 and 5.
    this.lab_tip.text = format(UIText.TEXT_MAIL_INFO5, unclaimed, lines.length);
  }

  /**
   * An empty mailbox counts as all claimed, because `every` is true for an empty array, and so
   * gets the toast. The mails in the reply replace the whole array, both tabs included.
   */
  AllReceive(): void {
    if (this.mailList.every(({ rewarded }) => rewarded)) showTipLayer(UIText.TEXT_MAIL_TIP1);
    else
      receiveAll({ type: this.selectTab + 1 }, this, ({ rewards, mails }) => {
        showRewardLayer(rewards);
        this.takeMails(mails);
      });
  }

  /**
   * Here an empty mailbox fails `some` and also ends in the toast. The success toast waits for the
   * reply.
   */
  AllDelete(): void {
    if (!this.mailList.some(({ rewarded }) => rewarded)) showTipLayer(UIText.TEXT_MAIL_TIP2);
    else
      removeClaimed({ type: this.selectTab + 1 }, this, ({ mails }) => {
        this.takeMails(mails);
        showTipLayer(UIText.TEXT_MAIL_TIP3);
      });
  }

  private takeMails(mails: readonly MailRecord[]): void {
    // Sorts a copy, because sort works in place and the array belongs to the caller.
    this.mailList = [...mails].sort(this.SortMail);
    this.FlushData();
  }
  private onChanged({ mail }: MailReadResponse | MailReceivedResponse): void {
    // Swaps in the new record by its code and sorts again, so a mail that was just read or claimed
    // may move down the list. A reply without a mail changes nothing.
    this.takeMails(this.mailList.map((one) => (one.code === mail?.code ? mail : one)));
  }
  private onRemoved({ code }: MailReceivedRemoveResponse): void {
    this.takeMails(this.mailList.filter((mail) => mail.code !== code));
    showTipLayer(UIText.TEXT_MAIL_TIP3);
  }

  private showMail(cell: CellOf<MailLayer['list_array'], MailRecord>): void {
    const mail = cell.dataSource;
    const { title, readed, rewarded } = mail;
    // The three signs on the right exclude one another: unread shows the button, read but
    // unclaimed the chest, read and claimed the stamp. A claimed mail that is still unread
    // therefore shows the button.
    const isDone = readed && rewarded;
    // A title of 13 letters stays whole; one of 14 is cut to 12 and an ellipsis, which makes 13
    // again.
    cell.lab_title.text = title.length > TITLE_ROOM ? `${title.slice(0, TITLE_ROOM - 1)}…` : title;
    cell.lab_time.text = formatUnixtimestamp(mail.sendtime);
    cell.img_icon.skin = iconOf(mail);
    cell.btn_get.visible = !readed;
    cell.img_read.visible = readed;
    cell.img_waiting.visible = readed && !rewarded;
    cell.img_complete.visible = isDone;
    cell.img_bg.skin = (isDone ? Kit.row_done : Kit.row).skin;
    // Fades only the letter's box, not the stamp beside it.
    cell.box_letter.alpha = isDone ? 0.65 : 1;
    onTap(cell.img_bg, this, this.openMail, [mail]);
  }
  /**
   * The letter window uses just the code of this record and asks for the mail itself; the tab
   * gives it its heading.
   */
  private openMail(mail: MailRecord): void {
    ViewMgr.createUIByName('MailShowLayer', UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, [mail, this.selectTab]);
  }
}

/**
 * A notice keeps its icon whether claimed or not; only letters change theirs.
 */
function iconOf({ type, rewarded }: MailRecord): string {
  if (type === NOTICE) return 'tongyong/youjian_gonggao.png';
  return rewarded ? 'tongyong/youjian1.png' : 'tongyong/youjian.png';
}
