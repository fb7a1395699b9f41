import { random } from '../utils/number';
import { format } from '../utils/string';
import {
  formatUnixtimestamp,
  formatUnixtimestampEx,
  isToday,
  time2Str,
  time2Str2,
  time2Str2Ex,
  time2Str3,
} from '../utils/time';
import { getActState, getIsActOpen } from './activities';
import { getTimeNow, getTimeStatus } from './clock';
import { checkFunctionIsOpen, checkFunctionIsOpen2 } from './functions';
import { checkHeartConnect } from './heartCheck';
import { IsHeroInFormat, IsHeroSamePower } from './heroes/heroes';
import { getHeroBaseData } from './heroes/heroPreview';
import {
  CompareActShow,
  CompareActShowEx,
  CompareEquip,
  CompareGoods,
  CompareHero,
  CompareKey,
  CompareKeyEx,
  CompareKeyEx2,
  CompareSuiPian,
} from './heroes/ordering';
import { getSkillInfo, getSkillNumInfo } from './heroes/skillTexts';
import { CheckFamous, CheckSelectNum, CheckStarUp } from './heroes/starUp';
import { lateFunctions } from './late';
import { layerIsInStage } from './layerIsInStage';
import { checkHaveGang, getErrorMsg, getShopInfo, isItemZXLB } from './lookUps';
import { pauseGame, resumeGame } from './pause';
import { checkRedTipType, getIsRed, initRedTrue } from './redPoints';
import { getRewardStruct, updateDatas } from './rewards';
import { getTaskInfo, getTaskProgress } from './tasks';
import { getJsonLength, getWxParmas, isCallbackBtn, isNumber, randomRange } from './values';
import { getAttributeValueByType, getPropertyNumShow, getPropertyShow } from './widgets/attributes';
import { flushGameBox } from './widgets/boxes';
import {
  btnAddClick,
  btnAddClickWithName,
  changeChildColor,
  clickCallBack,
  reductionChildColor,
} from './widgets/buttons';
import { FlushCostValueList, getCostShow, getCostShowEx, isEnoughItem, SetCostValueList } from './widgets/costs';
import { getAvatar, getHeadByPlayerInfo, getHeadImg } from './widgets/heads';
import { getRoleColorIndex, getStarShow, setLabHeroLevel } from './widgets/heroLook';
import { lightTurn, scaleImg, setUICenter } from './widgets/motion';
import { flushCampTab, flushGameTab, SetCampTab, SetGameTab } from './widgets/tabs';

/**
 * What views use all the time, under one name. It is the object that holds the late functions, so that what start-up
 * sets here reaches the helpers too.
 */
export const generalFunc = Object.assign(lateFunctions, {
  // buttons, tabs and boxes
  btnAddClick,
  btnAddClickWithName,
  clickCallBack,
  changeChildColor,
  reductionChildColor,
  SetGameTab,
  flushGameTab,
  SetCampTab,
  flushCampTab,
  flushGameBox,

  // nodes
  layerIsInStage,
  lightTurn,
  scaleImg,
  setUICenter,
  getStarShow,
  setLabHeroLevel,
  getRoleColorIndex,
  getHeadImg,
  getHeadByPlayerInfo,
  getAvatar,
  getPropertyShow,
  getPropertyNumShow,
  getAttributeValueByType,

  // order
  CompareHero,
  CompareEquip,
  CompareSuiPian,
  CompareGoods,
  CompareActShow,
  CompareActShowEx,
  CompareKey,
  CompareKeyEx,
  CompareKeyEx2,

  // heroes
  CheckSelectNum,
  CheckStarUp,
  CheckFamous,
  getHeroBaseData,
  IsHeroInFormat,
  IsHeroSamePower,

  // costs and rewards
  getCostShow,
  getCostShowEx,
  SetCostValueList,
  FlushCostValueList,
  isEnoughItem,
  getRewardStruct,
  updateDatas,

  // what is open, and what waits for the player
  checkFunctionIsOpen,
  checkFunctionIsOpen2,
  getIsActOpen,
  getActState,
  getIsRed,
  initRedTrue,
  checkRedTipType,
  checkHaveGang,

  // texts of tables
  getTaskProgress,
  getTaskInfo,
  getSkillInfo,
  getSkillNumInfo,
  getErrorMsg,
  isItemZXLB,
  getShopInfo,

  // time
  getTimeNow,
  getTimeStatus,
  time2Str,
  time2Str2,
  time2Str2Ex,
  time2Str3,
  isToday,
  formatUnixtimestamp,
  formatUnixtimestampEx,
  pauseGame,
  resumeGame,
  checkHeartConnect,

  // texts and numbers
  format,
  random,
  randomRange,
  getJsonLength,
  isNumber,
  isCallbackBtn,
  getWxParmas,
});
