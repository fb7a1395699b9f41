/** Makes protocol/messages.ts, the classes that client and server share, of the .proto files. */
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { fileURLToPath } from 'node:url';
import protobuf from 'protobufjs';

const folder = fileURLToPath(new URL('.', import.meta.url));
const OUT = `${folder}messages.ts`;

const scalars: Record<string, { letter: string; type: string; initial: string }> = {
  int32: { letter: 'i', type: 'number', initial: '0' },
  int64: { letter: 'l', type: 'number', initial: '0' },
  bool: { letter: 'b', type: 'boolean', initial: 'false' },
  double: { letter: 'd', type: 'number', initial: '0' },
  string: { letter: 't', type: 'string', initial: "''" },
  bytes: { letter: 'z', type: 'Uint8Array', initial: 'new Uint8Array()' },
};

/** Where the ids of the game's own messages begin; those below belong to the connection. */
const GAME = 0x02000000;

export const idOf = (type: protobuf.Type): number => type.getOption('(cmd)') ?? 0;
const group = (type: protobuf.Type): 'record' | 'system' | 'game' => {
  const id = idOf(type);
  return id === 0 ? 'record' : id < GAME ? 'system' : 'game';
};

/** Says in which file something went wrong. */
function within<T>(file: string | null, work: () => T): T {
  try {
    return work();
  } catch (error) {
    throw new Error(`protocol/${file}: ${(error as Error).message}`);
  }
}

/** The texts of the schema by the names of their files; options.proto only declares what editors want to see. */
const schemaFiles = () =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((name) => name.endsWith('.proto') && name !== 'options.proto')
    .sort((a, b) => (basename(a) < basename(b) ? -1 : 1))
    .map((name) => [name, readFileSync(`${folder}${name}`, 'utf8')] as const);

/** All messages of the schema, in the order of their files. */
export function schema(files = schemaFiles()): protobuf.Type[] {
  const root = new protobuf.Root();
  // The files are read side by side, so imports need no following.
  for (const [file, text] of files) {
    within(file, () => protobuf.parse(text, root, { keepCase: true, alternateCommentMode: true }));
    for (const item of root.nestedArray) item.filename ??= file;
  }
  const types = root.nestedArray.filter((item) => item instanceof protobuf.Type);
  for (const type of types) within(type.filename, () => type.fieldsArray.forEach((field) => field.resolve()));
  root.resolveAll();
  return types;
}

const comment = (text: string | null, indent = '') => (text ? `${indent}/** ${text.replace(/\s+/g, ' ')} */\n` : '');

/** Marked `optional`: the reader can tell that it was left out from its being 0. Records always can. */
const isOptional = (field: protobuf.Field): boolean => !!field.getOption('proto3_optional') && !field.resolvedType;

function fieldLine(field: protobuf.Field): string {
  const record = field.resolvedType?.name;
  const scalar = scalars[field.type];
  if (!record && !scalar) throw new Error(`${field.fullName}: the codec has no ${field.type}`);
  const type = record ?? scalar!.type;
  let line = `${field.name}${scalar?.letter === 'z' ? ': Uint8Array' : ''} = ${scalar?.initial};`;
  if (field.repeated) line = `${field.name}: ${type}[] = [];`;
  else if (isOptional(field)) line = `${field.name}?: ${type} = undefined;`;
  // Every reply is asked for its result, so it is always there.
  else if (record === 'ResultInfo') line = `${field.name} = new ResultInfo();`;
  else if (record) line = `${field.name}: ${record} | null = null;`;
  return `${comment(field.comment, '  ')}  ${line}\n`;
}

const rowOf = (type: protobuf.Type, types: protobuf.Type[]): string => {
  const fields = type.fieldsArray.map((field) => {
    const kind = field.resolvedType ? types.indexOf(field.resolvedType as protobuf.Type) : scalars[field.type]!.letter;
    return `${field.id}${field.repeated ? '*' : isOptional(field) ? '?' : ':'}${kind}`;
  });
  return [idOf(type).toString(16), ...fields].join(' ');
};

/** The next of the same kind whose number no message has. */
function freeId(id: number, types: readonly protobuf.Type[]): number {
  const numbers = new Set(types.map((type) => idOf(type) >> 4));
  let free = id;
  while (numbers.has(free >> 4)) free += 0x10;
  return free;
}

export function generate(unsorted: protobuf.Type[]): string {
  const groups = ['record', 'system', 'game'] as const;
  const types = groups.flatMap((name) => unsorted.filter((type) => group(type) === name));
  const names = new Set(types.map((type) => type.name));
  const taken = new Map<number, string>();

  const classOf = (type: protobuf.Type): string => {
    const id = idOf(type);
    if (id && taken.has(id))
      throw new Error(`${type.name} has the id of ${taken.get(id)}: 0x0${freeId(id, types).toString(16)} is free`);
    taken.set(id, type.name);
    const reply = type.name.replace(/Request$/, 'Response');
    return [
      `${comment(type.comment)}export class ${type.name} extends ${id ? 'CommandMessage' : 'Message'} {\n`,
      reply !== type.name && names.has(reply) ? `  declare static readonly reply: typeof ${reply};\n` : '',
      ...type.fieldsArray.map(fieldLine),
      '}\n',
    ].join('');
  };

  const list = (wanted: string) =>
    types
      .filter((type) => group(type) === wanted)
      .map((type) => `  ${type.name},\n`)
      .join('');

  return `// Made by protocol/build.ts of the .proto files: change those.
import { CommandMessage, commandIds, define, Message } from './codec';

${types.map((type) => within(type.filename, () => classOf(type))).join('\n')}
const system = {
${list('system')}};

const game = {
${list('game')}};

define({
${list('record')}  ...system,
  ...game,
}, \`
${types.map((type) => rowOf(type, types)).join('\n')}\`);

/** The ids of the connection's own messages. */
export const SystemCmd = commandIds(system);

/** The ids of the game's messages by their names. */
export const Command = commandIds(game);
`;
}

/** Writes the file when it would change, so that watchers stay quiet otherwise. */
export function buildProtocol(): void {
  const text = generate(schema());
  if (!existsSync(OUT) || readFileSync(OUT, 'utf8') !== text) writeFileSync(OUT, text);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) buildProtocol();
