/** Ends a request with a code of the result table; nothing that it changed is kept. */
export class Refusal extends Error {
  readonly code: number;
  readonly params: readonly number[];

  constructor(code: number, params: readonly number[]) {
    super(`Refused with ${code}`);
    this.code = code;
    this.params = params;
  }
}

export function refuse(code: number, ...params: number[]): never {
  throw new Refusal(code, params);
}
