/*
 * Shows one hero of the book with value ranges, skills and reward, and lets the player step
 * through the neighbours and claim the reward. The entry and its neighbours come with the
 * constructor; from then on the index alone decides what is drawn, and the rest is worked out from
 * the current entry. A claim goes through HeroMgr, and its reply is written into the entries
 * before the status is drawn again.
 */
import type { HeroCollectionRow } from '../../../../../../../content/tables/hero/heroCollection';
import { AttrType, HeroCollectState } from '../../../../../../../protocol/enums/hero';
import type { HeroCollectionReceiveResponse } from '../../../../../../../protocol/messages';
import type { HeroSkillSlot } from '../../../../../../core/general/heroes/skillSlots';
import { btnAddClick, btnAddClickWithName } from '../../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../../core/text/UIText';
import type { CellOf } from '../../../../../../engine/controls/list';
import { showItem } from '../../../../../../ui/parts/goods/showRewards';
import { UIName } from '../../../../../../ui/tables/UIName';
import { gameview } from '../../../../../../ui/view/gameview';
import { HeroMgr } from '../../HeroMgr';
import { HeroStandCtrl } from '../../HeroStandCtrl';
import { lastStageOf, showStagePips, stageRowOf } from '../../hero/stages';
import { markReceived } from './HeroCollectionPanelCtrl';
import { UI_tujianxiangqing } from './RoleBookLayer.page';

/** Summons and offers show a bare row of the table, which has no status. */
type Entry = Readonly<HeroCollectionRow> & { status?: number };

/** The hero as it comes, with all its stages passed. */
function previewOf({ condition: [dataId = 0], initialStartcs: star }: Entry) {
  // A hero without stages counts as stage 0. The level is the one that the row of the last stage
  // asks for, and stays undefined if there is no such row.
  const stage = lastStageOf(dataId) ?? 0;
  return { dataId, star, stage, level: stageRowOf(stage)?.condition };
}

/** A hero's page in the book of heroes, with the reward for winning it. */
@gameview('RoleBookLayer', { modalClose: false })
export class RoleBookLayer extends UI_tujianxiangqing {
  private readonly entries: readonly Entry[];
  /**
   * Always a valid place in entries: the constructor makes sure of the first one, and step()
   * refuses to leave the list.
   */
  private index: number;
  private readonly stand = new HeroStandCtrl(this);

  constructor([entry, neighbours = []]: readonly [entry: Entry, neighbours?: readonly Entry[]]) {
    super();
    // The entry is looked for by identity, not by id. If it is not among the neighbours, as when
    // none are given, the page stands alone and the arrows have nowhere to go.
    this.entries = neighbours.includes(entry) ? neighbours : [entry];
    this.index = this.entries.indexOf(entry);
    btnAddClick(this.btn_left, this, this.step, [-1]);
    btnAddClick(this.btn_right, this, this.step, [1]);
    btnAddClickWithName(this.btn_get, this, this.claim, UIText.TEXT_ROLE_COLLECTION_INFO1[1]);
    this.list_skill.onRender(this, this.showSkill);
    this.draw();
  }

  private get entry(): Entry {
    return this.entries[this.index]!;
  }
  private step(by: number): void {
    // Beyond either end there is no entry, as with index 0 and a step of -1, and the page stays as
    // it is.
    if (!this.entries[this.index + by]) return;
    this.index += by;
    this.draw();
  }

  private draw(): void {
    const { entry } = this;
    const { dataId, star, stage } = previewOf(entry);
    this.stand.show(dataId, star);
    this.stand.showArrows(this.index, this.entries.length);
    showStagePips(this.list_stage, dataId, stage);
    const range = (wanted: AttrType) => {
      // A hero without a range for this attribute shows 0~0.
      const { min = 0, max = 0 } = entry.attributeRange.find(({ type }) => type === wanted) ?? {};
      return `${min}~${max}`;
    };
    this.lab_attack.text = range(AttrType.ATTACK);
    this.lab_defence.text = range(AttrType.DEFENCE);
    this.lab_speed.text = range(AttrType.SPEED);
    this.lab_life.text = range(AttrType.LIFE);
    this.list_skill.array = HeroMgr.getSkillUpStarList(entry);
    showItem(this.img_reward, { ...entry.reward });
    this.showStatus();
  }
  private showSkill({ img_bg, dataSource: slot }: CellOf<RoleBookLayer['list_skill'], HeroSkillSlot>): void {
    const hero = previewOf(this.entry);
    showItem(img_bg, { ...slot, hero }, () =>
      ServiceHub.ui.showView(UIName.UI_Name_SkillInfo, [slot.id, hero.dataId, hero.star, -1, true]),
    );
  }
  /** While the reward waits, the button says so. */
  private showStatus(): void {
    const { status } = this.entry;
    // The first text is replaced and the others keep their places, so the status serves as the
    // index. A bare row has no status, looks up -1 and gets an empty label.
    const texts = [UIText.TEXT_ROLE_COLLECTION_TIP1, ...UIText.TEXT_ROLE_COLLECTION_INFO1.slice(1)];
    this.lab_status.text = texts[status ?? -1] ?? '';
    // The button appears only for a reward that can be claimed now, and the label takes its place
    // otherwise.
    this.btn_get.visible = status === HeroCollectState.TYPE_ACTIVATED;
    this.lab_status.visible = !this.btn_get.visible;
  }

  private claim(): void {
    HeroMgr.getHeroCollectionReceive({ hero_id: this.entry.id }, this, this.HeroCollectionReceiveResponse);
  }
  private HeroCollectionReceiveResponse({ hero_id }: HeroCollectionReceiveResponse): void {
    // The reply is matched by its id, not by the page in view: a player who claimed on one page
    // and stepped on to the next still gets the right entry marked. The mark is set on the
    // caller's own entry objects, so whoever shares them sees it too.
    markReceived(this.entries, hero_id);
    this.showStatus();
  }
}
