import { ScrollBox } from '../../client/engine/controls/scrollBox';
import { TextInput } from '../../client/engine/controls/textInput';
import { DialogMask } from '../../client/engine/dialogs/dialogMask';
import type { Node } from '../../client/engine/nodes/node';
import { stage } from '../../client/engine/nodes/stage';
import type { ViewClass } from '../../client/ui/view/ViewOptions';

export interface Target {
  node: Node;
  way: 'tap' | 'drag' | 'type';
  /** The registered view that it belongs to. */
  view: string;
  /** The same for all rows of a list, and each time that the view opens. */
  kind: string;
}

function wayOf(node: Node): Target['way'] | undefined {
  if (node instanceof TextInput) return 'type';
  if (node.hearsClicks) return 'tap';
  if (node instanceof ScrollBox || node.hasListener('down')) return 'drag';
  return undefined;
}

/** What listens to fingers, from the top down to the first mask, and the views that are seen there. */
export function survey(): { targets: Target[]; views: string[] } {
  const targets: Target[] = [];
  const views: string[] = [];
  let isMasked = false;
  const visit = (node: Node, around: string, holder: string) => {
    const own = (node.constructor as ViewClass).__clsName;
    if (own) views.push(own);
    const view = own ?? around;
    const name = node.name || holder;
    for (let i = node.children.length - 1; i >= 0 && !isMasked; i--) {
      const child = node.children[i]!;
      if (child.visible) visit(child, view, name);
    }
    if (isMasked || node === stage) return;
    isMasked = node instanceof DialogMask;
    const way = wayOf(node);
    const of = isMasked ? (views.at(-1) ?? view) : view;
    if (way && !node.disabled) targets.push({ node, way, view: of, kind: `${of} ${name}` });
  };
  visit(stage, '', '');
  return { targets, views };
}

/** By its name. The monkey avoids these while there is more to try, and takes them first when it wants to leave. */
export const leadsOut = ({ kind }: Target): boolean =>
  / (dialogMask|btn_city|img_click)$| \S*(close|back|return|cancel|quit|skip|exit)/i.test(kind);
