/*
 * Holds the opening story still at chosen moments, and plays on into its dialogue and battle, so
 * that each state can be looked at by itself.
 */
import { isUnderWay } from '../../../../../../../tests/tour/fights';
import type { Hand } from '../../../../../../app/dev/play/Hand';
import { GameData } from '../../../../../../core/state/GameData';
import { tour } from '../../../../../../ui/view/tour';
import type { GameStartLayer } from './GameStartLayer';

/**
 * Stops the timeline before setting its time, so that it does not run on. 3900 lies between the
 * first crack at 2800 and the break at 4400.
 */
const pausedAt = (time: number) => ({
  act({ ani_intro }: GameStartLayer) {
    ani_intro.stop();
    ani_intro.time = time;
  },
});

/**
 * The battle opens only when the dialogue is over, so the talk is tapped until it is destroyed.
 */
async function toBattle(view: GameStartLayer, hand: Hand) {
  await hand.tap(view.btn_skip);
  const talk = await hand.view('GameGuideLayer');
  while (!talk.destroyed) await hand.tap(talk.imgbg);
  const fight = await hand.view('GuideFightLayer');
  await hand.until(() => isUnderWay(fight));
}

export default tour<GameStartLayer>({
  account: 'new',
  standing: true,
  open() {
    // The story comes before the game and its bars.
    const { topUI, mainUI } = GameData.gameLayer!;
    topUI.visible = mainUI.visible = false;
    GameData.gameBaseLayer!.switchToGameStart();
  },
  ...pausedAt(1500),
  states: {
    cracks: pausedAt(3900),
    breaks: pausedAt(4850),
    demons: pausedAt(7400),
    general: pausedAt(10_000),
    dialogue: { act: (view, hand) => hand.tap(view.btn_skip) },
    battle: { act: toBattle },
  },
});
