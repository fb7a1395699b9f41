/*
 * Shows a newly seated hero with its level before and after. It sends nothing: the platform layer
 * opens it once the seat is confirmed, and passes the hero from that reply.
 */
import type { HeroRecord } from '../../../../../protocol/messages';
import { playSuccess } from '../../../../ui/parts/progress/playSuccess';
import { gameview } from '../../../../ui/view/gameview';
import { levelText, showHero } from '../showParts';
import { UI_dengjitisheng } from './popups.page';

/** A hero has taken its seat, and the platform's level with it. */
@gameview('XTWDAddHeroLayer', { rootThrough: true, keepAfterClose: true })
export class XTWDAddHeroLayer extends UI_dengjitisheng {
  initView([, hero]: readonly [index: number, hero: HeroRecord]): void {
    showHero(this.item_hero, hero);
    this.lab_before.text = levelText(hero.level);
    // Must be the hero as returned after seating; before that `platformLv` is -1.
    this.lab_after.text = levelText(hero.platformLv);
    playSuccess(this);
  }
}
