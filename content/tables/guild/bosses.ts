/** The ladder of bosses that the members of a guild kill together. */
import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { heroData } from '../hero/heroData';
import { formId, heroLines } from '../hero/heroLines';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { listed } from '../table';
import { diamonds, gold, type ItemValue, money } from '../values';

export interface GuildBossRow {
  id: number;
  icon: string;
  ordername: string;
  /** The form of a hero. */
  front: number;
  level: number;
  life: number;
  /** For each challenge or sweep. */
  battleValue: ItemValue[];
  /** For all who had a hand in the kill. */
  killValue: ItemValue[];
}

const CHAPTERS = 107;
const WILD_CAMPS: readonly CampType[] = [CampType.TYPE_YAO, CampType.TYPE_YI, CampType.TYPE_MO];

const contribution = (count: number) => money(RewardType.TYPE_联盟积分, count);

/** The camps take turns. A healer would undo the blows that the bar has counted. */
const brutes = WILD_CAMPS.map((wild) =>
  heroLines.filter(({ camp, rank, duty }) => camp === wild && rank >= 3 && duty !== 'healer'),
);

function boss(index: number): GuildBossRow {
  const lines = brutes[index % brutes.length]!;
  const line = lines[Math.floor(index / brutes.length) % lines.length]!;
  const front = formId(line, line.stars[0]!);
  return {
    id: index + 1,
    icon: heroData.find(front)!.icon,
    ordername: `第${index + 1}章`,
    front,
    level: 20 + Math.floor(index / 2),
    // A guild deals two or three times its power in a day.
    life: 12_000_000 + 1_500_000 * index,
    battleValue: [contribution(50 + index), gold(10_000 + 500 * index)],
    killValue: [contribution(200 + 5 * index), diamonds(30 + index), gold(50_000 + 2000 * index)],
  };
}

export const guildBosses = listed(
  'unionboss',
  Array.from({ length: CHAPTERS }, (_, index) => boss(index)),
);

const BAND_DIAMONDS = [100, 80, 60, 40, 30, 20, 10];

export const guildBossBands = listed(
  'unionbossreward',
  rankBands([1, 2, 3, 10, 15, 20, 50], (index) => [
    diamonds(BAND_DIAMONDS[index]!),
    contribution(5 * BAND_DIAMONDS[index]!),
  ]),
);

export const guildBossSource = source('GangMainLayer', () => [
  ...guildBosses.rows.flatMap(({ battleValue, killValue }) => [...battleValue, ...killValue]),
  ...goodsIn(guildBossBands),
]);
