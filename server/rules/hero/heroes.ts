import { heroData } from '../../../content/tables/hero/heroData';
import { heroGrades, heroStages } from '../../../content/tables/hero/heroLevels';
import { heroStars, wonOrders } from '../../../content/tables/hero/heroStars';
import type { Draft } from '../../../protocol/codec';
import { Result } from '../../../protocol/enums/result';
import { FormatType, PLAINS_TEAMS } from '../../../protocol/kinds';
import type { HeroDetail, HeroRecord } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Format, Hero } from '../../game/state';
import { type Army, armyOf } from '../battle/army';
import { powerOfValues, starKey } from '../battle/attributes';
import { techLineOf } from '../guild/tech';
import { collect } from './collection';
import { heroUpper } from './heroBag';

export const HERO_SLOTS = ['FU', 'FM', 'FD', 'BU', 'BM', 'BD'] as const;
export const ARTIFACT_SLOTS = ['NB1', 'NB2', 'NB3'] as const;

export const emptyFormat = (): Format => ({
  FU: '',
  FM: '',
  FD: '',
  BU: '',
  BM: '',
  BD: '',
  NB1: '',
  NB2: '',
  NB3: '',
});

/** The star and its orders set the highest level; the stages open the way to it. */
export function levelCap(hero: Pick<Hero, 'dataId' | 'star' | 'stage'> & Partial<Pick<Hero, 'starStage'>>): number {
  const { dataId, stage } = hero;
  const top = wonOrders(hero).reduce(
    (cap, { herolvup }) => cap + herolvup,
    heroStars.find(starKey(hero))?.herolvup ?? 1,
  );
  const last = heroGrades.find(dataId)?.stagemax ?? 0;
  return stage >= last ? top : Math.min(top, heroStages.find(stage)?.condition ?? top);
}

/** How many more heroes a player can have. */
export const heroRoom = (player: Player): number => Math.max(heroUpper(player) - player.roster.heroes.length, 0);

export function addHero(player: Player, dataId: number): Hero {
  const { roster } = player;
  const { startcs } = heroData.find(dataId) ?? refuse(Result.ParamError);
  if (heroRoom(player) === 0) refuse(Result.HeroCountUpper);
  roster.made++;
  const hero: Hero = {
    // Cards of several players meet in one view, so no two heroes anywhere share a code.
    code: `${player.code}h${roster.made}`,
    dataId,
    star: startcs,
    level: 1,
    stage: 0,
    lock: false,
    equips: [0, 0, 0, 0],
    souls: [null, null],
    magics: [0, 0, 0],
    starStage: [],
  };
  roster.heroes.push(hero);
  collect(player, dataId);
  return hero;
}

/** The kinds of formation that each hero stands in, by the codes of those who stand in any. */
function standing({ formats, plainsTeams = [] }: Pick<Army, 'formats' | 'plainsTeams'>): Map<string, number[]> {
  const kinds = new Map<string, number[]>();
  const note = (format: Format, kind: number) => {
    for (const slot of HERO_SLOTS) {
      const known = kinds.get(format[slot]);
      if (!known) kinds.set(format[slot], [kind]);
      else if (known.at(-1) !== kind) known.push(kind);
    }
  };
  for (const kind in formats) note(formats[kind]!, Number(kind));
  for (const team of plainsTeams) note(team, PLAINS_TEAMS);
  return kinds;
}

/** The kinds of formation that a hero stands in. */
export const formatsOf = (army: Pick<Army, 'formats' | 'plainsTeams'>, code: string): number[] =>
  standing(army).get(code) ?? [];

/** The heroes of one kind of formation, in the order of the roster. */
export function standingIn({ heroes, formats }: Pick<Army, 'heroes' | 'formats'>, kind: number): Hero[] {
  const codes = new Set(HERO_SLOTS.map((slot) => formats[kind]?.[slot]));
  return heroes.filter(({ code }) => codes.has(code));
}

export function heroRecord(hero: Hero, army: Army, kinds = formatsOf(army, hero.code)): Draft<HeroRecord> {
  return {
    code: hero.code,
    dataId: hero.dataId,
    star: hero.star,
    level: hero.level,
    lock: hero.lock,
    duty: kinds.includes(FormatType.NORMAL),
    formats: kinds,
    platformLv: army.lent?.get(hero.code) ?? -1,
    battlepower: powerOfValues(army.valuesOf(hero)),
    starStage: hero.starStage,
  };
}

export const heroRecords = (player: Player): Draft<HeroRecord>[] =>
  player.turn.reading(() => {
    const army = armyOf(player);
    const kinds = standing(army);
    return army.heroes.map((hero) => heroRecord(hero, army, kinds.get(hero.code) ?? []));
  });

export function heroDetail(hero: Hero, army: Army): Draft<HeroDetail> {
  const [soulA, soulB] = hero.souls;
  const [magicA, magicB, magicC] = hero.magics;
  return {
    base: heroRecord(hero, army),
    stage: hero.stage,
    levelUpper: levelCap(hero),
    property: [...army.valuesOf(hero)].map(([type, count]) => ({ type, count })),
    equips: hero.equips,
    soulA,
    soulB,
    magicA,
    magicB,
    magicC,
    uniontech: army.tech?.find(({ dataId }) => dataId === techLineOf(hero))?.level ?? -1,
    pyx: army.seals?.find(({ camp }) => camp === heroData.find(hero.dataId)?.power)?.level ?? 0,
  };
}

/** The battle power of a player: that of the heroes in the general formation. */
export function formationPower(army: Army): number {
  return standingIn(army, FormatType.NORMAL).reduce((sum, hero) => sum + powerOfValues(army.valuesOf(hero)), 0);
}
