/*
 * Checks which text a view and its tab lead to, and how the height of a text sets the frame and
 * the mouse.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { UIText } from '../../../core/text/UIText';
import { RichText } from '../../../engine/text/richText';
import { startTestViews, type TestViews } from '../../view/testView';
import { DescribeInfoLayer } from './DescribeInfoLayer';
import { helpText } from './helpText';

let views: TestViews;
beforeEach(() => {
  views = startTestViews();
});

test.each([
  ['AltarLayer', 4, UIText.TEXT_DES_ZHSD],
  ['AltarLayer', undefined, ''],
  ['RoleInfoLayer', undefined, ''],
  ['RoleInfoLayer', 1, UIText.TEXT_DES_ROLEINFO],
  ['ZyltMainLayer', 2, UIText.TEXT_DES_ZLZY2],
  ['ZyltMainLayer', undefined, UIText.TEXT_DES_ZLZY],
  ['SummonLayer', undefined, UIText.TEXT_DES_SUMMON],
  ['MailLayer', undefined, ''],
])('%s with tab %s', (name, tab, text) => {
  expect(helpText({ name }, tab)).toBe(text);
});

// The frame adds 45 to the text and is never below 100: 40 gives 85, raised to 100, while 1200 is
// cut to 800 and gives 845.
test.each([
  [40, 100, false],
  [300, 345, false],
  [1200, 845, true],
])('a text of %i points makes an area of %i', (height, area, scrolls) => {
  // Must stand before the view opens, as its constructor already reads the height.
  const measured = vi.spyOn(RichText.prototype, 'contextHeight', 'get').mockReturnValue(height);
  const { img_frame, panel_info } = views.open(DescribeInfoLayer, { content: '说明' });
  expect([img_frame.height, panel_info.mouseEnabled]).toEqual([area, scrolls]);
  measured.mockRestore();
});
