import { GameData } from '../../core/state/GameData';
import { gameview } from '../../ui/view/gameview';
import { UI_gonggao } from './AnnouncementLayer.page';

/** What the makers have to tell today. It greets everybody who logs in. */
@gameview('AnnouncementLayer')
export class AnnouncementLayer extends UI_gonggao {
  constructor() {
    super();
    this.html_notice.innerHTML = GameData.AnnounceStr;
  }
}
