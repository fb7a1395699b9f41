/*
 * Turns the heroes of a reply into goods for the shared choice view and sends the chosen one to
 * the server. A first choice is sent at once, a later one only after the prompt is confirmed. The
 * answer marks the held data as outdated and then finishes the choice.
 */
import {
  ActGhostGachaHeroSelectRequest,
  type ActGhostGachaInfoResponse,
  type GhostHero,
} from '../../../../../protocol/messages';
import { globalParameter } from '../../../../core/cfg/globalParameter';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { outdate } from '../../../../net/live';
import { operation } from '../../../../net/operation';
import { showPromptBoard } from '../../../../ui/prompt/showPromptBoard';
import { gameview } from '../../../../ui/view/gameview';
import { FavouriteChoice } from '../favourite/FavouriteChoice';

/** The choice of the favourite among gods and demons. The first is free; before any other the price is named. */
@gameview('Act_SMKCSettingLayer')
export class Act_SMKCSettingLayer extends FavouriteChoice {
  /**
   * Same order as the goods given to the base class, so an index in `choose` finds its hero.
   */
  private readonly heroes: readonly GhostHero[];
  private readonly isFirst: boolean;

  constructor([{ hhs, selectid }]: readonly [ActGhostGachaInfoResponse]) {
    // Is -1 when no hero is chosen, and that is what makes the choice free of the prompt.
    const favourite = hhs.findIndex(({ signid }) => signid === selectid);
    super(
      hhs.map(({ cur }) => ({ type: cur?.type ?? 0, id: cur?.dataId ?? 0 })),
      favourite,
    );
    this.heroes = hhs;
    this.isFirst = favourite < 0;
  }

  protected choose(index: number): void {
    const id = this.heroes[index]!.signid;
    const send = () => operation(ActGhostGachaHeroSelectRequest)({ id }, this, this.accepted);
    const price = globalParameter('actghostHeroCost');
    if (this.isFirst) send();
    else showPromptBoard(format(UIText.TEXT_ACT_SMKC_SETTING_INFO1, price), 2, this, [send]);
  }

  private accepted(): void {
    outdate();
    this.chosen();
  }
}
