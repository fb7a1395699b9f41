/** An object on the shell's side, called by the names of its methods. */
export interface HostObject {
  call(method: string, text?: string): unknown;
  callWithBack(done: (answer?: unknown) => void, method: string, text: string): void;
}

/** What an app shell gives to the page that runs in it. */
export interface HostRuntime {
  /** An object of the class; nothing when the shell has no such class. */
  create(className: string): HostObject | undefined;
  exit(): void;
}

/** Absent in a plain browser. */
export function hostRuntime(): HostRuntime | undefined {
  return (globalThis as { hostRuntime?: HostRuntime }).hostRuntime;
}
