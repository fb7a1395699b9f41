/*
 * Builds a panel that serves two views: reward bands with the player's own band beneath, or
 * players with the player's own row beneath. Both pairs take up the same area, so the layer shows
 * one and hides the other. The tabs above pick the tier.
 */
import { UIText } from '../../../../core/text/UIText';
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { panelNamed } from '../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { bandRow, ownBand, ownRankRow, rankRow } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { badge } from '../parts';

const LIST = { x: 26, y: 154, width: 548, repeatX: 1 };
/**
 * The layer labels the tabs by index without checking that one exists, so there must be at least
 * as many tabs as tiers in the table.
 */
const TIERS = 5;

/**
 * Row badges can share the name `img_tier`, while the two in the player's own lines need distinct
 * names as fields of the page.
 */
const tierBadge = <const N extends string>(name: N, y = 50) => badge(name, 88, { x: 490, y });

export const UI_zyltpaihang = DialogPage(
  'view/zylt/UI_zyltpaihang',
  {},
  panelNamed(
    'lab_heading',
    340,
    { height: 850 },
    tabRow('tab_tier', Array<string>(TIERS).fill(''), { x: 26, y: 50 }),
    lab('', { ...Words.note, text: UIText.TEXT_ZYLT_RANK_LAB_1, x: 40, y: 124, width: 100, align: 'center' }),
    lab('lab_column', { ...Words.note, x: 218, y: 124 }),
    list('list_band', { ...LIST, height: 540 }, bandRow(tierBadge('img_tier'))),
    list('list_rank', { ...LIST, height: 552 }, rankRow('', tierBadge('img_tier'))),
    ownBand(
      [UIText.TEXT_TIANTI_REWARD_LAB_5, UIText.TEXT_TIANTI_REWARD_LAB_6],
      { x: 26, y: 700 },
      tierBadge('img_bandTier', 62),
    ),
    ownRankRow('', { x: 26, y: 724 }, tierBadge('img_ownTier')),
  ),
);
