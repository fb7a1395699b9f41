import type { Node } from '../../../engine/nodes/node';
import { DigitClip } from '../../../engine/text/digitClip';
import { Label } from '../../../engine/text/label';
import { UISkin } from '../../../ui/tables/UISkin';

const OUTLINE = 2;

/** Writes on a label that is shown, in a colour of its own or in that of a quality. */
export function setText(
  label: Node | null | undefined,
  text: string | number,
  quality?: number,
  color?: string,
  strokeColor?: string,
): void {
  if (!label?.visible) return;
  if (label instanceof DigitClip) label.value = text;
  if (!(label instanceof Label)) return;
  label.text = `${text}`;
  if (color) Object.assign(label, { color, stroke: OUTLINE, strokeColor });
  else if (quality) label.color = UISkin.COLOR_FONT[quality] ?? label.color;
}
