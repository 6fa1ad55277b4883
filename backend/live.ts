import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import {
  type LiveAnswer,
  type LiveRequest,
  type LiveSource,
  TOKEN_REFUSED,
} from '../app/platform/cloud/types';
import { mayQuery, mayReadDocument, mayReadNode, rootOf } from './access';
import type { Context } from './context';

interface Feed {
  may: boolean;
  read(): unknown;
  listen(call: () => void): () => void;
}

function feedOf(source: LiveSource, uid: string, { tree, documents }: Context): Feed {
  if ('node' in source) {
    return {
      may: mayReadNode(source.node, uid),
      read: () => tree.get(source.node),
      listen: (call) => tree.listen(source.node, call),
    };
  }
  if ('document' in source) {
    const path = source.document;
    return {
      may: mayReadDocument(path, documents.get(rootOf(path)), uid),
      read: () => documents.get(path) ?? null,
      listen: (call) => documents.listen(path.slice(0, path.lastIndexOf('/')), call),
    };
  }
  return {
    may: mayQuery(source.query, documents.get(rootOf(source.query.collection)), uid),
    read: () => documents.find(source.query),
    listen: (call) => documents.listen(source.query.collection, call),
  };
}

function serve(socket: WebSocket, context: Context): void {
  const listeners = new Map<number, () => void>();
  let uid = '';

  const send = (answer: LiveAnswer) => socket.send(JSON.stringify(answer));

  function signIn(token: string | null): void {
    const claims = token === null ? { idOf: '' } : context.signing.read<{ idOf: string }>(token);
    if (claims && (token === null || context.accounts.get(claims.idOf))) uid = claims.idOf;
    else socket.close(TOKEN_REFUSED);
  }

  function follow(id: number, source: LiveSource | null): void {
    listeners.get(id)?.();
    listeners.delete(id);
    if (!source) return;
    const feed = feedOf(source, uid, context);
    if (!feed.may) {
      send({ id, refused: 'permission-denied' });
      return;
    }
    const tell = () => send({ id, value: feed.read() });
    listeners.set(id, feed.listen(tell));
    tell();
  }

  // Without a listener a frame that is none would end the whole process.
  socket.on('error', () => socket.terminate());
  socket.on('message', (text) => {
    try {
      const request: LiveRequest = JSON.parse(String(text));
      if ('token' in request) signIn(request.token);
      else follow(request.id, request.follow);
    } catch (error) {
      console.error('A live request failed:', error);
      socket.close();
    }
  });
  socket.on('close', () => {
    for (const stop of listeners.values()) stop();
  });
}

/** Live queries of both databases, all over one WebSocket. */
export function serveLive(server: Server, context: Context): void {
  const sockets = new WebSocketServer({ server, path: '/cloud/live' });
  sockets.on('connection', (socket) => serve(socket, context));
}
