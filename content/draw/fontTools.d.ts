// Neither package brings types.
declare module 'fontverter' {
  const fontverter: { convert(font: Buffer, format: 'truetype' | 'woff' | 'woff2'): Promise<Buffer> };
  export default fontverter;
}
declare module 'subset-font' {
  // `letters` is one string of all characters to keep; `smallFonts` passes them sorted and without
  // repeats.
  export default function subsetFont(
    font: Buffer,
    letters: string,
    options: { targetFormat: 'truetype' | 'sfnt' | 'woff' | 'woff2' },
  ): Promise<Buffer>;
}
