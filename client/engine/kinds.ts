import { Button } from './button';
import { CheckBox } from './checkBox';
import { ComboBox } from './comboBox';
import { Dialog } from './dialog';
import { DigitClip } from './digitClip';
import { FrameClip } from './frameClip';
import { Label } from './label';
import { List } from './list';
import { Node } from './node';
import { Panel } from './panel';
import { Picture } from './picture';
import { ProgressBar } from './progressBar';
import { Radio } from './radio';
import { RichText } from './richText';
import { Skeleton } from './skeleton';
import { Slider } from './slider';
import { Tab, Tabs } from './tabs';
import { TextInput } from './textInput';
import { View } from './view';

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
