/** Tells of views that ask the server while they open, but not again when its answer no longer holds. */
import type { Sources } from './looseEnds';

/** What the engine and the view manager call while a view opens. */
const OPENING = ['constructor', 'initView', 'onOpened', 'onAwake', 'onEnable'];
const METHOD = /^( *)(?:(?:private|protected|public|override|async) )*(\w+)\([^\n]*\{\n([\s\S]*?)^\1\}$/gm;
/** What runs later: at a tap, after a reply. */
const LATER = /=> \{\n[\s\S]*?\n *\}|=>[^\n;]*/g;
const SENDING = /\b(?:sendMsg|SendMessage)\(\s*(?:\{ req: |new )?(\w+)/;

/** The operations that services offer, each with its request. */
function operationsOf(sources: Sources): Map<string, string> {
  const pattern = /\b(\w+)(?: = |: )(?:bareO|o)peration(?:<[^>]*>)?\((\w+)/g;
  return new Map(
    [...sources.values()].flatMap((text) => [...text.matchAll(pattern)].map(([, name, of]) => [name!, of!])),
  );
}

/** The methods that run while the class of this text opens. */
function openingOf(text: string): string[] {
  const bodies = new Map<string, string>();
  for (const [, , name, body] of text.matchAll(METHOD)) bodies.set(name!, body!.replace(LATER, ''));
  const reached = new Set(OPENING.filter((name) => bodies.has(name)));
  for (const name of reached)
    for (const [, called] of bodies.get(name)!.matchAll(/\bthis\.(\w+)\(/g))
      if (bodies.has(called!)) reached.add(called!);
  return [...reached].map((name) => bodies.get(name)!);
}

export function askingFaults(sources: Sources): string[] {
  const operations = operationsOf(sources);
  const asked = (body: string) => {
    const [, direct] = SENDING.exec(body) ?? [];
    if (direct) return direct;
    for (const [, name] of body.matchAll(/\b(?:\w+Mgr|ServiceHub\.\w+|requests|pool)\.(\w+)\(/g))
      if (operations.has(name!)) return operations.get(name!);
    return undefined;
  };
  return [...sources].flatMap(([file, text]) => {
    if (!file.startsWith('client/biz/') && !file.startsWith('client/ui/')) return [];
    const request = openingOf(text).map(asked).find(Boolean);
    return request ? [`${file} asks with ${request} at its opening: write live(this, ${request}, this.show)`] : [];
  });
}
