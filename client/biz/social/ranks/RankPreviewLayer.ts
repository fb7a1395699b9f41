/*
 * Fills a list with one card for each ranking open to the player and shows who leads it. The
 * answer to RankFirstRequest is kept in info and sets the list's rows, and the list then has
 * showCard look up each leader by ranking type. A red tip event only redraws the cards from the
 * answer already held. Tapping a card opens the full ranking for its type.
 */
import { RankFirstRequest, type RankFirstResponse } from '../../../../protocol/messages';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { onTap } from '../../../core/general/widgets/taps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import type { CellOf } from '../../../engine/controls/list';
import { live } from '../../../net/live';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { showHolder } from './holder';
import { UI_paihangbangyulan } from './RankPreviewLayer.page';
import { isKindRed, openKinds, type RankKind, titledValue } from './rankKinds';

/** A card for each ranking, with who leads it. */
@gameview('RankPreviewLayer')
export class RankPreviewLayer extends UI_paihangbangyulan {
  info: RankFirstResponse | undefined;

  constructor() {
    super();
    this.list_preview.onRender(this, this.showCard);
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.list_preview.refresh());
    live(this, RankFirstRequest, this.showFirsts);
  }

  private showFirsts(info: RankFirstResponse): void {
    // Stored before the rows are set, because showCard reads the leaders from here.
    this.info = info;
    this.list_preview.array = openKinds();
  }

  private showCard(card: CellOf<RankPreviewLayer['list_preview'], RankKind>): void {
    const kind = card.dataSource;
    const first = this.info?.data.find(({ type }) => type === kind.type);
    card.img_bg.skin = kind.card;
    card.img_red.visible = isKindRed(kind);
    // Without a leader the value line stays blank, and showHolder puts the vacancy text in the
    // name.
    card.lab_info.text = first?.playerInfo ? titledValue(kind, first.value) : '';
    showHolder(card, first?.playerInfo);
    for (const part of [card.img_bg, card.img_row]) onTap(part, this, this.openRanking, [kind]);
  }

  private openRanking({ type }: RankKind): void {
    ServiceHub.ui.showView(UIName.UI_Name_Rank, [type]);
  }
}
