/*
 * Dresses the fixed places of the terrace from a list of heroes. It reuses the nodes and finds
 * their parts by name, so it can be called on each redraw, or with an empty list to clear them.
 */
import type { HeroRecord } from '../../../../protocol/messages';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { HeroMgr } from '../main-menu/role/HeroMgr';
import { levelText } from './showParts';

/** Puts the elders on the places of the terrace, the highest first. Places without one stand empty. */
export function showElders(places: readonly Node[], elders: readonly HeroRecord[]): void {
  // Sorts a copy, as the list belongs to the caller's model.
  const ranked = elders.toSorted((a, b) => b.level - a.level);
  for (const [rank, place] of places.entries()) {
    const elder = ranked[rank];
    const figure = place.find<Skeleton>('sk_elder')!;
    const source = (elder && HeroMgr.getCfg(elder.dataId)?.animation) ?? '';
    place.visible = elder !== undefined;
    place.find('img_plate')!.find<Label>('lab_elder')!.text = elder ? levelText(elder.level) : '';
    // An unchanged figure keeps its running animation; setting it again would start it over.
    // Visibility and level are already updated by then.
    if (figure.source === source) continue;
    figure.source = source;
    if (source) figure.play('ani_stand', true);
  }
}
