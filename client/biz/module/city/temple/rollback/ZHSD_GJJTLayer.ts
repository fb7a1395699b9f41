/*
 * Rolls a hero back to nine stars and shows beforehand what is returned. A pick goes into `picked`
 * and asks the server for a preview; the reply moves it to `selectInfo` and redraws the room, so
 * the hero and its goods change together. The button sends `selectInfo`, never a hero still
 * waiting for its preview. An emptied choice needs no reply and is drawn at once.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  type RewardRecord,
  SeniorAltarBackRequest,
  type SeniorAltarBackResponse,
  SeniorAltarRequest,
  type SeniorAltarResponse,
  SeniorAltarSelectHeroRequest,
  type SeniorAltarSelectHeroResponse,
} from '../../../../../../protocol/messages';
import { starRowOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero, CompareKey } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { onTap } from '../../../../../core/general/widgets/taps';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import type { RewardLike } from '../../../../../core/hub/services';
import { GameData } from '../../../../../core/state/GameData';
import { UIText } from '../../../../../core/text/UIText';
import { live } from '../../../../../net/live';
import { operation } from '../../../../../net/operation';
import { showRewards } from '../../../../../ui/parts/goods/showRewards';
import { showRewardLayer } from '../../../../../ui/reward/RewardLayer';
import { gameview } from '../../../../../ui/view/gameview';
import { HeroMgr } from '../../../main-menu/role/HeroMgr';
import { JADE_SOUL, showCostItem } from '../room/costItem';
import { showPedestals, turnWheel } from '../room/showRoom';
import { pickOne } from './pickOne';
import { UI_gaojijitan } from './ZHSD_GJJTLayer.page';

const BACK_TO = 9;

/** These replies tell a hero's star where others tell a number. */
const gainOf = ({ type, dataId: id, number }: RewardRecord): RewardLike =>
  type === RewardType.TYPE_HERO ? { type, id, number: 1, star: number } : { type, id, number };

/** The ninth star belongs to the form before the hero's own. */
function atNineStars({ dataId, level }: HeroRecord) {
  // Falls back to the hero's own id where no `degenerationid` is found. The level is capped by the
  // row: under a cap of 100, level 140 becomes 100 and level 80 stays. Without a row the result is
  // `undefined` and the right pedestal stays empty.
  const row = starRowOf(HeroMgr.getCfg(dataId, 'HERO_ADVANCED_DATA')?.degenerationid ?? dataId, BACK_TO);
  return row && { dataId: row.heroid, star: BACK_TO, level: Math.min(level, row.herolvup) };
}

/** Takes a hero of ten stars or more back to nine. */
@gameview('ZHSD_GJJTLayer', { subView: true })
export class ZHSD_GJJTLayer extends UI_gaojijitan {
  private readonly costItemId = JADE_SOUL;
  private roleBagList: HeroRecord[] = [];
  /** Always the hero on the pedestal: one that was picked waits for its preview in `picked`. */
  private selectInfo: HeroRecord | undefined;
  private picked: HeroRecord | undefined;
  /**
   * Asks for the preview of whatever `picked` holds; set at the end of `onOpened`.
   */
  private askPreview: (() => void) | undefined;

  override onOpened(): void {
    showCostItem(this, this.img_costicon, this.lab_value, this.costItemId);
    turnWheel(this);
    // The function reads list and hero at the moment of the tap; at opening both are still empty.
    onTap(this.img_add, this, () => pickOne(this, this.roleBagList, this.selectInfo), []);
    btnAddClick(this.btn_back, this, this.ButtonBack);
    this.showPicked([]);
    live(this, SeniorAltarRequest, this.SeniorAltarResponse);
    // Read from `picked`, not `selectInfo`, which still holds the former hero while a preview is
    // on its way.
    const fields = () => (this.picked ? { hero: this.picked.code } : null);
    this.askPreview = live(this, SeniorAltarSelectHeroRequest, this.SeniorAltarSelectHeroResponse, fields);
  }

  Clean(): void {
    ServiceHub.net.rmListener(this);
  }

  SetSelect([hero]: readonly HeroRecord[]): void {
    this.picked = hero;
    // Draws nothing yet for a new hero: the former one stays on its pedestal until the reply calls
    // `showPicked`.
    if (hero) this.askPreview?.();
    else this.showPicked([]);
  }

  /**
   * The one place that sets `selectInfo`, together with the price, the goods and both pedestals.
   */
  private showPicked(preview: readonly RewardLike[]): void {
    const hero = this.picked;
    const row = hero && starRowOf(hero.dataId, hero.star);
    this.selectInfo = hero;
    this.lab_num.text = `${row && row.seniorbackoff > 0 ? row.seniorDropCostValue?.count : 0}`;
    // Made transparent instead of hidden, since this picture also takes the tap that chooses
    // another hero.
    this.img_add.alpha = hero ? 0 : 1;
    this.lab_info2.visible = this.lab_empty.visible = this.btn_back.gray = !hero;
    showRewards(this.list_array, preview);
    showPedestals(this, [this.ani_role, this.ani_next], hero, hero && atNineStars(hero));
  }

  private ButtonBack(): void {
    const hero = this.selectInfo?.code;
    if (hero) operation(SeniorAltarBackRequest)({ hero }, this, this.SeniorAltarBackResponse);
    else ServiceHub.ui.floatTips(UIText.TEXT_ZHSD_GJJT_TIP1);
  }

  private SeniorAltarResponse({ heros }: SeniorAltarResponse): void {
    CompareHero(heros, true);
    this.roleBagList = heros;
    const { picked } = this;
    // Drops a pick that the new list no longer offers; one that is still offered keeps its place.
    if (picked && !heros.some(({ code }) => code === picked.code)) this.SetSelect([]);
  }
  private SeniorAltarSelectHeroResponse({ back }: SeniorAltarSelectHeroResponse): void {
    // Must run before `gainOf`, which moves a hero's `number` into `star` and leaves 1 in its
    // place.
    CompareKey(back, 'number');
    // Only heroes have a star here, so they alone get a level: a hero told with number 9 is shown
    // as one hero of 9 stars at level 1.
    this.showPicked(back.map(gainOf).map((gain) => (gain.star ? { ...gain, level: 1 } : gain)));
  }
  private SeniorAltarBackResponse({ hero, back }: SeniorAltarBackResponse): void {
    const gains = back.map(gainOf);
    // Here the conversion comes first, because the key `star` exists only after `gainOf`.
    CompareKey(gains, 'star');
    showRewardLayer(gains);
    if (hero) GameData.transformFormatData(hero);
    // Takes the hero out of the popup's candidates without waiting for a new list; a reply without
    // a hero removes nothing.
    this.roleBagList = this.roleBagList.filter(({ code }) => code !== hero?.code);
    this.SetSelect([]);
  }
}
