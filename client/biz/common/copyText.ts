import { NativeBridge } from '../../core/native/NativeBridge';
import { UIText } from '../../core/text/UIText';
import { showTipLayer } from '../../ui/toast/TipLayer';

/** Puts the text on the clipboard and says so, unless that is known to have failed. */
export function copyText(text: string): void {
  if (NativeBridge.copyClipBoard(text)) showTipLayer(UIText.TEXT_PLAYERINFO_TIP_1);
}
