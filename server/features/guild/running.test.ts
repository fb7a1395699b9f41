/*
 * Plays the guild features from the client's side: test players send real requests to one server,
 * and the tests compare result codes, balances, red points and hero values. Accounts whose names
 * begin with "all" start as guild leaders and those with "rich" as members, while "middle" ones
 * are put into a guild by the test. Where a request would be too slow or too strict, onServer
 * changes the state directly. The server and its clock are shared by all tests, so each uses
 * account names of its own. Within a test the order of requests matters, as later expectations
 * build on earlier ones.
 */
import { expect, it } from 'vitest';
import { heroData } from '../../../content/tables/hero/heroData';
import { AttrType } from '../../../protocol/enums/hero';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { ChatChannel } from '../../../protocol/enums/social';
import * as m from '../../../protocol/messages';
import { savedTeam } from '../../battle/road/teams';
import { daily } from '../../game/time/periods';
import { armyOf } from '../../rules/battle/army';
import { donatedToday } from '../../rules/guild/growth';
import { guildAt } from '../../rules/guild/guilds';
import { joinGuild } from '../../rules/guild/members';
import { guildFor } from '../../rules/guild/rights';
import { techOf } from '../../rules/guild/tech';
import { formationPower, heroDetail } from '../../rules/hero/heroes';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

/**
 * With a fixed time, requests sent one after another fall at the same moment, which is what makes
 * the second invitation in a row come too soon.
 */
const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });
/**
 * Calls joinGuild directly and so skips the checks of the apply request: level, review, room and
 * the wait after quitting. That lets a player quit one guild and enter another at once.
 */
const join = (who: TestPlayer, guild: string) =>
  who.onServer(({ turn, code }) => joinGuild(turn, guildAt(turn, guild)!, code));

it('checks each right by the post that is held now', async () => {
  const [leader, vice, member] = [
    await TestPlayer.join(server, 'all.rights'),
    await TestPlayer.join(server, 'middle.vice'),
    await TestPlayer.join(server, 'middle.member'),
  ];
  const guild = leader.onServer((player) => guildFor(player).code);
  for (const who of [vice, member]) join(who, guild);
  // Members are listed by post, so behind the leader at index 0 comes the vice leader that the
  // prepared guild was given.
  const otherVice = (await leader.ask(m.UnionManageRequest)).members[1]!.info!.playerCode;
  const before = leader.diamonds();
  // Each step is a function, so its request is sent only when its turn comes, in the state the
  // earlier steps left. A result of 0 means success. Promoting "vice" fills the second post beside
  // the prepared vice leader, which is why the next promotion is refused. After the handover near
  // the end, the former leader may no longer dismiss the guild.
  const steps: [() => Promise<{ result: m.ResultInfo }>, number][] = [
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
  // The message is the source text of the step, so a failure shows which request gave the wrong
  // code.
  for (const [step, result] of steps) expect(await codeOf(step()), `${step}`).toBe(result);
  // Two invitations were asked for, but only one was paid: the refused one cost nothing.
  expect(leader.diamonds()).toBe(before - 15);
});

it('gives one donation and each chest once a day, whatever the guild', async () => {
  const player = await TestPlayer.join(server, 'rich.donor');
  // Fills today's progress of whichever guild the player is in at the moment. Progress belongs to
  // the guild, so this has to be repeated after the change to another.
  const fill = () => player.onServer((one) => (donatedToday(one.turn, guildFor(one)).progress = 3000));
  const donate = () => codeOf(player.ask(m.UnionContributeRequest, { type: 2 }));
  const claim = () => codeOf(player.ask(m.UnionContributeBonusRequest, { box: 20004 }));
  const before = player.diamonds();
  fill();
  // The elements are awaited from left to right: the chest is refused before the player's own
  // donation, even with the guild's progress filled, and opens after it.
  expect([await claim(), await donate(), await claim()]).toEqual([Result.UnionContribBonusLowScore, 0, 0]);
  // Still lit, because three chests are left to claim; the loop below takes them and puts it out.
  expect(player.isLit(RedPointId.联盟_捐献按钮)).toBe(true);
  for (const box of [20001, 20002, 20003]) await player.ask(m.UnionContributeBonusRequest, { box });
  expect(player.isLit(RedPointId.联盟_捐献按钮)).toBe(false);
  await player.ask(m.UnionQuitRequest);
  // The new guild's progress is filled as well, so the refusals that follow come from what the
  // player has already done today, not from a lack of progress.
  join(player, 'g2');
  fill();
  expect([await donate(), await claim()]).toEqual([Result.UnionContribDone, Result.UnionContribBonusRewarded]);
  // One donation was paid in all; the refused second try took nothing.
  expect(player.diamonds()).toBe(before - 100);
  // A day later the red point is lit again and a donation goes through.
  server.pass(daily);
  expect([player.isLit(RedPointId.联盟_捐献按钮), await donate()]).toEqual([true, 0]);
});

it('raises one class by its technology, while the player has a guild', async () => {
  const player = await TestPlayer.join(server, 'rich.student');
  const cards = () =>
    player.onServer((one) =>
      one.roster.heroes.map((hero) => ({
        isServed: [1, 5].includes(heroData.find(hero.dataId)!.herotype),
        defence: armyOf(one).valuesOf(hero).get(AttrType.DEFENCE)!,
        level: heroDetail(hero, armyOf(one)).uniontech,
      })),
    );
  const light = () => codeOf(player.ask(m.UnionTechLightRequest, { dataId: 101 }));
  const plain = cards();
  player.onServer((one) => {
    // Puts the line on the last node of level 9, so that a single lighting completes level 10,
    // with points enough to pay for it.
    Object.assign(techOf(one)[0]!, { level: 9, pos: 5 });
    one.purse[RewardType.TYPE_联盟积分] = 5000;
  });
  const power = player.onServer((one) => formationPower(armyOf(one)));
  expect(await light()).toBe(0);
  expect(player.all(m.BattlePowerNotification).at(-1)!.power).toBeGreaterThan(power);
  // Level 10 is the top, so a second lighting is refused although points may be left.
  expect(await light()).toBe(Result.UnionTechlevelUpper);
  const raised = cards();
  // Heroes of the served classes gain defence and show level 10; the others must show 0 and no
  // gain.
  expect(raised.map(({ defence, level }, index) => [defence > plain[index]!.defence, level])).toEqual(
    plain.map(({ isServed }) => [isServed, isServed ? 10 : 0]),
  );
  await player.ask(m.UnionQuitRequest);
  // Without a guild the values fall back to the plain ones, and each card shows -1 instead of 0,
  // which sets "no guild" apart from "nothing lit".
  expect(cards()).toEqual(plain.map((card) => ({ ...card, level: -1 })));
  join(player, 'g2');
  // The progress was the player's own all along: a different guild brings back exactly the raised
  // values.
  expect(cards()).toEqual(raised);

  const before = player.diamonds();
  const reset = () => codeOf(player.ask(m.UnionTechResetRequest, { dataId: 101 }));
  // The first reset costs 100 diamonds. The second finds nothing lit and is refused unpaid, so the
  // balance falls just once.
  expect([await reset(), await reset(), player.diamonds()]).toEqual([0, Result.ParamError, before - 100]);
});

it('lets one lit node count in a fight, and is red while the next can be paid', async () => {
  const player = await TestPlayer.join(server, 'rich.fighter');
  const setPoints = (points: number) => player.onServer(({ purse }) => (purse[RewardType.TYPE_联盟积分] = points));
  // Takes the power from the playback of a real boss fight, which shows that the bonus reaches the
  // battle and not just the cards.
  const fought = async () => {
    const { playback } = (await player.ask(m.UnionBossChanllengeExecuteRequest)).battleResp!;
    return playback!.playerInfo[0]!.power;
  };
  const lives = () =>
    player.onServer((one) => savedTeam(one).heroes.map(({ values }) => new Map(values).get(AttrType.LIFE)!));
  const [power, plain] = [await fought(), lives()];
  // Exactly enough for four nodes at 80 points each. After one node in each of the four lines
  // nothing is left, so the red point must go out.
  setPoints(4 * 80);
  expect(player.isLit(RedPointId.联盟_科技按钮)).toBe(true);
  for (const dataId of [101, 102, 103, 104]) await player.ask(m.UnionTechLightRequest, { dataId });
  expect(player.isLit(RedPointId.联盟_科技按钮)).toBe(false);
  // One node in each line is enough to raise the life of every hero in the saved team, though no
  // level is complete yet.
  expect(lives().map((life, index) => life > plain[index]!)).toEqual(plain.map(() => true));
  expect(await fought()).toBeGreaterThan(power);
});

it('ends the guild chat of one who is put out, who finds it so at the next log-in', async () => {
  const [leader, member] = [await TestPlayer.join(server, 'all.host'), await TestPlayer.join(server, 'middle.guest')];
  const guild = leader.onServer((player) => guildFor(player).code);
  const word = { channel: ChatChannel.TYPE_GANG, text: '今晚议事' };
  // Logs in afresh and reads the guild from the start answer, so it shows what the server holds
  // and not what the client remembers.
  const guildOnEntering = async () => {
    await member.enter(server);
    return (await member.ask(m.StartGameRequest)).unionInfo?.id;
  };
  const history = async () => (await member.ask(m.ChatHistoryRequest, word)).msg.map(({ text }) => text);
  join(member, guild);
  await leader.ask(m.ChatSendRequest, word);
  // Entering comes first in the array, so the history is read in the new session.
  expect([await guildOnEntering(), await history()]).toEqual([guild, [word.text]]);

  // The member is offline while being expelled, so the loss has to show at the next log-in: no
  // guild, an empty history and no right to speak in the channel.
  member.leave();
  await leader.ask(m.UnionExpelRequest, { code: member.code });
  expect([await guildOnEntering(), await history()]).toEqual([undefined, []]);
  expect(await codeOf(member.ask(m.ChatSendRequest, word))).toBe(Result.ParamError);
});
