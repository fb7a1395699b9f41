/*
 * Fills the parts that show a guild's flag, name, leader, level, members and experience. The
 * functions take any object with the right named parts, be it a page or a list row, so a view can
 * fill the flag alone or the full header from one guild summary. The experience needed comes from
 * the level's row in the guild table.
 */
import type { UnionSummary } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { Picture } from '../../../../engine/nodes/picture';
import type { Label } from '../../../../engine/text/label';
import { UISkin } from '../../../../ui/tables/UISkin';

export interface GuildFlag {
  img_flag: Picture;
  lab_abbr: Label;
}

interface ExpBar {
  prg_exp: ProgressBar;
  lab_exp: Label;
}

/**
 * These names must match the ones the page gives its parts.
 */
type Header = GuildFlag & ExpBar & Record<'lab_name' | 'lab_leader' | 'lab_level' | 'lab_number', Label>;

/** A colour that is not known counts as the first. */
export const knownFlag = (flag: number): number => (UISkin.FLAG_PATH[flag] ? flag : 1);

export function showGuildFlag(part: GuildFlag, { flag, abbr }: Pick<UnionSummary, 'flag' | 'abbr'>): void {
  part.img_flag.skin = UISkin.FLAG_PATH[knownFlag(flag)]!;
  part.lab_abbr.text = abbr;
}

export const guildLevelRow = (level: number) => CfgUtil.getJsonDataById(Res.Json.JSON_UnionData, 'grade', level);

/** The last level is full and has no percentage. An unknown one leaves the bar as it was. */
export function showGuildExp(part: ExpBar, { level, exp }: UnionSummary): void {
  const needed = guildLevelRow(level)?.exp;
  if (needed === undefined) return;
  // With nothing needed there is no share to work out, so the bar is simply full.
  part.prg_exp.value = needed > 0 ? exp / needed : 1;
  // Rounded down, so 1999 of 2000 reads 99.0% and a bar that is not full never reads 100%.
  part.lab_exp.text = needed > 0 ? `${Math.floor((exp * 100) / needed).toFixed(1)}%` : '';
}

export const memberCount = ({ number, size }: UnionSummary): string => `${number}/${size}`;

export function showGuildHeader(part: Header, info: UnionSummary): void {
  showGuildFlag(part, info);
  showGuildExp(part, info);
  part.lab_name.text = info.name;
  part.lab_leader.text = info.leaderName;
  part.lab_level.text = `${info.level}`;
  part.lab_number.text = memberCount(info);
}
