import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';

/** So many stars are a single large one; a number on it tells of more. */
export const LARGE_STAR = 10;

export function getStarShow(image: Picture, stars: number): void {
  image.skin = UISkin.STAR_NUM[stars] ?? UISkin.STAR_NUM.at(-1)!;
  const more = image.find<Label>('lab_starnum');
  if (!more) return;
  more.visible = stars > LARGE_STAR;
  if (more.visible) more.text = String(stars - LARGE_STAR);
}

/** Records spell the level in several ways. */
export interface HeroLevel {
  /** The level that the hero platform lends, 0 or -1 for none. */
  platformLv?: number;
  level?: number;
  lvl?: number;
  lv?: number;
}

export function setLabHeroLevel(
  label: Pick<Label, 'text' | 'color'>,
  hero: HeroLevel,
  affix?: { str: string; after?: boolean } | null,
  [normal, lent]: readonly [string, string] = [UISkin.HERO_LEVEL_NORMAL, UISkin.HERO_LEVEL_PLATFORM],
): void {
  const isLent = Boolean(hero.platformLv) && hero.platformLv !== -1;
  const level = isLent ? hero.platformLv : (hero.level ?? hero.lvl ?? hero.lv);
  const { str = '', after = false } = affix ?? {};
  label.text = after ? `${level}${str}` : `${str}${level}`;
  label.color = isLent ? lent : normal;
}

const QUALITY_LIMITS = [3, 4, 5, 6, 10];

/** The place in the lists of colours and frames for a number of stars. */
export function getRoleColorIndex(stars: number): number {
  return 1 + QUALITY_LIMITS.filter((limit) => stars >= limit).length;
}
