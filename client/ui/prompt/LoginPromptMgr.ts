import { onReset } from '../../engine/base/reset';
import { BaseMgr } from '../../net/BaseMgr';

const silenced = new Set<string>();
onReset(() => silenced.clear());

/** Remembers, until the next login, which questions the player does not want to see again. */
export class LoginPromptMgr extends BaseMgr {
  static getLoginPromptState(key: string): boolean {
    return silenced.has(key);
  }
  static setLoginPromptState(key: string): void {
    silenced.add(key);
  }

  override onEnable(): void {
    silenced.clear();
  }
}
