/** The mansion: its two skies, the cards of the camps and its buttons. */
import { glow, rays } from '../../../draw/glow';
import { thing } from '../../../draw/icon';
import { place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { magnifier } from '../../common/keepsakes';
import { roundButton } from '../../kit/buttons';
import type { Entry, Picture } from '../../picture';
import { picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { cards, chosenLight, seal, shade, unknown, vacant } from './cards';
import { oracle, oracleSign, rebirthSky, stand, starTower, wheel } from './heavens';

const own = picturesAt('zhugongfu/');

/**
 * The button of 72 has 10 on either side in a width of 92, so its middle is at x 46, where the
 * word is centred too. The sign goes over the button and the word over both.
 */
const tool = (name: string, word: string, colour: string, sign: () => string) =>
  own(name, 92, 92, () => place(10, 2, roundButton(72, colour)) + sign() + label(word, 46, 85, 'art', { size: 20 }));
/**
 * Hands back a function because tool draws its sign only when the picture is drawn. A sign of 52
 * placed at 20 is centred on x 46 like the button; oracleSign gets there with 60 placed at 16.
 */
const sign = (name: string) => () => thing(name, 20, 10, 52);

const backdrop = (name: string, draw: () => string): Picture => backdropAt(`res/ui/${name}.jpg`, draw);

/**
 * Wide gold below, rays over it, and a smaller white core last so that the rays seem to come out
 * of the light.
 */
const flash = () =>
  glow(180, 180, 180, '#ffe27a', 1) + rays(180, 180, 180, 16, '#fff6dc', 0.7) + glow(180, 180, 150, '#ffffff', 1);

/**
 * The cards are named by position: the first becomes img_card1, the fifth img_card5. Reordering or
 * inserting a card therefore puts other drawings under existing names. Drawings are passed as
 * functions and not called here. Pictures in the second group belong to no atlas and stand alone.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/zhugongfu.atlas',
    pictures: [
      ...cards.map((draw, position) => own(`img_card${position + 1}`, 120, 340, draw, { room: 200 })),
      own('img_chosen', 120, 340, chosenLight, { glow: 20 }),
      own('img_shade', 120, 340, shade),
      own('img_wheel', 320, 320, wheel),
      own('img_stand1', 260, 340, () => stand('#58c8f0')),
      own('img_stand2', 260, 340, () => stand('#ffb04a')),
      own('img_add', 130, 210, vacant, { glow: 30 }),
      own('img_result', 130, 210, unknown, { glow: 30 }),
      own('btn_preview', 56, 56, () => place(4, 4, roundButton(48, '#2f6f8c')) + place(12, 11, magnifier(), 0.32)),
      tool('btn_exchange', '英雄兑换', '#2f8f6c', sign('scroll')),
      tool('btn_samsara', '轮回商店', '#2f6f8c', sign('crystal-ball')),
      tool('btn_privilege', '特权商城', '#a83a2e', sign('crown')),
      tool('btn_super', '仙卜算卦', '#7b3bb0', () => place(16, 7, oracleSign())),
    ],
  },
  {
    pictures: [
      own('img_seal', 480, 220, seal),
      own('img_flash', 360, 360, flash, { scale: 1 }),
      own('img_oracle', 552, 500, oracle, { scale: 1.5 }),
      backdrop('zhaixinglou_bg', starTower),
      backdrop('zhaixinglou_lunhui_bg', rebirthSky),
    ],
  },
];
