/** Whatever befalls the line, a deed of the player counts once, and he sees what it brought. */
import { expect, test } from 'vitest';
import { AltarTab } from '../../client/core/enums/tabs';
import { layerIsInStage } from '../../client/core/general/layerIsInStage';
import { dialogs } from '../../client/engine/dialogs/dialogs';
import { stage } from '../../client/engine/nodes/stage';
import { commandParse } from '../../client/net/commandParse';
import { SendMessage } from '../../client/net/SendMessage';
import { Item } from '../../content/tables/goods/itemIds';
import { BagType } from '../../protocol/enums/item';
import { RewardType } from '../../protocol/enums/reward';
import { ChatNotification, EquipSellRequest } from '../../protocol/messages';
import type { Player } from '../../server/game/player';
import { artifactsOf } from '../../server/rules/artifact/artifacts';
import { techOf } from '../../server/rules/guild/tech';
import { addSoul } from '../../server/rules/hero/souls';
import { type TestGame, testGame } from '../testGame';

const { TYPE_EQUIP, TYPE_ITEM, TYPE_碎片, TYPE_神器碎片, TYPE_GOLD, TYPE_联盟积分 } = RewardType;

/**
 * `outcomeOf` runs `prepare`, then `open`, then the taps. One deed is done several times in the
 * same game, so `prepare` has to bring back the same start each time, whatever the last round
 * left.
 */
interface Deed {
  account?: string;
  prepare?(player: Player): void;
  open?: Parameters<TestGame['open']>;
  /** The last is the deed. */
  taps: readonly string[];
  /** What the view below tells of it. */
  shown?(game: TestGame): unknown;
}

/**
 * The goods replace all others of their type, so the piece to be tapped is the only one of that
 * type in the bag.
 */
const inBag = (type: RewardType, id: number, count: number, tab: BagType, ...taps: string[]): Deed => ({
  prepare: ({ bag }) => void (bag[type] = { [id]: count }),
  taps: ['MainMenuLayer btn_bag', `BagLayer list_type[${tab}]`, ...taps],
});
const SWORD = 13104;
const SHARD = 2140105;

/** The first artifact as new, with plenty for its cultivation. */
const onArtifact = (shown: string, ...taps: string[]): Deed => ({
  account: 'rich',
  // Sets fixed amounts instead of adding to them, so each round begins with the same star, level
  // and means.
  prepare(player) {
    Object.assign(artifactsOf(player).owned[0]!, { star: 1, strong: 0 });
    player.bag[TYPE_ITEM] = { [Item.artifactIron]: 9000 };
    player.bag[TYPE_神器碎片] = { 1: 500 };
    player.purse[TYPE_GOLD] = 9_000_000;
  },
  open: ['ShenQiLayer'],
  taps: ['ShenQiLayer btn_forging', ...taps],
  shown: (game) => game.text(`ShenQiForgingLayer ${shown}`),
});

const DEEDS: Record<string, Deed> = {
  'the strengthening of an artifact by one key': onArtifact(
    'lab_strong',
    'ShenQiForgingLayer btn_onekey',
    'ShenQiUpLayer btn_add',
    'ShenQiUpLayer btn_sure',
  ),
  'the next star of an artifact': onArtifact(
    'lab_shards',
    'ShenQiForgingLayer list_tab[1] img_tab',
    'ShenQiForgingLayer btn_star',
  ),
  'a recast of a jade': {
    account: 'rich',
    // With the old souls gone, the new one is the first both in the bag's list and in
    // `roster.souls`.
    prepare(player) {
      player.bag[TYPE_ITEM] = { [Item.dew]: 900 };
      player.roster.souls = [];
      addSoul(player, 103);
    },
    taps: [
      'MainMenuLayer btn_bag',
      `BagLayer list_type[${BagType.TYPE_HUNYU}]`,
      'BagLayer list_normal[0] img_bg',
      'HunYuInfoLayer btn_chongzhu',
      'HunYuCZLayer btn_recast',
    ],
    // "保存" keeps the roll that the player sees.
    shown(game) {
      // The comparison is made within the round, between server and view, and nothing is returned:
      // a new roll may differ from round to round, so it must not enter the outcome.
      const { pending } = game.onServer(({ roster }) => roster.souls[0]!);
      expect(layerIsInStage('HunYuCZLayer')!.list_skillNew.array).toEqual(pending!.skill);
    },
  },
  'a sale of equipment': inBag(
    TYPE_EQUIP,
    SWORD,
    5,
    BagType.TYPE_EQUIP,
    'BagLayer list_normal[0] img_bg',
    'EquipInfoLayer btn_left',
    'EquipSellLayer btn_minus',
    'EquipSellLayer btn_sell',
  ),
  'heroes made of shards': inBag(
    TYPE_碎片,
    SHARD,
    157,
    BagType.TYPE_JIANGHUN,
    'BagLayer list_special[0]',
    'JiangHunMixLayer btn_mix',
    'ItemUseLayer btn_minus',
    'ItemUseLayer btn_ok',
  ),
  'a chosen gift': inBag(
    TYPE_ITEM,
    2201,
    3,
    BagType.TYPE_ITEM,
    'BagLayer list_normal[0] img_bg',
    'ZXLBInfoLayer btn_use',
    'ZXLBSelectLayer list_array[0] chk_select',
    'ZXLBSelectLayer btn_ok',
  ),
  'ten summons': {
    // Changes one count and leaves the other items as they are, so it relies on the bag having
    // items already.
    prepare: ({ bag }) => void (bag[TYPE_ITEM]![Item.superSummonToken] = 40),
    open: ['SummonLayer'],
    taps: ['SummonLayer box_special btn_summon10'],
  },
  'a purchase by the count': {
    open: ['ShopLayer'],
    taps: ['ShopLayer list_shop[2] img_buy', 'ShopShowLayer btn_ok'],
  },
  'a sacrifice of shards': {
    prepare: ({ bag }) => void (bag[TYPE_碎片] = { [SHARD]: 20 }),
    open: ['AltarLayer', AltarTab.SPXJ],
    taps: [
      'AltarLayer list_jianghun[0] img_bg',
      'AltarLayer btn_add',
      'AltarLayer btn_jianghunxianji',
      'AltarShowLayer btn_xianji',
    ],
  },
  "the guild's next skill": {
    account: 'all',
    // Level and position are both set back, since the deed moves them on and the next round needs
    // the same step again.
    prepare(player) {
      Object.assign(techOf(player)[0]!, { level: 3, pos: 2 });
      Object.assign(player.purse, { [TYPE_联盟积分]: 100_000, [TYPE_GOLD]: 100_000_000 });
    },
    taps: ['MainMenuLayer btn_gang', 'GangMainLayer btn_skill', 'GangSkillLayer btn_light'],
  },
};

/** How much of everything the player has. */
const owned = (game: TestGame): Record<string, number> =>
  game.onServer((player) => {
    // Flattens purse and bag into one record, with keys such as "type/13104" for goods. Of heroes
    // only the number is kept, so rounds that summon different ones still compare equal. Level 3
    // at position 2 becomes 32, so a step in either shows as a change.
    const { purse, bag, roster } = player;
    const kinds = Object.entries(bag).flatMap(([type, goods]) =>
      Object.entries(goods!).map(([id, count]) => [`${type}/${id}`, count] as const),
    );
    const { level, pos } = techOf(player)[0]!;
    return { ...purse, ...Object.fromEntries(kinds), heroes: roster.heroes.length, tech: level * 10 + pos };
  });

/** Does the deed, and tells what it changed and what it showed. */
async function outcomeOf(game: TestGame, { prepare, open, taps, shown }: Deed, befall: Mishap) {
  if (prepare) game.onServer((player) => prepare(player));
  // The client has to hear of what was prepared before its views are opened.
  await game.settle();
  if (open) await game.open(...open);
  for (const tap of taps.slice(0, -1)) await game.tap(tap);
  const button = taps.at(-1)!;
  await game.see(button);
  await game.settle();
  // Counted just before the last tap, so that whatever the way there changed is not put down to
  // the deed.
  const before = owned(game);
  await befall(game, button);
  await game.settle();
  // A summon has its show first.
  await game.pass(6000);
  const after = owned(game);
  // The keys of both counts are joined, and a missing one is taken as 0: goods that are used up,
  // or new in the bag, still show. Nine before and six after give -3; what stayed equal is
  // dropped.
  const changes = Object.keys({ ...before, ...after })
    .map((key) => [key, (after[key] ?? 0) - (before[key] ?? 0)] as const)
    .filter(([, change]) => change !== 0);
  // The open views and what they tell are read before everything is closed; the closing then gives
  // the next round an empty stage.
  const views = dialogs.open().map(({ name }) => name);
  const told = shown?.(game);
  dialogs.closeAll();
  layerIsInStage('SummonEffectLayer')?.close();
  await game.pass(1000);
  return { changes, views, told };
}

/**
 * A mishap has to do the deed as well: it taps the button itself, and the trouble comes around
 * that tap.
 */
type Mishap = (game: TestGame, button: string) => Promise<unknown>;

const MISHAPS: Record<string, Mishap> = {
  // Once only, so that what the client sends afterwards can be answered.
  async 'the reply is lost'(game, button) {
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    await game.tap(button);
  },
  async 'the player taps again behind a line of chat'(game, button) {
    // The place is worked out before the first tap, because the second must strike the same spot
    // even if the view has changed by then.
    const { x, y } = game.find(button)!.toStage(20, 20);
    game.server.game.mischief.start('delay', { times: 20 });
    stage.tap(x, y);
    await game.pass(400);
    // Hands the client a message that is not the reply it waits for. If it took this for the
    // answer, the second tap could do the deed again.
    commandParse.parseMsg(ChatNotification.proto, ChatNotification.encode({}));
    stage.tap(x, y);
    await game.pass(3000);
    // Ends whatever is left of the 20 delays, which would otherwise reach into the next round.
    game.server.game.mischief.stop();
  },
  async 'the server stops before it can answer'(game, button) {
    const { x, y } = game.find(button)!.toStage(20, 20);
    game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    stage.tap(x, y);
    // A short while between tap and stop lets the request get under way. The goods are counted
    // again after the stop, so a deed already done must not be lost with it.
    await game.pass(60);
    await game.stopServer();
    await game.pass(3000);
  },
};

test.each(Object.entries(DEEDS))('%s counts once and is shown, whatever happens to the line', async (_, deed) => {
  const game = await testGame(deed.account ?? 'middle');
  const expected = await outcomeOf(game, deed, (one, button) => one.tap(button));
  // A deed that changes nothing would agree with itself in every round and prove nothing, so the
  // undisturbed one must have an effect.
  expect(expected.changes).not.toEqual([]);
  // The mishaps run one after another in the same game; the name is passed along so that a failure
  // tells which one it was.
  for (const [name, befall] of Object.entries(MISHAPS))
    expect(await outcomeOf(game, deed, befall), name).toEqual(expected);
});

test('a deed whose reply was lost counts once, though others followed it', async () => {
  const game = await testGame('middle');
  game.onServer(({ bag }) => void (bag[TYPE_EQUIP] = { [SWORD]: 9 }));
  await game.settle();
  game.server.game.mischief.start('drop');
  for (let deed = 0; deed < 3; deed++) {
    SendMessage(EquipSellRequest.of({ dataId: SWORD, num: 1 }));
    await game.pass(200);
    // Only the first sale meets the mischief; the two after it go through while the first is still
    // unanswered.
    game.server.game.mischief.stop();
  }
  await game.pass(8000);
  // Three sales and one repeat of the first make four messages, yet the nine swords shrink by
  // three, to 6. A repeat counted as a new sale would leave 5.
  expect(game.sent(EquipSellRequest)).toHaveLength(4);
  expect(game.onServer(({ bag }) => bag[TYPE_EQUIP]![SWORD])).toBe(6);
});
