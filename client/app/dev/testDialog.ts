/*
 * Opens any page by its path as a popup dialog, adds the top and bottom bars if their pages are
 * loaded, and fits all three to the game area, again after each resize event.
 */
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { Dialog } from '../../engine/dialogs/dialog';
import type { Node } from '../../engine/nodes/node';
import { stage } from '../../engine/nodes/stage';
import { View } from '../../engine/nodes/view';
import { pageClass } from '../../engine/pages/pageClass';
import { loadedPage } from '../../engine/pages/pages';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../ui/tables/UIConst';
import { gameArea } from '../../ui/view/gameArea';
import { gameview } from '../../ui/view/gameview';
import { ViewMgr } from '../../ui/view/ViewMgr';

/** One of the two bars that lie over every page of the game. */
function addBar(path: string): Node | undefined {
  if (!loadedPage(path)) return undefined;
  const bar = stage.addChild(new (pageClass(path, View))());
  bar.zOrder = UI_ZORDER.ZORDER_Main_UI;
  return bar;
}

/** Shows a page as it lies in the game, between the two bars. */
export function openTestDialog(path: string): void {
  // Declared inside the function because its base class depends on `path`.
  @gameview('TestDialog')
  class TestDialog extends pageClass<Dialog>(path, Dialog) {}

  const dialog = ViewMgr.genViewSync(TestDialog, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI)!;
  const top = addBar('view/mainMenu/UI_topMenu');
  const menu = addBar('view/mainMenu/UI_mainMenu');
  const place = () => {
    const { height, offsetX, offsetY } = gameArea();
    dialog.height = height;
    for (const bar of [top, menu]) if (bar) bar.x = offsetX;
    if (top) top.y = Math.floor(offsetY);
    // Sets the menu's lower edge on that of the game area: with an offset of 20, a height of 1000
    // and a menu of 100, it lies at 920.
    if (menu) menu.y = offsetY + height - menu.height;
  };
  DataEvents.on(GameEvent.Event_RESIZE, dialog, place);
  // The event only tells of later changes, so the first layout is done here.
  place();
}
