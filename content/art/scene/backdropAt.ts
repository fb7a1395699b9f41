import type { Picture } from '../picture';
import { SCENE_HEIGHT } from './summit';

/** What lies behind a whole screen, as high as the longest phone. */
export const backdropAt = (address: string, draw: () => string, more?: Partial<Picture>): Picture => ({
  address,
  width: 640,
  height: SCENE_HEIGHT,
  scale: 1.5,
  draw,
  ...more,
});
