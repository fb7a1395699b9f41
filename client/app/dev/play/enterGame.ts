import { GameData } from '../../../core/state/GameData';
import type { CheckBox } from '../../../engine/controls/checkBox';
import { dialogs } from '../../../engine/dialogs/dialogs';
import type { Hand } from './Hand';

/** By when the next of the day's pop-ups has come. */
const NEXT_POPUP = 400;
const MOST_POPUPS = 20;

/** From the login's first page to its start button. */
export async function signIn(hand: Hand, name: string): Promise<void> {
  if (!(await hand.see<CheckBox>('LoginLayer chk_user')).selected) await hand.tap('LoginLayer chk_user');
  await hand.type('LoginLayer input_account', name);
  await hand.type('LoginLayer input_password', name);
  await hand.tap('LoginLayer btn_login');
  await hand.tap('AnnouncementLayer close');
  await hand.seeNoMore('AnnouncementLayer');
}

/** From the login into the game, or into the story for somebody new. */
export async function enterGame(hand: Hand, name: string): Promise<void> {
  await signIn(hand, name);
  await hand.tap('LoginLayer btn_start');
  await hand.seeNoMore('LoginLayer');
  await hand.settle();
}

/** Closes what greets a player who enters, so that the city lies free. */
export async function closePopups(hand: Hand): Promise<void> {
  for (let closed = 0; GameData.isInGame; closed++) {
    await hand.pass(NEXT_POPUP);
    const popup = dialogs.top();
    if (!popup) return;
    if (closed === MOST_POPUPS) throw new Error(`${popup.name} cannot be closed`);
    popup.close();
  }
}
