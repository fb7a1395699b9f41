import { format } from 'node:util';
import { onTestFinished, vi } from 'vitest';
import { commandClass, fieldsOf, type RequestClass } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import { HeartbeatRequest, type ResultInfo } from '../../protocol/messages';
import { callOf, ruleFor } from '../../server/game/answer';
import type { Player } from '../../server/game/player';
import { Refusal } from '../../server/game/refusal';
import type { GameServer } from '../../server/start';
import { Store } from '../../server/state/store';
import type { TestPlayer } from '../../server/testPlayer';
import { choices, type Fields, Heard } from './values';

/** How many guesses a request gets before it counts as one that cannot succeed just now. */
const GUESSES = 80;
export const CLOSED: readonly number[] = Object.entries(Result).flatMap(([name, code]) =>
  /Not?Open$/.test(name) && name !== 'ItemCanNotOpen' ? code : [],
);

export interface Outcome {
  code: number;
  /** The documents that were written. */
  changed: string[];
  /** Of what the player has more now, and of what less. */
  gained: string[];
  lost: string[];
  errors: string[];
}

function possessions({ purse, bag, roster }: Player): Record<string, number> {
  const all: Record<string, number> = { ...purse, heroes: roster.heroes.length, jades: roster.souls.length };
  for (const [type, counts] of Object.entries(bag))
    for (const [id, count] of Object.entries(counts)) all[`${type}/${id}`] = count;
  return all;
}
const more = (these: Record<string, number>, those: Record<string, number>) =>
  Object.keys(these).filter((key) => !(these[key]! <= (those[key] ?? 0)));

const errors: string[] = [];
const written: string[] = [];

/** From now on what the server writes, to its store and as errors, is part of each `Outcome`. */
export function watchServer(): void {
  vi.spyOn(console, 'error').mockImplementation((...words) => void errors.push(format(...words)));
  const { write } = Store.prototype;
  vi.spyOn(Store.prototype, 'write').mockImplementation(function (this: Store, documents) {
    written.push(...documents.keys());
    write.call(this, documents);
  });
  onTestFinished(() => void vi.restoreAllMocks());
}

/** A player who sends whatever the schema allows, and is watched on the server. */
export class Attacker {
  private readonly heard = new Heard();
  private readonly server: Pick<GameServer, 'game'>;
  readonly line: TestPlayer;

  constructor(server: Pick<GameServer, 'game'>, line: TestPlayer) {
    this.server = server;
    this.line = line;
  }

  look<T>(at: (player: Player) => T): T {
    return this.server.game.turn((turn) => turn.reading(() => at(turn.player(this.line.code))));
  }

  /** Changes the player behind the rules' back. Nothing is kept if that is refused. */
  arrange(step: (player: Player) => Fields | undefined): Fields | undefined {
    try {
      return this.server.game.turn((turn) => step(turn.player(this.line.code)));
    } catch (error) {
      if (error instanceof Refusal) return undefined;
      throw error;
    }
  }

  async send(type: RequestClass, fields: Fields): Promise<Outcome> {
    const before = this.look(possessions);
    written.length = 0;
    const reply = await this.replyTo(type, fields);
    const changed = written.splice(0);
    const after = changed.length > 0 ? this.look(possessions) : before;
    const code = (reply as { result?: ResultInfo }).result?.number ?? Result.Success;
    if (code === Result.Success) this.heard.note(type.proto, reply);
    return { code, changed, gained: more(after, before), lost: more(before, after), errors: errors.splice(0) };
  }

  /** Fields with which the rule would say yes now, if guessing finds any; nothing is kept of the tries. */
  guess(type: RequestClass, known: Fields, codes: readonly string[]): { fields: Fields; isSound: boolean } {
    const open = fieldsOf(type).filter(({ name }) => !(name in known));
    const tries: Fields[] = [];
    for (const choice of choices(open.map((field) => [field.name, this.heard.guesses(type.proto, field, codes)]))) {
      const fields = { ...known, ...choice };
      const code = this.rehearse(type, fields);
      if (code === Result.Success) return { fields, isSound: true };
      if (tries.push(fields) === GUESSES || CLOSED.includes(code)) break;
    }
    return { fields: tries[0]!, isSound: false };
  }

  /** It may be of another kind than the request's own. A heartbeat's answer comes behind it in any case. */
  private async replyTo(type: RequestClass, fields: Fields): Promise<object> {
    this.line.send(type, fields);
    await this.line.ask(HeartbeatRequest);
    const { proto, data } = this.line.heard.find(({ proto }) => commandClass(proto)!.name.endsWith('Response'))!;
    return commandClass(proto)!.decode(data);
  }

  /** Lets the rule decide and keeps nothing of it. */
  rehearse(type: RequestClass, fields: Fields): number {
    try {
      return this.server.game.turn((turn) => {
        ruleFor(type)!(callOf(type.decode(type.encode(fields)), turn.player(this.line.code), turn));
        throw new Refusal(Result.Success, []);
      });
    } catch (error) {
      if (error instanceof Refusal) return error.code;
      errors.push(format(fields, error));
      return Result.DataError;
    }
  }
}
