/** Gets the bytes of an address; a stand-in serves tests. */
export type Fetcher = (address: string, signal: AbortSignal) => Promise<ArrayBuffer>;

/** So long a file may stay silent before it counts as failed; a slow one that still comes is waited for. */
const SILENCE = 20_000;

export const fetchFile: Fetcher = async (address, signal) => {
  const silence = new AbortController();
  let timer = setTimeout(() => silence.abort(), SILENCE);
  try {
    const response = await fetch(address, { signal: AbortSignal.any([signal, silence.signal]) });
    if (!response.ok) throw new Error(`${response.status} ${address}`);
    const pieces: Uint8Array<ArrayBuffer>[] = [];
    for (const reader = response.body!.getReader(); ; ) {
      const { done, value } = await reader.read();
      if (done) return await new Blob(pieces).arrayBuffer();
      pieces.push(value);
      clearTimeout(timer);
      timer = setTimeout(() => silence.abort(), SILENCE);
    }
  } finally {
    clearTimeout(timer);
  }
};
