import type { ItemValue } from '../../content/tables/values';
import type { Draft, RequestClass } from '../../protocol/codec';
import type { ActType } from '../../protocol/enums/activity';
import { FightResult } from '../../protocol/enums/fight';
import type { FuncModule } from '../../protocol/enums/funcModule';
import { Result } from '../../protocol/enums/result';
import { type BattleReq, type BattleResp, type ResultInfo, StartGameRequest } from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { DAY, daily, HOUR, MINUTE, SECOND } from '../../server/game/time/periods';
import { activity } from '../../server/rules/activity/activity';
import { lacking } from '../../server/rules/goods/goods';
import { isOpen } from '../../server/rules/player/functions';
import type { GameServer } from '../../server/start';
import { TestPlayer } from '../../server/testPlayer';
import { holdingsOf, nameOf } from './holdings';

/** Something that the player does whenever there is a chance. True when it made headway, which is worth another round. */
export type Habit = (me: SteadyPlayer) => Promise<unknown>;

/** The habits of each round of a visit, and the errands that are done once in it, when the rounds have come to a stop. */
export interface Routine {
  habits: readonly Habit[];
  errands: readonly Habit[];
}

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
  /** The rows of the task table for which an activity has paid. */
  readonly paidTasks = new Set<number>();
  private readonly firsts = new Map<string, Moment>();
  private readonly notedDays = new Map<string, Set<number>>();
  private readonly lastDays = new Map<string, number>();
  private readonly server: Pick<GameServer, 'url' | 'game' | 'pass'>;
  private readonly routine: Routine;
  /** The goods that were ever too few, and those of which there ever was some. */
  private readonly missed = new Set<string>();
  private readonly held = new Set<string>();
  private line!: TestPlayer;
  private played = 0;
  /** Their time is passed with the next battle. */
  private taps = 0;

  constructor(server: SteadyPlayer['server'], routine: Routine) {
    this.server = server;
    this.routine = routine;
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
    for (const errand of this.routine.errands) await this.follow(errand);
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
      for (const habit of this.routine.habits) headway = (await this.follow(habit)) || headway;
    }
  }

  private async follow(habit: Habit): Promise<boolean> {
    const taps = this.taps;
    const headway = (await habit(this)) === true;
    if (this.taps !== taps) for (const goods of this.look(holdingsOf)) this.held.add(nameOf(goods));
    return headway;
  }

  /** The reply, or nothing when the request was refused. */
  async ask<Request, Reply extends { result: ResultInfo | null }>(
    type: RequestClass<Request, Reply>,
    fields?: Draft<Request>,
  ): Promise<Reply | undefined> {
    const reply = await this.line.ask(type, fields);
    const { number, params } = reply.result!;
    if (number === Result.CostFail) this.missed.add(nameOf({ type: params[0]!, id: params[1]! }));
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

  look<T>(read: (player: Player) => T): T {
    return this.server.game.turn((turn) => structuredClone(turn.reading(() => read(turn.player(this.line.code)))));
  }

  mayEnter(module: FuncModule): boolean {
    return this.look((player) => isOpen(player, module));
  }

  takesPart(type: ActType): boolean {
    return this.look((player) => activity(type).isOpen(player));
  }

  holds(...goods: ItemValue[]): boolean {
    return this.look((player) => !lacking(player, goods));
  }

  /** The same for a price, whose lack is remembered. */
  canPay(...cost: ItemValue[]): boolean {
    const missing = this.look((player) => lacking(player, cost));
    if (missing) this.missed.add(nameOf(missing));
    return !missing;
  }

  /** What the player was asked to spend and has never had any of. */
  get neverFound(): string[] {
    return [...this.missed].filter((name) => !this.held.has(name));
  }

  /** True the first time a day that it is asked for this name. */
  isFirstToday(name: string): boolean {
    if (this.lastDays.get(name) === this.day) return false;
    this.lastDays.set(name, this.day);
    return true;
  }

  /** Remembers when something happened for the first time, and on which days. */
  note(event: string): void {
    this.notedDays.set(event, new Set(this.daysOf(event)).add(this.day));
    if (!this.firsts.has(event)) this.firsts.set(event, { day: this.day, minutes: Math.round(this.played / MINUTE) });
  }

  daysOf(event: string): number[] {
    return [...(this.notedDays.get(event) ?? [])];
  }

  get diary(): Readonly<Record<string, Moment>> {
    return Object.fromEntries(this.firsts);
  }
}
