import { Command, type ResultInfo, SystemCmd } from '../../protocol/messages';
import { GameConfig } from '../core/config/GameConfig';
import { GameEvent } from '../core/events/GameEvent';
import { SystemEvents } from '../core/events/SystemEvents';
import { GameData } from '../core/state/GameData';
import { UIText } from '../core/text/UIText';
import { late } from '../core/utils/late';
import { guard } from '../engine/base/guard';
import { onReset } from '../engine/base/reset';
import { type CmdCallback, CmdListener } from './CmdListener';
import { pushes } from './pushes';
import { requests } from './requests';

/** Replies that nobody waits for. */
const QUIET: readonly number[] = [SystemCmd.HeartbeatResponse, Command.GoodsOrderResponse];

/** What the server says unasked. */
const isPush = (cmd: number) => (cmd & 0xf) === 0xc;

/** In order of registration. A set can be changed while it is walked: who left is skipped, who came is reached. */
const records = new Set<CmdListener>();

/** Hands what the game server sends to those who listen for its command. */
export const commandParse = {
  ignoreLogCmd: [Command.ChatNotification] as number[],

  /** Shows that the connection is over; its button leads to the login. */
  reloadGame: late('commandParse.reloadGame') as (text?: string, viewType?: number) => void,

  /** Shows the text of a failed result. */
  showErrorByResult: late('commandParse.showErrorByResult') as (result: ResultInfo) => void,

  /** A target has one record for each command: a second one is refused. */
  addListener(cmd: number, target: object, callback: CmdCallback, once = false): void {
    if (commandParse.cmdIsExisted(cmd, target)) {
      console.log('命令已注册', cmd.toString(16));
      return;
    }
    const record = CmdListener.getOne(cmd, target, callback, once);
    if (record) records.add(record);
  },

  once(cmd: number, target: object, callback: CmdCallback): void {
    commandParse.addListener(cmd, target, callback, true);
  },

  cmdIsExisted(cmd: number, target: object): boolean {
    for (const record of records) if (record.getCmd() === cmd && record.getTarget() === target) return true;
    return false;
  },

  /** All records of the target, or those of one command or one callback. */
  removeListener(target: object, cmd?: number | null, callback?: CmdCallback | null): void {
    if (CmdListener.count(target) === 0) return;
    if (!callback) requests.removeListener(target, cmd);
    commandParse.handleRemovedCmdObjs(
      [...records].filter(
        (record) =>
          record.getTarget() === target &&
          (!cmd || record.getCmd() === cmd) &&
          (!callback || record.getCallBack() === callback),
      ),
    );
  },

  removeAllListener(target: object): void {
    commandParse.removeListener(target);
  },

  handleRemovedCmdObjs(removed: readonly CmdListener[]): void {
    for (const record of removed) if (records.delete(record)) record.recover();
  },

  clear(): void {
    commandParse.handleRemovedCmdObjs([...records]);
  },

  /** Whether the arrival of this command is worth a line in the log. */
  isCmdIgnoreLog(cmd: number): boolean {
    if (cmd === SystemCmd.HeartbeatResponse) return GameData.webManager?.logHeartbeat ?? false;
    return GameConfig.release !== 'prod' || !commandParse.ignoreLogCmd.includes(cmd);
  },

  /** With the number that a reply repeats. */
  parseMsg(cmd: number, data: Uint8Array, serial?: number): void {
    if (commandParse.isCmdIgnoreLog(cmd)) {
      console.trace('[通讯]<--- 收到消息 ---', { cmd: cmd.toString(16).toUpperCase() });
    }
    if (cmd === SystemCmd.ReplacedNotification) commandParse.reloadGame(UIText.TEXT_ERROR_REPLACE);
    else if (cmd === SystemCmd.KickoutNotification) commandParse.reloadGame(UIText.TEXT_ERROR_KICKOUT);
    else if (pushes[cmd]) guard(`push ${cmd.toString(16)}`, GameData, () => pushes[cmd]!(data));
    else dispatch(cmd, data, serial);
  },
};

function dispatch(cmd: number, data: Uint8Array, serial?: number): void {
  const request = isPush(cmd) ? undefined : requests.end(cmd, serial);
  if (request === null) return;
  // Who still waits for something else must not tap yet.
  if (!isPush(cmd) && !QUIET.includes(cmd) && !requests.areAwaited()) SystemEvents.event(GameEvent.CLOSE_WAITING);
  requests.hear(request, cmd, data, () => hearAll(cmd, data));
}

function hearAll(cmd: number, data: Uint8Array): void {
  const done: CmdListener[] = [];
  for (const record of records) {
    if (record.getCmd() !== cmd) continue;
    const once = record.getOnce();
    if (!record.excute(data, cmd) || once) done.push(record);
  }
  commandParse.handleRemovedCmdObjs(done);
}

onReset(() => {
  commandParse.clear();
  commandParse.reloadGame = late('commandParse.reloadGame');
  commandParse.showErrorByResult = late('commandParse.showErrorByResult');
});
