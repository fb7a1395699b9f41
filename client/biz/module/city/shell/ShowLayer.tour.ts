import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { tour } from '../../../../ui/view/tour';
import { ShowLayer } from './ShowLayer';

export default tour<ShowLayer>({
  account: 'new',
  async open() {
    ShowLayer.pages = ['res/ui/gonggaotu_1.png', 'res/ui/gonggaotu_2.png'];
    await ServiceHub.ui.showView('ShowLayer');
    // Whoever enters next shall not be greeted by them.
    ShowLayer.pages = [];
  },
});
