/*
 * Pictures the banner of task 1004, which the table must hold.
 */
import { tour } from '../../view/tour';
import { NoticeMgr } from './NoticeMgr';
import { TaskMgr } from './TaskMgr';

export default tour({ account: 'rich', open: () => NoticeMgr.toastTop(TaskMgr.getNoticeInfo(1004)!) });
