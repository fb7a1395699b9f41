/*
 * Lets the player choose a hero in the grid, then copies of a target, and asks the server to turn
 * the first into the second. The choice lives in `selectRoleInfo` and `selectMixList`, and
 * `FlushData` redraws price, slot and pedestals from these two. Targets are asked of the server
 * for the chosen hero and picked in a popup, which hands them back through `SetSelect`. The reply
 * to the change clears the choice and shows the new hero with what came back.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  TempleChangeRequest,
  type TempleChangeResponse,
  TempleRequest,
  type TempleResponse,
  TempleTargetHerosRequest,
  type TempleTargetHerosResponse,
} from '../../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../../core/enums/popups';
import { starRowOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import type { Label } from '../../../../../engine/text/label';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { HeroPicker } from '../../../../../ui/parts/heroes/HeroPicker';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { gameview } from '../../../../../ui/view/gameview';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';
import { JADE_SOUL, showCostItem } from '../room/costItem';
import { showPedestals, showSlot, turnWheel } from '../room/showRoom';
import { UI_zhihuan } from './ZHSD_ZHSDLayer.page';

const asReward = ({ dataId, star, level }: HeroRecord) => ({
  type: RewardType.TYPE_HERO,
  id: dataId,
  star,
  lv: level,
  num: 1,
});

/** Turns a hero of ten stars or more into another of its camp, for copies of that one. */
@gameview('ZHSD_ZHSDLayer', { subView: true })
export class ZHSD_ZHSDLayer extends UI_zhihuan {
  private readonly costItemId = JADE_SOUL;
  private readonly candidates = new HeroPicker<HeroRecord>(this.box_camp, this.list_array, {
    pick: (hero) => this.choose(hero),
    isChosen: ({ code }) => code === this.selectRoleInfo?.code,
    formationFirst: true,
    empty: this.lab_empty,
  });
  private selectRoleInfo: HeroRecord | undefined;
  /**
   * Belongs to the chosen hero, so `choose` empties it when the hero changes.
   */
  private selectMixList: readonly HeroRecord[] = [];
  /** How many copies the chosen hero takes. */
  private mixNum = 0;

  override onOpened(): void {
    showCostItem(this, this.img_costicon, this.lab_value, this.costItemId);
    turnWheel(this);
    onTap(this.img_select, this, this.askTargets, []);
    btnAddClick(this.btn_change, this, this.ButtonChange);
    // Draws the state with nothing chosen: price 0, a grey button and both pedestals empty.
    this.FlushData();
    live(this, TempleRequest, this.TempleResponse);
  }

  Clean(): void {
    ServiceHub.net.rmListener(this);
  }

  SetSelect(targets: readonly HeroRecord[]): void {
    this.selectMixList = targets;
    this.FlushData();
  }

  /**
   * The first copy stands for all of them, in the slot and on the right pedestal.
   */
  private get selectMixInfo(): HeroRecord | undefined {
    return this.selectMixList[0];
  }

  /**
   * Takes `undefined` to clear the choice. Heroes are compared by `code`, since a new list from
   * the server brings new records for the same heroes.
   */
  private choose(hero: HeroRecord | undefined): void {
    // A second tap on the same hero ends here and keeps the targets already picked.
    if (hero?.code === this.selectRoleInfo?.code) return;
    this.selectRoleInfo = hero;
    this.SetSelect([]);
    // Comes after `selectRoleInfo` is set, because `isChosen` reads that field to mark the hero in
    // the grid.
    this.candidates.refresh();
  }

  private FlushData(): void {
    const { selectRoleInfo: hero, selectMixInfo: target } = this;
    const row = hero && starRowOf(hero.dataId, hero.star);
    // A row whose `barter` is not above 0 counts as no terms, which leaves both the price and the
    // number of copies at 0.
    const terms = row && row.barter > 0 ? row : undefined;
    // Set before the button and the count below, which both read it: with 3 needed and 2 picked,
    // the button is grey and the slot reads 2/3.
    this.mixNum = terms?.bartercostheronum ?? 0;
    this.lab_num.text = `${terms?.barterCostValue?.count ?? 0}`;
    this.img_add.visible = !hero;
    this.btn_change.gray = !hero || this.selectMixList.length < this.mixNum;
    // Must come before the count is written, since an empty slot hides every part of its cell but
    // the frame and the circle.
    showSlot(this.img_select, target && asReward(target));
    // A single thing shows no number of its own.
    Object.assign(this.img_select.find('img_bg')!.find<Label>('lab_num')!, {
      text: `${this.selectMixList.length}/${this.mixNum}`,
      visible: target !== undefined,
    });
    // The hero to come keeps the present star and level and takes only the target's `dataId`: a
    // hero of 10 stars at level 200 is previewed as the target with 10 stars at level 200.
    showPedestals(this, [this.ani_add, this.ani_result], hero, hero && target && { ...hero, dataId: target.dataId });
  }

  private askTargets(): void {
    const hero = this.selectRoleInfo?.code;
    if (hero) operation(TempleTargetHerosRequest)({ hero }, this, this.TempleTargetHerosResponse);
    else ServiceHub.ui.floatTips(UIText.TEXT_ZHSD_ZHSD_TIP1);
  }
  /**
   * Checks the same two conditions that turn the button grey, and tells by a tip which of them is
   * missing before anything is sent.
   */
  private ButtonChange(): void {
    const hero = this.selectRoleInfo?.code;
    const targets = this.selectMixList.map(({ code }) => code);
    if (!hero) ServiceHub.ui.floatTips(UIText.TEXT_ZHSD_ZHSD_TIP1);
    else if (targets.length < this.mixNum) ServiceHub.ui.floatTips(UIText.TEXT_ZHSD_ZHSD_TIP2);
    else operation(TempleChangeRequest)({ hero, targets }, this, this.TempleChangeResponse);
  }

  private TempleResponse({ heros }: TempleResponse): void {
    // Looks the chosen hero up by code in the new list. If it is gone, `choose` gets `undefined`
    // and clears the choice; if it is still there, the picked targets stay.
    this.choose(heros.find(({ code }) => code === this.selectRoleInfo?.code));
    this.candidates.show(heros);
  }
  private TempleTargetHerosResponse({ heros }: TempleTargetHerosResponse): void {
    CompareHero(heros, true);
    // Hands over the present picks and the number needed. `bind` is required because the popup
    // calls `SetSelect` as a bare function.
    const args = [HeroSelectMode.WITH_TIP, heros, this.selectMixList, this.mixNum, this.SetSelect.bind(this)] as const;
    ViewMgr.createUIByName(UIName.UI_Name_HeroSelect, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
  }
  private TempleChangeResponse({ hero, back }: TempleChangeResponse): void {
    // Clears hero and targets before the grid changes, so the request just answered leaves no
    // choice behind.
    this.choose(undefined);
    this.candidates.replace(hero!);
    GameData.transformFormatData(hero!);
    showRewardLayer([asReward(hero!), ...back]);
  }
}
