/** The guild technology belongs to the player, and keeps its levels from one guild to the next. */
import { nodePrice, type TechLineRow, techLines } from '../../../content/tables/guild/tech';
import { heroData } from '../../../content/tables/hero/heroData';
import { type AttributeValue, type ItemValue, summed } from '../../../content/tables/values';
import type { Player } from '../../game/player';
import type { Hero } from '../../game/state';
import type { Membership } from './guilds';

export interface TechState {
  dataId: number;
  level: number;
  /** The nodes that are lit in this level. */
  pos: number;
}

const WARRIOR = 1;

/** In the order of their types. */
export const techOf = (player: Player) =>
  player.doc('guildTech', (): TechState[] => techLines.rows.map(({ id }) => ({ dataId: id, level: 0, pos: 0 })));

/** It rests while the player has no guild. Armies ask for it and guilds ask for armies, so the document is read directly. */
export const workingTech = (player: Player): readonly TechState[] | undefined =>
  player.turn.reading(() => (player.find<Membership>('membership')?.code ? techOf(player) : undefined));

export const lineOfTech = ({ dataId }: TechState): TechLineRow => techLines.find(dataId)!;

/** The id of the line that serves a hero. Assassins have none of their own, and count as warriors. */
export function techLineOf({ dataId }: Pick<Hero, 'dataId'>): number {
  const duty = heroData.find(dataId)?.herotype ?? WARRIOR;
  return (techLines.rows[duty - 1] ?? techLines.rows[WARRIOR - 1]!).id;
}

const timesLit = ({ level, pos }: TechState, node: number) => level + Number(node < pos);

export const techValues = (state: TechState): AttributeValue[] =>
  lineOfTech(state)
    .attributeValue.map((value, node) => ({ ...value, count: value.count * timesLit(state, node) }))
    .filter(({ count }) => count > 0);

export const nextPrice = (state: TechState): ItemValue[] =>
  nodePrice(lineOfTech(state).attributeValue[state.pos]!.type, state.level);

/** What all its lit nodes have cost. */
export const spentOn = (state: TechState): ItemValue[] =>
  summed(
    lineOfTech(state).attributeValue.flatMap(({ type }, node) =>
      Array.from({ length: timesLit(state, node) }, (_, level) => nodePrice(type, level)).flat(),
    ),
  );

export const isAtTop = (state: TechState): boolean => state.level >= lineOfTech(state).lvmax;

export const isHeldBack = (state: TechState, all: readonly TechState[]): boolean =>
  all.some(({ level }) => state.level - level >= lineOfTech(state).limitLevel);
