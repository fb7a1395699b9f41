/** One part of the content build. It runs again only when a file among its inputs changed. */
export interface Step {
  name: string;
  /** Files and folders, from the root of the house. */
  inputs: readonly string[];
  /** Writes files under their logical names, such as "cfg/item-new.json", into an empty folder. */
  run(into: string): Promise<void>;
}
