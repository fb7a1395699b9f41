/** The raid of the vault: the team, its fights and the way down. */
import { RAID_FLOORS, raidChests } from '../../../../content/tables/contest/raid';
import { lineIdOf } from '../../../../content/tables/hero/heroLines';
import type { Draft } from '../../../../protocol/codec';
import { FightType, FULL_LIFE } from '../../../../protocol/enums/fight';
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { isRaidEnemy } from '../../../../protocol/enums/raid';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  WuchaoChanllengeRequest,
  WuchaoCureRequest,
  WuchaoFormatRequest,
  WuchaoNextStageRequest,
  WuchaoPoisonRequest,
  WuchaoUIRequest,
  WuchaoUIResponse,
} from '../../../../protocol/messages';
import { fightAtOnce } from '../../../battle/road/fight';
import { fielded, lifeLeft } from '../../../battle/team';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { redPoint } from '../../../game/redPoints';
import { refuse } from '../../../game/refusal';
import { armyOf } from '../../../rules/battle/army';
import { type Raid, raidCycle, raidOf, runningRaid } from '../../../rules/contest/raid/raid';
import { enterFloor, fell, guardOf } from '../../../rules/contest/raid/raidFloor';
import { goodsOf, reward } from '../../../rules/goods/goods';
import { emptyFormat, HERO_SLOTS, heroRecord, heroRecords } from '../../../rules/hero/heroes';
import { checkOpen, isOpen } from '../../../rules/player/functions';
import { mailUnclaimed } from '../../../rules/social/unclaimed';

const RAID = FuncModule.TYPE_决战乌巢;
/**
 * Half of a full life, so two pills restore any hero who still stands.
 */
const PILL = FULL_LIFE / 2;

function stateOf(player: Player): Draft<WuchaoUIResponse> {
  const { stage, passStage, box, team, hps, cure, poison, events } = raidOf(player);
  // At stage 0 the player's present heroes are sent to choose from. Later the cards stored at the
  // start are sent, so changes to the roster do not show during a run.
  return {
    stage,
    heros: stage === 0 ? heroRecords(player) : team.map(({ card }) => card),
    hps: Object.entries(hps).map(([code, hp]) => ({ code, hp })),
    event: events.map(({ item, ...event }) => ({ ...event, item: item && reward(item) })),
    cure,
    poison,
    box,
    passStage,
    endtime: player.turn.period(raidCycle).end,
  };
}

/** The client does not ask for a new floor: it waits for it. */
function goTo(player: Player, floor: number): void {
  // The floor must be entered first, because stateOf is read at once and only its sending waits
  // for the reply.
  enterFloor(player, floor);
  player.tellAfterReply(WuchaoUIResponse, { result: { number: 0 }, ...stateOf(player) });
}

const whoIs = ({ profile }: Player) => ({ name: profile.nickname, head: profile.head });
/**
 * Finds nothing for an unknown code or for an event that is not an enemy. Each caller turns that
 * into its own refusal.
 */
const enemyOf = ({ events }: Raid, code: string) => events.find((event) => event.code === code && isRaidEnemy(event));
const heroOf = ({ team }: Raid, code: string) =>
  team.find(({ member }) => member.code === code)?.member ?? refuse(Result.WuchaoFormat);

answer(WuchaoUIRequest, ({ player }) => {
  checkOpen(player, RAID);
  return stateOf(player);
});

answer(WuchaoFormatRequest, ({ req: { heros: codes }, player }) => {
  checkOpen(player, RAID);
  const raid = raidOf(player);
  if (raid.stage > 0 || codes.length === 0 || codes.length > HERO_SLOTS.length) refuse(Result.WuchaoFormat);
  const army = armyOf(player);
  // Every code must belong to the player's own army. A code given twice passes here and is caught
  // by the next check.
  const heroes = codes.map((code) => army.heroes.find((hero) => hero.code === code) ?? refuse(Result.WuchaoFormat));
  // Two heroes of one line give a set of size 1, which is less than 2, so they are refused. All
  // checks come before the first change to the raid.
  if (new Set(heroes.map(({ dataId }) => lineIdOf(dataId))).size < heroes.length) refuse(Result.WuchaoFormat);
  for (const hero of heroes) {
    // Each fights alone, in the middle of the front row.
    const [member] = fielded(army, { ...emptyFormat(), FM: hero.code }, whoIs(player)).heroes;
    // The card is what the client is shown and the member is what fights. The clone keeps the card
    // as it was when the run began.
    raid.team.push({ card: structuredClone(heroRecord(hero, army)), member: member! });
    raid.hps[hero.code] = FULL_LIFE;
  }
  // This comes last because the state it sends reads the team and the lives filled in above.
  goTo(player, 1);
  return {};
});

answer(WuchaoChanllengeRequest, ({ req, player }) => {
  const raid = runningRaid(player);
  const enemy = enemyOf(raid, req.code) ?? refuse(Result.WuchaoEnemyDead);
  const hero = heroOf(raid, req.hero);
  // A fallen hero has 0, which counts as missing and is refused. Otherwise the stored life becomes
  // a share for the fight, such as 0.3 for 3000 of 10000.
  const life = (raid.hps[hero.code] || refuse(Result.WuchaoFormat)) / FULL_LIFE;
  // The life is set on a copy, so the stored member does not change between fights and hps is the
  // one record of wounds.
  const left = { ...whoIs(player), heroes: [{ ...hero, life }], artifacts: [] };
  // What a victory pays falls to the ground.
  const { outcome, reply } = fightAtOnce(
    player,
    FightType.TYPE_奇袭乌巢,
    { left, right: guardOf(raid, enemy) },
    () => [],
  );
  // Both sides keep what the fight left them, also after a defeat, so several heroes can wear down
  // one enemy in turn.
  raid.hps[hero.code] = lifeLeft(outcome.left[0]!);
  enemy.hp = lifeLeft(outcome.right[0]!);
  if (enemy.hp === 0) fell(player, enemy);
  return reply;
});

answer(WuchaoCureRequest, ({ req, player }) => {
  const raid = runningRaid(player);
  if (raid.cure === 0) refuse(Result.WuchaoCureOut);
  const { code } = heroOf(raid, req.hero);
  // A life of 0 takes the refusal. The pill is counted off only after all checks, so a refused
  // cure costs nothing.
  const life = raid.hps[code] || refuse(Result.WuchaoCureDead);
  if (life === FULL_LIFE) refuse(Result.WuchaoCureFull);
  raid.hps[code] = Math.min(life + PILL, FULL_LIFE);
  raid.cure--;
  return {};
});

answer(WuchaoPoisonRequest, ({ req, player }) => {
  const raid = runningRaid(player);
  if (raid.poison === 0) refuse(Result.WuchaoPoisonOver);
  raid.poison--;
  // Poison skips the fight but ends in fell like a victory, so the floor's progress and drops
  // follow the same path.
  fell(player, enemyOf(raid, req.code) ?? refuse(Result.WuchaoPoisonDead));
  return {};
});

answer(WuchaoNextStageRequest, ({ player }) => {
  // What was earned is taken out before goTo changes the floor, since the reply tells of the floor
  // being left.
  const { stage, passStage, earned } = runningRaid(player);
  // The floor in play is cleared once passStage has caught up with stage: at stage 5 with
  // passStage 4, an enemy still stands.
  if (passStage < stage) refuse(Result.WuchaoStageNotOver);
  if (stage === RAID_FLOORS) refuse(Result.WuchaoEventOver);
  goTo(player, stage + 1);
  return { totalRewards: earned.map(reward) };
});

/**
 * The conditions are measured against floors cleared, not against the floor the player is on.
 */
function waitingChests(player: Player) {
  const { passStage, box } = raidOf(player);
  return raidChests.rows.filter(({ id, condition }) => condition <= passStage && !box.includes(id));
}

// This run has not begun, or one of its chests waits.
redPoint(
  RedPointId.荣耀战场_决战乌巢,
  (player) => isOpen(player, RAID) && (raidOf(player).stage === 0 || waitingChests(player).length > 0),
);

mailUnclaimed({
  name: '宝库探险',
  within: ({ turn }) => turn.period(raidCycle),
  // Nothing is marked as taken here, because box starts empty again with the next cycle.
  collect: (player) => goodsOf(waitingChests(player)),
});
