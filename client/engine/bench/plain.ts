/*
 * Draws the same two scenes with bare Pixi objects, as the measure for the engine. The art
 * canvases are cut into textures, a scene hangs its sprites and texts under one root, and the
 * returned function moves them by the formulas of scenes.ts before it renders that root. Counts,
 * sizes and places have to match ours.ts, or the two sides no longer do the same work.
 */
import 'pixi.js/unsafe-eval';
import { Container, Rectangle, Sprite, Text, Texture, WebGLRenderer } from 'pixi.js';
import { body, digits, icons } from './art';
import {
  bulletPlace,
  DIGIT,
  fighterPlace,
  ICON,
  ICONS,
  numberPlace,
  numberValue,
  PARTS,
  partTurn,
  picturePlace,
  RESOLUTION,
  type Scene,
  STAGE,
  textPlace,
  words,
} from './scenes';

/**
 * Textures share the one source of the canvas and differ in their frame, so Pixi can batch the
 * sprites that use them.
 */
function cells(canvas: HTMLCanvasElement, count: number, width: number, height: number): Texture[] {
  const { source } = Texture.from(canvas);
  return Array.from({ length: count }, (_, i) => {
    const frame = new Rectangle((i % 10) * width, Math.floor(i / 10) * height, width, height);
    return new Texture({ source, frame });
  });
}

function page(root: Container): Scene {
  const textures = cells(icons(), ICONS, ICON, ICON);
  const pictures = Array.from({ length: 300 }, (_, i) => root.addChild(new Sprite(textures[i % ICONS])));
  const style = { fontSize: 20, fill: '#ffffff', stroke: { width: 4, color: '#000000', join: 'round' } } as const;
  const texts = Array.from({ length: 100 }, (_, i) => root.addChild(new Text({ text: words(i), style })));
  return {
    step(time) {
      pictures.forEach((picture, i) => Object.assign(picture, picturePlace(i, time)));
      texts.forEach((text, i) => Object.assign(text, textPlace(i, time)));
    },
  };
}

function battle(root: Container): Scene {
  const parts = cells(body(), PARTS, ICON, ICON);
  const fighters = Array.from({ length: 12 }, (_, i) => {
    const fighter = root.addChild(new Container());
    Object.assign(fighter, fighterPlace(i));
    return parts.map((texture, part) => {
      const sprite = fighter.addChild(new Sprite(texture));
      sprite.anchor.set(0.5);
      // Part 7 sits at 0, -40. The bones in ours.ts have the second row at +40 and the turn
      // negated, so a sign changed on one side needs its counterpart on the other.
      sprite.position.set((part % 5) * 20 - 40, -Math.floor(part / 5) * 40);
      return sprite;
    });
  });
  const textures = cells(icons(), ICONS, ICON, ICON);
  const bullets = Array.from({ length: 60 }, (_, i) => {
    const bullet = root.addChild(new Sprite(textures[i % ICONS]));
    bullet.anchor.set(0.5);
    return bullet;
  });
  const figures = cells(digits(), 10, DIGIT.width, DIGIT.height);
  const numbers = Array.from({ length: 60 }, () => {
    const number = root.addChild(new Container());
    return [0, 1, 2, 3].map((place) => {
      const digit = number.addChild(new Sprite(figures[0]));
      digit.x = (place * DIGIT.width * 7) / 8;
      return digit;
    });
  });
  return {
    step(time) {
      for (const fighter of fighters) fighter.forEach((sprite, part) => (sprite.angle = partTurn(part, time)));
      bullets.forEach((bullet, i) => {
        // The rotation is in degrees, but Pixi's own rotation takes radians, so it goes to angle
        // instead of being assigned with the rest.
        const { x, y, rotation } = bulletPlace(i, time);
        bullet.position.set(x, y);
        bullet.angle = rotation;
      });
      numbers.forEach((number, i) => {
        Object.assign(number[0]!.parent!, numberPlace(i, time));
        const value = String(numberValue(i, time));
        // The value lies between 1000 and 9998, so each of the four sprites finds its digit: 1137
        // takes figures 1, 1, 3 and 7.
        number.forEach((digit, place) => (digit.texture = figures[Number(value[place])]!));
      });
    },
  };
}

/** The renderer alone, with nothing of ours above it. */
export async function startPlain(name: 'page' | 'battle'): Promise<(time: number) => void> {
  const renderer = new WebGLRenderer();
  await renderer.init({ ...STAGE, resolution: RESOLUTION, skipExtensionImports: true });
  document.body.append(renderer.canvas as HTMLCanvasElement);
  const root = new Container();
  const scene = name === 'page' ? page(root) : battle(root);
  return (time) => {
    if (time >= 0) scene.step(time);
    renderer.render(root);
  };
}
