import { Buff } from '../buffs';
import { inPlace } from './looks';
import { bestow, type CastRecipe, calm, cleanse, dispel, heal, percent, plain, recipe, strike } from './recipe';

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
};
