import { Node } from './node';

/** A number drawn from one strip picture that holds the characters of `sheet` side by side. */
export class DigitClip extends Node {
  declare skin: string;
  declare sheet: string;
  declare value: string;
  declare spaceX: number;
  declare align: 'left' | 'center' | 'right';
}
