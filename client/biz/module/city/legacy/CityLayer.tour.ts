/*
 * Sets up the earlier city for a tour of views: scrolled to several places, with the game box
 * open, and with both corners folded. Opening builds a fresh CityLayer directly, so the page's
 * address plays no part.
 */
import type { BoxGame } from '../../../../core/native/operator/MiniGameReportClient';
import { GameData } from '../../../../core/state/GameData';
import { loader } from '../../../../engine/loading/loader';
import { picturePages } from '../../../../engine/loading/picturePages';
import { tour } from '../../../../ui/view/tour';
import { CityLayer } from './CityLayer';
import { showGameBox } from './gameBox';

/** Icons lie on the web; here the game's own pictures stand in. */
const GAMES = [
  ['山海奇谭', 'fenxiang_bg'],
  ['一剑江湖', 'chaozhishouchong_bg'],
  ['小小农庄', 'yuejijin_bg'],
  ['消消乐园', 'baichou_bg'],
  ['三国棋局', 'saodang_tu'],
] as const;

/** It takes the place of the main city, and is scrolled so far. */
const stroll = (across: number, down: number) => () => {
  const game = GameData.gameLayer!;
  game.cityLayer.destroy();
  const city = (game.cityLayer = game.addChild(new CityLayer()));
  // The new city is already in the field of the game layer when the switch is made.
  game.switchCityLayer();
  // At the design size the map can scroll 1280 - 640 = 640 across and 1280 - 1136 = 144 down,
  // which are the largest values used below.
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
    games: {
      async act(city, hand) {
        const games = GAMES.map(async ([title, picture]) => {
          const file = `res/ui/${picture}.png`;
          await loader.load(file);
          // The address must be a full one, because showGameBox puts http: before an icon that
          // lacks a scheme.
          return { title, icon: new URL(loader.url(picturePages([file])[0]!), location.href).href } as BoxGame;
        });
        // Comes before the tap, since this call makes the drawer visible and gives btn_box its
        // handler.
        showGameBox(city, await Promise.all(games));
        await hand.tap(city.btn_box);
      },
    },
    folded: {
      async act(city, hand) {
        await hand.tap(city.btn_shou);
        await hand.tap(city.btn_more);
        // Shown by hand, so the picture doesn't depend on a fight being under way.
        city.ani_xiulianta.visible = true;
      },
    },
  },
});
