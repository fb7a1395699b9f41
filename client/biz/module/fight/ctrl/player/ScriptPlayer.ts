/*
 * Takes steps from a FightScript and applies them to the fighters and the HUD. runNext loops
 * through steps that need no time and returns at one that does; the loop starts again from the
 * pause timer or from the skill controller's complete event. While the player catches up to
 * skipActCount, rounds do not pause and skills start silently. When the script runs out, the fight
 * is ended through the controller.
 */
import { FightScriptTag } from '../../../../../../protocol/enums/fight';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { now } from '../../../../../core/utils/time';
import { timers } from '../../../../../engine/time/timers';
import { FightSkillPlayCtrl } from '../../skill/FightSkillPlayCtrl';
import { STEP_GAP } from '../../stage/timing';
import type { FightCtrl } from '../FightCtrl';
import { realPlayTime } from '../FightMgr';
import { roleLayout } from '../roleLayout';
import type { FightHud } from './FightHud';
import { FightScript, type FightStep } from './FightScript';

const TAG = '[fightCtrl]';

/** Plays the script of one report on a scene that is ready for it. */
export class ScriptPlayer {
  curRound = 0;
  private readonly ctrl: FightCtrl;
  private readonly hud: FightHud;
  private readonly script: FightScript;
  private readonly skills: FightSkillPlayCtrl;
  /** What comes before this action is applied in silence. */
  private readonly skipActCount: number;
  /**
   * Counts the ACTION steps met so far, silent ones included.
   */
  private curActCount = 0;

  constructor(ctrl: FightCtrl, hud: FightHud, script: string, skipActCount: number) {
    this.ctrl = ctrl;
    this.hud = hud;
    this.script = new FightScript(script);
    this.skipActCount = skipActCount;
    this.skills = new FightSkillPlayCtrl(ctrl);
    // After a cast that takes time, this event is what carries the script on.
    this.skills.on('complete', this, this.onStepComplete);
  }

  /** Runs steps until one takes time. */
  runNext(): void {
    while (this.ctrl.isFighting) {
      const step = this.script.next();
      if (!step) {
        this.ctrl.endFight();
        return;
      }
      this.hud.hideTotal();
      try {
        // True means that a timer or a skill will call runNext again; going on here as well would
        // run two steps at once.
        if (this.runStep(step)) return;
      } catch (error) {
        // A step that throws is logged and passed over, so one bad step does not halt the fight.
        console.warn(TAG, step.tag, step.fields, error);
      }
    }
  }

  /** No further step begins; a blow that is under way still lands. */
  stop(): void {
    // The listener is added only in the constructor, so after a stop a finished skill no longer
    // leads to the next step.
    this.skills.offAll();
    timers.clearAll(this);
  }
  clear(): void {
    this.stop();
    this.skills.clear();
  }

  private get isCatchingUp(): boolean {
    // With skipActCount 3 the steps up to the third ACTION are silent; that one raises the count
    // to 3, and 3 > 3 is false.
    return this.skipActCount > this.curActCount;
  }

  /** Whether the next step has to wait for it. */
  private runStep(step: FightStep): boolean {
    const { ctrl, hud } = this;
    const [first = '', value = ''] = step.fields;
    switch (step.tag) {
      case FightScriptTag.ROUND:
        this.curRound = Number(first);
        hud.showRounds(this.curRound);
        if (!this.isCatchingUp) this.pause();
        // While catching up no timer is set, so this must be false or the script would stand
        // still.
        return !this.isCatchingUp;
      case FightScriptTag.ACTION:
        ServiceHub.fight.setFightInfo(ctrl.fightType, { actCount: ++this.curActCount, actTime: now() });
        break;
      case FightScriptTag.SKILL:
      case FightScriptTag.BUFF:
        return this.cast(step);
      case FightScriptTag.ANGER:
        ctrl.getRoleAtPos(first)?.updateAnger(Number(value));
        break;
      case FightScriptTag.BUFF_END:
        // Without a hero in the slot the value is not even parsed. Malformed JSON throws and is
        // caught in runNext.
        ctrl.getHeroAtPos(first)?.removeBuffs(JSON.parse(value));
        break;
      case FightScriptTag.ENERGY:
        hud.showLingli(first === '1' ? 'left' : 'right', Number(value));
        break;
      case FightScriptTag.COOL_DOWN:
        hud.showCoolDown(roleLayout.getPosInfo(first), Number(value));
        break;
      case FightScriptTag.END:
        // Nothing to do: the fight ends when no step is left.
        break;
      default:
        console.warn(TAG, step.tag, '无效标识！！');
    }
    return false;
  }

  private cast({ tag, fields: [slot = '', id], actions }: FightStep): boolean {
    const caster = this.ctrl.getRoleAtPos(slot);
    if (!caster) {
      console.warn(TAG, '找不到技能施放者，跳过: ', slot);
      // The action lines were already taken with the step, so the whole skill is passed over, not
      // just its heading.
      return false;
    }
    // curRound is 0 until a ROUND step sets it, so what is cast before the first round is silent.
    const isSilent = this.isCatchingUp || this.curRound === 0;
    return this.skills.startSkill(caster, tag, Number(id), actions, isSilent);
  }

  private onStepComplete(summary?: { imm: number }): void {
    // A summary with imm set goes on at once; otherwise the usual gap follows.
    if (summary?.imm) this.runNext();
    else this.pause();
  }
  private pause(): void {
    timers.once(realPlayTime(STEP_GAP), this, this.runNext);
  }
}
