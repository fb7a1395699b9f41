/*
 * Writes the results of boss fights into views: the short list of leaders, a row of the ranking,
 * and the champion above it. These functions fill nodes that the caller hands over and keep
 * nothing themselves, while `showSweep` opens a screen of its own. Damage given as a number goes
 * through `CfgUtil.formatNum`, so list and ranking write it alike.
 */
import type { FightType } from '../../../../protocol/enums/fight';
import type { DamageEntry, DamageLeader, RewardRecord } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import type { Skeleton } from '../../../engine/animation/skeleton';
import type { List } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import type { Label } from '../../../engine/text/label';
import { type HeadCell, showHead } from '../../../ui/parts/players/showHead';
import { showAvatar } from '../../../ui/parts/players/showPedestal';
import { showRankRow } from '../../../ui/parts/players/showRanks';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { ViewMgr } from '../../../ui/view/ViewMgr';

type Leader = Pick<DamageLeader, 'rank' | 'name'> & { damage: number | string };

/**
 * `'First'` is the ending of the head cell's node names, such as `img_headFirst`, and must match
 * the one given to `headCell` in the page.
 */
interface Champion extends HeadCell<'First'> {
  img_vacant: Picture;
  lab_vacant: Label;
  sk_champion: Skeleton;
  lab_nameFirst: Label;
}

/** Fills the list of the part `leaders`. A text stands in place of a damage as it is. */
export function showLeaders(
  list: List<Record<'lab_rank' | 'lab_name' | 'lab_damage', Label>>,
  top: readonly Leader[],
): void {
  // The row handler is set before the array, so that it is in place when rows are drawn.
  list.onRender(list, (row) => {
    const { rank, name, damage }: Leader = row.dataSource;
    row.lab_rank.text = `${rank}`;
    row.lab_name.text = name;
    row.lab_damage.text = typeof damage === 'string' ? damage : `${CfgUtil.formatNum(damage)}`;
  }).array = top;
}

export function showDamageRow(row: Parameters<typeof showRankRow>[0], entry: DamageEntry): void {
  showRankRow(row, entry, CfgUtil.formatNum(entry.damage), { opensCard: false });
}

/** Fills the picture above a `damageRanking`, where a shadow stands in for a missing champion. */
export function showChampion(view: Champion, entry: DamageEntry | undefined): void {
  const player = entry?.playerInfo;
  // Hiding the parent takes the whole head cell away, not just the picture in it.
  view.img_headFirst.parent!.visible = Boolean(player);
  view.img_vacant.visible = view.lab_vacant.visible = !player;
  view.sk_champion.visible = Boolean(player);
  view.lab_nameFirst.text = player?.nickname ?? '';
  // What depends on absence is set above for both cases, so a view used again loses its former
  // champion.
  if (!player) return;
  showAvatar(view.sk_champion, player.avatar);
  showHead(view, player, 'First');
}

/** The victory screen for a blow that was repeated without a battle. */
export function showSweep(reply: { damage: number; rewards: readonly RewardRecord[] }, battletype: FightType): void {
  // There is no battle report here, so `info` holds nothing but the type.
  const outcome = { ...reply, info: { battletype } };
  ViewMgr.createUIByName(UIName.UI_Name_XiuLianTaWin, UI_SHOW_TYPE.TYPE_SHOW, UI_ZORDER.ZORDER_4th_UI, outcome);
}
