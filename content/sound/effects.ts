/** The effects. Their beats are seconds. */
import type { Performance } from './render';
import { type Note, run, together } from './score';

/**
 * At a tempo of 60 a beat lasts one second, so the seconds can be passed on as beats. The lists of
 * notes are joined without being moved one behind another: they are layers, and each sets its own
 * start with from. In sound_stamp the drum and the wood share 0.3 to strike together, and the
 * chimes follow at 0.4. The length is given by hand and not worked out from the notes, so whoever
 * adds a later or longer note must check the seconds too.
 */
const effect = (seconds: number, ...notes: Note[][]): Performance => ({
  tempo: 60,
  beats: seconds,
  notes: notes.flat(),
});

/** Stones vanish from the board. */
const crush = (low: number, high: number) =>
  effect(0.4, run([low, high], 0.05, { instrument: 'plucked', loud: 100, hold: 0.15 }));

/** By the name of the file. */
export const effects: Readonly<Record<string, Performance>> = {
  btn_open: effect(
    0.28,
    run([74], 0, { instrument: 'wood', loud: 70, hold: 0.1 }),
    run([81, 86], 0.05, { instrument: 'yangqin', loud: 76, hold: 0.12 }),
  ),
  btn_close: effect(
    0.28,
    run([69], 0, { instrument: 'wood', loud: 66, hold: 0.1 }),
    run([81, 74], 0.05, { instrument: 'yangqin', loud: 70, hold: 0.12 }),
  ),
  /** A large page unrolls. */
  sound_main_open: effect(
    0.9,
    run([62, 69, 74, 78, 81, 86], 0.045, { instrument: 'guzheng', loud: 82 }),
    run([93], 0, { instrument: 'chimes', loud: 56, from: 0.26 }),
  ),
  /** The light of a turntable moves on. */
  sound_tick: effect(0.14, run([84], 0, { instrument: 'wood', loud: 84, hold: 0.05 })),
  /** A card is lifted, and comes down on its other side. */
  sound_card: effect(
    0.6,
    run([74, 81, 86], 0.04, { instrument: 'guzheng', loud: 84, hold: 0.12 }),
    run([72], 0, { instrument: 'wood', loud: 96, hold: 0.06, from: 0.28 }),
  ),
  /** A seal comes down on paper. */
  sound_stamp: effect(
    0.9,
    run([43], 0, { instrument: 'drum', loud: 112, hold: 0.25, from: 0.3 }),
    run([62], 0, { instrument: 'wood', loud: 100, hold: 0.1, from: 0.3 }),
    run([86, 93], 0.07, { instrument: 'chimes', loud: 60, hold: 0.3, from: 0.4 }),
  ),
  xiaochu: crush(81, 88),
  xiaochu2: crush(83, 90),
  xiaochu3: crush(86, 93),
  xiaochu4: crush(90, 98),
  /** Light runs along a row of the board. */
  xiaochu_beam: effect(
    0.6,
    run([48], 0, { instrument: 'drum', loud: 104, hold: 0.3 }),
    run([74, 78, 81, 86, 90, 93], 0.025, { instrument: 'guzheng', loud: 90, hold: 0.2 }),
  ),
  /** The eight trigrams take a whole element. */
  xiaochu_wave: effect(
    1,
    run([38], 0, { instrument: 'drum', loud: 120, hold: 0.6 }),
    run([86, 90, 93, 98], 0.05, { instrument: 'chimes', loud: 84, hold: 0.5 }),
  ),
  sound_reward: effect(
    1.5,
    run([74, 76, 78, 81, 83, 86], 0.07, { instrument: 'guzheng', loud: 96 }),
    run([98, 93, 98], 0.12, { instrument: 'chimes', loud: 74 }),
  ),
  /** Coins fall, the first ones quickly. */
  sound_coins: effect(
    1.1,
    run([98, 93, 100, 95, 102, 93, 98], 0.045, { instrument: 'smallBell', loud: 104, hold: 0.15 }),
    run([95, 100, 98], 0.11, { instrument: 'chimes', loud: 78, from: 0.34, hold: 0.3 }),
  ),
  /** A trickle, and the last drops. */
  sound_water: effect(
    1.4,
    run([93, 86, 90, 83, 88, 81, 86, 78, 83, 76, 81, 74], 0.055, {
      instrument: 'harp',
      loud: 84,
      from: 0.2,
      hold: 0.12,
    }),
    run([88, 93, 86], 0.13, { instrument: 'wood', loud: 70, from: 0.85, hold: 0.05 }),
  ),
  /** It rises slowly, and comes into leaf. */
  sound_growth: effect(
    2,
    run([50, 57, 62, 66, 69, 74, 78, 81], 0.1, { instrument: 'guzheng', loud: 94, hold: 0.6 }),
    together([86, 90, 93], { instrument: 'chimes', loud: 82, from: 0.85, hold: 0.9 }),
  ),
  sound_equip_merge: effect(
    1.3,
    run([90, 93], 0.18, { instrument: 'smallBell', loud: 120, hold: 0.3 }),
    run([74], 0, { instrument: 'bells', loud: 100, from: 0.4, hold: 0.8 }),
  ),
  /** Step by step, and then much stronger. */
  sound_hero_advanced: effect(
    2.2,
    run([62, 66, 69, 74, 78, 81], 0.11, { instrument: 'yangqin', loud: 92, hold: 0.4 }),
    together([62, 69, 74, 78], { instrument: 'brass', loud: 100, from: 0.7, hold: 1 }),
    run([38, 45], 0.12, { instrument: 'drum', loud: 116, from: 0.62, hold: 0.6 }),
    run([86, 90, 93, 98], 0.07, { instrument: 'chimes', loud: 80, from: 0.78 }),
  ),
  sound_summon: effect(
    2.8,
    run([50, 57, 62, 64, 66, 69, 74, 76, 78, 81, 86, 88, 90, 93, 98], 0.06, {
      instrument: 'harp',
      loud: 92,
      hold: 1.4,
    }),
    together([62, 69, 74], { instrument: 'choir', loud: 84, from: 0.5, hold: 1.8 }),
    run([86], 0, { instrument: 'bells', loud: 90, from: 0.95, hold: 1.4 }),
  ),
  /** To arms. */
  sound_tiaozhan: effect(
    1.8,
    run([40, 40, 43, 48], 0.13, { instrument: 'drum', loud: 120, hold: 0.6 }),
    together([62, 69], { instrument: 'horn', loud: 110, from: 0.52, hold: 1.1 }),
  ),
  // The opening story: the seal cracks and breaks, the general lands.
  story_crack: effect(
    1.6,
    run([72, 67, 74, 65], 0.07, { instrument: 'wood', loud: 110, hold: 0.06 }),
    run([36, 36, 38, 38, 40, 43], 0.16, { instrument: 'drum', loud: 100, from: 0.6, hold: 0.3 }),
  ),
  story_break: effect(
    2,
    together([33, 40], { instrument: 'drum', loud: 127, hold: 1.2 }),
    run([98, 93, 95, 89, 86, 83], 0.05, { instrument: 'chimes', loud: 96, hold: 0.5 }),
    together([38, 44], { instrument: 'horn', loud: 112, from: 0.2, hold: 1.5 }),
  ),
  story_landing: effect(
    2,
    run([36], 0, { instrument: 'drum', loud: 127, hold: 0.8 }),
    together([62, 69, 74], { instrument: 'brass', loud: 108, from: 0.15, hold: 1.4 }),
  ),
  sound_hero_hit: effect(
    0.35,
    run([50], 0, { instrument: 'drum', loud: 120, hold: 0.2 }),
    run([60], 0, { instrument: 'wood', loud: 100, hold: 0.06 }),
  ),
  sound_victory: effect(
    3.4,
    run([62, 69, 74], 0.16, { instrument: 'brass', loud: 108, hold: 0.2 }),
    together([62, 69, 74, 78], { instrument: 'brass', loud: 112, from: 0.55, hold: 1.8 }),
    run([42, 42, 45, 48], 0.16, { instrument: 'drum', loud: 118, hold: 0.5 }),
    run([86, 90, 93, 98], 0.1, { instrument: 'chimes', loud: 80, from: 0.6 }),
  ),
  sound_fail: effect(
    2.6,
    run([69, 67, 64, 62], 0.34, { instrument: 'erhu', loud: 90, hold: 0.4 }),
    run([38], 0, { instrument: 'drum', loud: 100, from: 1.1, hold: 1.4 }),
    run([50], 0, { instrument: 'strings', loud: 76, from: 1.1, hold: 1.4 }),
  ),
};
