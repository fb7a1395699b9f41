/** Tells of views that ask the server for what they show, and never again when the answer no longer holds. */
import { parseSync } from 'vite';
import type { Sources } from './looseEnds';

/** These ask once, and why. */
const ONCE: Readonly<Record<string, string>> = {
  FriendFindLayer: 'each answer recommends other players, who would come under a finger that was meant for somebody',
  MailShowLayer: 'to open a letter is to read it',
  GuideChangeNameLayer: 'each answer is another name, in place of the one that the player has chosen',
  GameLayer: 'it takes part in the chat, and does so again with each new line',
  GameStartLayer: 'its heartbeat only keeps the line open',
};

/** What the engine and the view manager call while a view opens. */
const OPENING = ['constructor', 'initView', 'onOpened', 'onAwake', 'onEnable'];
const SENDING = ['sendMsg', 'sendTvrMsg', 'SendMessage'];
const OPERATIONS = ['operation', 'bareOperation', 'executeOperation', 'clearOperation'];
/** They run what they are given at once; all others run it later, at a tap or a reply. */
const AT_ONCE = ['forEach', 'map', 'flatMap', 'filter', 'find', 'some', 'every', 'reduce'];

interface Tree {
  type: string;
  [part: string]: unknown;
}
const isTree = (part: unknown): part is Tree => typeof (part as Tree | null)?.type === 'string';
const partsOf = (tree: Tree): Tree[] => Object.values(tree).flat().filter(isTree);

/** Of an identifier, of what is declared, or the last of "a.b.c". */
function nameOf(tree: unknown): string {
  if (!isTree(tree)) return '';
  return typeof tree.name === 'string' ? tree.name : nameOf(tree.key ?? tree.id ?? tree.property);
}
const isCallOf = (tree: unknown, names: readonly string[]): tree is Tree =>
  isTree(tree) && tree.type === 'CallExpression' && names.includes(nameOf(tree.callee));

/** A class with its methods and fields, or what a file has beside its classes. */
interface Unit {
  file: string;
  /** Empty for a file. */
  name: string;
  parent: string;
  isView: boolean;
  members: Map<string, Tree>;
}

function classOf(file: string, tree: Tree): Unit {
  const members = partsOf(tree.body as Tree).flatMap((member): [string, Tree][] =>
    isTree(member.value) ? [[nameOf(member), member.value]] : [],
  );
  const isView = (tree.decorators as Tree[]).some(({ expression }) => isCallOf(expression, ['gameview']));
  return { file, name: nameOf(tree.id), parent: nameOf(tree.superClass), isView, members: new Map(members) };
}

function unitsOf(file: string, text: string): Unit[] {
  const own: Unit = { file, name: '', parent: '', isView: false, members: new Map() };
  const units = [own];
  const visit = (tree: Tree): void => {
    if (tree.type === 'ClassDeclaration') {
      units.push(classOf(file, tree));
      return;
    }
    const made = tree.type === 'FunctionDeclaration' ? tree : (tree.init ?? tree.value);
    if (isTree(made) && nameOf(tree)) own.members.set(nameOf(tree), made);
    partsOf(tree).forEach(visit);
  };
  visit(parseSync(file, text).program as unknown as Tree);
  return units;
}

/** The calls that happen while this runs. What it only hands on runs later. */
function callsIn(tree: Tree, runsNow = true): Tree[] {
  if (!runsNow && /Function/.test(tree.type)) return [];
  const own = /^(Call|New)Expression$/.test(tree.type) ? [tree] : [];
  return [...own, ...partsOf(tree).flatMap((part) => callsIn(part, isCallOf(tree, AT_ONCE)))];
}

/** The class of the request that is sent: `{ req: X }`, `new X()`, `X.of(…)` or X itself. Empty if it cannot be read. */
function requestIn(form?: Tree): string {
  if (form?.type === 'ObjectExpression')
    return nameOf((form.properties as Tree[]).find((field) => nameOf(field) === 'req')?.value);
  const { object } = (form?.callee ?? {}) as Tree;
  return nameOf(object ?? form?.callee ?? form);
}
function requestOf({ callee, arguments: given }: Tree): string | undefined {
  if (isCallOf(callee, OPERATIONS)) return requestIn((callee.arguments as Tree[])[0]);
  if (!SENDING.includes(nameOf(callee))) return undefined;
  return requestIn((given as Tree[])[0]);
}

/** Something that runs: where it stands, and the class of the object that runs it. */
interface Step {
  holder: Unit;
  self: Unit;
  body: Tree;
}

class Code {
  private readonly classes = new Map<string, Unit>();
  private readonly holders = new Map<string, Unit[]>();
  readonly views: readonly Unit[];

  constructor(units: readonly Unit[]) {
    for (const unit of units) {
      if (unit.name) this.classes.set(unit.name, unit);
      for (const name of unit.members.keys()) this.holders.set(name, [...(this.holders.get(name) ?? []), unit]);
    }
    this.views = units.filter(({ isView }) => isView);
  }

  /** The request that a view sends while it opens, if any. */
  askedBy(view: Unit): string | undefined {
    const seen = new Set<Tree>();
    const steps = [...this.constructing(view), ...OPENING.flatMap((name) => this.find(name, this.lineOf(view), view))];
    return this.first(steps, seen);
  }

  private first(steps: readonly Step[], seen: Set<Tree>): string | undefined {
    for (const step of steps) {
      if (seen.has(step.body)) continue;
      seen.add(step.body);
      // A service's operation is the call that its name stands for.
      if (isCallOf(step.body, OPERATIONS)) return requestIn((step.body.arguments as Tree[])[0]);
      for (const call of callsIn(step.body)) {
        const request = requestOf(call) ?? this.first(this.stepsOf(call, step), seen);
        if (request !== undefined) return request;
      }
    }
    return undefined;
  }

  /** What a call runs, as far as names tell. */
  private stepsOf({ type, callee }: Tree, { holder, self }: Step): Step[] {
    const name = nameOf(callee);
    if (type === 'NewExpression') return this.constructing(this.classes.get(name));
    const { object } = callee as Tree;
    if (isTree(object)) {
      if (object.type === 'ThisExpression') return this.find(name, this.lineOf(self), self);
      if (object.type === 'Super') return this.find(name, this.lineOf(holder).slice(1), self);
      const named = this.classes.get(nameOf(object));
      if (named) return this.find(name, this.lineOf(named), named);
    }
    const all = (this.holders.get(name) ?? []).filter((unit) => isTree(object) || !unit.name);
    const near = all.filter(({ file }) => file === holder.file);
    const [only, ...others] = near.length > 0 ? near : all;
    return only && others.length === 0 ? this.find(name, [only], only) : [];
  }

  private find(name: string, line: readonly Unit[], self: Unit): Step[] {
    const holder = line.find(({ members }) => members.has(name));
    return holder ? [{ holder, self, body: holder.members.get(name)! }] : [];
  }
  private constructing(made?: Unit): Step[] {
    return this.lineOf(made).flatMap((unit) => this.find('constructor', [unit], made!));
  }
  /** The class and those that it extends. */
  private lineOf(unit?: Unit): Unit[] {
    return unit ? [unit, ...this.lineOf(this.classes.get(unit.parent))] : [];
  }
}

const read = new Map<string, Unit[]>();

export function askingFaults(sources: Sources): string[] {
  const units = [...sources]
    .filter(([file]) => /^client\/(biz|ui|service)\//.test(file) && !/\.(page|tour)\.ts$/.test(file))
    .flatMap(([file, text]) => {
      const known = read.get(file + text) ?? unitsOf(file, text);
      read.set(file + text, known);
      return known;
    });
  const code = new Code(units);
  return code.views.flatMap((view) => {
    const request = code.askedBy(view);
    if ((request !== undefined) === view.name in ONCE) return [];
    return request === undefined
      ? [`${view.file} asks nothing at its opening, and needs no exception`]
      : [`${view.file} asks once, at its opening: write live(this, ${request || 'XRequest'}, this.show)`];
  });
}
