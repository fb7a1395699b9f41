/*
 * Gives the client its state when a game starts and again when a lost connection is restored. A
 * start packs everything into one reply. A restart sends currencies, red points and the figures of
 * the profile as separate notifications, and its reply holds just the place in the world, the
 * formation and the heroes standing in it. Both build the place in the world with the same
 * function.
 */
import { FightType } from '../../../protocol/enums/fight';
import { FormatType } from '../../../protocol/kinds';
import {
  BattlePowerNotification,
  CurrencyNotification,
  PlayerTitleNotification,
  ReferPlayerCreateUpgradeTimeRequest,
  RestartGameRequest,
  StartGameRequest,
  TipNotification,
  UpgrageNotification,
  VipUpgrageNotification,
} from '../../../protocol/messages';
import { battlesAtStart } from '../../battle/road/unsettled';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { tipsOf } from '../../game/redPoints';
import { activityStates } from '../../rules/activity/states';
import { armyOf } from '../../rules/battle/army';
import { campaignOf, idleTime } from '../../rules/campaign/campaign';
import { openOrders } from '../../rules/goods/orders';
import { guildOf, membershipOf } from '../../rules/guild/guilds';
import { formationPower, heroRecord, heroRecords, standingIn } from '../../rules/hero/heroes';
import { guideAtStart } from '../../rules/player/guide';
import { vipLevel } from '../../rules/player/levels';
import { tellProfile, wornFrame } from '../../rules/player/looks';
import { worldOf } from '../../rules/player/world';

/**
 * Object keys come out as strings, so the type is turned back into the number the message needs.
 */
const currenciesOf = ({ purse }: Player) =>
  Object.entries(purse).map(([type, number]) => ({ type: Number(type), number }));
const redPointsOf = (player: Player) => Object.entries(tipsOf(player)).map(([id, open]) => ({ id: Number(id), open }));

/**
 * For a player without a guild, unionInfo stays empty and the membership is not asked for a post.
 */
function placeInWorld(player: Player) {
  const guild = guildOf(player.turn, player.code);
  return {
    unionInfo: guild && { id: guild.code, name: guild.name, memberType: membershipOf(player).post },
    mapId: campaignOf(player).mapId,
    worldlevel: worldOf(player.turn).level,
    actopens: Object.entries(activityStates(player)).map(([type, state]) => ({ acttype: Number(type), state })),
  };
}

answer(StartGameRequest, ({ player, turn }) => {
  // First, since what the old ones pay belongs to the state.
  const battles = battlesAtStart(player);
  const { profile, purse, formats } = player;
  // In playerinfo the profile is spread first, so the fields after it win: headFrame comes from
  // wornFrame, as the stored one may have ended since it was written. The opening time is divided
  // by 1000 and rounded down, so 5999 goes out as 5.
  return {
    ...placeInWorld(player),
    playerinfo: {
      ...profile,
      headFrame: wornFrame(player),
      power: formationPower(armyOf(player)),
      vip: vipLevel(purse),
      heros: heroRecords(player),
      format: formats[FormatType.NORMAL],
    },
    currency: currenciesOf(player),
    tips: redPointsOf(player),
    battles,
    time: idleTime(player),
    gm: profile.gm,
    recharge: true,
    guide: guideAtStart(
      player,
      battles.some(({ battletype }) => battletype === FightType.TYPE_征战),
    ),
    orderids: JSON.stringify(openOrders(player).map(({ id }) => id)),
    openServerTime: Math.floor(turn.opened / 1000),
  };
});

// The connection is signed in again by now, and what changed meanwhile leaves before this reply.
answer(RestartGameRequest, ({ player }) => {
  // What the last request changed may have been told to the socket that was lost. The client asks for its bag itself.
  for (const currency of currenciesOf(player)) player.tell(CurrencyNotification, { currency });
  // Points that are closed are sent along with the open ones, so a badge that went out in the
  // meantime does not stay lit on the client.
  for (const tip of redPointsOf(player)) player.tell(TipNotification, { tip });
  const { level, exp, title } = player.profile;
  // The handlers that normally send these act on a difference only, and a change that was already
  // told makes none, so they are sent outright here.
  player.tell(UpgrageNotification, { level, exp });
  player.tell(PlayerTitleNotification, { title });
  tellProfile(player);
  player.tell(VipUpgrageNotification, { viplevel: vipLevel(player.purse) });
  // The army is reckoned once and used for both the power and the hero records, so the two agree.
  const army = armyOf(player);
  player.tell(BattlePowerNotification, { power: formationPower(army) });
  return {
    ...placeInWorld(player),
    format: player.formats[FormatType.NORMAL],
    heros: standingIn(army, FormatType.NORMAL).map((hero) => heroRecord(hero, army)),
  };
});

answer(ReferPlayerCreateUpgradeTimeRequest, ({ player: { profile } }) => ({
  createTime: profile.createTime,
  upgradeTime: profile.upgradeTime,
}));
