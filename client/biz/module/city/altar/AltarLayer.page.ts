/*
 * Builds the altar's dialog page as a host for six tabs.
 */
import { DialogPage } from '../../../../engine/pages/page';
import { tabHost } from '../../../../ui/parts/layout/tabHost';

export const UI_jitan = DialogPage('view/zhucheng/jitan/UI_jitan', {}, tabHost({ count: 6, width: 106, fontSize: 21 }));
