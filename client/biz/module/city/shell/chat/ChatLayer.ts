/*
 * Ties the tabs, the message list and the input row to one current channel, found by `tabIndex` in
 * `CHANNELS`. Changing the tab first asks `closedBy` and then rebuilds prompt and list;
 * `initChatList` also marks the channel read and refreshes the red points. Sending only passes the
 * text to the server: the view adds no message itself, but shows what `chatList` holds whenever
 * `initChatList` is called.
 */
import { ChatChannel } from '../../../../../../protocol/enums/social';
import { ChatSendRequest, ChatSendResponse } from '../../../../../../protocol/messages';
import { globalParameter } from '../../../../../core/cfg/globalParameter';
import { GameConfig } from '../../../../../core/config/GameConfig';
import { checkHaveGang } from '../../../../../core/general/lookUps';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { pools } from '../../../../../engine/base/pools';
import type { CellOf } from '../../../../../engine/controls/list';
import { tweens } from '../../../../../engine/time/tweens';
import { SendMessage } from '../../../../../net/SendMessage';
import { gameScreen } from '../../../../../ui/helper/mainMenu';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { gameview } from '../../../../../ui/view/gameview';
import { ChatCell } from './ChatCell';
import { UI_liaotian } from './ChatLayer.page';
import { ChatMgr } from './ChatMgr';
import { chatList } from './chatList';
import { EMOJI } from './chatMarkup';

const { TYPE_WORLD, TYPE_PROVINCE, TYPE_SERVER, TYPE_GANG, TYPE_SYS } = ChatChannel;
/** By tab. */
const CHANNELS = [TYPE_WORLD, TYPE_PROVINCE, TYPE_SERVER, TYPE_GANG, TYPE_SYS] as const;
const FIRST = CHANNELS.indexOf(TYPE_SERVER);
const POOL = 'chatcell';
/** How close to the end counts as there. */
const NEAR = 2;

/** Why a channel is closed to the player; nothing when it is open. */
const closedBy: Readonly<Partial<Record<number, () => string | undefined>>> = {
  // Asked anew each time, since guild and province can change while the view is open.
  [TYPE_GANG]: () => (checkHaveGang() ? undefined : UIText.TEXT_CHAT_ERROR_1),
  [TYPE_PROVINCE]: () => (ServiceHub.player.info.province > 0 ? undefined : UIText.TEXT_CHAT_ERROR_3),
};

/** What is said in the world, the province, on the server and in the guild. */
@gameview('ChatLayer')
export class ChatLayer extends UI_liaotian {
  private tabIndex = FIRST;
  private cells: ChatCell[] = [];

  constructor() {
    super();
    this.tab_channel.tab(CHANNELS.indexOf(TYPE_SYS))!.visible = false;
    // Set before the listener is added, and equal to `tabIndex`, so no list is built before the
    // view has opened.
    this.tab_channel.selectedIndex = FIRST;
    this.tab_channel.on('change', this, this.onTab);
    btnAddClick(this.btn_send, this, this.send);
    this.input_text.on('enter', this, this.send);

    btnAddClick(this.btn_emoji, this, () => this.showEmoji(true));
    this.img_emojiBack.on('click', this, () => this.showEmoji(false));
    // Holds 1 to `EMOJI`, the numbers used both in the picture names and in the text.
    this.list_emoji.onRender(this, this.renderEmoji).array = Array.from({ length: EMOJI }, (_, index) => index + 1);
    ServiceHub.net.listenResponse(ChatSendResponse, { thisObj: this, func: () => {} });
  }
  override onOpened(): void {
    this.updateProvince();
    this.showPrompt();
    this.initChatList(true);
    this.updateRedPoint();
  }
  private get channel(): ChatChannel {
    return CHANNELS[this.tabIndex]!;
  }

  private onTab(index: number): void {
    // Also ends the call that follows when a refused tab is put back below.
    if (index === this.tabIndex) return;
    const closed = closedBy[CHANNELS[index]!]?.();
    if (closed) {
      ServiceHub.ui.floatTips(closed);
      // `tabIndex` has not changed yet, so the bar returns to the open channel.
      this.tab_channel.selectedIndex = this.tabIndex;
      return;
    }
    this.tabIndex = index;
    this.showPrompt();
    this.initChatList(true);
  }
  private showPrompt(): void {
    const { TEXT_CHAT_PROMPT1, TEXT_CHAT_PROMPT2 } = UIText;
    const cost = this.channel === TYPE_WORLD ? format(TEXT_CHAT_PROMPT2, globalParameter('acrossServerChatCost')) : '';
    this.input_text.prompt = TEXT_CHAT_PROMPT1 + cost;
    this.box_input.visible = this.channel !== TYPE_SYS;
  }
  /** The player moved, or joined a guild: other channels are open now. */
  updateProvince(): void {
    // `closedBy` has no entry for world, server and system, which therefore never turn grey.
    for (const [index, channel] of CHANNELS.entries())
      this.tab_channel.tab(index)!.gray = closedBy[channel]?.() !== undefined;
  }

  /** Shows what the channel holds now. It stays at its end unless the player has scrolled up. */
  initChatList(toEnd = false): void {
    const { panel_chat, channel } = this;
    const bar = panel_chat.vScrollBar;
    // Taken before the cells change, for `refresh` may move the end. With a max of 500, 498 still
    // counts as there and 497 does not.
    const wasAtEnd = bar.value >= bar.max - NEAR;
    const entries = chatList(channel)!;
    this.box_empty.visible = entries.length === 0;
    ChatMgr.markRead(channel);
    this.updateRedPoint();

    // The last one first, so that each comes back to its place.
    for (const cell of this.cells.reverse()) pools.give(cell.removeSelf(), POOL);
    // Cells differ in height, so each starts where the last one ended: heights of 136 and 106 give
    // 0, 136 and 242.
    let y = 0;
    this.cells = entries.map((entry) => {
      const cell = pools.takeNamed(POOL, () => new ChatCell());
      cell.show(entry);
      cell.y = y;
      y += cell.height;
      return panel_chat.addChild(cell);
    });
    panel_chat.refresh();
    const isOwn = entries.at(-1)?.msg.source?.playerCode === ServiceHub.player.info.code;
    // Needs the max as it is after `refresh`. A last message of one's own scrolls down even if the
    // player had scrolled up.
    if (toEnd || isOwn || wasAtEnd) tweens.to(bar, { value: bar.max }, 20, { replace: true });
  }

  updateRedPoint(): void {
    // The channel in sight counts as read, so its point goes out before the tabs are marked.
    ChatMgr.markRead(this.channel);
    // A closed channel shows no point, even with unread messages.
    for (const [index, channel] of CHANNELS.entries())
      this.tab_channel.tab(index)!.find('img_red')!.visible =
        ChatMgr.chatRedPoint[channel] === true && closedBy[channel]?.() === undefined;
    gameScreen()?.showChatRed();
  }

  private showEmoji(shown: boolean): void {
    this.img_emojiBack.visible = shown;
  }
  private renderEmoji(cell: CellOf<ChatLayer['list_emoji'], number>): void {
    const emoji = cell.dataSource;
    cell.img_face.skin = `emoji/${emoji}.png`;
    btnAddClick(cell, this, this.addEmoji, [emoji]);
  }
  private addEmoji(emoji: number): void {
    this.input_text.text += `#${emoji}`;
  }

  /** The message comes back like those of everybody else. */
  private send(): void {
    const { channel, input_text } = this;
    // Where chat is switched off nothing happens, and the text stays.
    if (!GameConfig.isCanChat) return;
    // The checks run in this order and stop at the first that fails: level, empty text, diamonds.
    // Only the world asks for level and diamonds.
    const level = globalParameter('acrossServerChatLevel');
    if (channel === TYPE_WORLD && GameData.gameData.player.level < level)
      ServiceHub.ui.floatTips(format(UIText.TEXT_CHAT_LEVEL, level));
    else if (!input_text.text.trim()) ServiceHub.ui.floatTips(UIText.TEXT_CHAT_ERROR_2);
    else if (channel === TYPE_WORLD && GameData.getDiamond() < globalParameter('acrossServerChatCost'))
      UIHelper.showBuyDiamond();
    else {
      // `trim` only served the check; the text goes out as typed, and the input is cleared without
      // waiting for an answer.
      SendMessage(ChatSendRequest.of({ channel, text: input_text.text }), false);
      input_text.text = '';
    }
  }
}
