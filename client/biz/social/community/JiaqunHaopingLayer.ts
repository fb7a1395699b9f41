/*
 * Shows one of two campaigns on the same poster, chosen by the number the view is opened with. The
 * constructor fills in picture, title and body, clears the badge of that campaign and then has the
 * city screen update its red point.
 */
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { checkRedTipType } from '../../../core/general/redPoints';
import { UIText } from '../../../core/text/UIText';
import { stage } from '../../../engine/nodes/stage';
import { RichText } from '../../../engine/text/richText';
import { gameScreen } from '../../../ui/helper/mainMenu';
import { gameview } from '../../../ui/view/gameview';
import { UI_haopingjiaqun } from './JiaqunHaopingLayer.page';

/**
 * The position of an entry is the kind that callers pass, so the order must not change.
 */
const CAMPAIGNS = [
  {
    title: UIText.TEXT_JQHP_TITLE_2,
    body: UIText.TEXT_JQHP_HTML_2,
    skin: 'res/ui/shequ_haoping.png',
    badge: RedPointId.安卓_好评,
  },
  {
    title: UIText.TEXT_JQHP_TITLE_1,
    body: UIText.TEXT_JQHP_HTML_1,
    skin: 'res/ui/shequ_jiaqun.png',
    badge: RedPointId.安卓_加群,
  },
];

/** Asks the player to rate the game (0) or to join its chat group (1). */
@gameview('JiaqunHaopingLayer')
export class JiaqunHaopingLayer extends UI_haopingjiaqun {
  constructor(kind: number | readonly [number] = 0) {
    super();
    this.imgbg.setSize(stage.width, stage.height);
    this.imgbg.on('click', this, () => this.close());
    const body = Object.assign(new RichText(), {
      fontSize: 22,
      valign: 'top',
      leading: 5,
      width: this.panel_text.width,
      y: 10,
    });
    // The kind comes bare or wrapped: 1 and [1] both pick the second entry. A number outside the
    // table picks nothing, so the page keeps its own skin and no badge is cleared.
    const campaign = CAMPAIGNS[typeof kind === 'number' ? kind : kind[0]];
    if (campaign) {
      this.img_poster.skin = campaign.skin;
      this.lab_title.text = campaign.title;
      body.innerHTML = campaign.body;
      checkRedTipType(campaign.badge);
    }
    this.panel_text.addChild(body);
    // Comes after the badge is cleared, so that the city screen sees the new state; without a game
    // screen it is skipped.
    gameScreen()?.cityLayer.updateHpJqRedPoint();
  }
}
