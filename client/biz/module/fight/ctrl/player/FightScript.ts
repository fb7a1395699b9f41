import { FightScriptSymbol, FightScriptTag, SUB_ACTIONS } from '../../../../../../protocol/enums/fight';

const { ACTION, ACT_SETP, ACT_CHIP } = FightScriptSymbol;

export interface FightStep {
  tag: string;
  /** What follows the tag. */
  fields: readonly string[];
  /** The action lines of a skill or buff step. */
  actions: string[][];
}

/** Reads the script of a report, step by step. */
export class FightScript {
  private readonly fightSteps: readonly string[];
  private curStep = 0;

  constructor(script: string) {
    this.fightSteps = script.split(ACT_SETP).filter((step) => step !== '');
  }

  /** Nothing when the script is used up. */
  next(): FightStep | undefined {
    const step = this.fightSteps[this.curStep++];
    if (step === undefined) return undefined;
    const [tag = '', ...fields] = step.split(ACT_CHIP);
    const ownsLines = tag === FightScriptTag.SKILL || tag === FightScriptTag.BUFF;
    return { tag, fields, actions: ownsLines ? this.linesOf(fields[0]) : [] };
  }

  private linesOf(caster: string | undefined): string[][] {
    const lines: string[][] = [];
    for (; this.curStep < this.fightSteps.length; this.curStep++) {
      const step = this.fightSteps[this.curStep]!;
      const fields = step.split(ACT_CHIP);
      if (!step.includes(ACTION)) lines.push(fields);
      else if (fields[1] !== caster || !isSubAction(this.fightSteps[this.curStep + 1])) break;
    }
    return lines;
  }
}

/** What a skill brings about beside its blows is shown with it, though the script gives it a step of its own. */
const isSubAction = (step = '') => !step.includes(ACTION) && SUB_ACTIONS.includes(Number(step.split(ACT_CHIP)[0]));
