import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { tour } from '../../../../ui/view/tour';
import { ShowLayer } from './ShowLayer';

export default tour<ShowLayer>({
  account: 'new',
  open: () => {
    ShowLayer.pages = ['res/ui/loading_bg.jpg', 'res/ui/beijing_bg.jpg'];
    return ServiceHub.ui.showView('ShowLayer');
  },
});
