/** The announcement that greets everybody who logs in, in the markup of the game's texts. */
export const notice = [
  "<span style='color:#c8452f;font-weight:bold'>欢迎来到仙山！</span>",
  "<span style='color:#522f09'>各位修士，山门已开。六族英雄齐聚，且看谁能登上天梯之巅。</span>",
  "<span style='color:#855332'>一、每日登录、签到与日常任务都有仙玉可领，别让它们过夜。</span>",
  "<span style='color:#855332'>二、下线之后，英雄们仍在野外历练，记得回来领取奖励。</span>",
  "<span style='color:#855332'>三、请勿把账号与密码告诉他人，仙宫管事从不会向你索要密码。</span>",
].join('<br>');
