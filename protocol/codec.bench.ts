/** Measures the game-start reply of a player with 200 heroes against JSON.parse of the same data. */
import type { Draft } from './codec';
import { type HeroRecord, StartGameResponse } from './messages';

/**
 * Index and remainders spread the values, so the numbers differ in length on the wire; only the
 * first six heroes have formats.
 */
const hero = (index: number): Draft<HeroRecord> => ({
  code: `h${1000 + index}`,
  dataId: 2130104 + index * 100,
  star: 5 + (index % 9),
  level: 20 + index,
  lock: index % 3 === 0,
  duty: index < 6,
  formats: index < 6 ? [1, 2] : [],
  platformLv: -1,
  battlepower: 123_456 + index * 777,
  starStage: [],
});

const bytes = StartGameResponse.encode({
  playerinfo: { nickname: '诸葛云舟', level: 88, heros: Array.from({ length: 200 }, (_, index) => hero(index)) },
  currency: Array.from({ length: 26 }, (_, type) => ({ type, number: 10 ** (type % 10) })),
  tips: Array.from({ length: 110 }, (_, id) => ({ id, open: id % 2 === 0 })),
  actopens: Array.from({ length: 50 }, (_, acttype) => ({ acttype, state: 1 })),
});
/**
 * Made from the decoded message, not from the draft, so the text also carries the defaults that
 * decode fills in.
 */
const text = JSON.stringify(StartGameResponse.decode(bytes));

/** The median of some rounds, in microseconds a call. */
function time(call: () => unknown): number {
  const rounds = Array.from({ length: 25 }, () => {
    const start = performance.now();
    for (let done = 0; done < 100; done++) call();
    // A round is 100 calls timed in milliseconds, so times 1000 and divided by 100 leaves 10: 5 ms
    // mean 50 µs a call.
    return (performance.now() - start) * 10;
  });
  // Place 12 is the middle of 25 sorted rounds, so a few slow ones do not shift the result.
  return Math.round(rounds.sort((a, b) => a - b)[12]!);
}

console.log(`decode ${time(() => StartGameResponse.decode(bytes))} µs, JSON.parse ${time(() => JSON.parse(text))} µs`);
