import type { Draft, MessageClass } from '../../protocol/codec';
import { TipsDdialogNotifyType } from '../../protocol/kinds';
import {
  ActiveOpenAndCloseNotification,
  BattlePowerNotification,
  CurrencyNotification,
  ItemChangeNotification,
  PlayerTitleNotification,
  TipNotification,
  TipsDialogNotification,
  UpgrageNotification,
  VipUpgrageNotification,
} from '../../protocol/messages';
import { formationPower } from '../rules/heroes';
import { vipLevel } from '../rules/levels';
import type { Change } from '../state/work';
import type { Bag, Formats, Profile, Purse, Roster } from './state';
import type { Turn } from './turn';

type Tell = <T>(type: MessageClass<T>, message: Draft<T>) => void;

/** The keys whose values differ. */
const differing = <T>(before: Record<string, T>, after: Record<string, T>): string[] =>
  Object.keys({ ...before, ...after }).filter((key) => before[key] !== after[key]);

/** What a player hears when one of the common documents changed: always the new absolute values. */
const tellers: Record<string, (tell: Tell, before: never, after: never) => void> = {
  purse(tell, before: Purse, after: Purse) {
    for (const type of differing(before, after))
      tell(CurrencyNotification, { currency: { type: Number(type), number: after[type] ?? 0 } });
    if (vipLevel(before) !== vipLevel(after)) tell(VipUpgrageNotification, { viplevel: vipLevel(after) });
  },
  bag(tell, before: Bag, after: Bag) {
    const items = Object.keys({ ...before, ...after }).flatMap((type) =>
      differing(before[type] ?? {}, after[type] ?? {}).map((id) => ({
        type: Number(type),
        dataId: Number(id),
        number: after[type]?.[id] ?? 0,
      })),
    );
    tell(ItemChangeNotification, { items });
  },
  profile(tell, before: Partial<Profile>, { level, exp, title }: Profile) {
    if (before.level !== level || before.exp !== exp) tell(UpgrageNotification, { level, exp });
    if (before.title !== title) tell(PlayerTitleNotification, { title });
  },
  activities(tell, before: Record<string, number>, after: Record<string, number>) {
    // The first states come with the start of the game.
    for (const acttype of Object.keys(before).map(Number))
      if (before[acttype] !== after[acttype])
        tell(ActiveOpenAndCloseNotification, { actopens: { acttype, state: after[acttype] } });
  },
  tasks(tell, before: Record<string, boolean>, after: Record<string, boolean>) {
    // The first time there is nothing before, and nothing is new.
    const finished = Object.keys(before).filter((id) => after[id] && !before[id]);
    if (finished.length > 0)
      tell(TipsDialogNotification, { type: TipsDdialogNotifyType.dailyTask, intListPram: finished.map(Number) });
  },
  tips(tell, before: Record<string, boolean>, after: Record<string, boolean>) {
    for (const id of differing(before, after))
      tell(TipNotification, { tip: { id: Number(id), open: after[id] ?? false } });
  },
};

/** Adds the pushes that follow from what a turn saved. */
export function tellChanges(turn: Turn, changes: readonly Change[]): void {
  const before = new Map(changes.map((change) => [change.key, JSON.parse(change.before ?? '{}') as object]));
  const rallied = new Set<string>();
  for (const { key, value } of changes) {
    const [scope, code, name] = key.split('/') as [string, string, string];
    if (scope !== 'player') continue;
    tellers[name]?.((type, message) => turn.push([code], type, message), before.get(key) as never, value as never);
    if (name === 'roster' || name === 'formats') rallied.add(code);
  }
  for (const code of rallied) {
    const { roster, formats } = turn.player(code);
    const former = {
      heroes: (before.get(`player/${code}/roster`) as Roster | undefined)?.heroes ?? roster.heroes,
      formats: (before.get(`player/${code}/formats`) as Formats | undefined) ?? formats,
    };
    const power = formationPower(roster.heroes, formats);
    if (formationPower(former.heroes, former.formats) !== power) turn.push([code], BattlePowerNotification, { power });
  }
}
