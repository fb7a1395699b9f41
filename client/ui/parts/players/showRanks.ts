import type { RankBandRow } from '../../../../content/tables/social/rankBands';
import type { RankedPlayer } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { onTap } from '../../../core/general/widgets/taps';
import { UIText } from '../../../core/text/UIText';
import type { List } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { openPlayerCard } from '../../popups/player/openPlayerCard';
import { UISkin } from '../../tables/UISkin';
import { showRewards } from '../goods/showRewards';
import { serverName } from './serverNames';
import { type HeadCell, showHead } from './showHead';

interface RankPlate {
  img_rank: Picture;
  lab_rank: Label;
  img_shine?: Picture;
}

interface RankRow extends RankPlate, HeadCell {
  lab_nickname: Label;
  lab_power: Label;
  lab_server: Label;
  lab_score: Label;
}

interface RankEntry {
  rank: number;
  playerInfo:
    | (Pick<RankedPlayer, 'nickname' | 'level' | 'power' | 'head' | 'headFrame' | 'serverId'> & { playerCode?: string })
    | null;
}

const MEDALS = 3;
/** So many signs fit on the plain plate. */
const PLATE_SIGNS = 3;

/** Fills the part `rankPlate`. `text` stands for a place without a medal; no place at all has no plate either. */
export function showRank(plate: RankPlate, rank: number, text = rank > 0 ? `${rank}` : UIText.TEXT_RANK_INFO9): void {
  const hasMedal = rank > 0 && rank <= MEDALS;
  plate.img_rank.skin = UISkin.GANG_RANK_SKIN[hasMedal ? rank : 0]!;
  plate.img_rank.visible = rank > 0;
  plate.img_rank.sizeGrid = hasMedal ? '' : '0,25,0,25';
  plate.img_rank.width = hasMedal ? 52 : 52 + 12 * Math.max(text.length - PLATE_SIGNS + 1, 0);
  plate.lab_rank.text = hasMedal ? '' : text;
  if (plate.img_shine) plate.img_shine.skin = hasMedal ? `tongyong/paiming_guang${rank}.png` : '';
}

/** Fills a `rankRow`, or the view that has an `ownRankRow`. The head opens the player's card, unless told otherwise. */
export function showRankRow(
  row: RankRow,
  { rank, playerInfo }: RankEntry,
  score: string | number = '',
  { withServer = false, opensCard = true } = {},
): void {
  showRank(row, rank);
  showHead(row, playerInfo);
  row.lab_nickname.text = playerInfo?.nickname ?? '';
  row.lab_power.text = `${CfgUtil.formatNum(playerInfo?.power ?? 0)}`;
  row.lab_server.text = withServer && playerInfo ? serverName(playerInfo.serverId) : '';
  row.lab_score.text = `${score}`;
  if (opensCard && playerInfo?.playerCode) onTap(row.img_headFrame, row, openPlayerCard, [playerInfo.playerCode]);
  else row.img_headFrame.offPointer();
}

/** Fills one `bandRow`. */
export function showBand<V>(
  row: RankPlate & { list_reward: List<V> },
  { rankingmin, rankingmax, itemValue }: RankBandRow,
  dash = '-',
): void {
  showRank(row, rankingmin, rankingmin === rankingmax ? undefined : `${rankingmin}${dash}${rankingmax}`);
  showRewards(row.list_reward, itemValue);
}

/** Fills a list of them. */
export function showBands<V>(
  list: List<RankPlate & { list_reward: List<V> }>,
  bands: readonly RankBandRow[],
  dash = '-',
): void {
  list.onRender(list, (row) => showBand(row, row.dataSource, dash)).array = bands;
}

/** The band that holds a place. */
export const bandOfRank = (bands: readonly RankBandRow[], rank: number): RankBandRow | undefined =>
  bands.find(({ rankingmin, rankingmax }) => rankingmin <= rank && rank <= rankingmax);

interface OwnBand<V> {
  img_rankOwn: Picture;
  lab_rankOwn: Label;
  lab_ownReward: Label;
  list_ownReward: List<V>;
}

/** Fills the part `ownBand`. Without a band it shows the place alone. */
export function showOwnBand<V>(view: OwnBand<V>, rank: number, band: RankBandRow | undefined, text?: string): void {
  showRank({ img_rank: view.img_rankOwn, lab_rank: view.lab_rankOwn }, rank, text);
  view.lab_ownReward.visible = view.list_ownReward.visible = band !== undefined;
  showRewards(view.list_ownReward, band?.itemValue ?? []);
}
