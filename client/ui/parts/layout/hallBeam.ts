import { img } from '../../../engine/pages/elements';
import { Kit } from '../../tables/Kit';

const WIDTH = 640;

/** Silk at the top of a page, where only a long phone has room below the top bar. */
export const valance = () => img('', { skin: 'res/ui/valance.png', y: 18, width: WIDTH, height: 72 });

/** The beam above a hall, down to `bottom`. */
export const hallBeam = (bottom: number) =>
  [img('', { ...Kit.top_board, y: -72, width: WIDTH, height: bottom + 72 }), valance()] as const;
