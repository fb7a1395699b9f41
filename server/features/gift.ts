import {
  ActDevelopGiftPackageInfoRequest,
  ActGuanYuRecruitRequest,
  ActPayLevelPackageInfoRequest,
} from '../../protocol/messages';
import { answer } from '../game/answer';
import { midnight } from '../rules/daily';

// The city counts these offers down; each runs until the end of the day.
answer(ActDevelopGiftPackageInfoRequest, ({ now }) => ({ dgifts: [{ endtime: midnight(now) }] }));
answer(ActPayLevelPackageInfoRequest, ({ now }) => ({ plpackages: [{ endtime: midnight(now) }] }));
answer(ActGuanYuRecruitRequest, ({ now }) => ({ gyinfos: [{ endtime: midnight(now) }] }));
