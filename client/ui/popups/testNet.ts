import { vi } from 'vitest';
import type { CommandMessage, Draft, MessageClass } from '../../../protocol/codec';
import { GameData } from '../../core/state/GameData';
import { BaseMgr } from '../../net/BaseMgr';
import { commandParse } from '../../net/commandParse';
import { requests } from '../../net/requests';
import { ViewMgr } from '../view/ViewMgr';

/** For tests: notes what is asked of the server, and answers in its place. */
export function startTestNet() {
  for (const log of ['log', 'trace', 'warn'] as const) vi.spyOn(console, log).mockReturnValue();
  ViewMgr.closeWaitFunc = () => {};
  // The first service brings the request API.
  new BaseMgr();
  const sent: CommandMessage[] = [];
  const sendMessage = (message: CommandMessage) => {
    const request = requests.begin(message.proto!, message, false);
    if (request) sent.push(message);
    return request?.serial ?? 0;
  };
  GameData.webManager = { sendMessage } as never;
  return {
    /** What was asked since the last time. */
    asked: () => sent.splice(0),
    answer<Reply extends CommandMessage>(of: MessageClass<Reply>, fields: Draft<Reply> = {} as Draft<Reply>): void {
      commandParse.parseMsg(of.proto, of.encode(fields));
    },
  };
}
