import { ChatChannel } from '../../../../../../protocol/enums/social';
import { GameData } from '../../../../../core/state/GameData';
import type { ChatEntry } from '../../../../../core/state/gameRecord';

const NAMES: Readonly<Partial<Record<number, keyof typeof GameData.gameData.chatList>>> = {
  [ChatChannel.TYPE_SYS]: 'system',
  [ChatChannel.TYPE_WORLD]: 'world',
  [ChatChannel.TYPE_SERVER]: 'server',
  [ChatChannel.TYPE_GANG]: 'gang',
  [ChatChannel.TYPE_PROVINCE]: 'sheng',
};

/** What was said in a channel, the oldest first; nothing for one without a history. */
export function chatList(channel: number): ChatEntry[] | undefined {
  const name = NAMES[channel];
  return name && GameData.gameData.chatList[name];
}
