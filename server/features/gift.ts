import {
  ActDevelopGiftPackageInfoRequest,
  ActGuanYuRecruitRequest,
  ActPayLevelPackageInfoRequest,
} from '../../protocol/messages';
import { answer } from '../game/answer';
import { daily } from '../game/time/periods';

// The city counts these offers down; each runs until the end of the day.
answer(ActDevelopGiftPackageInfoRequest, ({ turn }) => ({ dgifts: [{ endtime: turn.period(daily).end }] }));
answer(ActPayLevelPackageInfoRequest, ({ turn }) => ({ plpackages: [{ endtime: turn.period(daily).end }] }));
answer(ActGuanYuRecruitRequest, ({ turn }) => ({ gyinfos: [{ endtime: turn.period(daily).end }] }));
