/** All that waits for the player in the rankings; city and campaign both lead there. */
export const rankBadges = [
  '征战_排行榜按钮',
  '排行榜_膜拜_征战',
  '排行榜_膜拜_战力',
  '排行榜_膜拜_竞技场',
  '排行榜_膜拜_修炼塔',
  '排行榜_进度宝箱_修炼塔',
  '排行榜_进度宝箱_征战',
  '排行榜_进度宝箱_战力',
] as const;
