import { loader, type Stored } from '../../engine/loading/loader';

/** Says under which name each file of this release is stored. The client knows this one before it has read anything. */
export const VERSIONS = 'version-99914b932b.json';

/** Asking for others would only fail. */
export const isPublished = (address: string): boolean =>
  loader.get<Record<string, Stored>>(VERSIONS)?.[address] !== undefined;

/** The descriptions of the pages that the login shows; they come before all others. */
export const LOGIN_PAGES = 'ui-login.json';
