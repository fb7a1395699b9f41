/** The colours of the game and how to mix them. */

export const colours = {
  // Texts on parchment, from strong to faint.
  ink: '#522f09',
  brown: '#855332',
  soft: '#a67c4a',
  // Parchment: a panel, a raised sheet, a sunken field.
  paper: '#f3e3c0',
  paperHigh: '#fbf1d8',
  paperLow: '#e6cf9f',
  wood: '#4a2814',
  woodHigh: '#7d4a28',
  /** Around every shape of the frames. */
  rim: '#2a1408',
  gold: '#e2ab3e',
  goldHigh: '#fff0b8',
  jade: '#2e8f6c',
  red: '#c23a2a',
  blue: '#2f7fd6',
  cream: '#fff6dc',
  night: '#1c1024',
} as const;

/** By quality, 0 to 6: grey, green, blue, purple, orange, red, gold. */
export const qualities = ['#6f6a78', '#3fa34d', '#2f7fd6', '#9b45d6', '#ee8a1e', '#dc2f2f', '#f2c21c'] as const;

/** By camp, 1 to 6. */
export const camps: Readonly<Record<number, readonly [sign: string, colour: string]>> = {
  1: ['人', '#c8452f'],
  2: ['妖', '#3c9a52'],
  3: ['仙', '#2c8fc4'],
  4: ['异', '#a8692a'],
  5: ['神', '#e0a21c'],
  6: ['魔', '#7b3bb0'],
};

function channels(colour: string): number[] {
  const step = colour.length === 4 ? 1 : 2;
  return [0, 1, 2].map((i) => {
    const digits = colour.slice(1 + i * step, 1 + (i + 1) * step);
    return Number.parseInt(step === 1 ? digits + digits : digits, 16);
  });
}

export function mix(from: string, to: string, part: number): string {
  const target = channels(to);
  const mixed = channels(from).map((value, i) => Math.round(value + (target[i]! - value) * part));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** Shades turn to plum and lights to cream, never to black and white: that keeps everything warm. */
export const dark = (colour: string, part = 0.4) => mix(colour, '#1a0d18', part);
export const light = (colour: string, part = 0.4) => mix(colour, '#fffaf0', part);
