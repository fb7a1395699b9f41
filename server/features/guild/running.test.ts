import { expect, it } from 'vitest';
import { heroData } from '../../../content/tables/heroData';
import { AttrType } from '../../../protocol/enums/hero';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import * as m from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { armyOf } from '../../rules/army';
import { donatedToday } from '../../rules/guild/growth';
import { guildAt } from '../../rules/guild/guilds';
import { joinGuild } from '../../rules/guild/members';
import { guildFor } from '../../rules/guild/rights';
import { techOf } from '../../rules/guild/tech';
import { formationPower, heroDetail } from '../../rules/heroes';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });
const look = <T>({ code }: TestPlayer, act: (player: Player) => T) =>
  server.game.turn((turn) => act(turn.player(code)))!;
const join = (who: TestPlayer, guild: string) =>
  look(who, ({ turn, code }) => joinGuild(turn, guildAt(turn, guild)!, code));
const resultOf = async (reply: Promise<{ result: m.ResultInfo | null }>) => (await reply).result!.number;
const diamondsOf = (who: TestPlayer) => look(who, ({ purse }) => purse[RewardType.TYPE_DIAMOND]!);

it('checks each right by the post that is held now', async () => {
  const [leader, vice, member] = [
    await TestPlayer.join(server, 'all.rights'),
    await TestPlayer.join(server, 'middle.vice'),
    await TestPlayer.join(server, 'middle.member'),
  ];
  const guild = look(leader, (player) => guildFor(player).code);
  for (const who of [vice, member]) join(who, guild);
  const otherVice = (await leader.ask(m.UnionManageRequest)).members[1]!.info!.playerCode;
  const before = diamondsOf(leader);
  const steps: [() => Promise<{ result: m.ResultInfo | null }>, number][] = [
    [() => vice.ask(m.UnionExpelRequest, { code: member.code }), Result.UnionNotManager],
    [() => leader.ask(m.UnionViceRequest, { code: vice.code }), 0],
    [() => leader.ask(m.UnionViceRequest, { code: member.code }), Result.UnionViceUpper],
    [() => leader.ask(m.UnionViceRequest, { code: leader.code }), Result.ParamError],
    [() => leader.ask(m.UnionAbdicateRequest, { code: 'nobody' }), Result.UnionTargetNotMember],
    [() => leader.ask(m.UnionApplyDealRequest, { code: member.code, confirm: true }), Result.UnionApplierIsIn],
    [() => leader.ask(m.UnionRecruitRequest), 0],
    [() => leader.ask(m.UnionRecruitRequest), Result.ChatSendFast],
    [() => vice.ask(m.UnionExpelRequest, { code: otherVice }), Result.UnionViceCantExpel],
    [() => vice.ask(m.UnionExpelRequest, { code: leader.code }), Result.UnionViceCantExpel],
    [() => vice.ask(m.UnionViceRequest, { code: otherVice }), Result.UnionNotLeader],
    [() => vice.ask(m.UnionAbdicateRequest, { code: member.code }), Result.UnionNotLeader],
    [() => vice.ask(m.UnionDismissRequest), Result.UnionNotLeader],
    [() => vice.ask(m.UnionNoticeRemendRequest, { notice: '长'.repeat(61) }), Result.UnionNoticeNotStandard],
    [() => vice.ask(m.UnionJoinSetRequest, { join: {}, slogan: ' ' }), Result.UnionSloganNotStandard],
    [() => member.ask(m.UnionApplyListRequest), Result.UnionNotManager],
    [() => member.ask(m.UnionApplyAllRefuseRequest), Result.UnionNotManager],
    [() => member.ask(m.UnionNoticeRemendRequest), Result.UnionNotManager],
    [() => vice.ask(m.UnionExpelRequest, { code: member.code }), 0],
    [() => member.ask(m.UnionManageRequest), Result.UnionOut],
    // Nobody is taken in who has not asked.
    [() => vice.ask(m.UnionApplyDealRequest, { code: member.code, confirm: true }), Result.ParamError],
    [() => leader.ask(m.UnionAbdicateRequest, { code: vice.code }), 0],
    [() => leader.ask(m.UnionDismissRequest), Result.UnionNotLeader],
  ];
  for (const [step, result] of steps) expect(await resultOf(step()), `${step}`).toBe(result);
  expect(diamondsOf(leader)).toBe(before - 15);
});

it('gives one donation and each chest once a day, whatever the guild', async () => {
  const player = await TestPlayer.join(server, 'rich.donor');
  const fill = () => look(player, (one) => (donatedToday(one.turn, guildFor(one)).progress = 3000));
  const donate = () => resultOf(player.ask(m.UnionContributeRequest, { type: 2 }));
  const claim = () => resultOf(player.ask(m.UnionContributeBonusRequest, { box: 20004 }));
  const before = diamondsOf(player);
  fill();
  expect([await claim(), await donate(), await claim()]).toEqual([Result.UnionContribBonusLowScore, 0, 0]);
  await player.ask(m.UnionQuitRequest);
  join(player, 'g2');
  fill();
  expect([await donate(), await claim()]).toEqual([Result.UnionContribDone, Result.UnionContribBonusRewarded]);
  expect(diamondsOf(player)).toBe(before - 100);
  server.pass(daily);
  expect(await donate()).toBe(0);
});

it('raises one class by its technology, while the player has a guild', async () => {
  const player = await TestPlayer.join(server, 'rich.student');
  await player.signIn();
  const cards = () =>
    look(player, (one) =>
      one.roster.heroes.map((hero) => ({
        isServed: [1, 5].includes(heroData.find(hero.dataId)!.herotype),
        defence: armyOf(one).valuesOf(hero).get(AttrType.DEFENCE)!,
        level: heroDetail(hero, armyOf(one)).uniontech,
      })),
    );
  const light = () => resultOf(player.ask(m.UnionTechLightRequest, { dataId: 101 }));
  const plain = cards();
  look(player, (one) => {
    Object.assign(techOf(one)[0]!, { level: 9, pos: 5 });
    one.purse[RewardType.TYPE_联盟积分] = 5000;
  });
  const power = look(player, (one) => formationPower(armyOf(one)));
  expect(await light()).toBe(0);
  expect(player.all(m.BattlePowerNotification).at(-1)!.power).toBeGreaterThan(power);
  expect(await light()).toBe(Result.UnionTechlevelUpper);
  const raised = cards();
  expect(raised.map(({ defence, level }, index) => [defence > plain[index]!.defence, level])).toEqual(
    plain.map(({ isServed }) => [isServed, isServed ? 10 : 0]),
  );
  await player.ask(m.UnionQuitRequest);
  expect(cards()).toEqual(plain.map((card) => ({ ...card, level: -1 })));
  join(player, 'g2');
  expect(cards()).toEqual(raised);

  const before = diamondsOf(player);
  const reset = () => resultOf(player.ask(m.UnionTechResetRequest, { dataId: 101 }));
  expect([await reset(), await reset(), diamondsOf(player)]).toEqual([0, Result.ParamError, before - 100]);
});
