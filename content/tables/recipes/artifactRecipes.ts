import { Buff } from '../battle/buffs';
import { inPlace } from './looks';
import { bestow, type CastRecipe, calm, cleanse, dispel, heal, percent, plain, recipe, rouse, strike } from './recipe';

/** An artifact plays its own animation; `hit` is what it leaves on those whom it strikes. */
const skill = (name: string, hit: string, ...effects: CastRecipe['effects']) => ({
  name,
  recipe: recipe(inPlace(hit), ...effects),
});

/** The skill of each artifact, by its name. The skill's level is the artifact's star. */
export const ARTIFACT_SKILLS: Readonly<Record<string, { name: string; recipe: CastRecipe }>> = {
  轩辕剑: skill('人皇一剑', 'jianguang', strike('random1', percent(150, 20))),
  昆仑镜: skill('镜照本相', 'shouji2', strike('random2', percent(70, 10)), dispel('them')),
  东皇钟: skill(
    '钟镇八荒',
    'shouji2',
    strike('frontRow', percent(50, 8)),
    bestow('them', Buff.stun, 1, { chance: percent(20, 4) }),
  ),
  盘古斧: skill(
    '开天辟地',
    'baozha2',
    strike('lane', percent(90, 12)),
    bestow('them', Buff.defenceDown, 2, { power: percent(15, 3) }),
  ),
  炼妖壶: skill(
    '壶中炼火',
    'shouji5',
    strike('backRow', percent(45, 6)),
    bestow('them', Buff.burn, 2, { power: percent(12, 2) }),
  ),
  昊天塔: skill('宝塔护身', 'shouji2', bestow('ownFrontRow', Buff.shield, 2, { power: percent(10, 2) })),
  伏羲琴: skill('清音乱心', 'shouji2', strike('random3', percent(50, 7)), calm('them', plain(1))),
  神农鼎: skill('百草济世', 'zhiliao', heal('mostHurt3', percent(45, 8)), cleanse('them')),
  崆峒印: skill(
    '大印镇岳',
    'baozha2',
    strike('strongest', percent(150, 20)),
    bestow('them', Buff.stun, 1, { chance: percent(40, 8) }),
  ),
  女娲石: skill(
    '五色补天',
    'zhiliao',
    heal('friends', percent(25, 5)),
    bestow('them', Buff.mending, 2, { power: percent(10, 2) }),
  ),
  太极图: skill('两仪化生', 'shouji2', bestow('friends', Buff.ward, 2, { power: percent(10, 2) }), cleanse('them')),
  混元伞: skill('遮天蔽日', 'shouji2', bestow('friends', Buff.shield, 2, { power: percent(7, 1) })),
  芭蕉扇: skill(
    '八万罡风',
    'shouji5',
    strike('enemies', percent(30, 5)),
    bestow('them', Buff.attackDown, 2, { power: percent(8, 2) }),
  ),
  金箍棒: skill('当头一棒', 'baozha2', strike('frontRow', percent(85, 12), { crit: percent(20, 4) })),
  落日弓: skill('一箭落日', 'jianguang', strike('weakest', percent(170, 24), { execute: percent(10, 2) })),
  宝莲灯: skill(
    '莲华普照',
    'zhiliao',
    heal('mostHurt3', percent(50, 8)),
    bestow('them', Buff.defenceUp, 2, { power: percent(15, 3) }),
  ),
  乾坤圈: skill(
    '撼海摇山',
    'shouji2',
    strike('random4', percent(50, 7)),
    bestow('them', Buff.defenceDown, 2, { power: percent(12, 3) }),
  ),
  风火轮: skill(
    '风火燎原',
    'shouji5',
    strike('enemies', percent(28, 4)),
    bestow('them', Buff.burn, 2, { power: percent(10, 2) }),
  ),
  玉净瓶: skill('杨枝甘露', 'zhiliao', heal('mostHurt', percent(130, 20)), cleanse('them'), rouse('them', plain(1))),
  招魂幡: skill(
    '摄魂夺魄',
    'shouji2',
    strike('random3', percent(50, 7)),
    bestow('them', Buff.curse, 2, { power: percent(12, 2) }),
  ),
  定海珠: skill(
    '五色毫光',
    'shouji2',
    strike('backRow', percent(60, 9)),
    bestow('them', Buff.silence, 1, { chance: percent(25, 5) }),
  ),
  金蛟剪: skill('双蛟交剪', 'jianguang', strike('lane', percent(120, 16)), dispel('them')),
  镇海戟: skill(
    '怒海凝冰',
    'shouji5',
    strike('random3', percent(60, 9)),
    bestow('them', Buff.frost, 1, { chance: percent(20, 4) }),
  ),
  封神榜: skill(
    '敕封诸神',
    'shouji2',
    bestow('friends', Buff.attackUp, 2, { power: percent(12, 2) }),
    bestow('them', Buff.critUp, 2, { power: percent(8, 2) }),
  ),
};
