/** The description of a recipe. Nobody writes one by hand, so a skill cannot say other than it does. */
import { attributes } from '../battle/attributes';
import { Buff } from '../battle/buffs';
import {
  AIMS,
  type Amount,
  type Bestow,
  type Effect,
  FOR_GOOD,
  PERCENT,
  type Recipe,
  type Strike,
  type Trigger,
} from './recipe';

/** Words, and between them the numbers that the skill's level fills in. */
type Phrase = readonly (string | Amount)[];

/**
 * A template tag that keeps amounts as objects instead of turning them into text. There is one
 * more piece of words than there are values, so the last lookup gives undefined and adds nothing;
 * an undefined value vanishes the same way. Phrases put inside others are flattened, which leaves
 * one flat list in reading order.
 */
const say = (words: TemplateStringsArray, ...values: (string | Amount | Phrase | undefined)[]): Phrase =>
  words.flatMap((word, index) => [word, values[index] ?? []].flat());

/**
 * The record must cover every buff, so a new one does not compile until it has words. Buffs
 * without a strength ignore `power`.
 */
const BUFFS: Record<Buff, (power?: Amount) => Phrase> = {
  [Buff.attackUp]: (power) => say`攻击提升${power}`,
  [Buff.attackDown]: (power) => say`攻击降低${power}`,
  [Buff.defenceUp]: (power) => say`防御提升${power}`,
  [Buff.defenceDown]: (power) => say`防御降低${power}`,
  [Buff.shield]: (power) => say`获得相当于生命上限${power}的护盾`,
  [Buff.mending]: (power) => say`每回合恢复施放者攻击力${power}的生命`,
  [Buff.burn]: (power) => say`灼烧，每回合受到攻击力${power}的伤害`,
  [Buff.poison]: (power) => say`中毒，每回合受到攻击力${power}的伤害`,
  [Buff.frost]: () => say`冰冻`,
  [Buff.stun]: () => say`眩晕`,
  [Buff.silence]: () => say`沉默`,
  [Buff.critUp]: (power) => say`暴击率提升${power}`,
  [Buff.ward]: (power) => say`受到的伤害降低${power}`,
  [Buff.guard]: (power) => say`有${power}的概率替队友承受单体攻击`,
  [Buff.thorns]: (power) => say`反弹所受伤害的${power}`,
  [Buff.curse]: (power) => say`受到诅咒，所受治疗减半，每回合受到攻击力${power}的伤害`,
  [Buff.secondLife]: (power) => say`在阵亡时以${power}的生命复活（每场战斗限1次）`,
};

const TRIGGERS: Record<Trigger, string> = {
  opening: '战斗开始时，',
  struck: '受到攻击后，',
  kill: '击败敌人后，',
  wounded: '生命首次低于一半时，',
};

const perhaps = (chance?: Amount): Phrase => (chance ? say`有${chance}的概率` : []);

/**
 * Each optional clause adds its number right where it is read. For `percent(360, 35)` with an
 * execution at `percent(20, 2)` the phrase holds two amounts, the power first and the threshold
 * second.
 */
const strikeWords = ({ aim, power, crit, steal, execute, angerOnKill }: Strike): Phrase => [
  ...say`对${AIMS[aim]}造成攻击力${power}的伤害`,
  ...(crit ? say`，此击暴击率提升${crit}` : []),
  ...(steal ? say`，伤害的${steal}转为自身生命` : []),
  ...(execute ? say`，若其生命低于${execute}则直接斩杀（对首领无效）` : []),
  ...(angerOnKill ? say`，若将其击败，恢复${angerOnKill}点怒气` : []),
];

/**
 * The rounds are written straight into the text, so they are not among the numbers that grow with
 * the level.
 */
const buffWords = ({ aim, buff, power, chance, rounds }: Bestow): Phrase =>
  say`${perhaps(chance)}使${AIMS[aim]}${BUFFS[buff](power)}${rounds === FOR_GOOD ? '' : `，持续${rounds}回合`}`;

function effectWords(effect: Effect): Phrase {
  const whom = AIMS[effect.aim];
  // The word for `them` already serves as a possessive, while the others need 的: 其增益状态, but
  // 自身的减益状态.
  const whose = effect.aim === 'them' ? whom : `${whom}的`;
  switch (effect.kind) {
    case 'strike':
      return strikeWords(effect);
    case 'buff':
      return buffWords(effect);
    case 'heal':
      return say`为${whom}恢复攻击力${effect.power}的生命`;
    case 'revive':
      return say`使${whom}以${effect.power}的生命复活（每人每场战斗限1次）`;
    case 'rouse':
      return say`为${whom}恢复${effect.power}点怒气`;
    case 'calm':
      return say`使${whom}失去${effect.power}点怒气`;
    case 'cleanse':
      return say`清除${whose}减益状态`;
    case 'dispel':
      return say`驱散${whose}增益状态`;
  }
}

/**
 * A raising recipe has no effects and is told apart by its `raises` key; it is one short sentence.
 * All else is built as trigger, chance, then the effects joined by semicolons. The gift 枯木逢春 thus
 * reads 生命首次低于一半时，清除自身的减益状态；使自身每回合恢复施放者攻击力%s%的生命，持续2回合。
 */
function phraseOf(recipe: Recipe): Phrase {
  if ('raises' in recipe) return say`${attributes.find(recipe.raises)!.chineseName}提升${recipe.by}。`;
  const { trigger, chance, effects } = recipe;
  const deeds = effects.flatMap((effect, index) => say`${index > 0 ? '；' : ''}${effectWords(effect)}`);
  return say`${trigger && TRIGGERS[trigger]}${perhaps(chance)}${deeds}。`;
}

/** The text with a %s for each of the numbers. */
export function wording(recipe: Recipe): { text: string; numbers: Amount[] } {
  const phrase = phraseOf(recipe);
  // The second percent sign is part of the text. Percentages are stored in hundredths of a
  // percent, so 15% is 1500 and must be divided by 100 before it fills its place.
  const written = (part: string | Amount) => (typeof part === 'string' ? part : part.as === PERCENT ? '%s%' : '%s');
  // Both come from the same phrase, so the numbers stand in the order of their placeholders. They
  // are still amounts, to be worked out for a level.
  return { text: phrase.map(written).join(''), numbers: phrase.filter((part) => typeof part !== 'string') };
}
