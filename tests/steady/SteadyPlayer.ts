import type { ItemValue } from '../../content/tables/values';
import type { Draft, MessageClass, RequestClass } from '../../protocol/codec';
import { FightResult } from '../../protocol/enums/fight';
import type { FuncModule } from '../../protocol/enums/funcModule';
import { Result } from '../../protocol/enums/result';
import { type BattleReq, type BattleResp, type ResultInfo, StartGameRequest } from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { DAY, daily, HOUR, MINUTE, SECOND } from '../../server/game/time/periods';
import { isOpen } from '../../server/rules/functions';
import { lacking } from '../../server/rules/goods';
import type { GameServer } from '../../server/start';
import { TestPlayer } from '../../server/testPlayer';

/** Something that the player does whenever there is a chance. True when it made headway, which is worth another round. */
export type Habit = (me: SteadyPlayer) => Promise<unknown>;

/** When something happened: the day from 1, and the minutes spent in the game so far. */
export interface Moment {
  day: number;
  minutes: number;
}

/** The hour at which each visit of a day begins, and the minutes that it lasts at least. */
const VISITS = [
  [8, 15],
  [13, 10],
  [20, 35],
] as const;
/** For the screens around a battle, and for each other thing that is done. */
const [BETWEEN_FIGHTS, A_TAP] = [20 * SECOND, 2 * SECOND];
/** No player meets these by trying what cannot be done yet: the habit is wrong, or the server. */
const FAULTS: readonly number[] = [Result.ParamError, Result.DataError, Result.ModuleNotOpen];

/**
 * An ordinary account that comes three times a day and follows its habits. It looks at its state on the server, but
 * changes it by requests alone.
 */
export class SteadyPlayer {
  day = 0;
  private readonly firsts = new Map<string, Moment>();
  private readonly lastDays = new Map<string, number>();
  private readonly server: Pick<GameServer, 'url' | 'game' | 'pass'>;
  private readonly habits: readonly Habit[];
  private line!: TestPlayer;
  private played = 0;
  /** Their time is passed with the next battle. */
  private taps = 0;

  constructor(server: SteadyPlayer['server'], habits: readonly Habit[]) {
    this.server = server;
    this.habits = habits;
  }

  async playDay(): Promise<void> {
    this.server.pass(daily);
    this.day++;
    const { start } = this.server.game.turn((turn) => turn.period(daily));
    for (const [hour, minutes] of VISITS) {
      this.server.pass(Math.max(0, start + hour * HOUR - this.server.game.now()));
      await this.visit(minutes * MINUTE);
    }
    if (this.server.game.now() >= start + DAY) throw new Error(`The visits of day ${this.day} went on past midnight`);
  }

  private async visit(span: number): Promise<void> {
    this.line = await TestPlayer.join(this.server, 'steadily');
    await this.ask(StartGameRequest);
    const end = this.server.game.now() + span;
    await this.followHabits();
    this.waitUntil(end);
    await this.followHabits();
    const { code } = this.line;
    this.line.leave();
    // The time in the game would go on with the clock until the server has noticed.
    while (this.server.game.turn((turn) => turn.online.includes(code))) await new Promise(setImmediate);
  }

  private async followHabits(): Promise<void> {
    for (let headway = true; headway; ) {
      headway = false;
      for (const habit of this.habits) headway = (await habit(this)) === true || headway;
    }
  }

  /** The reply, or nothing when the request was refused. */
  async ask<Request, Reply extends { result: ResultInfo | null }>(
    type: RequestClass<Request, Reply>,
    fields?: Draft<Request>,
  ): Promise<Reply | undefined> {
    const reply = await this.line.ask(type, fields);
    const { number } = reply.result!;
    if (FAULTS.includes(number)) throw new Error(`${type.name} ${JSON.stringify(fields)} was refused with ${number}`);
    if (number !== Result.Success) return undefined;
    this.taps++;
    return reply;
  }

  /** Watches the battle that was challenged to its end, and tells whether it was won. */
  async fight(
    execute: RequestClass<
      { battleReq: BattleReq | null },
      { result: ResultInfo | null; battleResp: BattleResp | null }
    >,
    clear: RequestClass<{ battleCode: string }, { result: ResultInfo | null }>,
  ): Promise<boolean> {
    const { battlecode, endtime, result } = (await this.ask(execute))!.battleResp!.playback!;
    this.waitUntil(endtime + BETWEEN_FIGHTS + this.taps * A_TAP);
    this.taps = 0;
    await this.ask(clear, { battleCode: battlecode });
    return result === FightResult.WIN;
  }

  waitUntil(time: number): void {
    const span = Math.max(0, time - this.server.game.now());
    this.played += span;
    this.server.pass(span);
  }

  /** Waits until a time, and for what the server then sends by itself. */
  async hearAt<T>(time: number, type: MessageClass<T>): Promise<T> {
    this.line.heard.length = 0;
    this.waitUntil(time);
    return this.line.next(type);
  }

  look<T>(read: (player: Player) => T): T {
    return this.server.game.turn((turn) => structuredClone(read(turn.player(this.line.code))));
  }

  mayEnter(module: FuncModule): boolean {
    return this.look((player) => isOpen(player, module));
  }

  canPay(...cost: ItemValue[]): boolean {
    return this.look((player) => !lacking(player, cost));
  }

  /** True the first time a day that it is asked for this name. */
  isFirstToday(name: string): boolean {
    if (this.lastDays.get(name) === this.day) return false;
    this.lastDays.set(name, this.day);
    return true;
  }

  /** Remembers when something happened for the first time. */
  note(event: string): void {
    if (!this.firsts.has(event)) this.firsts.set(event, { day: this.day, minutes: Math.round(this.played / MINUTE) });
  }

  get diary(): Readonly<Record<string, Moment>> {
    return Object.fromEntries(this.firsts);
  }
}
