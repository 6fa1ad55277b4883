import { WebSocket } from 'ws';
import { fetchOfNode } from './phone';

let ends: (() => void)[] = [];
let isOver = false;

function atEnd(end: () => void): void {
  if (isOver) end();
  else ends.push(end);
}

type Listener = (state: string) => void;
const listeners = new Set<Listener>();

export const appState = {
  currentState: 'active',
  addEventListener(event: string, listener: Listener) {
    if (event === 'change') listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  },
};

const { setTimeout: wait } = globalThis;

/**
 * The member leaves the app, and the phone ends it with everything that it has begun. Here its code goes on: it must not
 * hear anything more.
 */
export async function endProgram(): Promise<void> {
  appState.currentState = 'background';
  for (const listener of listeners) listener('background');
  await new Promise((resolve) => wait(resolve));
  appState.currentState = 'active';
  listeners.clear();
  const begun = ends;
  ends = [];
  for (const end of begun) end();
}

afterAll(async () => {
  await endProgram();
  isOver = true;
});

/** Answers nothing to a program that has ended meanwhile. */
function whileRunning<Result>(work: Promise<Result>): Promise<Result> {
  const own = ends;
  return new Promise((resolve, reject) => {
    work.then(
      (result) => own === ends && resolve(result),
      (error) => own === ends && reject(error),
    );
  });
}

export const fetch: typeof fetchOfNode = (...request) => whileRunning(fetchOfNode(...request));

for (const name of ['setTimeout', 'setInterval'] as const) {
  const begin = globalThis[name] as (...given: unknown[]) => NodeJS.Timeout;
  const keep = (...given: unknown[]) => {
    const timer = begin(...given);
    atEnd(() => clearTimeout(timer));
    return timer;
  };
  Object.assign(globalThis, { [name]: keep });
}

class Connection extends WebSocket {
  constructor(address: string) {
    super(address);
    atEnd(() => {
      this.removeAllListeners();
      // It complains when it has not been open yet.
      this.on('error', () => {});
      this.terminate();
    });
  }
}
Object.assign(globalThis, { WebSocket: Connection });
