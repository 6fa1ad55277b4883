import { appState } from '../appState';
import { auth } from '../auth';
import { buildConfig } from '../buildConfig';
import { CloudError } from './request';
import { type LiveAnswer, type LiveRequest, type LiveSource, TOKEN_REFUSED } from './types';

interface Listener {
  source: LiveSource;
  /** What was delivered last: after a reconnection the same value comes again. */
  last?: string;
  next(value: unknown): void;
  error?(reason: Error): void;
}

const FIRST_WAIT = 100;
const LONGEST_WAIT = 5000;

const listeners = new Map<number, Listener>();
let lastId = 0;
let socket: WebSocket | undefined;
let isReady = false;
/** Whose connection it is. */
let uid: string | undefined;
let wait = FIRST_WAIT;
let retry: ReturnType<typeof setTimeout> | undefined;

const currentUid = () => auth.current()?.uid;

const send = (request: LiveRequest) => socket?.send(JSON.stringify(request));

function disconnect(): void {
  clearTimeout(retry);
  const old = socket;
  socket = undefined;
  isReady = false;
  old?.close();
}

function connect(): void {
  const base = buildConfig.get('CLOUD_URL');
  disconnect();
  if (!base) return;
  uid = currentUid();
  const opened = new WebSocket(`${base.replace(/^http/, 'ws')}/live`);
  socket = opened;
  opened.onopen = () => start(opened);
  opened.onmessage = ({ data }) => {
    if (opened === socket) deliver(JSON.parse(data));
  };
  // A close follows every error.
  opened.onerror = () => {};
  opened.onclose = ({ code }) => {
    if (opened === socket) reconnect(code === TOKEN_REFUSED);
  };
}

/** Says who is asking and attaches every listener. */
async function start(opened: WebSocket): Promise<void> {
  try {
    const token = (await auth.current()?.idToken()) ?? null;
    if (opened !== socket) return;
    send({ token });
    isReady = true;
    for (const [id, { source }] of listeners) send({ id, follow: source });
  } catch {
    opened.close();
  }
}

function reconnect(isTokenRefused: boolean): void {
  disconnect();
  // Renewing tells whether the account is gone, which signs the member out.
  if (isTokenRefused) auth.reload().catch(() => {});
  retry = setTimeout(connect, wait);
  wait = Math.min(wait * 2, LONGEST_WAIT);
}

function deliver(answer: LiveAnswer): void {
  wait = FIRST_WAIT;
  const listener = listeners.get(answer.id);
  if (!listener) return;
  if ('refused' in answer) {
    listeners.delete(answer.id);
    listener.error?.(new CloudError(answer.refused));
    return;
  }
  const text = JSON.stringify(answer.value);
  if (text === listener.last) return;
  listener.last = text;
  listener.next(answer.value);
}

// What a member may follow depends on who it is.
auth.onState(() => {
  if (listeners.size && uid !== currentUid()) connect();
});

// On a phone the connection can die unheard while the member is in another app.
let wasAway = false;
appState.onChange((phase) => {
  if (phase === 'active' && wasAway && listeners.size) connect();
  wasAway = phase === 'background' || (wasAway && phase !== 'active');
});

/**
 * Follows a value of the databases over the one connection that all listeners share. It comes back by itself
 * when it breaks.
 */
export function follow(
  source: LiveSource,
  next: (value: unknown) => void,
  error?: (reason: Error) => void,
): () => void {
  lastId += 1;
  const id = lastId;
  listeners.set(id, { source, next, error });
  if (!socket || uid !== currentUid()) connect();
  else if (isReady) send({ id, follow: source });

  return () => {
    if (!listeners.delete(id)) return;
    if (isReady) send({ id, follow: null });
    // A screen that goes often makes way for one that listens too.
    setTimeout(() => {
      if (!listeners.size) disconnect();
    });
  };
}
