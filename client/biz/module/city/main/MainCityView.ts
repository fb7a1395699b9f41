import type { WeiXinOnlineInfoResponse } from '../../../../../protocol/messages';
import { gameview } from '../../../../ui/view/gameview';
import { RedPointCtrl } from '../../../common/component/RedPointCtrl';
import type { City, CityView } from '../City';
import { CityActTimers } from './CityActTimers';
import { cityOpeners } from './cityOpeners';
import { MainCityShim } from './MainCityShim';
import { maincity } from './MainCityView.page';
import { McFloatBtnCtrl } from './McFloatBtnCtrl';
import { McMainCtrl } from './McMainCtrl';

type Offers = Parameters<typeof CityActTimers.FlushYCLB>[0];

/** The city that the player comes home to. Its buildings and buttons can be asked for from "complete" on. */
@gameview('MainCityView', { modal: false })
export class MainCityView extends maincity implements City {
  readonly mainCtrl = this.script(McMainCtrl)!;
  readonly btnCtrl = this.btns.script(McFloatBtnCtrl)!;
  /** What those get who reach into the city. */
  __view: (MainCityView & CityView) | null = null;

  constructor() {
    super();
    new MainCityShim(this);
  }

  get inited(): boolean {
    return this.__view !== null;
  }

  FlushYCLB(offers: Offers): void {
    CityActTimers.FlushYCLB(offers);
  }
  FlushDJLB(offers: Offers): void {
    CityActTimers.FlushDJLB(offers);
  }
  FlushGYXS(offers: Offers): void {
    CityActTimers.FlushGYXS(offers);
  }
  FlushZXFX(reply: WeiXinOnlineInfoResponse): void {
    CityActTimers.FlushZXFX(reply);
  }
  /** The older city counts the offers down on its buttons; here there is nothing to draw. */
  FlushRBShow(): void {}
  FlushRTShow(): void {}

  openBCSD(): void {
    cityOpeners.openBCSD();
  }
  openJRTH(): void {
    cityOpeners.openJRTH();
  }
  updateHpJqRedPoint(): void {
    for (const name of ['btn_haoping', 'btn_jiaqun']) this.btnCtrl.getBtn(name)?.script(RedPointCtrl)?.refresh();
  }
}
