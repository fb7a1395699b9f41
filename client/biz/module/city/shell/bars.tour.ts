/*
 * Gives the tour its views of the game's bars: the main city as it opens, and four states that
 * call on the bars of the game screen or change them.
 */
import { stage } from '../../../../engine/nodes/stage';
import { gameScreen, MainMenuBtnType, openArea } from '../../../../ui/helper/mainMenu';
import { tour } from '../../../../ui/view/tour';
import type { MainMenuLayer } from '../../main-menu/bar/MainMenuLayer';
import { TopMenu2Layer } from './topMenu/TopMenu2Layer';

/** The bars belong to the game's screen: they are not opened, and not closed afterwards. */
const bars = () => gameScreen()!;

/**
 * Swaps the two buttons by hand before the area opens.
 */
function showCulture(): void {
  const { btn_weapon, btn_culture } = bars().mainUI as MainMenuLayer;
  btn_weapon.visible = false;
  btn_culture.visible = true;
  openArea(MainMenuBtnType.TYPE_培养);
}
function showRoom(): void {
  // The other bar goes straight onto the stage, so the usual one is hidden first to keep them from
  // showing together.
  bars().topUI.visible = false;
  stage.addChild(new TopMenu2Layer());
}

export default tour({
  account: 'all',
  open: () => openArea(MainMenuBtnType.TYPE_主城),
  states: {
    heroes: { open: () => bars().topUI.ShowHeroExp() },
    news: {
      open: () => bars().topUI.showScrollMsg('听雨宗慕容惊鸿召唤出了五星英雄哪吒！'),
      act: (_bars, hand) => hand.pass(4000),
    },
    culture: { open: showCulture },
    room: { open: showRoom },
  },
});
