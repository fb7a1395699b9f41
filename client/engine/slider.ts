/*
 * Types a slider's fields; `declare` gives them no values here.
 */
import { Node } from './node';

/** Event: change. */
export class Slider extends Node {
  declare skin: string;
  declare min: number;
  declare max: number;
  declare step: number;
  declare value: number;
}
