/** How far the player came in the guide. The server keeps it as text. */
export interface GuideRecord {
  /** The segment, -1 after the last one. */
  guildid?: number;
  newtaskid?: number;
  /** 1 once the player has chosen a name. */
  changename?: number;
  finish?: boolean;
  /** Whether the guide is on the screen. */
  isGuiding?: boolean;
}

/** Behind these segments nothing follows. */
const LAST: readonly unknown[] = [301, -1];

/** Makes a stored record the running one. What it adds is never written when the record is saved. */
export function beginGuide(record: GuideRecord): GuideRecord {
  if (!record.finish && LAST.includes(record.guildid)) record.finish = true;
  if (Object.hasOwn(record, '__isGuiding')) return record;
  return Object.defineProperties(record as GuideRecord & { __isGuiding: boolean }, {
    __isGuiding: { value: false, writable: true },
    isGuiding: {
      enumerable: false,
      get(): boolean {
        return !this.finish && this.__isGuiding;
      },
      set(guiding: boolean) {
        this.__isGuiding = guiding;
      },
    },
  });
}
