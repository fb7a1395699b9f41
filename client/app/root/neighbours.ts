import type { ChatRecord } from '../../../protocol/messages';
import type { GameLayer } from '../../core/state/rootViews';
import type { View } from '../../engine/nodes/view';

/** What the root layer and its manager ask of views and services that features bring. */

export interface GameView extends View, GameLayer {
  initMenus(): void;
}

export interface ChatView extends View {
  initChatList(): void;
  updateRedPoint(): void;
}

export interface GauntletFightView extends View {
  closeFight(): void;
}

declare module '../../core/hub/services' {
  interface ChatService {
    /** Keeps one message; a new one counts as unread. */
    readChat(msg: ChatRecord, channel: number, isNew: boolean): void;
  }
  interface ActionService {
    /** Asks the server for the state of one activity. */
    getActivityQuery(query: { actId: number }): void;
  }
}
