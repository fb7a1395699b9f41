/*
 * Plays the guild's part of a day: joining, donating, technology, the boss and the battle.
 * Membership comes first, because the boss and battle habits return at once without a guild code,
 * and only serveGuild asks to join. Work that should run once a day is held back by a named key.
 */
import { donationChests } from '../../content/tables/guild/guilds';
import { techLines } from '../../content/tables/guild/tech';
import { FuncModule } from '../../protocol/enums/funcModule';
import * as m from '../../protocol/messages';
import { membershipOf } from '../../server/rules/guild/guilds';
import { isOpen } from '../../server/rules/player/functions';
import type { Habit } from './SteadyPlayer';

/** Donates gold, takes the chests that are open, and lights a node of each line as far as the points go. */
export const serveGuild: Habit = async (me) => {
  if (!me.look((player) => isOpen(player, FuncModule.TYPE_联盟))) return;
  if (!me.look(membershipOf).code && !(await me.ask(m.UnionQuickRequest))) return;
  const { done, progress, box } = (await me.ask(m.UnionContributeMainRequest))!;
  // A refused donation ends the visit, so chests and technology are not tried. If the donation was
  // already made, the visit goes on to both.
  if (!done && !(await me.ask(m.UnionContributeRequest, { type: 1 }))) return;
  for (const { id, stagecondition } of donationChests.rows)
    if (stagecondition <= progress && !box.includes(id)) await me.ask(m.UnionContributeBonusRequest, { box: id });
  if (!me.isFirstToday('guild technology')) return;
  // The answers are not looked at, so a refusal on one line does not keep the others from being
  // tried.
  for (const { id } of techLines.rows) await me.ask(m.UnionTechLightRequest, { dataId: id });
};

export const fightGuildBoss: Habit = async (me) => {
  if (!me.look(membershipOf).code || !me.isFirstToday('guild boss')) return;
  while (await me.ask(m.UnionBossChanllengeExecuteRequest)) me.note('guild boss');
};

/** Attacks the weakest forts that have a star left, opens a chest afterwards, and takes its achievements. */
export const fightGuildBattle: Habit = async (me) => {
  if (!me.look(membershipOf).code) return;
  const { times, oppoForts } = (await me.ask(m.UnionWarRequest))!;
  // Keeps the forts without a star and starts from the end of the list. With five such forts and
  // three attacks left, the last three are attacked.
  const standing = oppoForts.filter(({ star }) => star === 0).reverse();
  for (const { code } of standing.slice(0, times))
    if (await me.ask(m.UnionWarChanllengeRequest, { code, star: 1 })) me.note('guild battle');
  const chest = (await me.ask(m.UnionWarBoxRequest))!.box.find(({ name }) => !name);
  if (chest) await me.ask(m.UnionWarBoxGetRequest, { id: chest.id });
  if (!me.isFirstToday('guild battle achievements')) return;
  for (const { code, finish, reward } of (await me.ask(m.UnionWarAchRequest))!.tasks)
    if (finish && !reward) await me.ask(m.UnionWarAchReceiveRequest, { code });
};
