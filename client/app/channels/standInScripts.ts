import { channelScripts, type FastScript, type Fields, type MixScript } from './channelScripts';

const USER = { uid: 'new', token: 'of-the-channel', name: '测试玩家' };

/** A channel's script that writes down what it is asked. */
abstract class StandInScript {
  /** The name of each call, and what came with it. */
  readonly asked: unknown[][] = [];
  /** Why nobody can log in. */
  refusal: string | undefined;
  /** Plays the payment of an order; a test needs none. */
  onPay: (order: Fields) => void = () => {};

  logRole(role: Fields | null): void {
    this.asked.push(['logRole', role]);
  }
  logout(): void {
    this.asked.push(['logout']);
  }
  protected note(call: string, fields: Fields): void {
    this.asked.push([call, fields]);
  }
}

export class StandInMixScript extends StandInScript implements MixScript {
  constructor() {
    super();
    channelScripts.BWMIX = this;
  }
  async init(game: Fields): Promise<void> {
    this.note('init', game);
    if (this.refusal === 'init') throw new Error(this.refusal);
  }
  login(done: Parameters<MixScript['login']>[0]): void {
    const { uid, token, name: userName } = USER;
    if (this.refusal) done(3, { message: this.refusal });
    else done(1, { uid, token, userName });
  }
  showPay(order: Fields): void {
    this.note('showPay', order);
    this.onPay(order);
  }
}

export class StandInFastScript extends StandInScript implements FastScript {
  constructor() {
    super();
    channelScripts.BWFAST = this;
  }
  initBw(game: Fields): void {
    this.note('initBw', game);
    if (this.refusal === 'init') throw new Error(this.refusal);
  }
  loginBw(...[onSuccess, onFailure]: Parameters<FastScript['loginBw']>): void {
    if (this.refusal) onFailure(this.refusal);
    else onSuccess(USER.uid, USER.name, USER.token);
  }
  payBw(order: Fields): void {
    this.note('payBw', order);
    this.onPay(order);
  }
}
