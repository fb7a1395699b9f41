import type { RequestListener } from 'node:http';
import type { Socket } from 'node:net';

/** Browsers send a request when the answer to the last is there. Who has more than these waiting is no browser. */
const MOST = 100;

/** Answers the requests of a connection one after the other, so that whoever reads nothing is sent only one answer. */
export function oneByOne(answer: RequestListener): RequestListener {
  const lines = new WeakMap<Socket, (() => void)[]>();
  return (request, response) => {
    const { socket } = request;
    const line = lines.get(socket) ?? [];
    lines.set(socket, line);
    const begin = () => answer(request, response);
    response.once('close', () => {
      line.shift();
      if (!socket.destroyed) line[0]?.();
    });
    const waiting = line.push(begin);
    if (waiting > MOST) socket.destroy();
    else if (waiting === 1) begin();
  };
}
