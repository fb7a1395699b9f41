import { beforeEach, expect, test, vi } from 'vitest';
import { HeroInfoRequest, HeroInfoResponse } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { openTables } from '../../../core/cfg/testTables';
import { RoleShowInfoType } from '../../../core/enums/popups';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { PlayerProfile } from '../../../core/state/PlayerProfile';
import { BR } from '../../../core/text/markup';
import { dialogs } from '../../../engine/dialogs/dialogs';
import { ItemMgr } from '../../item/ItemMgr';
import { startTestViews, type TestViews } from '../../view/testView';
import { startTestNet } from '../testNet';
import { RoleInfoLayer } from './RoleInfoLayer';
import { RoleShowInfoLayer } from './RoleShowInfoLayer';
import { SkillInfoLayer } from './SkillInfoLayer';

/**
 * The first grows into the second by its `evolutionid`, so their star rows make one ladder: stars
 * 5 to 8 of the first, then 10 of the second.
 */
const HERO = 2140105;
const GROWN = 2140110;
let views: TestViews;
let net: ReturnType<typeof startTestNet>;

/**
 * Ids are 20 + level and the parameter is level * 100, so level 2 has id 22 and reads 伤害200. The
 * notes cover a text with a name of -1, no text with an empty name, a text with a name, and a text
 * past the end of the names.
 */
const skill = (level: number) => ({
  id: 20 + level,
  name: '青龙斩',
  icon: '-1',
  skillclass: 2,
  condition: 3,
  levelmax: 3,
  describe: '伤害%d',
  parametertype: [0],
  parameternum: [level * 100],
  statename: [-1, '', '灼烧'],
  state: ['无名', -1, '每回合掉血', '无题'],
});
/** The second place in the lists is the skill of rage. */
const starRow = (heroid: number, starlv: number, level: number, activation: number) => ({
  id: heroid * 100 + starlv,
  heroid,
  starlv,
  puanger: 1,
  anger: 20 + level,
  skill: 0,
  passive1: 0,
  passive2: 0,
  passive3: 0,
  level: [1, level, 0, 0, 0, 0],
  activation: [-1, activation, -1, -1, -1, -1],
});

beforeEach(() => {
  views = startTestViews();
  net = startTestNet();
  vi.spyOn(console, 'warn').mockReturnValue();
  // The skill has level 1 at stars 5 and 6, level 2 at 7 and 8, and level 3 at 10. The activation
  // in a row is the star of the next level, hence 7, then 10, then -1 at the top.
  const stars = [
    starRow(HERO, 5, 1, 7),
    starRow(HERO, 6, 1, 7),
    starRow(HERO, 7, 2, 10),
    starRow(HERO, 8, 2, 10),
    starRow(GROWN, 10, 3, -1),
  ];
  openTables({
    [Res.CONFIG.SKILL_GROUP]: Object.fromEntries([1, 2, 3].map((level) => [20 + level, skill(level)])),
    [Res.CONFIG.HERO_ADVANCED]: Object.fromEntries(stars.map((row) => [row.id, row])),
    [Res.CONFIG.HERO_ADVANCED_DATA]: { [HERO]: { evolutionid: GROWN }, [GROWN]: { evolutionid: -1 } },
    [Res.CONFIG.HERO_DATA]: {
      [HERO]: {
        id: HERO,
        name: '关羽',
        startcs: 5,
        herotype: 1,
        power: 1,
        soulposition1: 1,
        soulposition2: 0,
        attributeValue: [{ type: 101, count: 1000 }],
      },
    },
    [Res.Json.JSON_HeroGrade]: [{ id: HERO, stagemax: 2 }],
    [Res.Json.JSON_HeroStageCost]: [0, 1, 2].map((id) => ({ id, condition: 20 * (id + 1), attributeValue: [] })),
    [Res.CONFIG.ATTRIBUTE]: {
      101: { chineseName: '生命', icon: '-1', percentParameter: 1 },
      121: { chineseName: '暴击', icon: '-1', percentParameter: 100 },
    },
    [Res.CONFIG.GLOBAL_PARAMETER]: { lifePowerValue: 0.5 },
  });
  ServiceHub.player = { info: new PlayerProfile() };
  ServiceHub.hero = { getHeroCollectCfgByHeroId: () => ({ icon: 'a.png', name: '关羽', qualifications: 14 }) } as never;
  ServiceHub.ui = { showView: vi.fn() } as never;
  new ItemMgr();
});

/**
 * Breaks become newlines before the other tags go; the other way round they would be stripped with
 * them and the lines would run together.
 */
const words = (markup: string) =>
  markup
    .replace(/<br>/gi, '\n')
    .replace(/<[^>]+>/g, '')
    .trim();

// Stage 2 is below the condition of 3, so the present level bears 3阶解锁. Level 2 takes its star 7
// from a row of level 1, and level 3 its star 10 from a row of level 2.
test('a skill tells what its next levels do and which star brings them', () => {
  const { lab_lv, html_content, html_levels } = views.open(SkillInfoLayer, [21, HERO, 5, 2, true]);
  expect([lab_lv.text, words(html_content.innerHTML)]).toEqual(['Lv.1', '伤害100(3阶解锁)']);
  expect(words(html_levels.innerHTML)).toBe('lv.2 伤害200 \n(7星解锁)\nlv.3 伤害300 \n(10星解锁)');
});

test('a skill that needs no stage is never called locked', () => {
  // The row is copied before the tables are opened again, and the new one differs from it in the
  // condition alone.
  const { ...row } = CfgUtil.getJsonDataById(Res.Json.JSON_Skill, 'id', 21)!;
  openTables({ [Res.CONFIG.SKILL_GROUP]: { 21: { ...row, condition: 0 } } });
  // A stage of -1 is below even a condition of 0, so comparing the two would not be enough to keep
  // the lock text away.
  expect(words(views.open(SkillInfoLayer, [21, HERO, 5, -1]).html_content.innerHTML)).toBe('伤害100');
});

// Skill 23 is level 3 of 3 and the grown form has a single star row, so no further level is found.
// Id 99 has no row in the tables.
test('a skill at its top has no next level; one that no table knows does not open', () => {
  const { html_levels } = views.open(SkillInfoLayer, [23, GROWN, 10, 5, true]);
  expect(words(html_levels.innerHTML)).toBe('技能已达最大等级');
  views.open(SkillInfoLayer, [99]);
  expect(dialogs.open()).toEqual([]);
});

test('a skill shows every note that it has, and no empty one', () => {
  const card = views.open(SkillInfoLayer, [21]);
  // Splitting at the breaks would turn an empty note into an extra empty entry, which the
  // comparison would catch.
  expect(card.html_notes.innerHTML.split(BR).map(words)).toEqual(['无名', '灼烧', '每回合掉血', '无题']);
});

test('the portrait of a card leads to the hero book', () => {
  const card = views.open(RoleShowInfoLayer, [{ dataId: HERO, code: 'a', level: 9 }]);
  views.tap(card.img_bg);
  // The code of the tapped card is not handed on, just its hero and level.
  expect(ServiceHub.ui.showView).toHaveBeenCalledWith('RoleShowInfoLayer', [
    { dataId: HERO, level: 9 },
    RoleShowInfoType.TYPE_BASE,
  ]);
});

test('a hero of the book is shown as far as its first star can raise it', () => {
  const card = views.open(RoleShowInfoLayer, [{ dataId: HERO }, RoleShowInfoType.TYPE_BASE]);
  // A `stagemax` of 2 gives two lit pips, and 1000 life at 0.5 gives the power of 500. Nothing is
  // asked of the server, as the tables are enough.
  const pips = card.list_stage.cells.map(({ img_pip }) => img_pip.skin);
  expect([card.fot_value.text, pips, card.box_equip.visible, net.asked()]).toEqual([
    '500',
    ['tongyong/img_jinjie1.png', 'tongyong/img_jinjie1.png'],
    false,
    [],
  ]);
});

test('the card of a hero shows what the server tells, and closes when there is none', () => {
  const open = () => views.open(RoleShowInfoLayer, [{ dataId: HERO, code: 'h1' }, RoleShowInfoType.TYPE_ALL, 'p1']);
  const card = open();
  expect(net.asked()).toEqual([HeroInfoRequest.of({ code: 'h1', playerCode: 'p1' })]);
  const base = { code: 'h1', dataId: HERO, star: 5, battlepower: 900 };
  net.answer(HeroInfoResponse, { info: { base, stage: 1, magicB: 3 } });
  // Four pieces of equipment and the one place for a soul jade.
  expect([card.fot_value.text, card.list_equip.array!.length, card.lab_bingfanone.visible]).toEqual(['900', 5, false]);
  // The first card has to go before the second opens, or it would still be on top when the refused
  // answer is checked.
  card.close();
  open();
  net.answer(HeroInfoResponse, { result: { number: 5 } });
  expect(dialogs.top()).toBeUndefined();
});

// A `uniontech` of 0 is a level, and -1 or a missing one is locked; for `pyx` 0 is locked too. A
// row that is locked still has its button in the second and third case.
test.each([
  [{}, ['未解锁', '未解锁'], false],
  [{ uniontech: 0, pyx: 0 }, ['Lv.0', '未解锁'], true],
  [{ uniontech: -1, pyx: 4 }, ['未解锁', 'Lv.4'], true],
])('bonus levels of %o', (levels, values, canGo) => {
  const hero = { base: { dataId: HERO, star: 5, level: 1, battlepower: 0 }, stage: 1, ...levels };
  const { list_bonus, list_special } = views.open(RoleInfoLayer, [{ ...hero, property: [{ type: 121, count: 1500 }] }]);
  // The attribute has a `percentParameter` of 100, so 1500 is shown as 1500 / 100 = 15%.
  expect(list_special.cell(0)!.lab_value.text).toBe('15%');
  expect(list_bonus.cells.map(({ lab_value }) => lab_value.text)).toEqual(values);
  expect(list_bonus.cells.every(({ btn_go }) => btn_go.visible)).toBe(canGo);
});
