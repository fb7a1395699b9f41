import { plateLabel } from '../../../engine/pages/elements';
import type { Props } from '../../../engine/pages/page';
import type { PlateLabel } from '../../../engine/text/plateLabel';
import { Kit } from '../../tables/Kit';
import { UISkin } from '../../tables/UISkin';
import { Words } from '../Words';

/** On dark grounds pure red is dim, and pure green glares. */
const shades = { [UISkin.COLOR_FONT[5]!]: '#ff6a5c', '#00ff00': '#8cf26a' };

/** A label on a dark picture, whose view gives it pure colours. */
export const darkLabel = <const N extends string>(name: N, props: Props<PlateLabel>) =>
  plateLabel(name, { ...Words.art, shades, ...props });

/**
 * The name of a thing or a hero on parchment, where the colours of the qualities would be pale: it stands on black
 * lacquer. To its view it is a label like any other. The plate reaches 14 beyond each end of the text.
 */
export const namePlate = <const N extends string>(name: N, props: Props<PlateLabel> = {}) =>
  plateLabel(name, { ...Words.head, color: '#ffffff', plate: Kit.name_plate, shades, ...props });
