/**
 * Types fontverter's `convert`, which takes a font and promises it in another format.
 */
declare module 'fontverter' {
  const fontverter: { convert(font: Buffer, format: 'truetype' | 'woff' | 'woff2'): Promise<Buffer> };
  export default fontverter;
}
