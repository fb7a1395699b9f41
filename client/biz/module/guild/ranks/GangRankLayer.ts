/*
 * Shows the ranking of guilds by power or by level. The chosen tab is the shared state: it picks
 * the request to send and, in `showEntry`, the score to print. An answer fills the list and `own`,
 * and the same method draws a list row and the player's own row at the foot.
 */
import type { Values } from '../../../../../protocol/enums/values';
import {
  UnionLevelRankRequest,
  UnionPowerRankRequest,
  type UnionPowerRankResponse,
  type UnionRankEntry,
} from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { UIText } from '../../../../core/text/UIText';
import type { CellOf } from '../../../../engine/controls/list';
import { liveAny } from '../../../../net/live';
import { showRank } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { memberCount, showGuildFlag } from '../parts/showHeader';
import { UI_lianmengpaihang } from './GangRankLayer.page';

/**
 * The values are tab positions and also index `REQUESTS`, so the three orders must agree.
 */
export const GangRankTab = { POWER: 0, LEVEL: 1 } as const;
export type GangRankTab = Values<typeof GangRankTab>;

/** By tab. Both ask and answer alike. */
const REQUESTS = [UnionPowerRankRequest, UnionLevelRankRequest] as const;
type Question = { req: typeof UnionPowerRankRequest };

type Row = CellOf<GangRankLayer['list_ranks'], UnionRankEntry>;
/**
 * The parts that a list row and the view itself have in common, so that `showEntry` takes either.
 */
type Entry = Pick<Row, 'img_rank' | 'img_flag' | Extract<keyof Row, `lab_${string}`>>;

/** The server's guilds by power or by level, and the player's own among them. */
@gameview('GangRankLayer')
export class GangRankLayer extends UI_lianmengpaihang {
  private own: UnionRankEntry | null = null;
  private readonly ask: () => void;

  constructor(args?: readonly [tab?: GangRankTab] | null) {
    super();
    this.list_ranks.onRender(this, this.showRow).array = [];
    // Chosen before the listener is attached, so the opening tab cannot run `onSelect`, which
    // needs `ask`, still unset here.
    this.tab_kind.selectedIndex = args?.[0] ?? GangRankTab.POWER;
    this.tab_kind.on('change', this, this.onSelect);
    this.showOwn();
    // The request is made by a function, so each asking reads the tab chosen at that moment.
    this.ask = liveAny(this, () => ({ req: REQUESTS[this.tab_kind.selectedIndex] }) as Question, this.showRanking);
  }

  private onSelect(): void {
    // Until the answer is in, the rows are still those of the previous tab; redrawing gives them
    // the new tab's title and score.
    this.list_ranks.refresh();
    this.list_ranks.scrollTo(0);
    this.showOwn();
    this.ask();
  }

  private showRanking({ rank, my }: UnionPowerRankResponse): void {
    this.list_ranks.array = rank.toSorted((a, b) => a.rank - b.rank);
    this.own = my;
    this.showOwn();
  }

  private showRow(row: Row): void {
    this.showEntry(row, row.dataSource);
  }

  private showOwn(): void {
    const { own } = this;
    // There may be no own entry, or one without a guild; either hides the row.
    this.box_own.visible = !!own?.info;
    if (own?.info) this.showEntry(this, own);
  }

  /**
   * `info` must be present: `showOwn` tests it first, while list rows rely on the server to send
   * it.
   */
  private showEntry(part: Entry, { rank, info }: UnionRankEntry): void {
    const guild = info!;
    const byPower = this.tab_kind.selectedIndex === GangRankTab.POWER;
    showRank(part, rank);
    showGuildFlag(part, guild);
    part.lab_name.text = guild.name;
    part.lab_leader.text = UIText.TEXT_GANG_RANK_INFO4 + guild.leaderName;
    part.lab_number.text = UIText.TEXT_GANG_RANK_INFO5 + memberCount(guild);
    part.lab_scoreTitle.text = byPower ? UIText.TEXT_GANG_RANK_INFO6 : UIText.TEXT_GANG_RANK_INFO7;
    part.lab_score.text = `${byPower ? CfgUtil.formatNum(guild.power) : guild.level}`;
  }
}
