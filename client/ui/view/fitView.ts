import { Dialog } from '../../engine/dialogs/dialog';
import type { Node } from '../../engine/nodes/node';
import { Picture } from '../../engine/nodes/picture';
import type { View } from '../../engine/nodes/view';
import { Kit } from '../tables/Kit';
import { UIConst } from '../tables/UIConst';
import { gameArea } from './gameArea';
import type { ViewOptions } from './ViewOptions';

/** Dark pictures that lie behind a whole view. */
const BACKDROP = 'tongyong/heidi';
const BACKDROP_SKIN = 'tongyong/heidi1.png';
/** The news run down to here below the top bar. */
const NEWS_END = 121;
/** How far the title stands out above its frame. */
const TITLE = 38;
/** The main menu lies over the windows; its round button reaches some points into them. */
const MENU = 126;

/** Gives a new view its size, its dark background and its close button. */
export function fitView(view: View, options: ViewOptions): void {
  const area = gameArea();
  view.setSize(view.hasWidth ? view.width : area.width, view.hasHeight ? view.height : area.height);
  view.mouseThrough = true;
  if (!options.subView) {
    if (view instanceof Dialog) fitDialog(view, options);
    else addBackdrop(view, options);
  }
  if (!options.manualClose) nameCloseButton(view);
  // Closed views are gone at once.
  if (view instanceof Dialog) view.closeEffect = null;
}

function backdropOf(view: View): Node | undefined {
  const first = view.childAt(0);
  return first instanceof Picture && first.skin.includes(BACKDROP) ? first : undefined;
}

/** The mask stands in for a bare backdrop; what is visible of the dialog takes the taps. */
function fitDialog(dialog: Dialog, { manualModal, rootThrough }: ViewOptions): void {
  const backdrop = backdropOf(dialog);
  const panel = panelOf(dialog, backdrop);
  if (backdrop && backdrop !== panel && !manualModal) backdrop.destroy();
  if (panel) {
    fitPanel(panel, dialog);
    panel.mouseEnabled = true;
    panel.mouseThrough = panel === backdrop || rootThrough === true;
  }
  const root = panel ?? dialog;
  const frame = root.childAt(0);
  if (!root.mouseThrough || !frame) return;
  frame.mouseEnabled = true;
  frame.mouseThrough = false;
}

function panelOf(dialog: Dialog, backdrop: Node | undefined): Node | undefined {
  const { children } = dialog;
  if (!backdrop) return children.length === 1 ? children[0] : undefined;
  if (backdrop.children.length > 0) return backdrop;
  return children.length === 2 ? children[1] : undefined;
}

/** A frame has its title below the news and its foot above the menu, and is smaller where it is too high for that. */
function fitFrame(frame: Node, { height }: Dialog): void {
  const top = NEWS_END + TITLE;
  const scale = Math.min(1, (height - top - MENU) / frame.height);
  frame.scaleX = frame.scaleY = scale;
  frame.centerY = Math.max(0, top - (height - frame.height * scale) / 2);
}

function fitPanel(panel: Node, dialog: Dialog): void {
  if (panel.hasHeight) {
    panel.centerX = panel.centerY = 0;
    if (panel instanceof Picture && panel.skin === Kit.panel.skin) fitFrame(panel, dialog);
  } else {
    panel.height = dialog.height;
  }
  if (panel.anchorX) {
    panel.x -= panel.anchorX * panel.width;
    panel.anchorX = 0;
  }
  if (panel.anchorY) {
    panel.y -= panel.anchorY * panel.height;
    panel.anchorY = 0;
  }
}

function addBackdrop(page: View, { modal = true, modalClose }: ViewOptions): void {
  if (!modal || backdropOf(page)) return;
  const dark = new Picture();
  dark.skin = BACKDROP_SKIN;
  dark.alpha = modal === true ? UIConst.MODAL_ALPHA : Math.min(1, Math.max(0, modal));
  dark.mouseEnabled = true;
  if (modalClose) dark.on('click', page, () => page.close());
  page.addChildAt(dark, 0);
  Object.assign(dark, { left: 0, right: 0, top: 0, bottom: 0 });
}

function nameCloseButton(view: View): void {
  const { btn_close, btnClose } = view as { btn_close?: Node; btnClose?: Node };
  const button = btn_close ?? btnClose ?? view.find('btn_close') ?? view.find('btnClose');
  if (button) button.name = 'close';
}
