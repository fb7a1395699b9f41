/*
 * Plays through the bonds from the client, with a real view and the server's rules behind it. The
 * player's artifacts are cut down first, then one bond is raised tier by tier, and after each step
 * the buttons, red dots, lit lines, refusals and the hero's attack are compared.
 */
import { expect, test } from 'vitest';
import { artifactBonds } from '../../../../../../content/tables/artifact/artifactBonds';
import { AttrType } from '../../../../../../protocol/enums/hero';
import { RedPointId } from '../../../../../../protocol/enums/redPointId';
import { Result } from '../../../../../../protocol/enums/result';
import { FormatType } from '../../../../../../protocol/kinds';
import { NiuBeeFettersRequest } from '../../../../../../protocol/messages';
import { artifactsOf } from '../../../../../../server/rules/artifact/artifacts';
import { armyOf } from '../../../../../../server/rules/battle/army';
import { testGame } from '../../../../../../tests/testGame';
import { getIsRed } from '../../../../../core/general/redPoints';

const VIEW = 'ShenQiFettersLayer';

test('tiers are activated from the lowest up, light their line, and the highest one counts in the formation', async () => {
  const game = await testGame('rich');
  game.onServer((player) => {
    // Only the first two artifacts stay, and each gets 1 + its id as its star: 2 for artifact 1
    // and 3 for artifact 2. Their bond can thus reach star 2 but not 3.
    const state = artifactsOf(player);
    state.owned = state.owned.slice(0, 2).map((artifact) => ({ ...artifact, star: 1 + artifact.dataId }));
  });
  // Measures the same hero with the normal formation and with none, to show that the bonus reaches
  // only the first.
  const attacks = () =>
    game.onServer((player) => {
      const { valuesOf } = armyOf(player);
      const hero = player.roster.heroes.at(-1)!;
      return [player.formats[FormatType.NORMAL], undefined].map((at) => valuesOf(hero, at).get(AttrType.ATTACK)!);
    });
  const [fielded, benched] = attacks();
  await game.open('ShenQiLayer');
  await game.settle();
  await game.tap('ShenQiLayer btn_atlas');
  const { box_chart, list_tier } = await game.view(VIEW);
  const offered = () => [0, 1].map((index) => list_tier.cell(index)!.btn_active.visible);
  const dots = () => [1, 2, 3].map((id) => box_chart.find(`img_frame${id}`)!.find('img_red')!.visible);
  const lit = () => box_chart.children.filter((node) => node.name.startsWith('route') && node.visible);
  const refusalOf = (dataId: number) => expect(game.ask(NiuBeeFettersRequest, { dataId })).rejects;

  for (const { weaponID } of artifactBonds.rows) expect(box_chart.find(`route${weaponID.join('_')}`)).toBeDefined();
  await game.tap(`${VIEW} btn_look`);
  expect(game.toasts.at(-1)).toBe('暂无属性可查看');
  // Both tiers are ready, but the second is not offered while the first is inactive. Artifact 3 is
  // not owned, so it has no dot.
  expect([offered(), dots(), lit()]).toEqual([[true, false], [true, true, false], []]);
  expect(getIsRed(RedPointId.神器_羁绊)).toBe(true);
  await refusalOf(102).toThrow(`${Result.NiubeeFettersLimit}`);

  await game.tap(`${VIEW} list_tier[0] btn_active`);
  // This button appears only after the tap before it has activated the first tier.
  await game.tap(`${VIEW} list_tier[1] btn_active`);
  expect([...offered(), ...dots(), getIsRed(RedPointId.神器_羁绊)]).not.toContain(true);
  expect(lit().map(({ name }) => name)).toEqual(['route1_2']);
  await game.tap(`${VIEW} btn_look`);
  // The 24 comes from tier 102 alone, since a lower tier of the same bond is not added.
  expect(game.toasts.at(-1)).toBe('总:攻击+24  ');
  expect(attacks()).toEqual([fielded! + 24, benched]);
  await refusalOf(102).toThrow(`${Result.NiubeeFettersActived}`);
  // Artifact 1 has only star 2, which is too low for this tier.
  await refusalOf(103).toThrow(`${Result.NiubeeFettersLimit}`);

  await game.tap(`${VIEW} img_frame2`);
  expect(list_tier.array!.slice(0, 3).map(({ id }) => id)).toEqual([101, 201, 102]);
  // Holding a frame opens the skill of artifact 3, while the view beneath keeps the artifact
  // chosen by the tap.
  await game.press(`${VIEW} img_frame3`, 1200);
  expect(game.text('ShenQiSkillInfoLayer lab_skill')).toBe('钟镇八荒');
  expect(game.text(`${VIEW} lab_name`)).toBe('昆仑镜');
});
