/*
 * Checks the two treatments of a page: withoutBody, which cuts its source text down to paths, and
 * faultsOf, which looks through its built description. The inputs are written here, so no page
 * file of the game is read.
 */
import { expect, test } from 'vitest';
import { btn, img } from '../../client/engine/pages/elements';
import { cell, list, Page, ref, timeLine } from '../../client/engine/pages/page';
import { faultsOf } from './faults';
import { withoutBody } from './withoutBody';

test('the bundle keeps the paths of a page file and nothing of its descriptions', () => {
  const file = `import { panel } from '../parts';
export type Row = { id: number };
export const UI_a = DialogPage('view/a/UI_a', {}, panel('邮件'));
export const UI_b = Page(
  'view/a/UI_b',
  { width: 10 },
);`;
  const kept = withoutBody(file, 'client/a.page.ts');
  expect(kept).toMatch(
    /export const UI_a = pageClass\('view\/a\/UI_a', Dialog\);\nexport const UI_b = pageClass\('view\/a\/UI_b', View\);/,
  );
  expect(kept).not.toMatch(/邮件|parts|width/);
  // The cell is a third export beside two pages, and unequal counts make it throw.
  expect(() => withoutBody(`${file}\nexport const row = cell({});`, 'client/a.page.ts')).toThrow('more than pages');
});

test('a page with names that nothing bears, or that are taken, is refused', () => {
  const UI_bad = Page(
    'view/a/UI_bad',
    {},
    btn('btn_go', { scripts: [['x/Y', { target: ref('img_gone') }]] }),
    img('parent'),
    list('list_a', {}, cell({ width: 9, height: 9 }, img('img_a'), img('img_a'))),
    timeLine('ani1', [{ node: 'img_a', at: 0, values: { x: 1 } }]),
  );
  // The walk tells taken names first; names that nothing bears follow after it. A cell has a scope
  // of its own: img_a is there twice, yet the page's time line does not find it.
  expect(faultsOf(UI_bad.description!)).toEqual([
    'no node can be called parent',
    'two nodes are called img_a',
    'no node is called img_gone',
    'no node is called img_a',
  ]);
});
