/*
 * Plays the animation and the sound of a fight's result, and for a victory turns the light as
 * well. The page parts take their skeletons from the same constants that `RESULT_FILES` lists, so
 * a change of path reaches both the loading and the screens. `showCrest` sets what is visible and
 * then hands over to one of the two play functions.
 */
import { lightTurn } from '../../../../../core/general/widgets/motion';
import { Res } from '../../../../../core/res/Res';
import { SoundMgr } from '../../../../../core/sound/SoundMgr';
import type { Animation } from '../../../../../engine/animation/animation';
import type { Node } from '../../../../../engine/nodes/node';
import type { Picture } from '../../../../../engine/nodes/picture';

export const VICTORY_CREST = 'view_assets/fight/ani/victory/skeleton.sk';
export const DEFEAT_CREST = 'view_assets/fight/ani/defeat/skeleton.sk';
/** A fight loads them with its own, so that its result is there the moment it ends. */
export const RESULT_FILES = [
  VICTORY_CREST,
  DEFEAT_CREST,
  'jiesuan/band_win.png',
  `${Res.Sound.sound_victory}.wav`,
  `${Res.Sound.sound_fail}.wav`,
];
const HALF_TURN_MS = 4500;

export function playVictory({ ani_win, img_light }: { ani_win: Animation; img_light: Node }): void {
  ani_win.play('enter', false);
  lightTurn(img_light, HALF_TURN_MS);
  SoundMgr.playEffect(Res.Sound.sound_victory);
}

export function playDefeat({ ani_fail }: { ani_fail: Animation }, { loop = false } = {}): void {
  // The listener is set before the first animation starts, so its end cannot be missed. It listens
  // once, because the looping animation needs no successor.
  if (loop) ani_fail.once('stopped', ani_fail, () => ani_fail.play('rain', true));
  ani_fail.play('enter', false);
  SoundMgr.playEffect(Res.Sound.sound_fail);
}

/** For a screen that has both crests. */
export function showCrest(
  view: { ani_win: Animation; ani_fail: Animation; img_light: Node; img_band: Picture },
  hasWon: boolean,
): void {
  // Exactly one of the crests stays visible, and the light goes with victory alone.
  view.ani_win.visible = view.img_light.visible = hasWon;
  view.ani_fail.visible = !hasWon;
  view.img_band.skin = hasWon ? 'jiesuan/band_win.png' : 'jiesuan/band_fail.png';
  if (hasWon) playVictory(view);
  else playDefeat(view);
}
