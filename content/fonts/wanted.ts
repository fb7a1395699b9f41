import { allTexts, commonCharacters, loginTexts, names, shortTexts } from './characters';

export interface WantedFont {
  /** Its name is the family that labels ask for. */
  file: string;
  font: 'sans' | 'serif' | 'brush';
  characters: string;
}

const without = (text: string, others: string) => {
  const known = new Set(others);
  return [...text].filter((character) => !known.has(character)).join('');
};

/**
 * Fonts of one family complete each other: the first has what the login says, the second what the game says besides,
 * the third, which may come later, what players write.
 */
export function wantedFonts(): WantedFont[] {
  const login = loginTexts();
  const own = allTexts();
  return [
    { file: 'fzcy.ttf', font: 'sans', characters: login },
    { file: 'game/fzcy.ttf', font: 'sans', characters: without(own, login) },
    { file: 'more/fzcy.ttf', font: 'sans', characters: without(commonCharacters(), own) },
    { file: 'Ma Shan Zheng.ttf', font: 'brush', characters: shortTexts() },
    // Heroes who are not known yet are named ？？？.
    { file: 'Noto Serif SC.ttf', font: 'serif', characters: `${names()}？` },
  ];
}
