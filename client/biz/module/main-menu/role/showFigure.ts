import type { Skeleton } from '../../../../engine/animation/skeleton';
import { templates } from '../../../../engine/animation/templates';
import { HeroMgr } from './HeroMgr';

/** Lets a hero of the tables stand as the book of heroes shows it. One who is new there greets with its attack. */
export function showFigure(figure: Skeleton, heroId: number): void {
  const row = HeroMgr.getHeroCollectCfgByHeroId(heroId);
  if (!row) console.error(`no herodata  id = ${heroId}`);
  const source = row?.animation ?? '';
  const last = figure.source;
  if (source === last) return;
  figure.offAllCaller(figure);
  figure.source = source;
  // Who leafs through a hundred heroes must not keep a hundred figures.
  if (templates.get(last)?.users === 0) templates.destroy(last);
  if (!row) return;
  figure.play('ani_attack', false, true);
  figure.on('stopped', figure, () => figure.play('ani_stand', true));
}
