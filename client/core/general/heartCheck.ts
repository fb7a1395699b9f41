import { onReset } from '../../engine/base/reset';
import { GameData } from '../state/GameData';

/** How long the server may take to answer after the game came back. */
const PATIENCE = 2000;

/** The timer of the device that waits for the answer; null when no check is pending. */
export let timeoutCloseConnect: ReturnType<typeof setTimeout> | null = null;

/** Asks the server for a sign of life, and connects anew when none comes. */
export function checkHeartConnect(): void {
  const { webManager } = GameData;
  if (!webManager || !GameData.gameLayer) return;
  stopWaiting();
  console.log('请求心跳 ======================  1');
  GameData.gameLayer.updateHeat();
  timeoutCloseConnect = setTimeout(() => {
    timeoutCloseConnect = null;
    console.log('接收心跳超时 重连！！！！======================  3');
    // The player may have logged out meanwhile, or be on his way in again.
    if (GameData.webManager === webManager) webManager.reconnect();
  }, PATIENCE);
}

/** The server has answered a heartbeat. */
export function heartArrived(): void {
  if (timeoutCloseConnect === null) return;
  console.log('收到心跳  ======================  2');
  stopWaiting();
}

function stopWaiting(): void {
  if (timeoutCloseConnect !== null) clearTimeout(timeoutCloseConnect);
  timeoutCloseConnect = null;
}
onReset(stopWaiting);
