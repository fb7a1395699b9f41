/*
 * Lets the player choose dead heroes, shows what they cost together and sends one revive request
 * for all. Each tap goes through toggle, which changes the selection and then refreshes picker and
 * price. The reply is not handled here: the map updates the shared run and calls updateUI, which
 * clears away the heroes that live again.
 */
import { MOST_REVIVED_AT_ONCE } from '../../../../../../protocol/enums/fight';
import { FortDefeatReviveRequest, type HeroRecord } from '../../../../../../protocol/messages';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { UIHelper } from '../../../../../ui/helper/UIHelper';
import { HeroPicker } from '../../../../../ui/parts/heroes/HeroPicker';
import { gameview } from '../../../../../ui/view/gameview';
import { lifeOf, type Run, revivePrice } from '../run';
import { UI_fuhuo } from './RelifeLayer.page';

/** Brings back several of the gauntlet's dead at once. The map hears the reply. */
@gameview('RelifeLayer')
export class RelifeLayer extends UI_fuhuo {
  private run: Run;
  /**
   * Holds codes, not hero records, so the choice outlasts a new run object with new records.
   */
  private readonly selected = new Set<string>();
  /**
   * Set up after super() has run, as it needs the page's nodes, and before the constructor body,
   * whose updateUI already uses it.
   */
  private readonly picker = new HeroPicker<HeroRecord>(this.box_camp, this.lst_hero, {
    pick: ({ code }) => this.toggle(code),
    isChosen: ({ code }) => this.selected.has(code),
    empty: this.box_empty,
  });

  constructor(run: Run) {
    super();
    this.run = run;
    btnAddClick(this.btn_relife, this, this.revive);
    this.updateUI();
  }

  /**
   * Called without a run after a change in place, and with one when the map has a new object.
   * Chosen heroes who are no longer dead are dropped before the redraw, so they are neither priced
   * nor sent. Deleting from a Set while looping over it is allowed.
   */
  updateUI(run = this.run): void {
    this.run = run;
    const dead = run.heros.filter((hero) => lifeOf(run, hero) === 0);
    for (const code of this.selected) if (!dead.some((hero) => hero.code === code)) this.selected.delete(code);
    this.picker.show(dead);
    this.showPrice();
  }

  private showPrice(): void {
    this.lab_price.text = `${this.price}`;
    this.btn_relife.disabled = this.selected.size === 0;
  }
  /**
   * The total for the whole choice, not a price per hero: with 1 revived today and 2 chosen, the
   * prices at index 1 and 2 are added. With nothing chosen it is 0.
   */
  private get price(): number {
    return revivePrice(this.run, this.selected.size);
  }
  /**
   * The delete both removes a chosen hero and tells whether it was chosen. So at the limit a hero
   * can still be taken out, while adding another only brings up the tip.
   */
  private toggle(code: string): void {
    const wasChosen = this.selected.delete(code);
    if (!wasChosen && this.selected.size === MOST_REVIVED_AT_ONCE) {
      ServiceHub.ui.floatTips(UIText.TEXT_RELIFE_TIP);
      return;
    }
    if (!wasChosen) this.selected.add(code);
    this.picker.refresh();
    this.showPrice();
  }
  /**
   * Sends nothing if the diamond check fails. The selection stays as it is until updateUI finds
   * the heroes alive.
   */
  private revive(): void {
    if (!UIHelper.checkBuyDiamond(this.price)) return;
    ServiceHub.net.sendMsg({ req: FortDefeatReviveRequest, codes: [...this.selected] });
  }
}
