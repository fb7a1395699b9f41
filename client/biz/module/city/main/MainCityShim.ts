import { GameEvent } from '../../../../core/events/GameEvent';
import type { CityView } from '../City';
import { cityOpeners } from './cityOpeners';
import type { MainCityView } from './MainCityView';

/** The buildings by the names under which the rest of the game knows them. */
const BUILDINGS = {
  img_xiulianta: 10012,
  img_zhugongfu: 10015,
  img_jitan: 10006,
  img_shiji: 10007,
  img_zhuluzhongyuan: 10013,
  img_zhanchang: 10009,
  img_gongfang: 10004,
  img_jiusi: 10010,
  img_kuafu: 10008,
  img_shangpu: 10005,
  img_jingjichang: 10011,
  img_zhihuan: 10006,
  img_xtwd: 10046,
} as const;

/** Gives the city the names through which the guide, the pop-ups and the fights reach into it. */
export class MainCityShim {
  private readonly view: MainCityView;

  constructor(view: MainCityView) {
    this.view = view;
    view.once(GameEvent.INIT_COMPLETE, this, this.install);
  }

  private install(): void {
    const { view } = this;
    const { mainCtrl } = view;
    const buildings = Object.entries(BUILDINGS).map(([name, id]) => [name, mainCtrl.getBuildingByID(id)]);
    const members = { panel_map: mainCtrl.panel, ...Object.fromEntries(buildings), ...cityOpeners };
    for (const [name, value] of Object.entries(members)) Object.defineProperty(view, name, { value });
    view.__view = withButtons(view);
    view.event('complete', { view: view.__view });
  }
}

/** The view, which also answers for its buttons. */
const withButtons = (view: MainCityView) =>
  new Proxy(view, {
    get(_target, name) {
      const own: unknown = Reflect.get(view, name);
      if (own !== undefined && own !== null) return own;
      return typeof name === 'string' && name.startsWith('btn') ? view.btnCtrl.getBtn(name) : undefined;
    },
  }) as MainCityView & CityView;
