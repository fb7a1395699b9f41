import { keyed } from './table';

export interface ArtifactRow {
  id: number;
  name: string;
  /** The place in the chain by which artifacts are unlocked, -1 for the others. */
  order: number;
  quality: number;
  skillId: number;
  /** The spirit power that the skill takes in battle, and its rounds of rest. */
  consume: number;
  skillCd: number;
  animation: string;
  icon: string;
  circularIcon: string;
  bigIcon: string;
  exhibitionPic: string;
  describe: string;
}

export interface ArtifactShardRow {
  id: number;
  name: string;
  icon: string;
  quality: number;
  /** How many unlock the artifact. */
  synthesis: number;
  describe: string;
  typedes: string;
  effect: string;
}

export interface ArtifactSlotRow {
  id: number;
  lv: number;
}

const ARTIFACTS: readonly [string, string][] = [
  ['轩辕剑', '人皇所佩之剑，一面日月星辰，一面山川草木。'],
  ['昆仑镜', '照见过去未来的古镜。'],
  ['东皇钟', '钟声响处，天地寂然。'],
  ['盘古斧', '劈开混沌的那一斧，余威至今未散。'],
  ['炼妖壶', '壶中自有天地，能收万妖。'],
  ['昊天塔', '九层宝塔，镇压一方。'],
  ['伏羲琴', '弦动心动，万物皆醉。'],
  ['神农鼎', '百草千炼，鼎中有生机。'],
  ['崆峒印', '印落之处，山河稳固。'],
  ['女娲石', '补天遗石，能续断绝之命。'],
  ['山河社稷图', '一卷展开，身在画中。'],
  ['捆仙绳', '越挣扎，缚得越紧。'],
  ['混元伞', '撑开便遮天蔽日。'],
  ['定海珠', '二十四珠齐出，四海皆平。'],
  ['芭蕉扇', '一扇熄火，二扇生风，三扇落雨。'],
  ['紫金葫芦', '应声者，请入葫芦。'],
  ['九节杖', '杖点之处，病痛尽消。'],
  ['照妖镜', '镜前没有秘密。'],
  ['风火轮', '踏火乘风，转瞬千里。'],
  ['乾坤圈', '掷出如流星，收回如明月。'],
  ['打神鞭', '专打榜上有名之神。'],
  ['杏黄旗', '旗展千朵金莲，万法不侵。'],
  ['阴阳镜', '一面主生，一面主死。'],
  ['玲珑宝塔', '塔尖一缕光，照彻幽冥。'],
];

export const artifacts = keyed(
  'weapon',
  'id',
  ARTIFACTS.map(([name, describe], index): ArtifactRow => {
    const id = index + 1;
    return {
      id,
      name,
      order: id <= 5 ? id : -1,
      quality: id <= 2 ? 2 : id <= 8 ? 3 : 4,
      skillId: -1,
      consume: 2 + (id % 2),
      skillCd: 4,
      animation: `res/ani/shenqi/${id}/skeleton.json`,
      icon: `shenqi/${id}.png`,
      circularIcon: `shenqi/yuan_${id}.png`,
      bigIcon: `shenqi/da_${id}.png`,
      exhibitionPic: `shenqi/da_${id}.png`,
      describe,
    };
  }),
);

export const artifactShards = keyed(
  'weapondebris',
  'id',
  artifacts.rows.map(
    ({ id, name, icon, quality }): ArtifactShardRow => ({
      id,
      name: `${name}碎片`,
      icon,
      quality,
      synthesis: 20,
      describe: `集齐20个可以唤醒神器${name}。`,
      typedes: '神器碎片',
      effect: `唤醒与升星${name}`,
    }),
  ),
);

/** The player level from which each place for an artifact in the line-up is open. */
export const artifactSlots = keyed('weaponenter', 'id', [
  { id: 1, lv: 25 },
  { id: 2, lv: 45 },
  { id: 3, lv: 70 },
] satisfies ArtifactSlotRow[]);
