import type { HeroCollectionReceiveResponse } from '../../../../../../../protocol/messages';
import { markCamp, wireCamps } from '../../../../../../ui/parts/heroes/wireCamps';
import { HeroMgr } from '../../HeroMgr';
import type { RoleBagLayer } from '../RoleBagLayer';
import { ALL_ENTRIES, HeroCollectionPanelCtrl, markReceived } from './HeroCollectionPanelCtrl';

/** The book of heroes in the roster: a panel of cards for each quality, the best on top. */
export class CollectionTab {
  private readonly view: RoleBagLayer;
  private panels: HeroCollectionPanelCtrl[] = [];
  private camp = 0;
  private readonly lowerEdge: number;

  constructor(view: RoleBagLayer) {
    this.view = view;
    this.lowerEdge = view.panel_collection.bottom ?? 0;
    wireCamps(view.box_collectionCamp, this, this.chooseCamp);
    view.panel_collection.vScrollBar.on('change', this, this.cull);
  }

  select(): void {
    this.camp = 0;
    this.clear();
    this.takeFreshEntries();
  }
  takeFreshEntries(): void {
    this.offerAll(HeroMgr.isHasHeroCollectReward());
    this.draw();
  }
  /** A sheet that is filled anew leaves the player where he looks; a new one begins at the first reward. */
  draw(): void {
    const { camp, view } = this;
    const place = this.panels.length > 0 ? view.panel_collection.vScrollBar.value : undefined;
    markCamp(view.box_collectionCamp, camp);
    this.clear();
    const entries = (HeroMgr.heroCollectInfo ?? []).filter(({ power }) => camp === 0 || power === camp);
    entries.sort((a, b) => b.quality - a.quality || b.sort - a.sort);
    let y = 0;
    for (const quality of new Set(entries.map((entry) => entry.quality))) {
      const group = entries.filter((entry) => entry.quality === quality);
      const panel = new HeroCollectionPanelCtrl(group, this.panels[0]);
      panel.y = y;
      y += panel.height;
      this.panels.push(view.panel_collection.addChild(panel));
    }
    view.panel_collection.contentHeight = y;
    const waiting = this.panels.find(({ claimableAt }) => claimableAt !== undefined);
    view.panel_collection.vScrollBar.value = place ?? (waiting ? waiting.y + waiting.claimableAt! : 0);
    this.cull();
  }
  clear(): void {
    for (const panel of this.panels) panel.destroy();
    this.panels = [];
  }

  claimAll(): void {
    HeroMgr.getHeroCollectionReceive({ hero_id: ALL_ENTRIES }, this.view, (reply) => this.onClaimed(reply));
  }

  /** The panels show one camp at most, but the rewards of all were taken. */
  private onClaimed({ hero_id }: HeroCollectionReceiveResponse): void {
    if (hero_id !== ALL_ENTRIES) return;
    markReceived(HeroMgr.heroCollectInfo ?? [], hero_id);
    this.offerAll(false);
  }
  /** The button has a strip of its own below the cards. */
  private offerAll(offered: boolean): void {
    const { btn_oneKey, panel_collection } = this.view;
    btn_oneKey.visible = offered;
    panel_collection.bottom = this.lowerEdge + (offered ? btn_oneKey.height : 0);
  }
  private chooseCamp(camp: number): void {
    this.camp = camp;
    this.clear();
    this.draw();
  }
  private cull(): void {
    const { vScrollBar, height } = this.view.panel_collection;
    for (const panel of this.panels) panel.showWithin(vScrollBar.value, height);
  }
}
