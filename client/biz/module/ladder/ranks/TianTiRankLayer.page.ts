/*
 * Lays out the ladder's ranking: a list of places with the player's own row below, both with a
 * column for the home server.
 */
import { UIText } from '../../../../core/text/UIText';
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { panel } from '../../../../ui/parts/layout/panel';
import { ownRankRow, rankRow } from '../../../../ui/parts/players/ranks';
import { Words } from '../../../../ui/parts/Words';

/**
 * A function, because the list row and the own row each need a label of their own.
 */
const server = () => lab('lab_home', { ...Words.body, x: 392, width: 144, align: 'center', centerY: 0 });

export const UI_tianti_paihang = DialogPage(
  'view/zhucheng/kuafuzhan/UI_tianti_paihang',
  {},
  panel(
    UIText.TEXT_TIANTI_RANK_TITLE,
    { height: 850 },
    list('list_rank', { x: 26, y: 56, width: 548, height: 622, repeatX: 1 }, rankRow('', server())),
    ownRankRow('', { x: 26, y: 716 }, server()),
  ),
);
