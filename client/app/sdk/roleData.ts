/*
 * Flattens the profile with its title, wallet and guild into one object of plain fields.
 * `RoleData` is inferred from what the function returns, so a changed field changes the type as
 * well.
 */
import type { PlayerProfile } from '../../core/state/PlayerProfile';

const NONE = '无';

/** The player, as channels want to know one. */
export function roleData(info: PlayerProfile) {
  const { titleInfo, wallet, guildInfo } = info;
  // An empty name is sent as `NONE`. The guild title's id is moved up by one: -1 becomes 0 in
  // `partyroleid`, and 0 becomes 1.
  return {
    zoneid: info.serverID,
    zonename: info.serverName || NONE,
    roleid: info.id,
    rolename: info.name || NONE,
    professionid: titleInfo.id,
    profession: titleInfo.name || NONE,
    gender: info.gender,
    professionroleid: titleInfo.id,
    professionrolename: titleInfo.name || NONE,
    rolelevel: info.level,
    power: info.power,
    rolecreatetime: info.createTime,
    vip: info.vipLvl,
    balanceid: wallet.id,
    balancename: wallet.name,
    balancenum: wallet.balance,
    partyid: guildInfo.guild.id,
    partyname: guildInfo.guild.name || NONE,
    partyroleid: guildInfo.title.id + 1,
    partyrolename: guildInfo.title.name || NONE,
  };
}

export type RoleData = ReturnType<typeof roleData>;
