import { UIText } from '../../../../core/text/UIText';
import { Page } from '../../../../engine/pages/page';
import { packRow } from '../../../../ui/parts/rows';
import { banner, board, boardList, SCREEN, slogan, timeLeft } from '../../parts/scene';

const specials = (name: string) =>
  Page(
    `view/fuli/UI_fuli_${name}`,
    SCREEN,
    banner(name, slogan('lab_tip', UIText.TEXT_ACT_MZTH_INFO1), timeLeft()),
    board(boardList('list_array', packRow())),
  );

export const UI_fuli_meizhoulibao = specials('meizhoulibao');
export const UI_fuli_meiyuelibao = specials('meiyuelibao');
