/*
 * Lays out the temple's outer dialog, which hosts three tabs 180 wide.
 */
import { DialogPage } from '../../../../engine/pages/page';
import { tabHost } from '../../../../ui/parts/layout/tabHost';

export const UI_zhihuanshendian = DialogPage(
  'view/zhucheng/zhihuanshendian/UI_zhihuanshendian',
  {},
  tabHost({ count: 3, width: 180 }),
);
