import { ChatChannel } from '../../../../../../protocol/enums/social';
import { ChatHistoryRequest, type ChatRecord } from '../../../../../../protocol/messages';
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { onReset } from '../../../../../engine/base/reset';
import { stage } from '../../../../../engine/nodes/stage';
import { BaseMgr } from '../../../../../net/BaseMgr';
import { SendMessage } from '../../../../../net/SendMessage';
import { gameScreen } from '../../../../../ui/helper/mainMenu';
import { UIName } from '../../../../../ui/tables/UIName';
import { chatList } from './chatList';

/** A list holds one less. */
const FULL = 50;
const MANY = 100;

/** Keeps what was said, counts what was not read yet, and sends the news of the world through the top bar. */
export class ChatMgr extends BaseMgr {
  /** By channel. */
  static chatRedPoint: boolean[] = [];
  static chatRedNumber: number[] = [0, 0, 0, 0, 0];

  readonly scrollText = ChatMgr.scrollText;
  readonly getChatRedNumber = ChatMgr.getChatRedNumber;
  readonly readChat = ChatMgr.readChat;

  protected override initGameAPI(): void {
    ServiceHub.chat = this;
  }
  /** What is unread belongs to the player who leaves now. */
  override onDisable(): void {
    for (const channel of ChatMgr.chatRedNumber.keys()) ChatMgr.markRead(channel);
  }

  static readChat(msg: ChatRecord, channel: number, isNew: boolean): void {
    if (channel === ChatChannel.TYPE_ROLLMSG) {
      GameData.scrollTextArray.push(msg);
      ChatMgr.scrollText();
      return;
    }
    const list = chatList(channel);
    if (!list) return;
    // Messages of the system have no tab on which they could be read.
    if (isNew && channel !== ChatChannel.TYPE_SYS) {
      ChatMgr.chatRedPoint[channel] = true;
      ChatMgr.chatRedNumber[channel]!++;
    }
    list.push({ msg, channel });
    while (list.length >= FULL) list.shift();
  }
  static markRead(channel: number): void {
    ChatMgr.chatRedPoint[channel] = false;
    ChatMgr.chatRedNumber[channel] = 0;
  }

  /** The player has joined another circle, whose words come in place of those of the old one. */
  static beginAnew(channel: number): void {
    chatList(channel)?.splice(0);
    ChatMgr.markRead(channel);
    gameScreen()?.showChatRed();
    const chat = layerIsInStage(UIName.UI_Name_Chat);
    chat?.updateProvince();
    chat?.initChatList();
    SendMessage(ChatHistoryRequest.of({ channel }), false);
  }

  /** Of one channel, or of all. */
  static getChatRedNumber(channel?: number): string {
    const { chatRedNumber } = ChatMgr;
    const count = channel ? (chatRedNumber[channel] ?? 0) : chatRedNumber.reduce((sum, one) => sum + one, 0);
    return count >= MANY ? '99+' : `${count}`;
  }

  /** Lets the next text run, unless one still does. */
  static scrollText(): void {
    const bar = gameScreen()?.topUI;
    if (!stage.rendering || !bar?.isScrollCompleted) return;
    const next = GameData.scrollTextArray.shift() as ChatRecord | undefined;
    if (next) bar.showScrollMsg(next.text);
    else bar.hideScrollMsg();
  }

  static {
    onReset(() => {
      ChatMgr.chatRedPoint = [];
      ChatMgr.chatRedNumber = [0, 0, 0, 0, 0];
    });
  }
}
