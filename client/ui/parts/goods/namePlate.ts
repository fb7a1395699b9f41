import { plateLabel } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import type { PlateLabel } from '../../../engine/text/plateLabel';
import { Kit } from '../../tables/Kit';
import { ON_DARK, Words } from '../Words';

/**
 * The name of a thing or a hero on parchment, where the colours of the qualities would be pale: it stands on black
 * lacquer. To its view it is a label like any other. The plate reaches 14 beyond each end of the text.
 */
export const namePlate = <const N extends string>(name: N, props: Props<PlateLabel> = {}) =>
  plateLabel(name, { ...Words.head, color: '#ffffff', plate: Kit.name_plate, shades: ON_DARK, ...props });
