import { Dialog } from '../../client/engine/dialogs/dialog';
import type { Description } from '../../client/engine/pages/pages';

interface Scope {
  names: Set<string>;
  used: Set<string>;
  faults: string[];
}

const anyPage = new Dialog();

/** What the types cannot tell about a page: names that are taken twice, and names that nothing bears. */
export function faultsOf(page: Description): string[] {
  const scope: Scope = { names: new Set(), used: new Set(), faults: [] };
  visit(page, scope);
  for (const name of scope.used) if (!scope.names.has(name)) scope.faults.push(`no node is called ${name}`);
  return scope.faults;
}

function visit({ kind, name, props, kids }: Description, scope: Scope): void {
  if (name && scope.names.has(name)) scope.faults.push(`two nodes are called ${name}`);
  // The page itself has such a member: the node would take its place.
  if (name in anyPage) scope.faults.push(`no node can be called ${name}`);
  if (name) scope.names.add(name);
  for (const [, properties = {}] of (props.scripts ?? []) as [string, Record<string, unknown>?][])
    for (const value of Object.values(properties).flat())
      if (typeof value === 'object' && value !== null) scope.used.add((value as { node: string }).node);
  for (const key of (props.keys ?? []) as { node: string }[]) scope.used.add(key.node);
  // The nodes of a cell are fields of the cell.
  if (kind === 'List') {
    const template = kids[0]!;
    if (!template.props.width || !template.props.height) scope.faults.push(`the cells of ${name} have no size`);
    scope.faults.push(...faultsOf(template));
  } else for (const kid of kids) visit(kid, scope);
}
