/*
 * Reads and saves a player's formations and takes a hero out of them. Saving replaces one
 * formation with what checkedFormat returns, while unloading edits the standing formations slot by
 * slot in place.
 */
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import { FormatInfoRequest, FormatSaveRequest, HeroUnloadFormatsRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { artifactsOf } from '../../rules/artifact/artifacts';
import { checkedFormat, formatOf } from '../../rules/battle/formats';
import { HERO_SLOTS, heroRecords } from '../../rules/hero/heroes';
import { standingFormats } from '../../rules/hero/standing';

const KINDS: readonly number[] = Object.values(FormatType);

answer(FormatInfoRequest, ({ req: { type }, player, turn }) =>
  turn.reading(() => ({
    format: formatOf(player, type),
    heros: heroRecords(player),
    niubees: artifactsOf(player).owned,
  })),
);

answer(FormatSaveRequest, ({ req: { type, format }, player, refuse }) => {
  // The type becomes a key of player.formats, so an unknown one must be refused before the write.
  if (!KINDS.includes(type)) refuse(Result.ParamError);
  player.formats[type] = checkedFormat(player, format);
  // Returns the formation as stored, which is the checked one and not the raw request.
  return { type, format: player.formats[type], heros: heroRecords(player) };
});

answer(HeroUnloadFormatsRequest, ({ req: { heroCode }, player }) => {
  const failFormats: number[] = [];
  for (const [kind, format] of standingFormats(player)) {
    const filled = HERO_SLOTS.filter((slot) => format[slot]);
    // Stays undefined where the hero does not stand, and that formation is left as it is.
    const slot = filled.find((one) => format[one] === heroCode);
    // A formation keeps at least one hero.
    if (slot && filled.length === 1) failFormats.push(kind);
    else if (slot) format[slot] = '';
  }
  // The request succeeds even if some formations kept the hero; their kinds are listed here. A
  // hero standing alone in one and with two others in another leaves just the second.
  return { heroCode, failFormats };
});
