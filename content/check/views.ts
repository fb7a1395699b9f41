/*
 * Gathers the names of the views that six tables open, each with the place that names it, and
 * reports those that are neither registered nor among the two extra names in `known`.
 */
import { UIName } from '../../client/ui/tables/UIName';
import { registeredViews } from '../../tools/building/registeredViews';
import { formats } from '../tables/battle/battles';
import { buildings } from '../tables/city/buildings';
import { jumps } from '../tables/goods/jumps';
import { titles } from '../tables/player/appearance';
import { functions } from '../tables/player/functions';
import { tasks } from '../tables/tasks';

/** Views that tables open and nobody knows. */
export function missingViews(): string[] {
  // `LinkGo` takes the last for the campaign's area of the game's own screen.
  const known = new Set([...registeredViews().map(({ name }) => name), '-1', UIName.UI_Name_War]);
  // The cast is needed because `map` infers lists of strings here, not pairs. A jump holds a list
  // of views, so it gives one pair for each.
  const opened = [
    ...functions.rows.map(({ id, view }) => [`${functions.file} ${id} view`, view]),
    ...buildings.rows.map(({ id, func }) => [`${buildings.file} ${id} func.view`, func.view]),
    ...formats.rows.map(({ id, link }) => [`${formats.file} ${id} link`, link]),
    ...tasks.rows.map(({ id, linktype }) => [`${tasks.file} ${id} linktype`, linktype]),
    ...titles.rows.map(({ id, linktype }) => [`${titles.file} ${id} linktype`, linktype]),
    ...jumps.rows.flatMap(({ id, linktype }) => linktype.map((view) => [`${jumps.file} ${id} linktype`, view])),
  ] as [string, string][];
  // Nothing is merged: a view that two rows name wrongly gives two lines.
  return opened
    .filter(([, view]) => !known.has(view))
    .map(([where, view]) => `${where} opens ${view}, which is no view`);
}
