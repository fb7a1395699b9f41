import { BR, body, DIAMOND, good, span } from './markup';

/** Artifacts: their page, cultivation, bonds, formation and treasury. */
export const artifacts = {
  TEXT_GHSQ_INFO1: '更换神器',
  TEXT_GHSQ_INFO2: '出战',
  TEXT_GHSQ_INFO4: '已出战',
  TEXT_SHENQI_INFO2: '前 往',
  TEXT_SHENQI_INFO3: '领 取',
  TEXT_SHENQI_INFO4: '去野外',
  TEXT_SHENQI_INFO5: '未激活',
  TEXT_SHENQI_INFO6: '出战界面选择穿戴激活神器技能和主属性',
  TEXT_SHENQI_MSG5: '神器任务未完成',
  TEXT_SHENQI_MSG6: '等级：',
  TEXT_SHENQI_TASKSTATUS:
    span('#855332', 22, '完成以下任务，解锁当前神器(') +
    span('#ff0000', 22, '%d') +
    span('#855332', 22, '/') +
    span('#0ab100', 22, '4') +
    span('#855332', 22, ')'),
  TEXT_SHENQI_HTML_1:
    span('#ffcc22', 22, '重复获得%s将自动分解') + span('#0ab100', 22, '%d') + span('#ffcc22', 22, '碎片'),

  /** The tabs of an artifact that the player lacks, and of one that he owns. */
  TEXT_SHENQI_TYPE_1: ['强化', '激活', '神锻', '天赋'],
  TEXT_SHENQI_TYPE_2: ['强化', '升星', '神锻', '天赋'],
  TEXT_SHENQI_TYPE_3: ['神器属性', '神器神锻', '神器天赋', '神器技能'],
  TEXT_SHENQI_TYPE_4: ['一键强化', '一键神锻', '一键注灵'],
  TEXT_SHENQI_TYPE_5: ['强化%d次', '神锻%d次', '注灵%d次'],

  TEXT_SHENQI_INFO_1: '神器未激活',
  TEXT_SHENQI_INFO_2: '强化等级:%d',
  TEXT_SHENQI_INFO_3: '类型:神器',
  TEXT_SHENQI_INFO_4: '评分:%d',
  TEXT_SHENQI_INFO_5: '(强化+%d)',
  TEXT_SHENQI_INFO_6: '冷却%d回合',
  TEXT_SHENQI_INFO_7: '%s阶天赋',
  TEXT_SHENQI_INFO_8: '%d级解锁',
  TEXT_SHENQI_INFO_9: '第%d回合释放',
  TEXT_SHENQI_INFO_10: '神器上阵顺序保存成功',
  TEXT_SHENQI_INFO_11: '装备时,战斗期间%s族攻击+%s',
  TEXT_SHENQI_INFO_12: ['等级:%d', '神锻:%d', '天赋:%s阶'],
  TEXT_SHENQI_INFO_13: '神器强化超出等级上限',
  TEXT_SHENQI_INFO_14: '神锻等级超出等级上限',
  TEXT_SHENQI_INFO_15: '神器强化等级未达到%d级',
  TEXT_SHENQI_INFO_16: '天赋等级超出等级上限',
  TEXT_SHENQI_INFO_17: '该神器未进行培养',
  TEXT_SHENQI_INFO_18: '等级：%d/%d',
  TEXT_SHENQI_INFO_19: '%s星羁绊',
  TEXT_SHENQI_INFO_20: '暂无属性可查看',
  TEXT_SHENQI_INFO_21: '总:%s',
  TEXT_SHENQI_INFO_22: '是否消耗%d个%s重置%s的强化，神锻，天赋， 阶段觉醒状态同时返还所有培养材料',
  TEXT_SHENQI_INFO_23: '技能说明',
  TEXT_SHENQI_INFO_24: '神器激活',
  TEXT_SHENQI_INFO_25: '上阵位置已满',
  TEXT_SHENQI_INFO_26: '神器升星',

  TEXT_SHENQI_TREASURE_INFO_1: '寻宝%s次',
  TEXT_SHENQI_TREASURE_HTML_1:
    body('是否花费') +
    good('%d') +
    DIAMOND +
    body('(拥有%d)购买%d个%s，') +
    BR +
    body('并立即寻宝') +
    good('%d') +
    body('次？'),
};
