/*
 * Builds the window class of a card event, in which `TabbedPages` keeps the page of the chosen
 * tab. Taps and calls from other pages both pass through `selectObject`, and a red-tip event
 * redraws the tabs.
 */
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { getIsRed } from '../../../../core/general/redPoints';
import { TAB_WIDTH } from '../../parts/host';
import { TabbedPages } from '../../parts/TabbedPages';
import type { CardEvent, EventTab } from './events';
import type { UI_fanpaihuodong } from './hosts.page';

/** The window of a card event: its tabs, and the page of the chosen one. */
export function eventHost(page: typeof UI_fanpaihuodong, { tabs }: CardEvent) {
  return class EventHost extends page {
    readonly pages: TabbedPages<EventTab> = new TabbedPages<EventTab>(this, {
      pageOf: ({ view }) => [view],
      isRed: ({ redPoints }) => redPoints.some((id) => getIsRed(id)),
      tapped: (index) => this.selectObject(index),
    });

    /** The ways to the event's items name a tab. */
    constructor([tab = 0]: readonly [tab?: number] = []) {
      super();
      this.spreadTabs();
      this.pages.open(tabs, tab);
      DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.pages.redraw());
    }

    override onClosed(): void {
      this.pages.clear();
    }

    selectObject(index: number): void {
      // Choosing the open tab again is ignored, so its page is not selected anew.
      if (index !== this.pages.index) this.pages.select(index);
    }

    /**
     * Run it once only, as it shifts `x` and `width` from their present values.
     */
    private spreadTabs(): void {
      const list = this.list_type;
      // With a list 600 wide, five tabs and a `TAB_WIDTH` of 100, the gap is 20: the list moves 10
      // right and becomes 580 wide, which is five tabs and four gaps.
      const gap = Math.floor(list.width / tabs.length) - TAB_WIDTH;
      list.spaceX = gap;
      list.x += gap / 2;
      list.width -= gap;
    }
  };
}
