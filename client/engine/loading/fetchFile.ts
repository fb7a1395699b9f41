import { readBody } from './readBody';

/** Gets the bytes of an address; a stand-in serves tests. */
export type Fetcher = (address: string, signal: AbortSignal) => Promise<ArrayBuffer>;

/** So long a file may stay silent before it counts as failed; a slow one that still comes is waited for. */
const SILENCE = 20_000;

export const fetchFile: Fetcher = async (address, signal) => {
  const stop = new AbortController();
  const end = () => stop.abort();
  signal.addEventListener('abort', end);
  let silence = setTimeout(end, SILENCE);
  try {
    const response = await fetch(address, { signal: stop.signal });
    if (!response.ok) throw new Error(`${response.status} ${address}`);
    return await readBody(response, () => {
      clearTimeout(silence);
      silence = setTimeout(end, SILENCE);
    });
  } finally {
    clearTimeout(silence);
    signal.removeEventListener('abort', end);
  }
};
