/*
 * Draws one entry of the book of heroes on a list card and opens the hero's page on a tap.
 * `setData` paints the card and keeps the neighbouring entries, because `onClick` gets no
 * arguments and has to hand them on with the entry.
 */
import { HeroCollectState } from '../../../../../../protocol/enums/hero';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import { format } from '../../../../../core/utils/string';
import type { Picture } from '../../../../../engine/nodes/picture';
import { Script } from '../../../../../engine/nodes/script';
import type { Label } from '../../../../../engine/text/label';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import { itemRender } from '../../../../common/component/itemRender';
import type { HeroCollectEntry } from '../HeroMgr';

/** A card of the book of heroes, on the part `collectionCard`. A tap opens the hero's page. */
@itemRender
export class HeroCollectionItemCtrl extends Script {
  /**
   * `declare` gives only the type and creates no field, so the class does not reset a value the
   * base has set.
   */
  declare data: HeroCollectEntry | undefined;
  /** The entries that the arrows of that page lead through. */
  private neighbours: readonly HeroCollectEntry[] = [];

  setData(entry: HeroCollectEntry, _index: number, neighbours: readonly HeroCollectEntry[]): void {
    const { quality, status } = entry;
    this.neighbours = neighbours;
    // The keys are the names of the card's pictures, and the loop below finds each by its key. A
    // key without such a child on `collectionCard` would fail there.
    const skins = {
      img_frame: UISkin.COLOR_HERO_COLLECTION_FRAME[quality],
      img_circle: UISkin.COLOR_HERO_COLLECTION_CIRCLE[quality],
      img_plate: UISkin.COLOR_HERO_COLLECTION_FRAME2[quality],
      img_camp: UISkin.CAMP_TYPE[entry.power],
      img_hero: entry.bust,
      img_star: UISkin.STAR_NUM[entry.initialStartcs],
    };
    const card = this.owner;
    // A missing skin is written as an empty one, so a card drawn again does not keep the picture
    // of its former entry.
    for (const [name, skin] of Object.entries(skins)) card.find<Picture>(name)!.skin = skin ?? '';
    // An entry not yet active is shown in grey, and one in the state `TYPE_ACTIVATED` gets the red
    // dot; in other states the card has neither.
    card.find('img_hero')!.gray = status === HeroCollectState.TYPE_NO_ACTIVE;
    card.find('img_red')!.visible = status === HeroCollectState.TYPE_ACTIVATED;
    card.find<Label>('lab_name')!.text = entry.name;
    const talent = card.find<Label>('lab_talent')!;
    talent.text = format(UIText.TEXT_ROLE_COLLECTION_INFO4, entry.qualifications);
    talent.strokeColor = UISkin.COLOR_FONT[quality] ?? '';
  }

  override onClick(): void {
    if (this.data) ServiceHub.ui.showView(UIName.UI_Name_RoleBook, [this.data, this.neighbours]);
  }
}
