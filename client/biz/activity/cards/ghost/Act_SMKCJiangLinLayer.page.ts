/*
 * Page of the summon of gods and demons, built on the shared hero stage.
 */
import { Page } from '../../../../engine/pages/page';
import { SCREEN } from '../../parts/scene';
import { heroStage } from '../favourite/heroStage';

export const UI_shenmojianglin = Page('view/huodong/shenmokachi/UI_shenmojianglin', SCREEN, heroStage('shenmo_stage'));
