/*
 * Lets the player put together a party for one mission and sends it once the mission's conditions
 * hold. Taps in the hero grid, taps on party members and the automatic pick all end in choose,
 * which stores the party and redraws whatever depends on it. Sending reads that same party; the
 * reply is handled by the mission list, which finds the row to stamp through this view's index.
 */
import type { MissionRow } from '../../../../../content/tables/campaign/missions';
import { PARTY_SIZE } from '../../../../../protocol/enums/mission';
import { RewardType } from '../../../../../protocol/enums/reward';
import { BanditTaskDeliverRequest, type HeroRecord } from '../../../../../protocol/messages';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { campOf } from '../../../../core/general/heroes/heroes';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { GameData } from '../../../../core/state/GameData';
import { UIText } from '../../../../core/text/UIText';
import { format } from '../../../../core/utils/string';
import { time2Str2 } from '../../../../core/utils/time';
import type { CellOf } from '../../../../engine/controls/list';
import { showItem } from '../../../../ui/parts/goods/showRewards';
import { HeroPicker } from '../../../../ui/parts/heroes/HeroPicker';
import { UISkin } from '../../../../ui/tables/UISkin';
import { gameview } from '../../../../ui/view/gameview';
import { UI_jiaofeixuanze } from './JiaoFeiSelLayer.page';
import { autoPick, type Conditions, conditionsOf, hasCamp, hasStar, type Mission } from './missionRules';

/**
 * The place is the row in the list on screen, while the mission carries an index of its own, which
 * is what the server is sent. The two must not be mixed up.
 */
type Args = readonly [offered: readonly HeroRecord[], row: MissionRow, mission: Mission, place: number];

const colourOf = (isMet: boolean) => (isMet ? '#00ff00' : '#ff0000');

/** Chooses the heroes for a mission and sends them. The list of missions takes the reply, and closes this. */
@gameview('JiaoFeiSelLayer')
export class JiaoFeiSelLayer extends UI_jiaofeixuanze {
  /** The place of the mission's cell. */
  readonly index: number;
  private readonly mission: Mission;
  private readonly conditions: Conditions;
  private readonly offered: readonly HeroRecord[];
  private readonly picker: HeroPicker<HeroRecord>;
  /**
   * Replaced by a new array at each change, never altered in place.
   */
  private party: readonly HeroRecord[] = [];

  constructor([offered, row, mission, place]: Args) {
    super();
    this.index = place;
    this.mission = mission;
    this.conditions = conditionsOf(row);
    // A hero whose data id has no camp is not offered, neither in the grid nor to the automatic
    // pick.
    this.offered = offered.filter(({ dataId }) => campOf(dataId) !== undefined);
    this.showIntel(row);
    // The row is passed along because the event itself does not tell which cost to compare with.
    SystemEvents.on(GameEvent.ITEM_NUMBER_UPDATE, this, this.showIntel, [row]);
    this.lab_time.text = time2Str2(row.time);
    this.lab_star.text = `${this.conditions.star}`;
    this.list_party.onRender(this, this.showMember);
    this.list_camps.onRender(this, this.showCamp);
    // The grid asks back here whether a hero is chosen, comparing by identity, so party members
    // must be the very records that were offered.
    this.picker = new HeroPicker<HeroRecord>(this.box_camp, this.list_heroes, {
      pick: (hero) => this.toggle(hero),
      isChosen: (hero) => this.party.includes(hero),
    });
    this.picker.show(this.offered);
    btnAddClick(this.btn_auto, this, this.onePaiqian);
    btnAddClick(this.btn_send, this, this.sendHero);
    // Comes last, since it refreshes the picker, which must exist by then. It also fills the
    // places and camps for the empty party.
    this.choose([]);
  }

  /**
   * Turns green when the intel covers the cost exactly or better: 10 of 10 is green, 9 of 10 red.
   * It informs only; sending does not check it.
   */
  private showIntel({ costValue }: MissionRow): void {
    const { qbNum } = GameData.gameData.game;
    this.lab_intel.text = `${qbNum}/${costValue.count}`;
    this.lab_intel.color = colourOf(qbNum >= costValue.count);
  }

  /**
   * Replaces whatever was picked by hand, rather than filling up the free places.
   */
  onePaiqian(): void {
    this.choose(autoPick(this.offered, this.conditions));
  }

  sendHero(): void {
    const { party } = this;
    const { star, camps } = this.conditions;
    const { ui, net } = ServiceHub;
    // The first required camp that no member belongs to. One is named at a time, and the star
    // condition is reported before it.
    const missing = camps.find((camp) => !hasCamp(party, camp));
    if (!hasStar(party, star)) ui.floatTips(format(UIText.TEXT_JIAOFEI_SEL_ERROR_1, star));
    else if (missing) ui.floatTips(format(UIText.TEXT_JIAOFEI_SEL_ERROR_2, UIText.TEXT_CAMPS[missing] ?? ''));
    else
      net.sendMsg({ req: BanditTaskDeliverRequest, index: this.mission.index, sending: party.map(({ code }) => code) });
  }

  /**
   * A chosen hero is taken out, another is added at the end. With the party full, a tap on a
   * further hero does nothing until a place is freed.
   */
  private toggle(hero: HeroRecord): void {
    const { party } = this;
    if (party.includes(hero)) this.choose(party.filter((member) => member !== hero));
    else if (party.length < PARTY_SIZE) this.choose([...party, hero]);
  }
  private choose(party: readonly HeroRecord[]): void {
    this.party = party;
    this.lab_star.color = colourOf(hasStar(party, this.conditions.star));
    // The camps are the same each time, but setting them again redraws their ticks for the new
    // party.
    this.list_camps.array = this.conditions.camps;
    // Filled up with null so that the free places are drawn too: with a size of 3, one hero gives
    // the hero and two nulls.
    this.list_party.array = Array.from({ length: PARTY_SIZE }, (_, place) => party[place] ?? null);
    this.picker.refresh();
  }

  /**
   * The background is hidden for a vacant place, as the cell may have held a hero before. A tap on
   * a member takes it out again.
   */
  private showMember(cell: CellOf<JiaoFeiSelLayer['list_party'], HeroRecord | null>): void {
    const hero = cell.dataSource;
    cell.box_vacant.visible = !hero;
    cell.img_bg.visible = !!hero;
    if (!hero) return;
    const { dataId: id, star, level, platformLv } = hero;
    showItem(cell, { type: RewardType.TYPE_HERO, id, star, level, platformLv }, () => this.toggle(hero));
  }
  /**
   * Ticks a camp as soon as the party meets it, by the same test that sending uses.
   */
  private showCamp({ img_camp, img_met, dataSource: camp }: CellOf<JiaoFeiSelLayer['list_camps'], number>): void {
    img_camp.skin = UISkin.CAMP_TYPE[camp] ?? '';
    img_met.visible = hasCamp(this.party, camp);
  }
}
