/** What a fight shows is loaded before it begins, so that nothing comes late. */
import type { SkillShowRow } from '../../../../../content/tables/battle/skills';
import { SkillClass } from '../../../../../protocol/enums/skill';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { lineOf } from '../../../../core/general/heroes/heroes';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UISkin } from '../../../../ui/tables/UISkin';
import { DamageWords } from './DamageValue';
import { BANNER_FLAME, FightSkin } from './fightSkins';
import type { FighterEntry } from './HeroObject';
import { ANGER_PIP_SKINS } from './layout';
import { isArt } from './playEffect';

const { PNG_NUM_YELLOW, PNG_NUM_RED, PNG_NUM_BLUE, PNG_NUM_GREEN, PNG_NUM_PURPLE } = Res.Png;
const IN_EVERY_FIGHT = [
  ...[PNG_NUM_YELLOW, PNG_NUM_RED, PNG_NUM_BLUE, PNG_NUM_GREEN, PNG_NUM_PURPLE],
  ...[DamageWords, FightSkin, Res.Fight, UISkin.CAMP_TYPE].flatMap((files) => Object.values<string>(files)),
  ...ANGER_PIP_SKINS,
  BANNER_FLAME,
  `${Res.Sound.sound_hero_hit}.wav`,
];

const effectsOf = (cast: (show: Readonly<SkillShowRow>) => boolean): string[] =>
  CfgTables.getTable(Res.CONFIG.SKILL_SHOW)
    .rows.filter(cast)
    .flatMap(({ skillEffUrl, hitEffTop }) => [skillEffUrl, hitEffTop]);

/** The last digit of a skill is its level, and the last one of a hero's show is its slot. */
const withoutLast = (id: number) => Math.floor(id / 10);

function filesOf({ position, dataId }: FighterEntry): string[] {
  if (ServiceHub.fight.roleLayout.getPosInfo(position).type === 'shenqi') {
    const artifact = CfgTables.getTable(Res.CONFIG.WEAPON).getCfg(dataId);
    if (!artifact) return [];
    return [artifact.animation, artifact.circularIcon, ...effectsOf(({ id }) => id === withoutLast(artifact.skillId))];
  }
  const hero = CfgTables.getTable(Res.CONFIG.HERO_DATA).getCfg(dataId);
  if (!hero) return [];
  return [hero.animation, hero.icon, hero.skillname, ...effectsOf(({ id }) => withoutLast(id) === lineOf(dataId))];
}

/** The files of a line-up: its figures and banners, the effects of skills and buffs, and what every fight shows. */
export function stageFiles(format: readonly FighterEntry[]): string[] {
  // A line-up tells neither the strategy books of its heroes nor the buffs that will come.
  const skills = effectsOf(({ skillclass }) => skillclass === SkillClass.兵法技能);
  const buffs = CfgTables.getTable(Res.CONFIG.BUFF_DATA).rows.flatMap(({ buffshow, bufficon }) => [buffshow, bufficon]);
  return [...new Set([...format.flatMap(filesOf), ...IN_EVERY_FIGHT, ...skills, ...buffs].filter(isArt))];
}
