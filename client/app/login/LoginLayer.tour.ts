/*
 * Drives the login view through a tour: it opens the login page, waits until the intro animation
 * has stopped, then signs in to reach the server box.
 */
import { ServiceHub } from '../../core/hub/ServiceHub';
import { LoginViewType } from '../../ui/helper/reloadGame';
import { tour } from '../../ui/view/tour';
import type { LoginLayer } from './LoginLayer';

const rested = ({ ani_intro }: LoginLayer) => !ani_intro.isPlaying;

/**
 * Fires the button's click event directly, so the view's own sendLoginAccount does the work.
 */
function signIn({ input_account, input_password, btn_login }: LoginLayer): void {
  input_account.text = 'new';
  input_password.text = 'new';
  btn_login.event('click');
}

export default tour<LoginLayer>({
  account: 'new',
  standing: true,
  open: () => ServiceHub.game.toLogin(LoginViewType.Login),
  ready: rested,
  states: { servers: { act: signIn, ready: (view) => rested(view) && view.box_server.visible } },
});
