/** Ends a request with a code of the result table; nothing that it changed is kept. */
export class Refusal extends Error {
  readonly code: number;
  readonly params: readonly number[];
  /** What the reply carries beside its result. */
  readonly fields: object;

  constructor(code: number, params: readonly number[], fields: object = {}) {
    super(`Refused with ${code}`);
    this.code = code;
    this.params = params;
    this.fields = fields;
  }
}

export function refuse(code: number, ...params: number[]): never {
  throw new Refusal(code, params);
}

export function refuseWith(code: number, fields: object): never {
  throw new Refusal(code, [], fields);
}
