import { Words } from '../parts/Words';

/** The name beside a thing's picture. It takes the colour of the quality, some of which need a rim on parchment. */
export const thingName = { ...Words.head, fontSize: 28, stroke: 3, strokeColor: '#3a1d08' } as const;
