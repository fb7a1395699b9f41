/** The windows that ask a favour of the player: to share, to invite, to answer questions. */
import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { thing } from '../../draw/icon';
import { blob, path, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';
import { cloud, crane, mountains, petals } from '../scene/nature';
import { stand } from '../scene/summit';
import { brocade } from './festive';

const W = 600;
/** The scene ends here, and a sheet of paper begins. */
const SHEET = 290;

interface Favour {
  headline: string;
  colour: string;
  hero: string;
  height: number;
  /** What lies below the headline. */
  token: string;
}

function paint({ headline, colour, hero, height, token }: Favour): string {
  const sheet = roundRect(20, SHEET, W - 40, height - SHEET - 22, 16);
  const scene =
    glow(450, 170, 220, '#fff0c0', 0.7) +
    mountains(headline, W, SHEET + 10, 120, dark(colour, 0.2), colour) +
    cloud(90, 270, 1.1, 0.6) +
    crane(290, 190, 0.7) +
    petals(headline, 22, 20, 20, 560, 260) +
    stand({ hero, x: 455, y: SHEET + 26, height: 250 }) +
    glow(170, 214, 90, '#fff0c0', 0.7) +
    thing(token, 118, 160, 108) +
    blob(sheet, colours.paperHigh, { rim: 3 }) +
    path(sheet, { fill: colours.paperHigh, stroke: colours.gold, width: 3 });
  return (
    brocade(W, height, colour, scene) +
    label(headline, 36, 124, 'banner', { size: 74, width: 14, align: 'start', stroke: dark(colour, 0.72) })
  );
}

const favour = (name: string, look: Favour): Picture => ({
  address: `res/ui/${name}_bg.png`,
  width: W,
  height: look.height,
  scale: 1.5,
  room: 90,
  draw: () => paint(look),
});

export const entries: Entry[] = [
  {
    pictures: [
      favour('fenxiang', { headline: '在线分享', colour: '#2f8fb0', hero: '精卫', height: 650, token: 'love-letter' }),
      favour('yaoqing', { headline: '呼朋唤友', colour: '#c8506a', hero: '小青', height: 900, token: 'wrapped-gift' }),
      favour('wenjuan', { headline: '问卷调查', colour: '#5a7a4a', hero: '崔判官', height: 630, token: 'scroll' }),
    ],
  },
];
