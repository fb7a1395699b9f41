/** The artifacts of legend; the place in the list gives the id. */
export const ARTIFACTS = ['轩辕剑', '昆仑镜', '东皇钟', '盘古斧', '炼妖壶', '昊天塔', '伏羲琴', '神农鼎'];
