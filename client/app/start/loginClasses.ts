import { ToastCtrl } from '../../biz/common/component/ToastCtrl';
import { classes } from '../../engine/base/classes';
import { UIMgr } from '../../ui/facade/UIMgr';
import { NoticeMgr } from '../../ui/popups/notice/NoticeMgr';

// Views register themselves when their file is read.
import.meta.glob('../login/[A-Z]*Layer.ts', { eager: true });

/** The scripts and services that the login has; all others come with the second script. */
export function registerLoginClasses(): void {
  classes.add('biz/common/component/ToastCtrl', ToastCtrl);
  for (const service of [UIMgr, NoticeMgr]) classes.add(service.name, service);
}
