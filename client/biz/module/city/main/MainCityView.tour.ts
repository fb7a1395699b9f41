import { gameScreen } from '../../../../ui/helper/mainMenu';
import { tour } from '../../../../ui/view/tour';

/** The city lies on the game's own screen; it is only scrolled. */
const stroll = (part: number) => () => {
  const screen = gameScreen()!;
  screen.switchCityLayer();
  const { hScrollBar } = screen.cityLayer.__view!.panel_map;
  hScrollBar.value = part * hScrollBar.max;
};

export default tour({
  account: 'middle',
  standing: true,
  open: stroll(0),
  states: {
    market: { open: stroll(0.5) },
    harbour: { open: stroll(1) },
    later: { prepare: (hand) => hand.leap('month') },
  },
});
