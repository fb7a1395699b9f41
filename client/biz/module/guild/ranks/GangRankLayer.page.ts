/*
 * Lays out the guild ranking: tabs for the kind of ranking, a list of guilds, and at the foot a
 * separate row for the player's own guild.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { ownFlag, rankPlate, rankShine } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { guildFlag } from '../parts/header';

const ROW = 108;
/**
 * Shared by the score and its title, which centres both in one column from 376 to 536.
 */
const SCORE = { x: 376, width: 160, align: 'center' } as const;

/**
 * Called once for the list's cell and once for the own row, as each needs nodes of its own. The
 * names are the same in both, so one method of the view can fill either.
 */
const entry = () =>
  [
    rankPlate({ x: 4, y: 24, width: 80 }),
    guildFlag({ x: 80, y: 5 }),
    lab('lab_name', { ...Words.head, fontSize: 24, x: 180, y: 13 }),
    lab('lab_leader', { ...Words.note, fontSize: 19, x: 180, y: 46 }),
    lab('lab_number', { ...Words.note, fontSize: 19, x: 180, y: 72 }),
    lab('lab_scoreTitle', { ...Words.note, ...SCORE, y: 22 }),
    lab('lab_score', { ...Words.score, ...SCORE, y: 52 }),
  ] as const;

/**
 * `box_own` starts hidden, since there is nothing to put in it before an answer. It lies 20 below
 * the list, which ends at 118 + 576 = 694.
 */
export const UI_lianmengpaihang = DialogPage(
  'view/lianmeng/UI_lianmengpaihang',
  {},
  panel(
    UIText.TEXT_GANG_RANK_INFO2,
    { height: 850 },
    tabRow('tab_kind', UIText.TEXT_GANG_RANK_INFO1, { x: 26, y: 48 }),
    list(
      'list_ranks',
      { x: 26, y: 118, width: 548, height: 576, repeatX: 1 },
      listRow(ROW, rankShine(ROW), ...entry()),
    ),
    box(
      'box_own',
      { x: 26, y: 714, width: 548, height: ROW, visible: false },
      img('', { ...Kit.row_on, width: 548, height: ROW }, ...entry(), ownFlag(UIText.TEXT_GANG_RANK_INFO3)),
    ),
  ),
);
