/*
 * Shows one tier at a time, chosen by tab, either as the rewards for its places or as the players
 * who hold them. The kind passed to the constructor settles which, and stays fixed from then on.
 * Bands come straight from the config table, while players arrive through a live request whose
 * reply fills the list. The player's own standing is handed in and shown below either list.
 */
import type { Values } from '../../../../../protocol/enums/values';
import { PlainsArenaRankRequest, type PlainsArenaRankResponse } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';
import { live } from '../../../../net/live';
import { bandOfRank, showBand, showOwnBand, showRankRow } from '../../../../ui/parts/players/showRanks';
import { gameview } from '../../../../ui/view/gameview';
import { allTiers, badgeOf, bandsOf } from '../tiers';
import { UI_zyltpaihang } from './ZyltRankLayer.page';

/**
 * The values also index the table of headings, so their numbers must match its order.
 */
const Kind = { REWARDS: 0, PLAYERS: 1 } as const;
type Kind = Values<typeof Kind>;

interface Standing {
  level: number;
  rank: number;
}

/** For each tier what its places are paid, or who holds them. */
@gameview('ZyltRankLayer')
export class ZyltRankLayer extends UI_zyltpaihang {
  private readonly own: Standing;
  private readonly listsPlayers: boolean;
  private readonly ask: () => void;

  constructor([kind, own]: readonly [Kind, Standing]) {
    super();
    this.own = own;
    this.listsPlayers = kind === Kind.PLAYERS;
    this.lab_heading.text = UIText.TEXT_ZYLT_RANK_TITLES[kind]!;
    this.lab_column.text = this.listsPlayers ? UIText.TEXT_ZYLT_RANK_LAB_3 : UIText.TEXT_ZYLT_RANK_LAB_2;
    this.list_rank.visible = this.panel_self.visible = this.listsPlayers;
    this.list_band.visible = this.panel_ownBand.visible = !this.listsPlayers;
    this.img_ownTier.skin = this.img_bandTier.skin = badgeOf(own.level);
    showOwnBand(this, own.rank, bandOfRank(bandsOf(own.level), own.rank));
    this.showSelf();

    for (const [index, { name }] of allTiers().entries()) this.tab_tier.tab(index)!.label = name;
    // Tabs count from 0 and tiers from 1, so level 2 selects tab 1. The handler is attached only
    // afterwards, because `changeTier` calls `ask`, which is not assigned until the end of the
    // constructor.
    this.tab_tier.selectedIndex = own.level - 1;
    this.tab_tier.on('change', this, this.changeTier);
    this.list_rank.onRender(this, (row) => {
      showRankRow(row, row.dataSource);
      row.img_tier.skin = badgeOf(this.level);
    });
    this.list_band.onRender(this, (row) => {
      showBand(row, row.dataSource);
      row.img_tier.skin = badgeOf(this.level);
    });
    this.showBands();
    // A function and not a fixed object, so that the level can be read from the tab selected at
    // that moment. The reward kind has no level to ask for and gives null.
    const fields = () => (this.listsPlayers ? { level: this.level } : null);
    this.ask = live(this, PlainsArenaRankRequest, this.showPlayers, fields);
  }

  /**
   * Derived from the selected tab and not stored, so row badges, bands and request fields agree on
   * the tier.
   */
  private get level(): number {
    return this.tab_tier.selectedIndex + 1;
  }

  private changeTier(): void {
    // The next tier starts from its first place and not from where the last one was scrolled to.
    this.list_rank.scrollTo(0);
    this.showBands();
    this.ask();
  }

  private showBands(): void {
    if (!this.listsPlayers) this.list_band.array = bandsOf(this.level);
  }

  private showPlayers({ rank }: PlainsArenaRankResponse): void {
    this.list_rank.array = rank;
    this.showSelf();
  }

  /**
   * Builds an entry in the shape that `showRankRow` takes from the local player data, with the
   * rank handed to the constructor. The layer itself is passed as the row, as its own line has the
   * same named parts.
   */
  private showSelf(): void {
    const { rank } = this.own;
    const { name: nickname, level, power, head } = ServiceHub.player.info;
    const playerInfo = { nickname, level, power, head: head.imgID, headFrame: head.frameID, serverId: 0 };
    showRankRow(this, { rank, playerInfo });
  }
}
