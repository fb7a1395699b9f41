import { Node } from './node';

/** A picture from an atlas or a single file. An empty or missing one shows nothing. */
export class Picture extends Node {
  declare skin: string;
  /** Margins that are not stretched: "top,right,bottom,left". */
  declare sizeGrid: string;
  declare tiled: boolean;
}
