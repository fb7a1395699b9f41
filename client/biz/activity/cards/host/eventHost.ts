import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { getActState } from '../../../../core/general/activities';
import { getIsRed } from '../../../../core/general/redPoints';
import { UIText } from '../../../../core/text/UIText';
import { showTipLayer } from '../../../../ui/toast/TipLayer';
import { TAB_WIDTH } from '../../parts/host';
import { TabbedPages } from '../../parts/TabbedPages';
import type { CardEvent, EventTab } from './events';
import type { UI_fanpaihuodong } from './hosts.page';

/** The window of a card event: its tabs, and the page of the chosen one. */
export function eventHost(page: typeof UI_fanpaihuodong, { type, tabs }: CardEvent) {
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
      if (getActState(type)) this.pages.open(tabs, tabs[tab] ? tab : 0);
      DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.pages.redraw());
    }

    /** Its items outlast an event, and their ways lead here at any time. */
    override onOpened(): void {
      if (this.pages.tabs.length > 0) return;
      showTipLayer(UIText.TEXT_ACT_TIP1);
      this.close();
    }

    override onClosed(): void {
      this.pages.clear();
    }

    selectObject(index: number): void {
      if (index !== this.pages.index) this.pages.select(index);
    }

    private spreadTabs(): void {
      const list = this.list_type;
      const gap = Math.floor(list.width / tabs.length) - TAB_WIDTH;
      list.spaceX = gap;
      list.x += gap / 2;
      list.width -= gap;
    }
  };
}
