/** A battle as it is now, and its end. */
import { BATTLE_CHESTS, battleBands, battlePoints } from '../../../../content/tables/guild/battle';
import { Goal } from '../../../../content/tables/tasks';
import type { Turn } from '../../../game/turn';
import { rivalOf } from '../../player/rivals';
import { mailRankRewards } from '../../social/rankRewards';
import { sendEarnings } from '../../social/unclaimed';
import { guildOf } from '../guilds';
import { fightOn, openChests } from './invented';
import { pairsNow } from './muster';
import { type Battle, hasWon, noteFeat, reversed, sideSlot, standings } from './sides';

/** The guild's battle of this round, running or over; none if it had no opponent. */
export function battleOf(turn: Turn, guild: string): Battle | undefined {
  // Has to run first: `pairsNow` may muster the round, which fills the side slots read below. A
  // slot also outlives its round, so a filled one does not prove that the guild fights now.
  if (!pairsNow(turn).some((pair) => pair.some(({ code }) => code === guild))) return undefined;
  const own = sideSlot(turn, guild).side!;
  const battle = { own, foe: sideSlot(turn, own.foe).side! };
  fightOn(turn, battle);
  // The reversed battle holds the same two side objects, so the foe's blows are recorded in `foe`
  // itself.
  fightOn(turn, reversed(battle));
  openChests(turn, own);
  return battle;
}

/**
 * Meant to run once per side and battle: a second run would replace chests already opened and
 * count the feats again.
 */
function settleSide(turn: Turn, battle: Battle): void {
  const { own } = battle;
  // In a tie this is false for both sides, so both get the chests of the lost row.
  const won = hasWon(battle);
  const {
    spare,
    points: [least, most],
  } = BATTLE_CHESTS[won ? 'won' : 'lost'];
  // With 20 fighters and a `spare` of 3 there would be 23 chests, each with its own random points.
  own.chests = Array.from({ length: own.fighters.length + spare }, () => ({
    points: turn.random.between(least, most),
  }));
  noteFeat(turn, own, Goal.guildBattles);
  if (won) noteFeat(turn, own, Goal.guildVictories);
  mailRankRewards(turn, '宗门战', standings(own), battleBands.rows);
}

/** Before the next battle clears the chests, each member who has fought and opened none gets one of those left. */
export function sendChests(turn: Turn): void {
  for (const { code: guild } of pairsNow(turn).flat()) {
    // Asking for the battle first lets invented members open the chests due to them by now, before
    // the rest are handed out.
    const { own } = battleOf(turn, guild)!;
    for (const code of new Set(own.blows.map(({ by }) => by))) {
      // Filtered anew for each member, because setting `opener` below takes a chest out of those
      // left.
      const left = own.chests.filter(({ opener }) => !opener);
      const hasOpened = own.chests.some(({ opener }) => opener === code);
      // Passes over invented players, those who have opened one, and those no longer in this
      // guild; once no chest is left, nobody gets any.
      if (rivalOf(turn, code) || hasOpened || left.length === 0 || guildOf(turn, code)?.code !== guild) continue;
      const chest = turn.random.pick(left);
      chest.opener = code;
      sendEarnings(turn.player(code), '宗门战', [battlePoints(chest.points)]);
    }
  }
}

export function settleBattles(turn: Turn): void {
  // Taking the first guild of each pair is enough, since the reversed battle settles the second.
  // The order does not matter: `hasWon` reads only blows, which settling leaves alone.
  for (const [{ code }] of pairsNow(turn)) {
    const battle = battleOf(turn, code)!;
    settleSide(turn, battle);
    settleSide(turn, reversed(battle));
  }
}
