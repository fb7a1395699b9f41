/** What the client's start-up reads as "config.json". */
export function gameConfig(address: string, development: boolean): object {
  // The address must come without a scheme or a closing slash, because `/params` and `/pay` are
  // appended directly. The host, parameter and payment entries all share this base.
  const url = `http://${address}`;
  return {
    host: { target: 'prod', prod: { url }, clientParam_prod: { url: `${url}/params` }, pay: { url: `${url}/pay` } },
    sdk: { name: 'kroqa', channel: '' },
    gameVersion: '1.0.0',
    gameVersionPer: 'v',
    resVersion: '1',
    release: development ? 'dev' : 'prod',
    uiUrl: 'ui.json',
    layer: {},
    UPDATE_SEND_CMD_TIME: 50,
    heartbeatRate: 10,
    isCanChat: true,
    isShowUser: true,
    needSanxiao: true,
  };
}
