import { Words } from '../parts/Words';

/** The name beside a thing's picture. The colours of the qualities need a rim on parchment; things without one are white. */
export const thingName = { ...Words.head, color: '#ffffff', fontSize: 28, stroke: 4, strokeColor: '#3a1d08' } as const;
