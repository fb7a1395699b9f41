/** What invented players do in guilds. It follows from seed and clock, and is caught up when somebody asks. */
import { donations } from '../../../content/tables/guild/guilds';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Random } from '../../game/random';
import { DAY, daily, HOUR, MINUTE, SECOND } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { openingLevel } from '../player/functions';
import { RIVALS, rival, rivalOf } from '../player/rivals';
import { receiveDonation } from './growth';
import { allGuilds, applicantsOf, type Guild, leaderOf, type Member, membersOf, roomIn } from './guilds';
import { addApplication, dropApplication, isSeeking, joinGuild } from './members';
import { oldGuild } from './oldGuilds';

/** From after `from` up to and with `to`. */
export interface Stretch {
  from: number;
  to: number;
}

export interface Habit {
  name: string;
  /** How often a day, and the chance of each time. */
  times: number;
  chance: number;
  /** Between which hours of the day; all day if it is left out. */
  hours?: readonly [from: number, to: number];
}

/** When somebody follows a habit. Each moment has luck of its own, so it is the same however the time is cut. */
function momentsOf(turn: Turn, who: string, habit: Habit, { from, to }: Stretch) {
  const [first, last] = habit.hours ?? [0, 24];
  const moments: { time: number; random: Random }[] = [];
  for (let { start } = daily(from, turn); start <= to; start += DAY)
    for (let count = 0; count < habit.times; count++) {
      const random = new Random(habit.name, who, start, count);
      const time = start + first * HOUR + random.below((last - first) * HOUR);
      if (random.chance(habit.chance) && from < time && time <= to) moments.push({ time, random });
    }
  return moments;
}

/** When the invented ones among these members follow a habit, the earliest first. */
export const inventedMoments = <M extends Pick<Member, 'code' | 'joined'>>(
  turn: Turn,
  members: readonly M[],
  habit: Habit,
  { from, to }: Stretch,
) =>
  members
    .filter(({ code }) => rivalOf(turn, code))
    .flatMap((member) =>
      momentsOf(turn, member.code, habit, { from: Math.max(from, member.joined), to }).map((moment) => ({
        member,
        ...moment,
      })),
    )
    .sort((a, b) => a.time - b.time);

const DONATING: Habit = { name: 'donation', times: 1, chance: 0.85, hours: [0, 22] };
const KNOCKING: Habit = { name: 'application', times: 8, chance: 0.7 };
/** A new guild is the talk of the town: the first come so many minutes after its founding. */
const FIRST_KNOCKS = [1, 3, 6, 12, 25, 50];
/** Invented players leave places for real ones, and neither swamp a guild nor its list of applications. */
const INVENTED = { spare: 3, members: 26, newcomers: 4, applicants: 5 };
const ANSWER_TIME = 20 * SECOND;
/** Life goes on in steps, so that most requests change nothing. */
const STEP = MINUTE;

const lifeOf = (turn: Turn, { code }: Guild, founded = daily(turn.opened, turn).start) =>
  turn.doc(`guild/${code}/life`, () => ({ founded, until: founded }));

export function beginLife(turn: Turn, guild: Guild, time = turn.now): void {
  Object.assign(lifeOf(turn, guild), { founded: time, until: time });
}

/** An invented player without a guild who may join this one, if one is found. */
export function seeker(turn: Turn, guild: Guild, random: Random): string | undefined {
  const least = Math.max(guild.join.value, openingLevel(FuncModule.TYPE_联盟));
  for (let tried = 0; tried < 20; tried++) {
    const { code, level } = rival(turn, random.below(RIVALS));
    if (level >= least && isSeeking(turn, code)) return code;
  }
  return undefined;
}

const isLedByInvention = (turn: Turn, guild: Guild) => !!rivalOf(turn, leaderOf(turn, guild).code);

function knock(turn: Turn, guild: Guild, time: number, random: Random): void {
  const most = (oldGuild(guild.code)?.members.length ?? INVENTED.members) + INVENTED.newcomers;
  if (roomIn(turn, guild) <= INVENTED.spare || membersOf(turn, guild).length >= most) return;
  const code = seeker(turn, guild, random);
  if (!code) return;
  if (!guild.join.audit || isLedByInvention(turn, guild)) joinGuild(turn, guild, code, time);
  else if (applicantsOf(turn, guild).length < INVENTED.applicants) addApplication(turn, guild, code, time);
}

function live(turn: Turn, guild: Guild, founded: number, stretch: Stretch): void {
  const first = FIRST_KNOCKS.map((minutes) => founded + minutes * MINUTE)
    .filter((time) => stretch.from < time && time <= stretch.to)
    .map((time) => ({ time, random: new Random('founded', guild.code, time) }));
  const knocks = [...first, ...momentsOf(turn, guild.code, KNOCKING, stretch)].sort((a, b) => a.time - b.time);
  for (const { time, random } of knocks) knock(turn, guild, time, random);
  for (const { member, time, random } of inventedMoments(turn, membersOf(turn, guild), DONATING, stretch)) {
    const { vip } = rivalOf(turn, member.code)!;
    const kinds = donations.rows.filter(({ vipcondition }) => vipcondition <= vip);
    receiveDonation(turn, guild, member, random.pick(kinds), time);
  }
}

/** An invented leader takes everybody while there is room. */
function answerApplications(turn: Turn, guild: Guild): void {
  const due = applicantsOf(turn, guild).filter(({ time }) => time + ANSWER_TIME <= turn.now);
  if (due.length === 0 || !isLedByInvention(turn, guild)) return;
  for (const { code } of due) {
    if (roomIn(turn, guild) > 0) joinGuild(turn, guild, code);
    else dropApplication(turn, guild, code);
  }
}

/** Brings a guild up to now. It changes documents, so it is not for red points. */
export function caughtUp(turn: Turn, guild: Guild): Guild {
  answerApplications(turn, guild);
  const life = lifeOf(turn, guild);
  const now = turn.now - (turn.now % STEP);
  // Day by day, since a new level makes room and newcomers donate too.
  while (life.until < now) {
    const to = Math.min(now, daily(life.until, turn).end);
    live(turn, guild, life.founded, { from: life.until, to });
    life.until = to;
  }
  return guild;
}

/** All guilds as they are now. */
export const livingGuilds = (turn: Turn): Guild[] => allGuilds(turn).map((guild) => caughtUp(turn, guild));
