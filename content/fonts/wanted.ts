import { createHash } from 'node:crypto';
import { join } from 'node:path';
import { allTexts, commonCharacters, names, shortTexts } from './characters';

const KEPT = 'out/cache/fonts';

export interface WantedFont {
  /** Its name is the family that labels ask for. */
  file: string;
  font: 'sans' | 'serif' | 'brush';
  characters: string;
  /** Where it lies once it has been cut. */
  kept: string;
}

const without = (text: string, others: string) => {
  const known = new Set(others);
  return [...text].filter((character) => !known.has(character)).join('');
};

const wanted = (file: string, font: WantedFont['font'], characters: string): WantedFont => {
  const name = createHash('sha256').update(`${font} ${characters}`).digest('hex').slice(0, 20);
  return { file, font, characters, kept: join(KEPT, `${name}.woff2`) };
};

/**
 * Fonts of one family complete each other: the first has what the game says itself, the second, which may come later,
 * what players write.
 */
export function wantedFonts(): WantedFont[] {
  const own = allTexts();
  return [
    wanted('fzcy.ttf', 'sans', own),
    wanted('more/fzcy.ttf', 'sans', without(commonCharacters(), own)),
    wanted('Ma Shan Zheng.ttf', 'brush', shortTexts()),
    wanted('Noto Serif SC.ttf', 'serif', names()),
  ];
}
