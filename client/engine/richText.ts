import { Node } from './node';

/**
 * Text with span, br and img. It is never page markup: unknown tags show as text, and pictures come from our own
 * addresses only. Event: link, with the `href` text of the span that was tapped.
 */
export class RichText extends Node {
  declare innerHTML: string;
  declare font: string;
  declare fontSize: number;
  declare color: string;
  declare align: 'left' | 'center' | 'right';
  declare valign: 'top' | 'middle' | 'bottom';
  declare wordWrap: boolean;
  declare leading: number;
  declare letterSpacing: number;
  declare readonly contextWidth: number;
  declare readonly contextHeight: number;
}
