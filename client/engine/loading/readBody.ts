/** The bytes of an answer; tells how many have come whenever some did. */
export async function readBody(response: Response, came: (bytes: number) => void): Promise<ArrayBuffer> {
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  let sum = 0;
  for (const reader = response.body?.getReader(); reader; ) {
    const { done, value } = await reader.read();
    if (done) break;
    pieces.push(value);
    sum += value.length;
    came(sum);
  }
  // By hand, since a blob would travel to the browser's own process and back.
  const bytes = new Uint8Array(sum);
  let at = 0;
  for (const piece of pieces) {
    bytes.set(piece, at);
    at += piece.length;
  }
  return bytes.buffer;
}
