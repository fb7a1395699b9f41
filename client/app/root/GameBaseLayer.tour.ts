import { tour } from '../../ui/view/tour';

/** It lies beneath all that is shown. */
export default tour({ account: 'new', standing: true, open: () => {} });
