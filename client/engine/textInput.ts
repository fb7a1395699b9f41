import { Label } from './label';

/** A field to type into. Events: change, blur, enter. */
export class TextInput extends Label {
  declare prompt: string;
  declare promptColor: string;
  declare editable: boolean;
  declare kind: 'text' | 'password' | 'number';
  declare maxChars: number;
  declare multiline: boolean;
  declare focus: boolean;
  select(): void {}
}
