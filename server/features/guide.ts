import { formId, heroLines } from '../../content/tables/heroLines';
import { Result } from '../../protocol/enums/result';
import { GuideGachaRequest, GuideSaveRequest } from '../../protocol/messages';
import { prepare } from '../accounts/prepared';
import { answer } from '../game/answer';
import { Deed, did } from '../game/deeds';
import { armyOf } from '../rules/army';
import { guideOf } from '../rules/guide';
import { addHero, heroRecord } from '../rules/heroes';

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

/** The heroes of the guided draws, in their order: one, then ten. */
const DRAWS = ['小青', '诸葛亮', '张良', '铁扇公主', '韩湘子', '李广', '麻姑', '黑熊精', '西施', '白起', '夸父'];

answer(GuideGachaRequest, ({ req: { num }, player, refuse }) => {
  const drawn = player.doc('guideDraws', () => ({ count: 0 }));
  if (num < 1 || drawn.count + num > DRAWS.length) refuse(Result.ParamError);
  const names = DRAWS.slice(drawn.count, drawn.count + num);
  drawn.count += num;
  did(player, Deed.summon, num);
  const owned = new Set(player.roster.heroes.map((hero) => hero.dataId));
  const heroes = names.map((name) => {
    const line = heroLines.find((one) => one.name === name)!;
    return addHero(player, formId(line, line.stars[0]!));
  });
  return {
    heros: heroes.map((hero) => heroRecord(hero, armyOf(player))),
    newHeroIds: heroes.map((hero) => hero.dataId).filter((id) => !owned.has(id)),
  };
});
