import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { getUrlParam } from '../../core/utils/env';
import { HttpUtil } from '../../ui/facade/HttpUtil';
import { hostOfAddress } from '../config/handleConfig';
import { isSafe } from '../sdk/address';
import { logStep } from '../sdk/logStep';

interface ClientParam {
  /** 0 or absent: success. */
  result?: number;
  server?: { url: string; pay_url?: string };
}

/**
 * Asks which account server and which payment a published game shall use. Nothing waits for the answer, and without one
 * those of the configuration stay. Whoever could forge it would get the players' passwords.
 */
export function getClientParam(): void {
  const { target, clientParam_prod: service } = GameConfig.host;
  if (!target.includes('prod') || !service?.url || !isSafe(new URL(service.url, location.href).href)) return;
  const body = { subChannel: ServiceHub.sdk.currChannel.name, shenhe: GameConfig.isShenHe };
  logStep('info', '请求客户端参数', 'get-client-param', { url: service.url, body });
  HttpUtil.send(service.url, body, { method: 'post', onComplete: { func: handleClientParam } });
}

export function handleClientParam(answer: ClientParam): void {
  logStep('info', '请求客户端参数结果', 'get-client-param-result', { ...answer });
  const { result, server } = answer;
  if (result || !server) return;
  ServiceHub.sdk.svrHost = hostOfAddress(GameConfig, getUrlParam() ?? {}) ?? server.url;
  if (server.pay_url) GameConfig.host.pay = { url: server.pay_url };
}
