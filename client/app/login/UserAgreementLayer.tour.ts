/*
 * Opens the dialog with the user agreement, and in two further states with the privacy and age
 * texts.
 */
import { Res } from '../../core/res/Res';
import { tour } from '../../ui/view/tour';
import type { UserAgreementLayer } from './UserAgreementLayer';

export default tour<UserAgreementLayer>({
  account: 'new',
  args: [Res.TXT.TXT_useragreement],
  states: { privacy: { args: [Res.TXT.TXT_privacy] }, age: { args: [Res.TXT.TXT_agetip] } },
});
