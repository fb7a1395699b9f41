import { heroData } from '../../../content/tables/hero/heroData';
import { lineIdOf } from '../../../content/tables/hero/heroLines';
import { HeroCollectState } from '../../../protocol/enums/hero';
import type { Player } from '../../game/player';
import { addLooksOfLine } from '../player/looks';

/** The state of each hero that the player has ever had, by its line. */
export type Collection = Record<string, HeroCollectState>;

export const collectionOf = (player: Player) => player.doc('collection', (): Collection => ({}));

/** Enters a hero into the book, and its looks into the wardrobe, where they stay when the hero is gone. */
export function collect(player: Player, dataId: number): void {
  const line = heroData.find(dataId)?.collectionId ?? -1;
  if (line > 0) collectionOf(player)[line] ??= HeroCollectState.TYPE_ACTIVATED;
  addLooksOfLine(player, lineIdOf(dataId));
}
