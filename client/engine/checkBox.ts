import { Button } from './button';

/** Event: change, by a tap only. */
export class CheckBox extends Button {}
