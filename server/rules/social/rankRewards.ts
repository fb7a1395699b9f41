import { bandOfRank, type RankBandRow } from '../../../content/tables/social/rankBands';
import type { Turn } from '../../game/turn';
import { rivalOf } from '../player/rivals';
import { sendLetter } from './letters';
import type { Place } from './ranking';

/** Sends each real player whose place lies in a band its goods. `contest` is the name that the letter calls it by. */
export function mailRankRewards(
  turn: Turn,
  contest: string,
  places: readonly Pick<Place, 'code' | 'rank'>[],
  bands: readonly RankBandRow[],
) {
  for (const { code, rank } of places) {
    const band = bandOfRank(bands, rank);
    if (!band || rivalOf(turn, code)) continue;
    const content = `恭喜道友在${contest}中位列第${rank}名，请收下排名奖励。`;
    sendLetter(turn, code, { title: `${contest}排名奖励`, content, goods: band.itemValue });
  }
}
