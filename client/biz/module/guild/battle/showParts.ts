/*
 * Holds drawing helpers for guild battle views: stars, the line of challenges, and a lineup of
 * heroes. They keep no state and write straight into the nodes or lists they are given.
 */
import { RewardType } from '../../../../../protocol/enums/reward';
import type { HeroRecord, UnionWarResponse } from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { RoleShowInfoType } from '../../../../core/enums/popups';
import { UIText } from '../../../../core/text/UIText';
import type { List } from '../../../../engine/controls/list';
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { openHeroCard } from '../../../../ui/popups/hero/openHeroCard';

/**
 * With lit 2, the children at 0 and 1 get the bright star and the rest the grey one. The cast is
 * unchecked, so the row may hold nothing but pictures.
 */
export function showStars(row: Node, lit: number): void {
  for (const [index, star] of row.children.entries())
    (star as Picture).skin = lit > index ? 'tongyong/xing_zi1.png' : 'tongyong/xing_hui.png';
}

/**
 * Gives the count as, say, 2/5 after its caption, with the limit taken from the global parameters.
 */
export function challengeLine({ times }: UnionWarResponse): string {
  const limit = globalParameter('unionBattleChallengeNumber');
  return `${UIText.TEXT_GANG_BATTLE_MAP_LAB_1}${times}/${limit}`;
}

/**
 * An empty owner opens the card with the basic type and no owner.
 */
function openCard(hero: HeroRecord, owner: string): void {
  openHeroCard(owner ? [hero, RoleShowInfoType.TYPE_ALL, owner] : [hero, RoleShowInfoType.TYPE_BASE]);
}

/** Fills a `lineup` with the heroes of the player who has the code `owner`. */
export function showLineup<V>(list: List<V>, heroes: readonly HeroRecord[], owner: string): void {
  // The renderer is set before the array, and its click handler keeps the hero and owner of that
  // rendering.
  list.onRender(list, (cell) => {
    const hero: HeroRecord = cell.dataSource;
    const { dataId, star, level } = hero;
    showItem(cell, { type: RewardType.TYPE_HERO, id: dataId, star, level }, () => openCard(hero, owner));
  }).array = heroes;
}
