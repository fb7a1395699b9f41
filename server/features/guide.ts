import { formId, lineNamed } from '../../content/tables/heroLines';
import { Result } from '../../protocol/enums/result';
import { GuideGachaRequest, GuideSaveRequest } from '../../protocol/messages';
import { prepare } from '../accounts/prepared';
import { answer } from '../game/answer';
import { Deed, did } from '../game/deeds';
import { guideOf } from '../rules/guide';
import { poolStates, welcome } from '../rules/summon';

const MAX_TEXT = 1000;
/** The segment after the last one. */
const OVER = -1;

interface GuideRecord {
  guildid?: number;
  finish?: boolean;
}

function parse(text: string): GuideRecord | undefined {
  try {
    const record: unknown = JSON.parse(text);
    return typeof record === 'object' && record !== null ? record : undefined;
  } catch {
    return undefined;
  }
}

// With a finished guide, the way into the game leads past the opening story.
prepare((player) => {
  guideOf(player).text = JSON.stringify({ guildid: OVER, changename: 1, finish: true });
});

answer(GuideSaveRequest, ({ req: { guide }, player, refuse }) => {
  const record = guide.length > MAX_TEXT ? undefined : parse(guide);
  const { guildid, finish } = record ?? refuse(Result.ParamError);
  guideOf(player).text = guide;
  return { finish: guildid === OVER || finish === true };
});

/** The heroes of the guided draws, each draw once. A single one has four stars or more: the guide waits for its show. */
const DRAWS = [
  ['小青'],
  ['诸葛亮'],
  ['张良', '铁扇公主', '韩湘子', '李广', '麻姑', '黑熊精', '西施', '白起', '夸父', '华佗'],
];

answer(GuideGachaRequest, ({ req: { num }, player, refuse }) => {
  const { taken } = player.doc('guidedDraws', () => ({ taken: [] as number[] }));
  const next = DRAWS.findIndex((draw, index) => draw.length === num && !taken.includes(index));
  const names = DRAWS[next] ?? refuse(Result.ParamError);
  taken.push(next);
  did(player, Deed.summon, num);
  const lines = names.map(lineNamed);
  const forms = lines.map((line) => formId(line, line.stars[0]!));
  return { ...welcome(player, forms), info: poolStates(player) };
});
