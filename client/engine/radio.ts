import { Button } from './button';

/** A tap selects it and never the other way round. Event: change. */
export class Radio extends Button {}
