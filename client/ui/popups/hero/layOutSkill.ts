import type { Node } from '../../../engine/nodes/node';
import type { RichText } from '../../../engine/text/richText';
import { flowDown } from '../../parts/layout/flowDown';
import type { UI_jinengxiangqing } from './SkillInfoLayer.page';

const TOP = 156;
const BOTTOM = 34;
/** Of the sheet above and below its text. */
const MARGINS = 28;

/** Hides the sheets without a text, and makes the others and the frame as high as they need. */
export function layOutSkill(page: InstanceType<typeof UI_jinengxiangqing>): void {
  const { img_bg, img_content, img_notes, img_next, img_levels } = page;
  fitText(img_content, page.html_content);
  fitText(img_notes, page.html_notes);
  fitText(img_levels, page.html_levels);
  img_next.visible = img_levels.visible;
  img_bg.height = flowDown(TOP, [img_content, 14], [img_notes, 10], [img_next, 14], [img_levels, 10]) + BOTTOM;
}

function fitText(sheet: Node, text: RichText): void {
  sheet.visible = text.innerHTML !== '';
  sheet.height = text.contextHeight + MARGINS;
}
