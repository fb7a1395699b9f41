/*
 * Lays out two pages from one template: a banner with slogan and time left, above a board of pack
 * rows. Both have the same element names, so `specialsPage` can fill either.
 */
import { UIText } from '../../../../core/text/UIText';
import { Page } from '../../../../engine/pages/page';
import { packRow } from '../../../../ui/parts/layout/rows';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';

const specials = (name: string) =>
  [
    banner(name, slogan('lab_tip', UIText.TEXT_ACT_MZTH_INFO1), timeLeft()),
    board(boardList('list_array', packRow())),
  ] as const;

export const UI_fuli_meizhoulibao = Page('view/fuli/UI_fuli_meizhoulibao', SCREEN, ...specials('meizhoulibao'));
export const UI_fuli_meiyuelibao = Page('view/fuli/UI_fuli_meiyuelibao', SCREEN, ...specials('meiyuelibao'));
