import { UIText } from '../../core/text/UIText';
import { showTipLayer } from '../toast/TipLayer';

/** For functions that are closed to this player, or that the game does not offer. */
export function showNoOpen(name = ''): void {
  showTipLayer(name + UIText.TEXT_NO_OPEN);
}

export function showError(code?: number): void {
  showTipLayer(UIText.TEXT_DATA_ERROR + (code === undefined ? '' : `  错误码: ${code}`));
}
