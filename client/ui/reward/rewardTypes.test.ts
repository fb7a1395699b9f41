import { expect, test } from 'vitest';
import { tables } from '../../../content/tables/all';
import { parameters } from '../../../content/tables/parameters';
import { avatars } from '../../../content/tables/player/appearance';
import { CurrencyTypes, RewardType } from '../../../protocol/enums/reward';
import { ItemGridCtrl } from '../../biz/common/component/ItemGridCtrl';
import { HeroMgr } from '../../biz/module/main-menu/role/HeroMgr';
import { openTables } from '../../core/cfg/testTables';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { dialogs } from '../../engine/dialogs/dialogs';
import type { Picture } from '../../engine/nodes/picture';
import { Page } from '../../engine/pages/page';
import type { Label } from '../../engine/text/label';
import { UIMgr } from '../facade/UIMgr';
import { ItemMgr } from '../item/ItemMgr';
import { itemGrid } from '../parts/goods/itemCell';
import { startTestNet } from '../popups/testNet';
import { startTestViews } from '../view/testView';
import { displayComponents } from './displayComponents';
import '../popups/gear/EquipInfoLayer';
import '../popups/hero/RoleShowInfoLayer';
import '../popups/item/PublicInfoLayer';

const CellPage = Page('view/test/reward', {}, itemGrid({ named: 'paper' }));

test.each<[type: number, id: number]>([
  ...CurrencyTypes.map((type): [number, number] => [type, -1]),
  [RewardType.TYPE_ITEM, 101],
  [RewardType.TYPE_HERO, 2140105],
  [RewardType.TYPE_EQUIP, 11100],
  [RewardType.TYPE_魂玉, 101],
  [RewardType.TYPE_称号, 1],
  [RewardType.TYPE_头像, 21401],
  [RewardType.TYPE_头像框, 1],
  [RewardType.TYPE_形象, avatars.rows[0]!.id],
  [RewardType.TYPE_神器碎片, 1],
])('a reward of type %i shows itself in any cell and opens its details', (type, id) => {
  const { stage, step, tap } = startTestViews();
  startTestNet();
  const files = tables.map((table) => [table.file, table.content]);
  openTables({ ...Object.fromEntries(files), [Res.CONFIG.GLOBAL_PARAMETER]: parameters });
  ServiceHub.player = { info: new PlayerProfile() };
  for (const service of [HeroMgr, ItemMgr, UIMgr]) new service();

  const { img_bg: cell } = stage.addChild(new CellPage());
  step(20);
  const [icon, name] = [cell.find<Picture>('img_icon')!, cell.find<Label>('lab_name')!];
  cell.script(ItemGridCtrl)!.setData({ type, id, num: 2 });
  const look = [icon.skin, name.text];
  expect(look).toEqual([expect.stringMatching(/.png$/), expect.stringMatching(/./)]);
  icon.skin = '';
  displayComponents(icon, name, cell.find<Label>('lab_num'), {}, { type, id, num: 2 }, true);
  expect([icon.skin, name.text]).toEqual(look);
  tap(cell);
  step(300);
  expect((dialogs.top() as unknown as { lab_name: Label }).lab_name.text).toBe(look[1]);
});
