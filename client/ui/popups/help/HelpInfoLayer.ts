/*
 * Looks up the text of the view that opened it and puts it into a scroll panel of fixed size with
 * a hidden bar.
 */
import { gameview } from '../../view/gameview';
import { UI_huodongshuoming } from './HelpInfoLayer.page';
import { helpText, type Opener } from './helpText';

/** The rules of a contest or an activity. */
@gameview('HelpInfoLayer')
export class HelpInfoLayer extends UI_huodongshuoming {
  constructor([opener, tab]: readonly [opener: Opener, tab?: number]) {
    super();
    this.pal_help.vScrollBar.hide = true;
    this.html_content.innerHTML = helpText(opener, tab);
  }
}
