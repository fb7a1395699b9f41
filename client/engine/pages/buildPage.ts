import { classes } from '../base/classes';
import { guard } from '../base/guard';
import { type Cell, List } from '../controls/list';
import { isHidden } from '../nodes/isHidden';
import type { Node } from '../nodes/node';
import { Script, type ScriptClass } from '../nodes/script';
import { TimeLine } from '../time/timeLine';
import { kinds } from './kinds';
import type { KeyEl, ref, ScriptEl } from './page';
import type { PageClass } from './pageClass';
import { type Description, loadedPage } from './pages';

/** The named nodes of a page, by their names: its fields. */
type Fields = Record<string, unknown>;

/** Gives a node everything that its description says. Named nodes become its fields. */
export function fill(root: Node, page: Description): void {
  const fields = root as unknown as Fields;
  // Scripts and time lines may name nodes that come later in the page.
  const later: (() => void)[] = [];
  dress(root, page, fields, later);
  for (const step of later) step();
}

function dress(node: Node, { kind, name, props, kids }: Description, fields: Fields, later: (() => void)[]): void {
  // Children first: a chosen tab must be there to be chosen.
  if (node instanceof List) node.makeCell = () => makeCell(kids[0]!);
  else
    for (const kid of kids) {
      if (kid.kind === 'TimeLine') later.push(() => addTimeLine(node, kid, fields));
      else node.addChild(create(kid, fields, later));
    }
  node.name = name;
  // By hand: this runs for each node of each cell, and `Object.assign` takes the slow way to every setter.
  for (const key in props) if (key !== 'scripts' && key !== 'page') (node as unknown as Fields)[key] = props[key];
  if (name) fields[name] = node;
  if (!props.scripts) return;
  for (const [path, properties = {}] of props.scripts as readonly ScriptEl[])
    guard(`script of ${kind} "${name}"`, node, () => {
      const script = node.addScript(scriptClass(path));
      later.push(() => {
        for (const [key, value] of Object.entries(properties)) Reflect.set(script, key, resolve(value, fields));
      });
    });
}

function create(el: Description, fields: Fields, later: (() => void)[]): Node {
  if (el.kind !== 'Page') {
    const node = instance(el.kind);
    dress(node, el, fields, later);
    return node;
  }
  const page = nestedPage(el);
  const node = instance(page.kind);
  fill(node, page);
  dress(node, { ...el, kids: [] }, fields, later);
  return node;
}

function nestedPage({ name, props }: Description): Description {
  // A path in the description file, a class where the page is written in code.
  const page = props.page as string | PageClass<Node>;
  const { pagePath, description } = typeof page === 'string' ? { pagePath: page } : page;
  const found = description ?? loadedPage(pagePath);
  if (!found) throw new Error(`The page ${pagePath} inside ${name} is not loaded`);
  return found;
}

function instance(kind: string): Node {
  const known = (classes.get(kind) as (new () => Node) | undefined) ?? kinds[kind];
  if (!known) throw new Error(`No class is registered for the page element ${kind}`);
  return new known();
}

function makeCell(template: Description): Cell {
  const node = instance(template.kind);
  fill(node, template);
  return node as Cell;
}

function scriptClass(path: string): ScriptClass {
  const known = classes.get(path) as ScriptClass | undefined;
  if (!known) throw new Error(`No script is registered as ${path}`);
  return known;
}

/** Puts the nodes and scripts that a property names in place of their names. */
function resolve(value: unknown, fields: Fields): unknown {
  if (Array.isArray(value)) return value.map((item) => resolve(item, fields));
  if (typeof value !== 'object' || value === null) return value;
  const { node, script } = value as ReturnType<typeof ref>;
  const found = fields[node] as Node | undefined;
  return script ? found?.script(scriptClass(script)) : found;
}

function addTimeLine(root: Node, { name, props }: Description, fields: Fields): void {
  const keys = props.keys as readonly KeyEl[];
  const line = new TimeLine(
    keys.map(({ node, ...key }) => ({ ...key, target: fields[node] as Node })),
    props.labels as Record<string, number>,
  );
  // Not by its own visibility, which the line itself may change.
  line.isUnseen = () => isHidden(root.holder);
  fields[name] = line;
  root.addScript(LineEnd).line = line;
}

/** A time line ends with the node that it was written in. */
class LineEnd extends Script {
  line: TimeLine | null = null;
  override onDestroy(): void {
    this.line?.offAll().stop();
  }
}
