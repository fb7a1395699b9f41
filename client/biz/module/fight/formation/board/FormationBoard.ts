/*
 * Runs the editing of a six-slot line-up: taps, drags, automatic placing and loading all end in a
 * new slots array. The method change stores that array, updates power, bonds and the hero list,
 * and then tells the view. Redrawing the figures is a separate step, so that a placed hero appears
 * only when its flying card lands. HeroBench and SlotDrag handle the touches on the list and on
 * the slots and call back here. While a card flies or a hero is dragged, isBusy turns further taps
 * away. Heroes can be placed only after load has handed them to the list.
 */
import { lineOf } from '../../../../../core/general/heroes/heroes';
import { CompareHero } from '../../../../../core/general/heroes/ordering';
import { btnAddClick } from '../../../../../core/general/widgets/buttons';
import { getRoleColorIndex } from '../../../../../core/general/widgets/heroLook';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { UIText } from '../../../../../core/text/UIText';
import type { Node, Point } from '../../../../../engine/nodes/node';
import { Picture } from '../../../../../engine/nodes/picture';
import { tweens } from '../../../../../engine/time/tweens';
import { openInfo } from '../../../../../ui/helper/infoButtons';
import { UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { UISkin } from '../../../../../ui/tables/UISkin';
import {
  autoPicks,
  EMPTY_SLOT,
  entryOf,
  type Format,
  HERO_FIELDS,
  heroRowOf,
  isFilled,
  powerOf,
  type SlotEntry,
  type SlotHero,
  slotsOf,
} from '../formatRecord';
import type { BoardPage } from './BoardPage';
import { HeroBench, type StagePoint } from './HeroBench';
import { SlotDrag } from './SlotDrag';
import { heroOn, placesOf, showArtifact, showBonds, showSlot } from './showBoard';

/**
 * The hook changed also runs on load and fill, but not for the empty board that the constructor
 * draws.
 */
export interface BoardOptions {
  /** The artifact card was tapped. */
  chooseArtifact(): void;
  /** After every change of a slot. */
  changed?(slots: readonly SlotEntry[]): void;
  /** Why a hero may not take a slot, for reasons of the view's own. Automatic placing passes over it too. */
  refusal?(hero: SlotHero): string | undefined;
  /** They fill the extras that the page has on cells and slots. */
  drawCell?(cell: Node, hero: SlotHero): void;
  drawSlot?(figure: Node, hero: SlotHero): void;
  /** How many different camps show the icon of all camps. */
  allCamps?: number;
}

const FLIGHT_MS = 300;
/**
 * Anchored in the middle, so that the centre of the card meets the points that middleOf returns.
 */
const CARD = { width: 86, height: 86, anchorX: 0.5, anchorY: 0.5 };

/** Six slots and the heroes to fill them with. A slot changes at once; only its picture waits for the flying card. */
export class FormationBoard {
  slots: readonly SlotEntry[] = HERO_FIELDS.map(() => EMPTY_SLOT);
  private isFlying = false;
  private readonly page: BoardPage;
  private readonly places: readonly Node[];
  private readonly options: BoardOptions;
  private readonly bench: HeroBench;
  private readonly drag: SlotDrag;

  constructor(view: Node & BoardPage, options: BoardOptions) {
    this.page = view;
    this.places = placesOf(view);
    this.options = options;
    this.bench = new HeroBench(view, this, options.drawCell);
    this.drag = new SlotDrag(view, {
      figureAt: (index) => {
        const slot = this.slots[index]!;
        return isFilled(slot) && !this.isBusy ? heroRowOf(slot.dataId)?.animation : undefined;
      },
      lift: (index) => showSlot(this.places[index]!, EMPTY_SLOT),
      drop: (from, to) => this.swap(from, to),
    });
    for (const [index, place] of this.places.entries()) place.on('click', this, this.tapSlot, [index]);
    openInfo(view, view.btn_info);
    this.wire(view.btn_shenqi, options.chooseArtifact);
    this.wire(view.btn_kezhi, () =>
      ServiceHub.ui.showView({ name: UIName.UI_Name_KeZhi, args: [this.slots], zorder: UI_ZORDER.ZORDER_5th_UI }),
    );
    showArtifact(view, '', []);
    this.recompute();
    this.drawSlots();
  }

  get isBusy(): boolean {
    return this.isFlying || this.drag.isDragging;
  }
  /** The best first. */
  get heroes(): readonly SlotHero[] {
    return this.bench.heroes;
  }
  isPlaced(hero: SlotHero): boolean {
    return this.slots.some(({ code }) => code === hero.code);
  }
  /** For a button that does nothing while a card flies or a hero is dragged. */
  wire(button: Node, tap: () => unknown): void {
    btnAddClick(button, this, () => this.isBusy || tap());
  }

  /**
   * The copy is sorted in place, which leaves the caller's array as it was. The heroes must be set
   * before fill, which looks up the codes of the format among them and then refreshes the list.
   */
  load(heroes: readonly SlotHero[], format: Format): void {
    const sorted = [...heroes];
    CompareHero(sorted);
    this.bench.heroes = sorted;
    this.fill(format);
  }
  fill(format: Format): void {
    this.change(slotsOf(format, this.heroes));
    this.drawSlots();
  }
  /** The slots that it does not fill are emptied; with nobody to pick, all stay. */
  autoPlace(): void {
    // Refused heroes are taken out before the picking, so the next best of the same line can step
    // in. Three picks fill slots 1 to 3 and leave 4 to 6 empty.
    const picks = autoPicks(this.heroes.filter((hero) => !this.options.refusal?.(hero)));
    if (this.isBusy || picks.length === 0) return;
    this.change(HERO_FIELDS.map((_, index) => entryOf(picks[index])));
    this.drawSlots();
  }

  /** A hero of the list takes the first empty slot, or leaves the one that it has. */
  select(hero: SlotHero, { stageX: x, stageY: y }: StagePoint): void {
    if (this.isBusy) return;
    const own = this.slots.findIndex(({ code }) => code === hero.code);
    // Only a hero without a slot can be refused; one that is placed can be taken back regardless.
    const refusal = own < 0 && this.refusalOf(hero);
    if (refusal) ServiceHub.ui.floatTips(refusal);
    else if (own < 0) this.place(hero, { x, y });
    else this.remove(own, { x, y });
  }

  private middleOf(index: number): Point {
    const place = this.places[index]!;
    return place.toStage(place.width / 2, place.height / 2);
  }
  private refusalOf(hero: SlotHero): string | undefined {
    const refusal = this.options.refusal?.(hero);
    if (refusal) return refusal;
    // Checked before the full board, so a second hero of a line gets this message even when no
    // slot is free.
    if (this.slots.some(({ dataId }) => lineOf(dataId) === lineOf(hero.dataId))) return UIText.TEXT_BUZHEN_INFO6;
    return this.slots.every(isFilled) ? UIText.TEXT_BUZHEN_INFO5 : undefined;
  }

  private place(hero: SlotHero, from: Point): void {
    const index = this.slots.findIndex((slot) => !isFilled(slot));
    // An empty slot exists, because refusalOf has turned away a full board. The figure is not
    // drawn here; that happens when the card lands.
    this.change(this.slots.with(index, entryOf(hero)));
    this.fly(hero, from, this.middleOf(index));
  }
  private remove(index: number, to: Point): void {
    // The flight is started first because it reads the hero from the slot, which the next line
    // replaces with the empty entry. Unlike in place, the figure changes at once.
    this.fly(this.slots[index]!, this.middleOf(index), to);
    this.change(this.slots.with(index, EMPTY_SLOT));
    this.drawSlots();
  }
  private tapSlot(index: number): void {
    const slot = this.slots[index]!;
    if (isFilled(slot) && !this.isBusy) this.remove(index, this.bench.placeOf(slot));
  }
  private swap(from: number, to: number): void {
    const { slots } = this;
    // Both entries are read from the old array, so neither overwrites the other. With an empty
    // target the hero simply moves.
    if (from !== to) this.change(slots.with(from, slots[to]!).with(to, slots[from]!));
    // Needed even when nothing changed, because lift has emptied the picture of the slot where the
    // drag began.
    this.drawSlots();
  }

  /** Between two points of the stage. */
  private fly({ dataId, star }: SlotEntry, from: Point, to: Point): void {
    const board = this.page.box_board;
    const card = board.addChild(new Picture());
    const quality = getRoleColorIndex(star);
    Object.assign(card, CARD, board.fromStage(from.x, from.y), {
      name: 'img_fly',
      skin: UISkin.COLOR_FRAME[quality],
    });
    for (const skin of [heroRowOf(dataId)?.icon ?? '', UISkin.COLOR_CIRCLE[quality]])
      Object.assign(card.addChild(new Picture()), { width: CARD.width, height: CARD.height, skin });
    this.isFlying = true;
    const done = () => {
      card.destroy();
      this.isFlying = false;
      this.drawSlots();
    };
    tweens.to(card, board.fromStage(to.x, to.y), FLIGHT_MS, { done });
  }

  private change(slots: readonly SlotEntry[]): void {
    // Set before recompute, since the power, the bonds and the marks of chosen heroes are read
    // from it.
    this.slots = slots;
    this.recompute();
    this.options.changed?.(slots);
  }
  private recompute(): void {
    this.page.lab_power.text = `${powerOf(this.slots)}`;
    showBonds(this.page, this.slots, this.options.allCamps);
    this.bench.refresh();
  }
  private drawSlots(): void {
    for (const [index, place] of this.places.entries()) {
      const slot = this.slots[index]!;
      showSlot(place, slot);
      if (isFilled(slot)) this.options.drawSlot?.(heroOn(place), slot);
    }
  }
}
