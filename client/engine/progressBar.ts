import { Picture } from './picture';

/** Event: change. */
export class ProgressBar extends Picture {
  /** Held in 0..1; "not a number" counts as 0. */
  declare value: number;
  /** The picture of the filled part. */
  declare barSkin: string;
}
