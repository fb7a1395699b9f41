import { Res } from '../../../core/res/Res';
import { img, lab } from '../../../engine/pages/elements';
import { Words } from '../../../ui/parts/Words';

const LANTERN = { y: 84, width: 64, height: 105 };

/** What a window of packs has above its `board` in place of a banner: a sign with a hero, between two lanterns. */
export const windowHead = (name: string, slogan: string) =>
  img(
    '',
    { skin: `res/ui/${name}_head.png`, x: 20, y: 120, width: 600, height: 280, mouseEnabled: true },
    img('', { skin: Res.Png.PNG_DengLong1, ...LANTERN, x: -22 }),
    img('', { skin: Res.Png.PNG_DengLong2, ...LANTERN, x: 558 }),
    lab('', { ...Words.art, fontSize: 22, text: slogan, x: 56, y: 210 }),
  );
