/** Puts a text on the clipboard by way of a hidden text box, which works in old web views too. */
export function copyStr(text: string): void {
  const box = document.createElement('textarea');
  box.value = text;
  box.style.cssText = 'position: fixed; top: 10px; clip-path: inset(100%)';
  document.body.append(box);
  box.select();
  document.execCommand('copy');
  box.remove();
}
