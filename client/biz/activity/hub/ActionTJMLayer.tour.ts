import { stage } from '../../../engine/nodes/stage';
import { tour } from '../../../ui/view/tour';
import { ActionTJMLayer } from './ActionTJMLayer';

export default tour({ account: 'new', open: () => stage.addChild(new ActionTJMLayer()) });
