import { FrameClip } from '../animation/frameClip';
import { Skeleton } from '../animation/skeleton';
import { Button } from '../controls/button';
import { CheckBox } from '../controls/checkBox';
import { ComboBox } from '../controls/comboBox';
import { List } from '../controls/list';
import { Panel } from '../controls/panel';
import { ProgressBar } from '../controls/progressBar';
import { Radio } from '../controls/radio';
import { Slider } from '../controls/slider';
import { Tab, Tabs } from '../controls/tabs';
import { TextInput } from '../controls/textInput';
import { Dialog } from '../dialogs/dialog';
import { Node } from '../nodes/node';
import { Picture } from '../nodes/picture';
import { View } from '../nodes/view';
import { DigitClip } from '../text/digitClip';
import { Label } from '../text/label';
import { PlateLabel } from '../text/plateLabel';
import { RichText } from '../text/richText';

/** What pages can be made of. A class registered under one of these names takes its place. */
export const kinds: Readonly<Record<string, new () => Node>> = {
  Box: Node,
  Button,
  CheckBox,
  ComboBox,
  Dialog,
  DigitClip,
  FrameClip,
  Label,
  List,
  Panel,
  Picture,
  PlateLabel,
  ProgressBar,
  Radio,
  RichText,
  Skeleton,
  Slider,
  Tab,
  Tabs,
  TextInput,
  View,
};
