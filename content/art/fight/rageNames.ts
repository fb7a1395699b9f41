/** The name of each rage skill in brush letters, in a file of its own that comes with its fighter. */
import { gradient } from '../../draw/paint';
import { place } from '../../draw/shape';
import { label } from '../../draw/text';
import { RAGE_SKILLS } from '../../names/rageSkills';
import { heroData } from '../../tables/hero/heroData';
import type { Entry, Picture } from '../picture';

const STEP = 138;
const HEIGHT = 190;
/** No hand writes two letters alike: size, height and tilt of each in turn. */
const HAND = [
  [1.14, 4, -5],
  [0.94, -8, 2],
  [1, 6, -3],
  [1.1, -2, 3],
] as const;

function brushed(text: string): string {
  const fill = gradient([
    [0.1, '#fffbe0'],
    [0.55, '#ffe27a'],
    [0.95, '#ffa52a'],
  ]);
  return [...text]
    .map((letter, i) => {
      const [scale, dy, tilt] = HAND[i % HAND.length]!;
      const drawn = label(letter, 0, 48, 'banner', { size: 136, width: 18, fill, stroke: '#3a0c08' });
      return place(30 + STEP * (i + 0.5), HEIGHT / 2 - 4 + dy, drawn, scale, tilt);
    })
    .join('');
}

const named = new Map(heroData.rows.map((row) => [row.skillname, row.name]));

/** They are shown at about half their size. */
const pictures = [...named].map(([address, hero]): Picture => {
  const text = RAGE_SKILLS[hero]!;
  return { address, width: STEP * text.length + 60, height: HEIGHT, scale: 1, draw: () => brushed(text) };
});

export const entries: Entry[] = [{ pictures }];
