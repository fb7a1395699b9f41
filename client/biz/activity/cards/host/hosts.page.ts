/*
 * Defines the windows of the three card events with the same content from `activityHost`, so
 * `eventHost` can take any of them.
 */
import { DialogPage } from '../../../../engine/pages/page';
import { activityHost } from '../../parts/host';

export const UI_fanpaihuodong = DialogPage('view/huodong/fanpai/UI_fanpaihuodong', {}, activityHost());
export const UI_zhoukahuodong = DialogPage('view/huodong/zhouka/UI_zhoukahuodong', {}, activityHost());
export const UI_shenmokachi = DialogPage('view/huodong/shenmokachi/UI_shenmokachi', {}, activityHost());
