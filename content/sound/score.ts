/** Music as text, in numbered notation, and the patterns that go with a tune. */

/** Sounds of the sound font that stand in for the instruments of the game. */
export const instruments = {
  guzheng: 107,
  pipa: 106,
  dizi: 73,
  xiao: 77,
  erhu: 110,
  yangqin: 15,
  harp: 46,
  strings: 48,
  plucked: 45,
  cello: 42,
  bass: 43,
  choir: 52,
  horn: 60,
  brass: 61,
  celesta: 8,
  chimes: 9,
  bells: 14,
  smallBell: 112,
  drum: 116,
  wood: 115,
} as const;
export type Instrument = keyof typeof instruments;

export interface Note {
  /** Beats. */
  at: number;
  length: number;
  /** Half tones, 60 is the middle C. */
  pitch: number;
  /** 1 to 127. */
  loud: number;
  instrument: Instrument;
}

interface Playing {
  instrument: Instrument;
  loud?: number;
  /** The pitch of 1. */
  key?: number;
  /** The beat it begins with. */
  from?: number;
  /** How much of its time a note sounds. */
  hold?: number;
}

const STEPS = [0, 0, 2, 4, 5, 7, 9, 11];
const count = (text: string, sign: string) => text.split(sign).length - 1;

/**
 * 1 to 7 are the steps of the scale and 0 is a rest, each a beat long: ' is an octave higher and , lower, _ halves the
 * length, - is one beat more. Bars mean nothing to the reader but help the writer.
 */
export function tune(text: string, { instrument, loud = 80, key = 62, from = 0, hold = 0.95 }: Playing): Note[] {
  const notes: Note[] = [];
  let at = from;
  for (const word of text.split(/[\s|]+/).filter(Boolean)) {
    if (word === '-') {
      const last = notes.at(-1);
      if (last) last.length += hold;
      at++;
      continue;
    }
    const length = 1 / 2 ** count(word, '_');
    const step = Number(word[0]);
    if (Number.isNaN(step) || step > 7) throw new Error(`"${word}" is no note.`);
    if (step > 0) {
      const pitch = key + STEPS[step]! + 12 * (count(word, "'") - count(word, ','));
      // The first beat of a bar leads.
      const stress = at % 4 === 0 ? 6 : 0;
      notes.push({ at, length: length * hold, pitch, loud: loud + stress, instrument });
    }
    at += length;
  }
  return notes;
}

/** The lowest notes of the chords, one for each bar of four beats, in the same notation. */
export const chords = (text: string, key: number) =>
  tune(text, { instrument: 'bass', key }).map((note, bar) => ({ at: bar * 4, pitch: note.pitch }));
type Chords = ReturnType<typeof chords>;

/** Breaks each chord into a figure of half tones above its lowest note, spread evenly over the bar. */
export const figure = (all: Chords, above: readonly number[], { instrument, loud = 60, hold = 1.6 }: Playing): Note[] =>
  all.flatMap(({ at, pitch }) =>
    above.map((tones, i) => ({
      at: at + (i * 4) / above.length,
      length: hold,
      pitch: pitch + tones,
      loud: loud + (i % 4 ? -6 : 6),
      instrument,
    })),
  );

/** Holds each chord for its bar. */
export const pad = (all: Chords, above: readonly number[], { instrument, loud = 40 }: Playing): Note[] =>
  all.flatMap(({ at, pitch }) => above.map((tones) => ({ at, length: 4.1, pitch: pitch + tones, loud, instrument })));

/** A bar of strokes, repeated: x loud, o soft, . none; any number of places in a bar. */
export function strokes(bar: string, bars: number, pitch: number, playing: Playing): Note[] {
  const { instrument, loud = 100, from = 0 } = playing;
  const places = [...bar.replace(/[\s|]/g, '')];
  return Array.from({ length: bars }, (_, i) => i).flatMap((i) =>
    places.flatMap((sign, place) =>
      sign === '.'
        ? []
        : [
            {
              at: from + i * 4 + (place * 4) / places.length,
              length: 0.5,
              pitch: pitch + (place % 3) * 2,
              loud: sign === 'x' ? loud : loud * 0.7,
              instrument,
            },
          ],
    ),
  );
}

/** Many notes one after the other, for runs and chimes. */
export const run = (
  pitches: readonly number[],
  step: number,
  { instrument, loud = 90, from = 0, hold = 1 }: Playing,
): Note[] => pitches.map((pitch, i) => ({ at: from + i * step, length: hold, pitch, loud, instrument }));

/** All at once. */
export const together = (pitches: readonly number[], playing: Playing) => run(pitches, 0, playing);
