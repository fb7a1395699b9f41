import { Animation } from './animation';

/** An animation made of pictures shown one after the other (".ani"). */
export class FrameClip extends Animation {}
