/**
 * The brush font writes some letters like others: who reads quickly takes 料 for 科, 旱 for 早, 玉 for 王 and 1 for a
 * stray stroke.
 */
import type { Mend } from './mendLetters';

export const brushLetters: readonly Mend[] = [
  {
    letter: '料',
    parts: [
      { letter: '米', wide: 0.56, high: 0.95, x: 0, y: 20 },
      { letter: '斗', wide: 0.66, high: 1, x: 350, y: 0 },
    ],
  },
  {
    letter: '旱',
    parts: [
      { letter: '日', wide: 0.8, high: 0.45, x: 100, y: 430 },
      { letter: '干', wide: 1, high: 0.62, x: 0, y: -40 },
    ],
  },
  {
    letter: '玉',
    parts: [
      { letter: '土', wide: 1, high: 1, x: 0, y: -40 },
      { letter: '一', wide: 0.6, high: 0.8, x: 190, y: 370 },
      { letter: '丶', wide: 0.6, high: 0.55, x: 550, y: 155 },
    ],
  },
  {
    letter: '1',
    advance: 320,
    parts: [
      { letter: '丨', wide: 0.95, high: 0.78, x: -300, y: 140 },
      { letter: '丿', wide: 0.52, high: 0.28, x: -118, y: 520 },
      { letter: '一', wide: 0.32, high: 0.6, x: 0, y: -110 },
    ],
  },
];

/** A kept font bears them in its name, so that other shapes make another font. */
export const brushShapes = JSON.stringify(brushLetters);

/** The same for a kept picture: a drawing that writes such a letter tells its parts, which the renderer skips. */
export function partsIn(text: string): string {
  const mended = brushLetters.filter(({ letter }) => text.includes(letter));
  if (mended.length === 0) return '';
  const numbers = mended.flatMap(({ parts }) => parts.flatMap(({ wide, high, x, y }) => [wide, high, x, y]));
  return ` data-parts="${numbers.join(' ')}"`;
}
