import { HeroCollectState } from '../../../../../../../protocol/enums/hero';
import { HeroCollectionReceiveResponse } from '../../../../../../../protocol/messages';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../../core/text/UIText';
import type { Cell } from '../../../../../../engine/controls/list';
import { writeAhead } from '../../../../../../engine/text/writeAhead';
import { CARD_NAME } from '../../components/collectionCard';
import { HeroCollectionItemCtrl } from '../../components/HeroCollectionItemCtrl';
import type { HeroCollectEntry } from '../../HeroMgr';
import { UI_tujian } from './HeroCollectionPanelCtrl.page';

/** In place of a hero's line: every reward that waits. */
export const ALL_ENTRIES = -1;

const COLUMNS = 4;
const ROW = 240;
const TITLE = 60;
/** Where the sheet stops for a card: a little above its row. */
const STOP = { first: 52.5, step: 235 };

const isClaimable = ({ status }: { status?: number }) => status === HeroCollectState.TYPE_ACTIVATED;

export function markReceived(entries: readonly { id: number; status?: number }[], claimed: number): void {
  for (const entry of entries)
    if (claimed === ALL_ENTRIES ? isClaimable(entry) : entry.id === claimed)
      entry.status = HeroCollectState.TYPE_RECEIVED;
}

const displayOrder = (a: HeroCollectEntry, b: HeroCollectEntry) =>
  b.qualifications - a.qualifications || b.startcs - a.startcs || a.power - b.power || b.sort - a.sort || a.id - b.id;

/** The cards of one quality under its name. */
export class HeroCollectionPanelCtrl extends UI_tujian {
  private readonly group: readonly HeroCollectEntry[];
  private readonly cards: readonly HeroCollectEntry[];

  /** The panels of a sheet hand their cards on to each other. */
  constructor(group: readonly HeroCollectEntry[], neighbour?: HeroCollectionPanelCtrl) {
    super();
    this.group = group;
    this.cards = [...group].sort(displayOrder);
    this.lab_title.text = UIText.TEXT_ROLE_COLLECTION_INFO3[group[0]?.quality ?? 0] ?? '';
    this.height = TITLE + ROW * Math.ceil(group.length / COLUMNS);
    if (neighbour) this.list_card.shareCellsWith(neighbour.list_card);
    this.list_card.y = TITLE;
    this.list_card.height = this.height - TITLE;
    this.list_card.scrollBar.touchScrollEnable = false;
    this.list_card.onRender(this, this.showCard);
    const names = this.cards.map(({ name }) => name);
    writeAhead(this, CARD_NAME, names);
    const func = this.HeroCollectionReceiveResponse;
    ServiceHub.net.listenResponse(HeroCollectionReceiveResponse, { thisObj: this, func });
  }

  /** How far below its upper edge the first reward waits. */
  get claimableAt(): number | undefined {
    const index = this.cards.findIndex(isClaimable);
    return index < 0 ? undefined : STOP.first + STOP.step * Math.floor(index / COLUMNS);
  }
  /** Only the cards in the sheet's window exist, and while it moves those of the next row. */
  showWithin(top: number, height: number): void {
    // The title stays: its brush letters are dear to draw, which is better done at the opening than in a fling.
    const list = this.list_card;
    const wasNear = list.visible;
    list.visible = top + height + ROW >= this.y && top - ROW <= this.y + this.height;
    // One that has just left still gives up its cards.
    if (list.visible || wasNear) list.showPart(top - this.y - TITLE, height);
    if (list.visible) list.array ??= this.cards;
  }
  override destroy(): void {
    ServiceHub.net.rmListener(this);
    super.destroy();
  }

  private HeroCollectionReceiveResponse({ hero_id }: HeroCollectionReceiveResponse): void {
    markReceived(this.group, hero_id);
    this.list_card.refresh();
  }
  private showCard(cell: Cell<object, HeroCollectEntry>, index: number): void {
    cell.scriptBelow(HeroCollectionItemCtrl)?.setData(cell.dataSource, index, this.group);
  }
}
