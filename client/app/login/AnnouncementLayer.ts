import { GameData } from '../../core/state/GameData';
import { gameview } from '../../ui/view/gameview';
import { UI_gonggao } from './AnnouncementLayer.page';

/** The frame is as high as its text, within these. */
const LOWEST = 420;
const HIGHEST = 860;
const AROUND_TEXT = 130;

/** What the makers have to tell today. It greets everybody who logs in. */
@gameview('AnnouncementLayer')
export class AnnouncementLayer extends UI_gonggao {
  constructor() {
    super();
    this.html_notice.innerHTML = GameData.AnnounceStr;
    const height = this.html_notice.contextHeight + AROUND_TEXT;
    this.img_frame.height = Math.min(HIGHEST, Math.max(LOWEST, height));
  }
}
