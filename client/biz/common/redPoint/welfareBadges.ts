/** What lights the button of the welfare hub, in either city. */
export const welfareBadges = [
  '活动_签到奖励,TYPE_签到',
  '活动_月卡奖励,TYPE_尊贵月卡',
  '活动_每周特惠奖励,TYPE_每周特惠',
  '活动_每月特惠奖励,TYPE_每月特惠',
  '活动_成长基金奖励,TYPE_成长基金',
  '活动_修炼塔基金奖励,TYPE_修炼塔基金',
  '活动_征战基金奖励,TYPE_征战基金',
  '活动_扫荡基金奖励,TYPE_扫荡基金',
] as const;
