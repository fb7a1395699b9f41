import { onReset } from '../base/reset';
import type { TextInput } from './textInput';

/**
 * The page's own field. It lies over a text input while that has the focus, and tells it what is typed, since only the
 * page knows keyboards, spelling and the clipboard.
 */
export interface TextField {
  open(input: TextInput): void;
  /** Lies where the input lies now. */
  follow(input: TextInput): void;
  write(text: string): void;
  select(): void;
  close(): void;
}

/** Without a page, as in tests, inputs are told themselves what is typed. */
const none: TextField = { open() {}, follow() {}, write() {}, select() {}, close() {} };
let field = none;
onReset(() => {
  field = none;
});

export const textField = (): TextField => field;

/** For the browser's driver. */
export function useTextField(pageField: TextField): void {
  field = pageField;
}
