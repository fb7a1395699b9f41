import type { TextStyle } from '../nodes/drawing';
import type { Align } from './textLayout';

/** A stretch of rich text in one style, a picture, or the end of a line. */
export interface Piece {
  kind: 'text' | 'image' | 'break';
  /** The words, or the picture's address. */
  text: string;
  /** Of a picture; 0 follows the picture. */
  width: number;
  height: number;
  style: TextStyle;
  align: Align;
  href: string;
}

type Format = Pick<Piece, 'style' | 'align' | 'href'>;

const entities: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };
const plain = (text: string) => text.replace(/&(lt|gt|amp|quot|apos);/g, (_, name: string) => entities[name]!);

/** The attributes of a tag: name='value', name="value" or name=value. */
function attributes(text: string): Map<string, string> {
  const found = text.matchAll(/([\w-]+)\s*=\s*(?:'([^']*)'|"([^"]*)"|([^\s'">]+))/g);
  return new Map([...found].map(([, name, a, b, c]) => [name!.toLowerCase(), plain(a ?? b ?? c ?? '')]));
}

function spanFormat(tag: Map<string, string>, outer: Format): Format {
  const rules = new Map(
    (tag.get('style') ?? '').split(';').map((rule) => {
      const [name = '', value = ''] = rule.split(':');
      return [name.trim().toLowerCase(), value.trim()];
    }),
  );
  const size = Number.parseFloat(rules.get('fontsize') ?? '');
  const weight = rules.get('font-weight');
  const align = rules.get('align');
  return {
    style: {
      ...outer.style,
      color: rules.get('color') || outer.style.color,
      fontSize: size > 0 ? size : outer.style.fontSize,
      bold: weight ? weight === 'bold' : outer.style.bold,
    },
    align: align === 'left' || align === 'center' || align === 'right' ? align : outer.align,
    href: tag.get('href') ?? outer.href,
  };
}

/** Pictures come from our own content only, never from an address that a text brings along. */
const isOwn = (address: string) => address !== '' && !/^\/|^\\|:/.test(address);

/** Reads span, br and img; everything else is text. */
export function parseMarkup(markup: string, style: TextStyle, align: Align): Piece[] {
  const pieces: Piece[] = [];
  const open: Format[] = [{ style, align, href: '' }];
  const add = (kind: Piece['kind'], text = '', width = 0, height = 0) =>
    pieces.push({ kind, text, width, height, ...open[open.length - 1]! });
  const addText = (text: string) => {
    plain(text)
      .split(/\r?\n/)
      .forEach((line, index) => {
        if (index > 0) add('break');
        if (line) add('text', line);
      });
  };

  let from = 0;
  for (const tag of markup.matchAll(/<(\/?)(span|br|img)\b((?:'[^']*'|"[^"]*"|[^'">])*)>/gi)) {
    addText(markup.slice(from, tag.index));
    from = tag.index + tag[0].length;
    const closes = tag[1] !== '';
    const name = tag[2]!.toLowerCase();
    if (name === 'span') {
      if (!closes) open.push(spanFormat(attributes(tag[3]!), open[open.length - 1]!));
      else if (open.length > 1) open.pop();
    } else if (name === 'br') {
      add('break');
    } else if (!closes) {
      const image = attributes(tag[3]!);
      const address = image.get('src') ?? '';
      const size = (side: string) => Number.parseFloat(image.get(side) ?? '') || 0;
      if (isOwn(address)) add('image', address, size('width'), size('height'));
    }
  }
  addText(markup.slice(from));
  return pieces;
}
