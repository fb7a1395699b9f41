/** Puts a text on the clipboard by way of a hidden text box, which works in old web views too. False if it failed. */
export function copyStr(text: string): boolean {
  const box = document.createElement('textarea');
  box.value = text;
  box.style.cssText = 'position: fixed; top: 10px; clip-path: inset(100%)';
  document.body.append(box);
  box.select();
  const copied = document.execCommand('copy');
  box.remove();
  return copied;
}
