/** The limited exchange: a moonlit sea, and the island on which the hero of the round stands. */
import { glow } from '../../draw/glow';
import { place } from '../../draw/shape';
import { heap } from '../artifacts/treasury/vault';
import { chest } from '../kit/chest';
import type { Entry } from '../picture';
import { cloud, island, lotus } from '../scene/nature';
import { banner } from './banner';

const treasureIsland = () =>
  glow(180, 120, 170, '#bff4ff', 0.6, 110) +
  island(184, 122, 290, '#6fc29a', '#5a6a8c', 120) +
  place(284, 118, heap(44, 34)) +
  place(48, 66, chest('open'), 0.62) +
  lotus(70, 206, 0.8) +
  cloud(280, 200, 0.8, 0.6);

export const entries: Entry[] = [
  {
    pictures: [
      banner('duihuan', { headline: '限时兑换', colour: '#187a9c', setting: 'night' }),
      { address: 'res/ui/duihuan_dao.png', width: 350, height: 260, scale: 1.5, room: 80, draw: treasureIsland },
    ],
  },
];
