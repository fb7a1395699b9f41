/*
 * Lays out a dialog of one picture at poster size, which takes no mouse input, over a backdrop.
 */
import { img } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { backdrop, POSTER } from './posterParts';

export const UI_guanzhuyouli = DialogPage(
  'view/UI_guanzhuyouli',
  POSTER,
  backdrop(),
  img('', { ...POSTER, skin: 'res/ui/shequ_guanzhuyouli.png', mouseEnabled: false }),
);
