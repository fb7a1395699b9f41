import { GuildTitleNames } from '../../../protocol/enums/guild';
import { RewardType } from '../../../protocol/enums/reward';
import type { FormatRecord, HeroRecord, PlayerRecord, UnionMembership, UnionSummary } from '../../../protocol/messages';
import { CfgTables } from '../cfg/CfgTables';
import type { RowOf } from '../cfg/rows';
import { GameEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { Res } from '../res/Res';
import { UIText } from '../text/UIText';
import { type Formation, fillFormation, heroesOf } from './formation';

/** The player as the game starts, with what the login and the guild add. */
export type StartRecord = PlayerRecord & { serverOffset?: number; unionInfo?: UnionMembership | null };

/** The guild as far as it is known: the hall brings all of its record. */
type GuildInfo = Partial<UnionSummary> & { id: string | number; name: string };

const noGuild = (): GuildInfo => ({ id: 0, name: '' });
const noPost = () => ({ id: -1, name: '' });

/** The signed-in player. Each login makes a new one, so nobody meets what another player left. */
export class PlayerProfile {
  name = '';
  exp = 0;
  power = 0;
  createTime = 0;
  /** Nobody sets these two; the channels ask for them. */
  gender = '';
  job = { id: 0, name: '' };
  avatar: string | number = '';
  /** The heroes owned at the start of the game. */
  heros: HeroRecord[] = [];
  format: Formation = {};
  /** Amounts by reward type. */
  currency: Record<number, number> = {};
  guildInfo = { guild: noGuild(), title: noPost() };
  titleInfo: Pick<RowOf<typeof Res.CONFIG.PLAYER_TITLE>, 'id' | 'name'> = { id: 0, name: '' };
  gameServer = { id: 0, offset: 0, name: '' };
  location = { province: 0, city: 0 };
  head = { frameID: 0, imgID: 0 };
  socketToken = '';
  readonly vip = vipOf(this);
  readonly wallet = walletOf(this);

  private _id: string | number | undefined;
  private _level = 1;

  /** Set once: another player has another profile. */
  get id(): string | number {
    return this._id ?? 0;
  }
  set id(id: string | number) {
    if (this._id === undefined) this._id = id;
    else console.error('[Character]', '不能编辑角色ID');
  }
  get code(): string {
    return `${this._id ?? ''}`;
  }
  set code(code: string) {
    this.id = code;
  }
  get level(): number {
    return this._level;
  }
  set level(level: number) {
    const old = this._level;
    this._level = level;
    if (level !== old) SystemEvents.event(GameEvent.PLAYER_LVL_UP, { oval: old, val: level });
  }

  getCurrency(type: number): number {
    return this.currency[type] ?? 0;
  }
  get goldNum(): number {
    return this.getCurrency(RewardType.TYPE_GOLD);
  }
  set goldNum(amount: number) {
    this.currency[RewardType.TYPE_GOLD] = amount;
  }
  get diamondNum(): number {
    return this.getCurrency(RewardType.TYPE_DIAMOND);
  }
  set diamondNum(amount: number) {
    this.currency[RewardType.TYPE_DIAMOND] = amount;
  }
  get heroExp(): number {
    return this.getCurrency(RewardType.TYPE_HERO_EXP);
  }
  set heroExp(amount: number) {
    this.currency[RewardType.TYPE_HERO_EXP] = amount;
  }

  get vipLvl(): number {
    return this.vip.level;
  }
  set vipLvl(level: number) {
    this.vip.level = level;
    this.vip.data = CfgTables.getTable(Res.CONFIG.VIPDATA).getCfg(level) ?? this.vip.data;
  }
  get vipExp(): number {
    return this.vip.exp;
  }
  set vipExp(exp: number) {
    this.vip.exp = exp;
  }
  get vipData() {
    return this.vip.data;
  }

  /** The worn title, 0 for none; one that no table knows changes nothing. */
  get title(): number {
    return this.titleInfo.id;
  }
  set title(id: number) {
    if (id === 0) this.titleInfo = { id, name: '' };
    else this.titleInfo = CfgTables.getTable(Res.CONFIG.PLAYER_TITLE).getCfg(id) ?? this.titleInfo;
  }

  get myGuild(): GuildInfo {
    return this.guildInfo.guild;
  }
  /** The guild's own record is kept, so the hall and the profile show the same; null after leaving it. */
  set myGuild(guild: UnionSummary | null) {
    if (guild) {
      this.guildInfo.guild = Object.assign(guild, { id: guild.code });
    } else {
      this.guildInfo.guild = noGuild();
      this.myGuildTitle = -1;
    }
  }
  /** A `GuildTitle`, -1 for none. */
  get myGuildTitle(): number {
    return this.guildInfo.title.id;
  }
  set myGuildTitle(id: number) {
    this.guildInfo.title = id < 0 ? noPost() : { id, name: GuildTitleNames[id] ?? '' };
  }
  get gangName(): string {
    return this.guildInfo.guild.name;
  }
  set gangName(name: string) {
    this.guildInfo.guild.name = name;
  }

  get province(): number {
    return this.location.province;
  }
  set province(province: number) {
    this.location.province = province;
  }
  get city(): number {
    return this.location.city;
  }
  set city(city: number) {
    this.location.city = city;
  }
  get headImgID(): number {
    return this.head.imgID;
  }
  set headImgID(id: number) {
    this.head.imgID = id;
  }
  get headFrameID(): number {
    return this.head.frameID;
  }
  set headFrameID(id: number) {
    this.head.frameID = id;
  }
  get serverID(): number {
    return this.gameServer.id;
  }
  set serverID(id: number) {
    this.gameServer.id = id;
  }
  get serverName(): string {
    return this.gameServer.name;
  }
  set serverName(name: string) {
    this.gameServer.name = name;
  }
  /** The number of a server as players know it. */
  fixServerID(serverId: number): number {
    return serverId + this.gameServer.offset;
  }

  updateBySvrData(record: StartRecord): void {
    const { serverOffset: offset = 0, unionInfo } = record;
    this._level = record.level;
    this.power = record.power;
    this.exp = record.exp;
    this.name = record.nickname;
    this.gameServer = { id: record.serverId, offset, name: `${record.serverId + offset}${UIText.TEXT_SERVER}` };
    this.location = { province: record.region, city: record.city };
    this.heros = record.heros;
    this.head = { frameID: record.headFrame, imgID: record.head };
    this.avatar = record.avatar;
    this.createTime = record.createTime;
    if (record.title) this.title = record.title;
    if (!unionInfo) return;
    Object.assign(this.guildInfo.guild, { id: unionInfo.id, name: unionInfo.name });
    this.myGuildTitle = unionInfo.memberType;
  }

  updateFormat(record: Partial<FormatRecord>, heroes: HeroRecord[]): Formation {
    fillFormation(this.format, record, heroes);
    return this.format;
  }
  /** By its code, which is text, or by the form of the hero, which is a number. */
  getHeroInFormat(key: string | number): HeroRecord | undefined {
    return heroesOf(this.format).find((hero) => (typeof key === 'string' ? hero.code : hero.dataId) === key);
  }
  /** The codes by slot; there is no other mode. */
  getFormatByMode(mode = 'code'): Partial<FormatRecord> {
    if (mode !== 'code') return {};
    return Object.fromEntries(
      Object.entries(this.format).map(([slot, entry]) => [slot, typeof entry === 'string' ? entry : entry.code]),
    );
  }
}

function vipOf(player: PlayerProfile) {
  return {
    level: 0,
    data: null as RowOf<typeof Res.CONFIG.VIPDATA> | null,
    get exp(): number {
      return player.getCurrency(RewardType.TYPE_VIP经验);
    },
    set exp(exp: number) {
      player.currency[RewardType.TYPE_VIP经验] = exp;
    },
  };
}

/** The paid currency, as the channels want to know it. */
function walletOf(player: PlayerProfile) {
  return {
    id: RewardType.TYPE_DIAMOND,
    name: UIText.TEXT_DISPLAY[RewardType.TYPE_DIAMOND]!,
    get balance(): number {
      return player.diamondNum;
    },
    set balance(_amount: number) {
      throw new Error('不能通过此方法来设置元宝');
    },
  };
}
