import { donationChests } from '../../content/tables/guild/guilds';
import { techLines } from '../../content/tables/guild/tech';
import { FuncModule } from '../../protocol/enums/funcModule';
import * as m from '../../protocol/messages';
import { isOpen } from '../../server/rules/functions';
import { membershipOf } from '../../server/rules/guild/guilds';
import type { Habit } from './SteadyPlayer';

/** Donates gold, takes the chests that are open, and lights a node of each line as far as the points go. */
export const serveGuild: Habit = async (me) => {
  if (!me.look((player) => isOpen(player, FuncModule.TYPE_联盟))) return;
  if (!me.look(membershipOf).code && !(await me.ask(m.UnionQuickRequest))) return;
  const { done, progress, box } = (await me.ask(m.UnionContributeMainRequest))!;
  if (!done && !(await me.ask(m.UnionContributeRequest, { type: 1 }))) return;
  for (const { id, stagecondition } of donationChests.rows)
    if (stagecondition <= progress && !box.includes(id)) await me.ask(m.UnionContributeBonusRequest, { box: id });
  if (!me.isFirstToday('guild technology')) return;
  for (const { id } of techLines.rows) await me.ask(m.UnionTechLightRequest, { dataId: id });
};

/** Fights the guild's boss once a day, and sweeps with the free tries that are left. */
export const strikeGuildBoss: Habit = async (me) => {
  if (!me.look(membershipOf).code || !me.isFirstToday('guild boss')) return;
  await me.ask(m.UnionBossChanllengeExecuteRequest);
  while (await me.ask(m.UnionBossSweepRequest));
};
