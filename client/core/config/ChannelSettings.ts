/** What the game names itself with in a phone maker's store. */
interface StoreEntry {
  appCode: string;
  pkgName: string;
}

/** What the channels gave the game: ids, keys and addresses. They come with the deployment, never with the code. */
export interface ChannelSettings {
  huawei?: { appid: string; openKey: string; productNo: string };
  /** Quick games of the other phone makers share one product. */
  fast?: { appID: string; openKey: string; productNo: string; xiaomi: StoreEntry; oppo: StoreEntry; vivo: StoreEntry };
  /** The folder of the mini-game's page host. */
  miniGamePages?: string;
  /** The operator of a mini-game: its service, and the socket that records who is there. */
  operator?: { url: string; recordUrl: string; appId: string; gameKey: string };
  aggregator?: { appId: string; unionAppId: string; openKey: string; userUrl: string; payUrl: string };
}
