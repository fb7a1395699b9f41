/** What the page that holds the game says about it. */
export interface PageConfig {
  clientVersion?: string;
  /** The page brings the game's font. */
  localFont?: boolean;
  /** Where the content server's files lie. */
  basePath?: string;
  bannerStyle?: string;
  host?: string;
  sdk?: string;
  autoShowUser?: boolean;
  logLevel?: string;
}

/** The page may have none, or have dropped it. */
export function pageConfig(): PageConfig {
  return (globalThis as { GAME_CFG?: PageConfig | null }).GAME_CFG ?? {};
}
