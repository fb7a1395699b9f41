/*
 * Compares a seated hero's lent level with the one it falls back to, then asks for the removal. On
 * success the callback closes the pop-up, while the platform layer hears the same reply and puts
 * the slot into its cool-down.
 */
import type { HeroRecord } from '../../../../../protocol/messages';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { gameview } from '../../../../ui/view/gameview';
import { levelText, showHero } from '../showParts';
import { XtwdMgr } from '../XtwdMgr';
import { UI_xiexiayingxiong } from './popups.page';

/** Asks before a hero leaves its slot. The platform takes the reply; a refusal leaves this open. */
@gameview('XTWDUnloadLayer', { rootThrough: true, keepAfterClose: true })
export class XTWDUnloadLayer extends UI_xiexiayingxiong {
  initView([index, hero]: readonly [index: number, hero: HeroRecord]): void {
    showHero(this.item_before, hero);
    // Drawn from a copy marked as unseated, so the hero in the platform's model stays as it is.
    showHero(this.item_after, { ...hero, platformLv: -1 });
    this.lab_before.text = levelText(hero.platformLv);
    this.lab_after.text = levelText(hero.level);
    const close = () => this.close();
    btnAddClick(this.btn_no, this, close);
    btnAddClick(this.btn_ok, this, () => XtwdMgr.sendPlatformUpRemove({ index }, this, close));
  }
}
