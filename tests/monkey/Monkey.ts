import { closePopups, enterGame } from '../../client/app/dev/play/enterGame';
import { freeSpot, lineOf, pathOf } from '../../client/app/dev/play/reach';
import { GameEvent } from '../../client/core/events/GameEvent';
import { SystemEvents } from '../../client/core/events/SystemEvents';
import { GameData } from '../../client/core/state/GameData';
import { now } from '../../client/core/utils/time';
import type { TextInput } from '../../client/engine/controls/textInput';
import type { Dialog } from '../../client/engine/dialogs/dialog';
import { dialogs } from '../../client/engine/dialogs/dialogs';
import { Node } from '../../client/engine/nodes/node';
import type { Point } from '../../client/engine/nodes/placed';
import { stage } from '../../client/engine/nodes/stage';
import { requests } from '../../client/net/requests';
import { OWN_PLACE } from '../../client/ui/view/bands';
import { ViewCache } from '../../client/ui/view/ViewCache';
import { commandClass } from '../../protocol/codec';
import { FAULTS } from '../../server/game/misbehaviour';
import type { Random } from '../../server/game/random';
import { DAY, HOUR, MINUTE } from '../../server/game/time/periods';
import type { TestGame } from '../testGame';
import { doubt } from './doubt';
import { leadsOut, survey, type Target } from './targets';

const WORDS = ['', ' ', '0', '1', '7', '-3', '2.5', '99999999999', '云中君', 'abc', '<b>&"{0}', '😀', '长'.repeat(300)];
const BARS = ['TopMenuLayer', 'MainMenuLayer'];
const LEAPS = [10 * MINUTE, HOUR, 5 * HOUR, DAY, 3 * DAY];
/** Between two taps: mostly brisk, now and then long enough for an animation. */
const PAUSES = [100, 100, 100, 100, 200, 200, 300, 1000];
/** How long the waiting layer may stay. When answers get lost, the line is given up first, and then looked for. */
const LONGEST_WAIT = { sound: 3000, faulty: 45_000 };
/** The city is this near from everywhere, a fight's end included. */
const WAY_HOME = 600;

/**
 * Who taps a pop-up sees what it opens; only the board that asks a question lies above all. What comes by itself, as the
 * result of a battle, may lie behind a view that the tap has opened, or filled anew.
 */
function expectAbove(before: readonly Dialog[], tap: number): void {
  const after = dialogs.open();
  const isNew = (dialog: Dialog) => (ViewCache.infoOf(dialog)?.showTime ?? 0) >= tap;
  const tapped = before.findLast((dialog) => dialog.zOrder < OWN_PLACE && !isNew(dialog));
  const hidden = after.slice(0, Math.max(0, after.indexOf(tapped!))).find((dialog) => !before.includes(dialog));
  if (hidden) throw new Error(`${hidden.name} opened behind ${tapped!.name}`);
}

/** Whether something in the view asks the server again when its answer is old. */
const isLive = (view: Dialog): boolean =>
  SystemEvents.listeners().some(
    ({ event, owner }) => event === GameEvent.OUTDATED && owner instanceof Node && lineOf(owner).includes(view),
  );

/** Taps, drags and types at random, most of all where it has not yet. What it finds, it throws. */
export class Monkey {
  /** What it did, the oldest first. */
  readonly trail: string[] = [];
  readonly seen = new Set<string>();
  taps = 0;
  private readonly tried = new Map<string, number>();
  private isFaulty = false;
  /** The faults strike now. */
  private isAmiss = false;
  private readonly game: TestGame;
  private readonly random: Random;
  private readonly account: string;

  constructor(game: TestGame, random: Random, account: string) {
    this.game = game;
    this.random = random;
    this.account = account;
  }

  /** Three of the server's faults begin to strike now and then. */
  misbehave(): void {
    this.isFaulty = this.isAmiss = true;
    for (const fault of this.random.shuffled(FAULTS).slice(0, 3)) {
      const share = { kickOut: 0.005, refuseToken: 0.3, pushBeforeLogin: 0.5 }[fault as string] ?? 0.04;
      this.game.server.game.mischief.start(fault, { seed: this.random.below(2 ** 31), share });
      this.trail.push(`server: ${fault}`);
    }
  }
  behave(): void {
    this.isAmiss = false;
    this.game.server.game.mischief.stop();
  }

  async roam(taps: number): Promise<void> {
    const { game, random } = this;
    for (const end = this.taps + taps; this.taps < end; ) {
      if (random.chance(0.003)) await this.leap(random.pick(LEAPS));
      else if (random.chance(0.01)) await this.wait(5000);
      else if (this.isFaulty && random.chance(0.005)) {
        this.trail.push('the line breaks');
        await game.cut();
        await this.wait(100);
      } else await this.act((target) => this.curiosity(target));
    }
  }

  /** By fingers alone. */
  async goHome(): Promise<void> {
    this.trail.push('towards the city');
    for (let step = 0; !this.isHome(); step++) {
      if (step === WAY_HOME) throw new Error(`No way out of ${survey().views.join(', ')}`);
      await this.act((target) => (leadsOut(target) ? 20 : 1) * this.novelty(target) ** 0.25);
      await this.wait(step < 20 ? 200 : 1000);
    }
  }
  private isHome(): boolean {
    const { gameLayer } = GameData;
    if (!GameData.isInGame || !gameLayer || dialogs.top()) return false;
    return gameLayer.visible && gameLayer.mainUI.visible && freeSpot(gameLayer.mainUI.btn_city) !== undefined;
  }

  /** The bars lie above most views, and would draw it out of each. */
  private curiosity(target: Target): number {
    if (leadsOut(target)) return 0.03;
    return this.novelty(target) * (BARS.includes(target.view) && dialogs.top() ? 0.03 : 1);
  }
  private novelty({ kind }: Target): number {
    return 1 / (1 + (this.tried.get(kind) ?? 0)) ** 1.5;
  }

  private async act(weigh: (target: Target) => number): Promise<void> {
    const { random } = this;
    const { targets, views } = survey();
    for (const view of views) this.seen.add(view);
    if (views.includes('LoginLayer')) return this.comeBack();

    const alike = new Map<string, number>();
    for (const { kind } of targets) alike.set(kind, (alike.get(kind) ?? 0) + 1);
    // Twenty rows weigh more than one button, but not twenty times as much.
    const rows = targets.map((target) => ({ target, weight: weigh(target) / Math.sqrt(alike.get(target.kind)!) }));
    while (rows.length > 0 && !random.chance(0.003)) {
      const row = random.weighted(rows);
      const spot = freeSpot(row.target.node);
      if (spot) return this.use(row.target, spot, views);
      rows.splice(rows.indexOf(row), 1);
    }
    const { x, y } = this.anywhere();
    this.note(`tap at ${x}, ${y}`);
    stage.tap(x, y);
    await this.wait(500);
  }

  private async use({ node, way, kind }: Target, { x, y }: Point, before: readonly string[]): Promise<void> {
    const { game, random } = this;
    const where = `${pathOf(node)} (${Math.round(x)}, ${Math.round(y)})`;
    const open = dialogs.open();
    const since = now();
    if (way === 'type') {
      const words = random.pick(WORDS);
      this.note(`type "${words.slice(0, 12)}" into ${where}`);
      stage.tap(x, y);
      (node as TextInput).type(words);
      (node as TextInput).focus = false;
    } else if (random.chance(way === 'drag' ? 0.7 : 0.02)) {
      const from = way === 'drag' ? node.toStage(random.next() * node.width, random.next() * node.height) : { x, y };
      const to = this.anywhere();
      this.note(`drag ${where} to ${to.x}, ${to.y}`);
      stage.pointer('down', from.x, from.y);
      await game.pass(random.pick([0, 0, 0, 700]));
      for (const part of [0.2, 0.6, 1]) {
        stage.pointer('move', from.x + (to.x - from.x) * part, from.y + (to.y - from.y) * part);
        await game.pass(30);
      }
      stage.pointer('up', to.x, to.y);
    } else if (random.chance(0.01)) {
      this.note(`hold ${where}`);
      stage.pointer('down', x, y);
      await game.pass(1200);
      stage.pointer('up', x, y);
    } else {
      const twice = random.chance(0.05);
      this.note(`${twice ? 'double tap' : 'tap'} ${where}`);
      stage.tap(x, y);
      if (twice) stage.tap(x, y);
    }
    await this.wait(random.pick(PAUSES));
    expectAbove(open, since);
    // A door stays worth taking for longer.
    const top = dialogs.top();
    const isDoor = top && !before.includes(top.name);
    this.tried.set(kind, (this.tried.get(kind) ?? 0) + (isDoor ? 0.5 : 1));
    if (this.isFaulty && isDoor && isLive(top) && random.chance(0.05)) {
      await doubt(this, game, top.name, { x, y }, random.chance(0.5));
      this.misbehave();
    }
  }

  private note(deed: string): void {
    this.taps++;
    this.trail.push(deed);
  }
  private anywhere(): Point {
    return { x: this.random.below(stage.width), y: this.random.below(stage.height) };
  }

  /** So long, and then until the game takes taps again. */
  async wait(ms: number): Promise<void> {
    const { game } = this;
    await game.pass(ms);
    const longest = this.isFaulty ? LONGEST_WAIT.faulty : LONGEST_WAIT.sound;
    for (let waited = 0; stage.find('WaitingLayer')?.visible; waited += 100) {
      if (waited > longest) {
        const open = requests.all().map(({ cmd }) => commandClass(cmd)?.name);
        throw new Error(`The waiting layer stays over ${survey().views.join(', ')}; unanswered: ${open.join(', ')}`);
      }
      await game.pass(100);
    }
    const [fault] = game.faults.splice(0);
    if (fault) throw new Error(fault);
  }

  async leap(span: number): Promise<void> {
    this.trail.push(`${span / MINUTE} minutes pass`);
    this.game.server.game.pass(span);
    GameData.gameLayer?.updateHeat();
    await this.wait(300);
  }

  /** It was thrown out, or has logged out. A player who cannot get in loads the page anew, so faults rest meanwhile. */
  private async comeBack(): Promise<void> {
    const { game } = this;
    this.trail.push('log in again');
    const { isAmiss } = this;
    this.behave();
    await this.wait(500);
    if (game.find('AnnouncementLayer')) await game.tap('AnnouncementLayer close');
    if (game.find('LoginLayer btn_start')) {
      await game.tap('LoginLayer btn_start');
      await game.seeNoMore('LoginLayer');
    } else await enterGame(game, this.account);
    await closePopups(game);
    if (isAmiss) this.misbehave();
  }
}
