/** Who stands where by a score: real and invented players on one board. */
import type { Player } from '../../game/player';
import type { Cycle } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { admitted } from '../player/playerIndex';
import { RIVALS, type Rival, rival, rivalOf } from '../player/rivals';

interface Score {
  code: string;
  score: number;
  /** Rises with each score that is noted; the invented players were there before all. */
  order?: number;
}

const byPlace = (a: Score, b: Score): number => b.score - a.score || (a.order ?? 0) - (b.order ?? 0);

export interface Place extends Score {
  /** From 1; 0 for a player who has no place. */
  rank: number;
}

interface Board {
  name: string;
  /** It is empty again in each period. */
  cycle?: Cycle;
  /** The score of an invented player for whom none is noted. Without it they take no part. */
  invented?(rival: Rival, turn: Turn): number;
  /** How many have a place; everybody with a score if it is left out. */
  places?: number;
}

/** The higher score leads. Of equals, it is who had it first, and the invented players were there before all. */
export function ranking({ name, cycle, invented, places }: Board) {
  /** Each stays where it is in the list, so that a new score changes nothing else. */
  const notedIn = (turn: Turn) => turn.doc(`rankings/${name}`, (): Score[] => [], cycle);
  /** Apart from the board, and a mark for each, so that who asks for it is woken only by a change of the own lead. */
  const leadIn = (turn: Turn) => turn.doc(`rankings/${name}/lead`, () => ({ code: '' }), cycle);
  const markOf = (turn: Turn, code: string) =>
    turn.doc(`rankings/${name}/lead/${code}`, () => ({ leads: false }), cycle);

  /** Everybody with a score above 0, the best first. */
  function scores(turn: Turn): Score[] {
    const noted = admitted(turn, notedIn(turn));
    const codes = new Set(noted.map(({ code }) => code));
    const all: Score[] = [];
    for (let number = 0; invented && number < RIVALS; number++) {
      const one = rival(turn, number);
      if (!codes.has(one.code)) all.push({ code: one.code, score: invented(one, turn) });
    }
    return [...all, ...noted].filter(({ score }) => score > 0).sort(byPlace);
  }

  const placed = (all: Score[]): Place[] =>
    all.slice(0, places).map(({ code, score }, index) => ({ code, score, rank: index + 1 }));

  return {
    /** Sets the score of a player, real or invented. One that stays the same keeps its precedence. */
    note(turn: Turn, code: string, score: number): void {
      const noted = notedIn(turn);
      const mine = noted.find((one) => one.code === code);
      if (mine?.score === score) return;
      const next = { code, score, order: noted.reduce((last, one) => Math.max(last, one.order ?? 0), 0) + 1 };
      if (mine) Object.assign(mine, next);
      else noted.push(next);
      const lead = admitted(turn, noted).reduce((best, one) => (byPlace(one, best) < 0 ? one : best), {
        code,
        score: 0,
      });
      const former = leadIn(turn);
      if (former.code) markOf(turn, former.code).leads = false;
      markOf(turn, lead.code).leads = true;
      former.code = lead.code;
    },

    /** Whether the player has the best of the scores that were noted. */
    isLedBy: ({ turn, code }: Player): boolean => markOf(turn, code).leads,

    /** All places, the first at the head. */
    places: (turn: Turn): Place[] => placed(scores(turn)),

    /** Those of real players. Without any, as on each day of a long stop, the invented ones are not reckoned. */
    realPlaces(turn: Turn): Place[] {
      const isReal = ({ code }: Score) => !rivalOf(turn, code);
      return notedIn(turn).some(isReal) ? placed(scores(turn)).filter(isReal) : [];
    },
    /** The first so many, and the player's own place wherever that is. */
    seenBy({ turn, code }: Player, count: number): { top: Place[]; my: Place } {
      const all = scores(turn);
      const list = placed(all);
      const isMine = (one: Score) => one.code === code;
      return { top: list.slice(0, count), my: list.find(isMine) ?? { code, score: 0, ...all.find(isMine), rank: 0 } };
    },
  };
}
