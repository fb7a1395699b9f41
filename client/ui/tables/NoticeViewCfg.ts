/** The view that a notice of something completed opens, and the picture it shows. */
export const NoticeViewCfg = {
  UI_Name_Task: { name: 'TaskLayer', icon: 'tongyong/icon_task1.png' },
} as const;
