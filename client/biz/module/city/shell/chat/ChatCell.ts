/*
 * Fills one reusable chat cell from an entry and then measures and places its parts. `show`
 * settles who wrote the message, passes that on to the head and name, the text and the join
 * button, and ends with `layOut`, which needs the finished texts to find the sizes. `ChatLayer`
 * takes cells from a pool, so whatever one message sets has to be set again or undone by the next.
 */
import { ChatChannel } from '../../../../../../protocol/enums/social';
import { type ChatInvite, type ChatSource, UnionApplyRequest } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { btnAddClick, btnAddClickWithName } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { Res } from '../../../../../core/res/Res';
import type { ChatEntry } from '../../../../../core/state/gameRecord';
import { escapeMarkup } from '../../../../../core/text/markup';
import { UIText } from '../../../../../core/text/UIText';
import { random } from '../../../../../core/utils/number';
import { format } from '../../../../../core/utils/string';
import { SendMessage } from '../../../../../net/SendMessage';
import { UIName } from '../../../../../ui/tables/UIName';
import { UI_liaotianCell } from './ChatCell.page';
import { chatMarkup } from './chatMarkup';

const HEIGHT = 100;
/** The longest line of a text. */
const LINE = 305;
/**
 * Applies to the text's width and to its height alike.
 */
const LEAST = 30;
/** Around the text in its bubble. */
const MARGIN = { width: 30, height: 18 };
/** What the base height has room for. */
const ONE_LINE = 24;
const BESIDE_HEAD = 84;
const GAP = 6;

const HEAD = 'tx/21302.png';
const SYSTEM = { head: 'tx/22401.png', frame: 'txkuang/txkuang.png' };
/** The only kind of message that has a button. */
const GANG_INVITE = 1;

/** One message of the chat: one's own at the right, all others at the left. */
export class ChatCell extends UI_liaotianCell {
  show({ msg, channel }: ChatEntry): void {
    const { source, invite } = msg;
    // The system channel counts as nobody's, even if the message names a source.
    const person = channel === ChatChannel.TYPE_SYS ? null : source;
    const own = person?.playerCode === ServiceHub.player.info.code;
    this.showPerson(person, channel, own);
    this.html_text.innerHTML = invite ? this.invitation(invite) : chatMarkup(msg, channel);
    // No button for invitations from oneself or from nobody.
    this.showJoin(person && !own ? invite : null);
    this.layOut(own);
  }

  private showPerson(person: ChatSource | null, channel: number, own: boolean): void {
    const { img_headBg, img_head, img_frame, img_vip, lab_vip, html_name } = this;
    img_frame.skin = SYSTEM.frame;
    img_vip.visible = person !== null;
    if (!person) {
      html_name.innerHTML = format(UIText.TEXT_CHAT_NAME, UIText.TEXT_CHAT_GM_NAME);
      img_head.skin = SYSTEM.head;
      // Drops the tap that an earlier message may have left on this cell's head.
      img_headBg.offPointer();
      return;
    }
    html_name.innerHTML = nameOf(person, channel, own);
    img_head.skin = CfgUtil.getJsonDataById(Res.Json.JSON_head, 'id', person.head)?.icon ?? HEAD;
    lab_vip.text = `VIP${person.vip}`;
    const showProfile = () => ServiceHub.ui.showView(UIName.UI_Name_PersonalInfo, [person.playerCode]);
    if (own) img_headBg.offPointer();
    else btnAddClick(img_headBg, this, showProfile);
  }

  /** Our own words, with the name that a player gave the guild. */
  private invitation({ name }: ChatInvite): string {
    // Drawn anew at each call, so the same invitation may change its words when the list is
    // rebuilt. The name is escaped because the result becomes markup.
    const texts = UIText.TEXT_CHAT_GANG_INVITES;
    return format(texts[random(0, texts.length - 1)]!, escapeMarkup(name));
  }
  private showJoin(invite: ChatInvite | null): void {
    this.btn_join.visible = invite !== null;
    if (!invite) return;
    const join = () => SendMessage(UnionApplyRequest.of({ code: invite.code }));
    btnAddClickWithName(this.btn_join, this, join, UIText.TEXT_CHAT_BTNS[GANG_INVITE]);
  }

  private layOut(own: boolean): void {
    const { img_headBg, html_name, img_bubble, html_text, btn_join } = this;
    // Width 0 lets the label take its natural width, which the next line reads.
    html_text.width = 0;
    const width = Math.min(LINE, html_text.width);
    html_text.width = Math.max(LEAST, Math.ceil(width));
    const height = Math.max(LEAST, html_text.height);
    img_bubble.setSize(html_text.width + MARGIN.width, height + MARGIN.height);
    // A text 60 high gives a bubble of 78 and a cell of 100 + 60 - 24 = 136.
    this.height = HEIGHT + height - ONE_LINE;

    // Mirrors a place for one's own messages: in a cell 536 wide, a head of 76 at 0 moves to 460.
    // The node's width has to be final by then, so the bubble is sized first.
    const place = (node: { width: number }, x: number) => (own ? this.width - x - node.width : x);
    // `place` gives the left edge, while x is that of the pivot.
    img_headBg.x = place(img_headBg, 0) + img_headBg.pivotX;
    html_name.x = place(html_name, BESIDE_HEAD);
    // Titles are higher than names.
    html_name.y = img_bubble.y - html_name.height;
    img_bubble.x = place(img_bubble, BESIDE_HEAD);
    html_text.x = img_bubble.x + MARGIN.width / 2;
    html_text.y = img_bubble.y + (img_bubble.height - html_text.height) / 2;
    btn_join.x = img_bubble.x + img_bubble.width + GAP + btn_join.pivotX;
  }
}

/** With the city where all come from one province, and with the title elsewhere. */
function nameOf({ nickname, city, title }: ChatSource, channel: number, own: boolean): string {
  const name = format(UIText.TEXT_CHAT_NAME, escapeMarkup(nickname));
  // Returns before the title is looked up, so none is shown in the province.
  if (channel === ChatChannel.TYPE_PROVINCE) {
    const place = CfgUtil.getJsonDataById(Res.Json.JSON_regioncity, 'id', city)?.city;
    return place ? format(UIText.TEXT_CHAT_CITY, place) + name : name;
  }
  const icon = title > 0 && CfgUtil.getJsonDataById(Res.Json.JSON_Chenghao, 'id', title)?.chaticon;
  const badge = icon ? format(UIText.TEXT_CHAT_CHENGHAO, icon) : '';
  if (!badge) return name;
  // Own messages run from the right, so the name stays next to the head on both sides.
  return own ? `${badge} ${name}` : `${name} ${badge}`;
}
