import { ExtensionType, type GlTexture, Texture, TextureSource } from 'pixi.js';
import { Shelves } from './shelves';

/** A texture that takes small drawings one by one. */
export class LetterPage extends TextureSource<HTMLCanvasElement> {
  readonly size: number;
  readonly shelves: Shelves;
  readonly texture: Texture;
  /** What is taken over with the next update, and where to. */
  incoming: { canvas: TexImageSource; x: number; y: number } | null = null;

  constructor(size: number) {
    super({ width: size, height: size });
    this.uploadMethodId = 'letters';
    this.size = size;
    this.shelves = new Shelves(size);
    this.texture = new Texture({ source: this });
  }
}

/** How the renderer brings them to the graphics chip. */
export const letterUploader = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: 'letters' },
  id: 'letters',
  upload(page: LetterPage, texture: GlTexture, gl: WebGL2RenderingContext): void {
    const { target, internalFormat, format, type } = texture;
    if (texture.width !== page.size) {
      texture.width = texture.height = page.size;
      gl.texImage2D(target, 0, internalFormat, page.size, page.size, 0, format, type, null);
    }
    const { incoming } = page;
    if (incoming) gl.texSubImage2D(target, 0, incoming.x, incoming.y, format, type, incoming.canvas);
    page.incoming = null;
  },
};
