/** Markup as the rich-text control reads it, so that the tables show the wording alone. */
export const span = (color: string, size: number, text: string) =>
  `<span style='color:${color};fontSize:${size};font-weight:normal;'>${text}</span>`;

/** A sentence on the prompt board. */
export const body = (text: string) => span('#522f09', 24, text);

/** A number, name or place that the player must notice inside a sentence. */
export const good = (text: string) => span('#27a800', 24, text);
export const bad = (text: string) => span('#ff0000', 24, text);

export const picture = (src: string, size: number) => `<img src='${src}' width='${size}' height='${size}'></img>`;

/** The small icons that stand after an amount. */
export const DIAMOND = picture('tongyong/xiao_yuanbao.png', 30);
export const GOLD = picture('tongyong/xiao_qianbi.png', 30);

export const BR = '<Br/>';

const RULE = '#855332';
const HEAD = '#be5e17';

/** A help text: the rules are numbered; a line in 【】 is a heading and begins the count anew. */
export function rules(...lines: string[]): string {
  let number = 0;
  return lines
    .map((line) => {
      const heading = line.startsWith('【');
      number = heading ? 0 : number + 1;
      return (heading ? span(HEAD, 22, line) : span(RULE, 20, `${number}、${line}`)) + BR;
    })
    .join('');
}

export { escapeMarkup } from '../../../protocol/escapeMarkup';
