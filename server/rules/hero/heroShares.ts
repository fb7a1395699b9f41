import { packages } from '../../../content/tables/goods/items';
import { heroData } from '../../../content/tables/hero/heroData';
import { WeiXinHeroShareDrawRewardResponse } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { grant } from '../goods/goods';
import { collectionOf } from './collection';

const SHARE_REWARD = 40;

/** The lines whose reward has been paid. */
const sharedBy = (player: Player) => player.doc('heroShares', () => ({ lines: [] as number[] })).lines;
const lineOf = (dataId: number) => heroData.find(dataId)?.collectionId ?? -1;

export const canShare = (player: Player, dataId: number): boolean =>
  lineOf(dataId) in collectionOf(player) && !sharedBy(player).includes(lineOf(dataId));

/** Only the channel knows that a hero was shown to friends, so no request of the player leads here. */
export function rewardShare(player: Player, dataId: number): boolean {
  if (!canShare(player, dataId)) return false;
  sharedBy(player).push(lineOf(dataId));
  const display = grant(player, packages.find(SHARE_REWARD)!.itemValue);
  player.tell(WeiXinHeroShareDrawRewardResponse, { result: {}, display });
  return true;
}
