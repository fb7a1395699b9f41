import type { IncomingMessage, Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { WireError } from '../../protocol/wire';
import type { Game } from '../game/game';
import { Session } from '../game/session';
import { isAddressed, isOwn } from './origin';

const MAX_FRAME = 64 * 1024;
/** Who has not signed in by then is sent away. */
const PATIENCE = 30_000;

/** Opens the game to the sockets of a web server that listens on `host`. */
export function openSockets(web: Server, host: string, game: Game): WebSocketServer {
  const sockets = new WebSocketServer({
    server: web,
    path: '/ws',
    maxPayload: MAX_FRAME,
    // Sockets take turns frame by frame, and one that has frames waiting is not read further.
    allowSynchronousEvents: false,
    // No browser pings, and the answers would pile up for a peer that reads nothing.
    autoPong: false,
    verifyClient: ({ req }: { req: IncomingMessage }) => isAddressed(req, host) && isOwn(req),
  });
  return sockets.on('connection', (socket, request) => attend(socket, request, game));
}

function attend(socket: WebSocket, request: IncomingMessage, game: Game): void {
  const session = new Session(socket, game.mischief);
  const serverId = Number(new URLSearchParams(request.url!.split('?')[1]).get('server'));
  socket.on('message', (frame: Buffer) => {
    // A peer that was told to go can put off its answer and send on.
    if (socket.readyState !== socket.OPEN) return;
    // A reply and its pushes leave in one write.
    request.socket.cork();
    try {
      game.receive(session, serverId, frame);
    } catch (error) {
      console.warn('A connection was cut:', error instanceof WireError ? error.message : error);
      session.cut();
    }
    request.socket.uncork();
  });
  socket.on('error', (error) => console.warn('A connection failed:', error.message));
  const impatience = setTimeout(() => session.player || session.cut(), PATIENCE);
  socket.on('close', () => {
    clearTimeout(impatience);
    game.leave(session);
  });
}
