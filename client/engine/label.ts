import { Node } from './node';

/** Text in one style. Its width and height are right in the same call that sets the text. */
export class Label extends Node {
  declare text: string;
  declare font: string;
  declare fontSize: number;
  declare color: string;
  declare bold: boolean;
  declare align: 'left' | 'center' | 'right';
  declare valign: 'top' | 'middle' | 'bottom';
  declare wordWrap: boolean;
  declare leading: number;
  declare letterSpacing: number;
  declare stroke: number;
  declare strokeColor: string;
}
