/*
 * Shows the activities of one kind as tabs, highest rank first, with the page of the chosen one.
 * initView sets the kind and opens the tabs, a tap goes through selectObject, and events for level
 * and activity state bring the list up to date. The tabs, the index and the current page live in
 * `pages`, and the getters read them from there, so no second copy can drift apart.
 */
import type { ActivityRow } from '../../../../content/tables/activity/activities';
import { ActHubType } from '../../../../protocol/enums/activity';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { getActState } from '../../../core/general/activities';
import { getIsRed } from '../../../core/general/redPoints';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIText } from '../../../core/text/UIText';
import { showTipLayer } from '../../../ui/toast/TipLayer';
import { gameview } from '../../../ui/view/gameview';
import type { TabPage } from '../../../ui/view/PageHost';
import { TabbedPages } from '../parts/TabbedPages';
import { UI_fuli } from './ActionBgLayer.page';
import { HUB_PAGES } from './hubPages';

const TITLES: Readonly<Record<ActHubType, string>> = {
  [ActHubType.TYPE_活动]: 'word/bt_huodong.png',
  [ActHubType.TYPE_福利]: 'word/bt_fuli.png',
  [ActHubType.TYPE_礼包]: 'word/bt_chaozhilibao.png',
};

/**
 * An activity without a red point of its own counts as not red.
 */
function getRedStatus(type: number): boolean {
  const id = ServiceHub.action.getRedPointByActType(type);
  return id !== undefined && getIsRed(id);
}

/** The activities of one kind, each with its page. */
@gameview('ActionBgLayer', { isRootView: true, isFullScreen: true })
export class ActionBgLayer extends UI_fuli {
  showType: ActHubType = ActHubType.TYPE_活动;
  private readonly pages = new TabbedPages<ActivityRow>(this, {
    pageOf: ({ type }) => HUB_PAGES[type],
    isRed: ({ type }) => getRedStatus(type),
    tapped: (index) => this.selectObject(index),
  });

  constructor() {
    super();
    // A red point changes no tab, so a redraw is enough; a new level may change the list itself.
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => this.pages.redraw());
    DataEvents.on(GameEvent.Event_LV, this, this.FlushType);
    DataEvents.on(GameEvent.Event_ACT_STATE, this, this.listOpened);
  }

  /** Also while it is open: its own pages lead to the packs. */
  initView(args?: ActHubType | readonly [tab?: ActHubType, activity?: number]): void {
    // Takes a bare kind or a pair. A missing kind becomes events, and an activity that is missing
    // or not listed gives index -1, which is raised to 0, the first tab.
    const [tab, wanted] = typeof args === 'number' ? [args] : (args ?? []);
    this.showType = tab || ActHubType.TYPE_活动;
    this.img_title.skin = TITLES[this.showType];
    const rows = this.listed();
    const index = rows.findIndex(({ type }) => type === wanted);
    // The hub may be open already, so the former pages are dropped before the new list opens.
    this.pages.clear();
    this.pages.open(rows, Math.max(0, index));
  }

  override onClosed(): void {
    this.pages.clear();
  }

  get actList(): readonly ActivityRow[] {
    return this.pages.tabs;
  }
  get selectIndex(): number {
    return this.pages.index;
  }
  get currentShow(): TabPage | undefined {
    return this.pages.current;
  }

  selectObject(index: number): void {
    const row = this.actList[index];
    // A tap on the tab already shown leaves its page untouched instead of building it again.
    if (!row || index === this.selectIndex) return;
    if (getActState(row.type)) this.pages.select(index);
    else showTipLayer(UIText.TEXT_ACT_TIP1);
  }

  /** Lists anew. The page on show stays as long as its activity is listed, wherever its tab stands now. */
  FlushType(): void {
    const shown = this.actList[this.selectIndex];
    const rows = this.listed();
    // Found by type, since the index may have moved: a tab at 3 with two new ones before it is now
    // at 5. If the activity is gone, the tabs are opened afresh.
    const index = rows.findIndex(({ type }) => type === shown?.type);
    if (index < 0) this.pages.open(rows);
    else this.pages.setTabs(rows, index);
  }

  /** The server tells of the activities that a level opens only after the level itself. */
  private listOpened(): void {
    // Relists only when a row is new, so the many state messages that add nothing leave the tabs
    // alone.
    if (this.listed().some((row) => !this.actList.includes(row))) this.FlushType();
  }

  private listed(): ActivityRow[] {
    return ServiceHub.action.getActionList(this.showType).sort((a, b) => b.rank - a.rank);
  }
}
