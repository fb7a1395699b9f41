import type { TextField } from '../controls/textField';
import type { TextInput } from '../controls/textInput';
import { stage } from '../nodes/stage';

const LOOK =
  'position:fixed;left:0;top:0;margin:0;padding:0;border:0;outline:0;background:none;resize:none;overflow:hidden;' +
  'transform-origin:0 0;';

/** The field of the page that a player really types into. */
export class PageField implements TextField {
  private _element: HTMLInputElement | HTMLTextAreaElement | null = null;
  private _input: TextInput | null = null;

  open(input: TextInput): void {
    if (this._input) this._input.focus = false;
    const element = document.createElement(input.multiline ? 'textarea' : 'input');
    if (element instanceof HTMLInputElement && input.kind === 'password') element.type = 'password';
    element.inputMode = input.kind === 'number' ? 'numeric' : 'text';
    element.autocomplete = 'off';
    element.placeholder = input.prompt;
    element.style.cssText = LOOK;
    element.addEventListener('input', (event) => {
      // A word that is still being put together from sounds must not be changed.
      if (!(event as InputEvent).isComposing) this._take();
    });
    element.addEventListener('compositionend', () => this._take());
    element.addEventListener('keydown', (event) => {
      const { key, isComposing } = event as KeyboardEvent;
      if (key === 'Enter' && !isComposing && !input.multiline) input.enter();
    });
    element.addEventListener('blur', () => {
      if (this._element === element) input.focus = false;
    });
    this._element = element;
    this._input = input;
    document.body.append(element);
    this.follow(input);
    this.write(input.text);
    element.focus({ preventScroll: true });
  }

  /** Its own units are those of the input, so that letters keep their size and phones need not zoom in. */
  follow(input: TextInput): void {
    const element = this._element;
    if (!element) return;
    const from = stage.toScreen(input.toStage(0, 0));
    const along = stage.toScreen(input.toStage(1, 0));
    const [right, down] = [along.x - from.x, along.y - from.y];
    Object.assign(element.style, {
      width: `${input.width}px`,
      height: `${input.height}px`,
      transform: `matrix(${right},${down},${-down},${right},${from.x},${from.y})`,
      font: `${input.bold ? 'bold ' : ''}${input.fontSize}px ${input.fontFamily}`,
      color: input.color,
      textAlign: input.align,
    });
  }
  write(text: string): void {
    if (this._element) this._element.value = text;
  }
  select(): void {
    this._element?.select();
  }
  /** A word that is still being put together counts as typed. */
  close(): void {
    this._take();
    const element = this._element;
    this._element = null;
    this._input = null;
    element?.remove();
  }

  private _take(): void {
    const [element, input] = [this._element, this._input];
    if (!element || !input) return;
    const kept = input.type(element.value);
    if (kept !== element.value) element.value = kept;
  }
}
