import type { HeroRecord } from '../../../../protocol/messages';
import { CfgTables } from '../../cfg/CfgTables';
import { ServiceHub } from '../../hub/ServiceHub';
import { Res } from '../../res/Res';

/** The evolution line that a hero's form belongs to. */
export const lineOf = (heroId: number): number => Math.floor(heroId / 100);

/** Undefined for one that no table knows. */
export const campOf = (heroId: number): number | undefined =>
  CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(heroId)?.power;

/** What a form is at a star, and what the next star costs. */
export const starRowOf = (heroId: number, star: number) =>
  CfgTables.getTable(Res.CONFIG.HERO_ADVANCED).getCfg(`${heroId}${String(star).padStart(2, '0')}`);

/** Whether nothing holds it, so that it may be given away: no lock, no formation, no place on the platform. */
export const isFree = ({ lock, formats, platformLv }: Pick<HeroRecord, 'lock' | 'formats' | 'platformLv'>): boolean =>
  !lock && formats.length === 0 && platformLv <= 0;

export function IsHeroInFormat(heroCode: string): boolean {
  return ServiceHub.player.info.getHeroInFormat(heroCode) !== undefined;
}

export function IsHeroSamePower(heroId: number, camp: number): boolean {
  return campOf(heroId) === camp;
}
