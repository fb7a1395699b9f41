import { Page } from '../../../engine/pages/page';
import { board, SCREEN } from '../parts/scene';

export const UI_fuli_tuijianma = Page('view/fuli/UI_fuli_tuijianma', SCREEN, board());
