/*
 * Builds the row of tabs for a pack and runs it. `packTabs` is the part placed on the page;
 * `showPackTabs` draws the tabs, holds the chosen index in a closure and reports a selection
 * through `choose`.
 */
import { onTap } from '../../../core/general/widgets/taps';
import type { List } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { img, lab } from '../../../engine/pages/elements';
import { cell, list } from '../../../engine/pages/page';
import type { Label } from '../../../engine/text/label';
import { TabColors } from '../../parts/layout/tabs';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';
import type { ChoicePage } from './choicesOf';

/**
 * The cell is 4 wider, which leaves a gap between neighbours.
 */
const TAB = 118;

/** A tab for each page of an optional pack; `showPackTabs` fills them. */
export const packTabs = () =>
  list(
    'list_type',
    { x: 30, width: 480, height: 64, direction: 'horizontal' },
    cell(
      { width: TAB + 4, height: 64 },
      img(
        'img_tab',
        { ...Kit.tab_off, width: TAB },
        lab('lab_tab', { ...Words.head, fontSize: 24, centerX: 0, centerY: 0 }),
      ),
    ),
  );

/** A pack of one page has no tabs. The first page is chosen from the start. */
export function showPackTabs(
  tabs: List<{ img_tab: Picture; lab_tab: Label }>,
  pages: readonly ChoicePage[],
  choose: (page: number) => void,
): void {
  let chosen = 0;
  const select = (page: number) => {
    // Set before the refresh, since the renderer compares with it to pick skin and colour.
    chosen = page;
    tabs.refresh();
    choose(page);
  };
  tabs.visible = pages.length > 1;
  tabs.scrollBar.hide = true;
  tabs.onRender(tabs, ({ img_tab, lab_tab }, index) => {
    img_tab.skin = (index === chosen ? Kit.tab_on : Kit.tab_off).skin;
    lab_tab.text = pages[index]!.name;
    lab_tab.color = TabColors[index === chosen ? 1 : 0];
    // Tapping the tab that is already chosen reports it again.
    onTap(img_tab, null, select, [index]);
  }).array = pages;
  // Runs for an empty list too, so `choose` must bear an index that has no page.
  choose(chosen);
}
