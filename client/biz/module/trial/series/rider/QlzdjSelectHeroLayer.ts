/*
 * Lets the player pick a hero for the solo ride and sends the choice. The current rider is the
 * shared state: the picker marks it, the top slot shows it, and the button or the countdown sends
 * it. The dialog closes as soon as the request is out.
 */
import { RewardType } from '../../../../../../protocol/enums/reward';
import {
  type HeroRecord,
  SoloRideChanllengeExecuteRequest,
  type SoloRideSelectHeroResponse,
} from '../../../../../../protocol/messages';
import { campOf } from '../../../../../core/general/heroes/heroes';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import { timers } from '../../../../../engine/time/timers';
import { showItem } from '../../../../../ui/parts/goods/showRewards';
import { HeroPicker } from '../../../../../ui/parts/heroes/HeroPicker';
import { gameview } from '../../../../../ui/view/gameview';
import { UI_qlzdq_chuzhan } from './QlzdjSelectHeroLayer.page';

const SECONDS = 30;

/** Who goes on the solo ride. If the server proposes a hero, the ride begins by itself after a while. */
@gameview('QlzdjSelectHeroLayer')
export class QlzdjSelectHeroLayer extends UI_qlzdq_chuzhan {
  private readonly picker: HeroPicker<HeroRecord>;
  private rider: HeroRecord | undefined;
  private secondsLeft = SECONDS;
  /**
   * Keeps the button and the countdown from sending two requests.
   */
  private isSent = false;

  constructor({ heros, hero }: Pick<SoloRideSelectHeroResponse, 'heros' | 'hero'>) {
    super();
    // Looked up before the picker is built, because isChosen compares with it. No match leaves the
    // rider undefined.
    this.rider = heros.find(({ code }) => code === hero);
    this.picker = new HeroPicker(this.box_camp, this.list_hero, {
      pick: (picked) => this.choose(picked),
      isChosen: (one) => one === this.rider,
    });
    // Heroes without a known camp are left out of the grid, though the proposed one is sought
    // among them all.
    this.picker.show(heros.filter(({ dataId }) => campOf(dataId) !== undefined));
    this.showRider();
    btnAddClick(this.btn_enter, this, this.enter);
    // Without a proposed hero no countdown starts, not even after a later pick.
    if (!this.rider) return;
    this.showTime();
    timers.loop(1000, this, this.countDown);
  }

  /**
   * Changes the rider only; a running countdown goes on from where it is.
   */
  private choose(hero: HeroRecord): void {
    this.rider = hero;
    this.picker.refresh();
    this.showRider();
  }

  private showRider(): void {
    const { rider } = this;
    this.box_nobody.visible = !rider;
    this.box_rider.visible = rider !== undefined;
    this.lab_power.text = `${rider?.battlepower ?? 0}`;
    if (!rider) return;
    const { dataId, star, level, platformLv } = rider;
    showItem(this.box_rider, { type: RewardType.TYPE_HERO, id: dataId, star, level, platformLv }, () => {});
  }

  private showTime(): void {
    this.lab_time.text = format(UIText.TEXT_QLZDJ_SELECT_TIME, this.secondsLeft);
  }

  /**
   * Starting from 30, the thirtieth tick brings 0 and enters with whoever is the rider then.
   */
  private countDown(): void {
    this.secondsLeft--;
    this.showTime();
    if (this.secondsLeft <= 0) this.enter();
  }

  private enter(): void {
    // Without a rider a press does nothing and the dialog stays open.
    if (!this.rider || this.isSent || this.isClosing) return;
    this.isSent = true;
    ServiceHub.net.sendMsg({ req: SoloRideChanllengeExecuteRequest, hero: this.rider.code });
    timers.clear(this, this.countDown);
    this.close();
  }
}
