import { GameData } from '../../../../core/state/GameData';
import { tour } from '../../../../ui/view/tour';
import { CityLayer } from './CityLayer';

/** It takes the place of the main city, and is scrolled so far. */
const stroll = (across: number, down: number) => () => {
  const game = GameData.gameLayer!;
  game.cityLayer.destroy();
  const city = (game.cityLayer = game.addChild(new CityLayer()));
  game.switchCityLayer();
  city.panel_map.hScrollBar.value = across;
  city.panel_map.vScrollBar.value = down;
};

export default tour<CityLayer>({
  account: 'middle',
  standing: true,
  open: stroll(0, 0),
  states: {
    east: { open: stroll(640, 0) },
    south: { account: 'new', open: stroll(320, 144) },
    folded: {
      async act(city, hand) {
        await hand.tap(city.btn_shou);
        await hand.tap(city.btn_more);
        city.ani_xiulianta.visible = true;
      },
    },
  },
});
