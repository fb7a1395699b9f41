/** The record of a role, an order or the game itself, with the fields that the channel wants. */
export type Fields = Readonly<Record<string, unknown>>;

export interface ChannelScript {
  logRole(role: Fields | null): void;
  logout(): void;
}

/** Of Huawei's fast-H5 games. */
export interface MixScript extends ChannelScript {
  init(game: Fields): Promise<unknown>;
  /** Status 1 is success. */
  login(
    done: (status: number, result?: { uid: string; token: string; userName: string } | { message: string }) => void,
  ): void;
  showPay(order: Fields): void;
}

/** Of the other phone makers' quick games. */
export interface FastScript extends ChannelScript {
  initBw(game: Fields): void;
  loginBw(onSuccess: (uid: string, uname: string, token: string) => void, onFailure: (message: string) => void): void;
  payBw(order: Fields): void;
}

/** What the script of the channel has put on the page before the game came. */
export const channelScripts = globalThis as { BWMIX?: MixScript; BWFAST?: FastScript };

/** Without its script and its settings nobody can log in, so the start is to fail at once. */
export function present<Part>(part: Part | undefined, name: string): Part {
  if (!part) throw new Error(`This channel needs ${name}`);
  return part;
}
