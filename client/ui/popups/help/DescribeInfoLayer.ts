import { ZOrderLevel } from '../../tables/ZOrderLevel';
import { gameview } from '../../view/gameview';
import { UI_shuoming } from './DescribeInfoLayer.page';
import { helpText, type Opener } from './helpText';

interface Explanation {
  readonly content: string;
}
/** A text, or the view that wants to be explained and which of its tabs. */
type DescribeArgs = string | Explanation | readonly [opener: Opener, tab?: number];

/** Longer texts scroll. */
const MOST = 800;
/** What the area has beyond its text, and how low it may be. */
const [ROOM, LEAST] = [45, 100];
/** The same of the sheet in it. */
const [SHEET_ROOM, LEAST_SHEET] = [5, 60];
const EDGES = 74;

/** Explains a function of the game. */
@gameview('DescribeInfoLayer', { zorderLevel: ZOrderLevel.PURE_INFO })
export class DescribeInfoLayer extends UI_shuoming {
  constructor(args: DescribeArgs) {
    super();
    if (typeof args === 'string') this.setContent(args);
    else if ('content' in args) this.updateByParamObj(args);
    else this.setContent(helpText(...args));
  }

  updateByParamObj({ content }: Explanation): void {
    this.setContent(content);
  }

  setContent(text: string): void {
    const { html_info, panel_info, img_frame, img_frame2, img_board } = this;
    html_info.innerHTML = text;
    const height = Math.min(MOST, html_info.contextHeight);
    panel_info.height = height;
    panel_info.mouseEnabled = height === MOST;
    panel_info.vScrollBar.hide = true;
    img_frame2.height = Math.max(LEAST_SHEET, height + SHEET_ROOM);
    img_frame.height = Math.max(LEAST, height + ROOM);
    img_board.height = img_frame.height + EDGES;
  }
}
