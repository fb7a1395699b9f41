/*
 * Fills the page of the skill card with the icon, name and description of a book, and has
 * layOutSkill arrange it last.
 */
import { UIText } from '../../../core/text/UIText';
import { gameview } from '../../view/gameview';
import { layOutSkill } from './layOutSkill';
import { UI_jinengxiangqing } from './SkillInfoLayer.page';

interface Book {
  /** -1 for none. */
  icon: string | number;
  name: string;
  describe: string;
}

/** A strategy book. */
@gameview('BingFaInfoLayer')
export class BingFaInfoLayer extends UI_jinengxiangqing {
  constructor([book]: readonly [Book?]) {
    super();
    if (book) {
      // The icon may be a number or a string, so it is compared as text: -1 and '-1' both leave it
      // empty.
      this.img_icon.skin = `${book.icon}` === '-1' ? '' : `${book.icon}`;
      this.lab_name.text = book.name;
      this.lab_type.text = UIText.TEXT_SKILL_INFO1[5]!;
      this.html_content.innerHTML = book.describe;
    }
    layOutSkill(this);
  }
}
