/**
 * The roles that texts have on the pages. Every text takes one of them:
 * `lab('lab_name', { ...Words.head, x: 20, y: 16 })`; rich text takes them too.
 */

interface Role {
  font?: string;
  fontSize: number;
  color: string;
  stroke?: number;
  strokeColor?: string;
  leading?: number;
}

/** Texts on parchment. */
export const INK = '#522f09';
export const BROWN = '#855332';
export const SOFT = '#a67c4a';
/** Enough, done. */
export const GOOD = '#2f7d1f';
/** Missing, a warning. */
export const BAD = '#c5301f';

/** Pure red is dim on dark grounds, and pure green glares: what labels there show in their place (`shades`). */
export const ON_DARK = {
  '#ff0000': '#ff6a5c',
  '#FF0000': '#ff6a5c',
  '#ea1c00': '#ff6a5c',
  '#00ff00': '#8ef06a',
  '#00FF00': '#8ef06a',
};

const BRUSH = 'Ma Shan Zheng';
const SERIF = 'Noto Serif SC';

export const Words = {
  /** On a title plate. */
  title: { font: BRUSH, fontSize: 42, color: '#fff3c8', stroke: 7, strokeColor: '#0b3326' },
  /** Shouted: rewards, skill names, victory. */
  banner: { font: BRUSH, fontSize: 64, color: '#ffe9a0', stroke: 11, strokeColor: '#6a1a0c' },
  /** Names of heroes, foes and artifacts on pictures. Its font has no other letters: what else stands there is `art`. */
  name: { font: SERIF, fontSize: 28, color: '#fff6dc', stroke: 6, strokeColor: '#2a1408' },
  /** Names of things, row titles. */
  head: { fontSize: 26, color: INK },
  /** Reading text. */
  body: { fontSize: 22, color: INK, leading: 4 },
  /** Times, hints, secondary lines. */
  note: { fontSize: 20, color: BROWN, leading: 4 },
  button: { fontSize: 30, color: '#fffbe8', stroke: 5.5, strokeColor: '#3a1d08' },
  /** On buttons in rows and corners. */
  button2: { fontSize: 24, color: '#fffbe8', stroke: 5, strokeColor: '#3a1d08' },
  /** Amounts on cells. */
  count: { fontSize: 20, color: '#ffffff', stroke: 5, strokeColor: '#1c0f0a' },
  /** Labels that lie on pictures. */
  art: { fontSize: 20, color: '#fff6dc', stroke: 5, strokeColor: '#2a1410' },
  /** Proud numbers on parchment, where a rim would clog their signs. */
  score: { fontSize: 26, color: '#b8480c' },
  /** Battle power and other proud numbers. */
  power: { fontSize: 26, color: '#ffd95a', stroke: 6, strokeColor: '#4a1d08' },
} as const satisfies Record<string, Role>;
