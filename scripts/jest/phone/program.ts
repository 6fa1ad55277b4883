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

function stop(): void {
  appState.currentState = 'active';
  listeners.clear();
  const begun = ends;
  ends = [];
  for (const end of begun) end();
}

/**
 * The member leaves the app, and the phone ends it with everything that it has begun. Here its code is still there: as
 * it hears nothing more, it stands still.
 */
export async function endProgram(): Promise<void> {
  appState.currentState = 'background';
  for (const listener of listeners) listener('background');
  await new Promise((resolve) => wait(resolve));
  stop();
}

afterAll(() => {
  stop();
  isOver = true;
});

/** Answers nothing to a program that has ended meanwhile. */
export function whileRunning<Result>(work: Promise<Result>): Promise<Result> {
  const own = ends;
  return new Promise((resolve, reject) => {
    work.then(
      (result) => own === ends && resolve(result),
      (error) => own === ends && reject(error),
    );
  });
}

/** With its whole content, which could come after the end. */
async function fetchWhole(...request: Parameters<typeof fetchOfNode>): Promise<Response> {
  const answer = await fetchOfNode(...request);
  await answer.clone().arrayBuffer();
  return answer;
}

export const fetch: typeof fetchOfNode = (...request) => whileRunning(fetchWhole(...request));

const timers = { setTimeout: clearTimeout, setInterval: clearInterval, setImmediate: clearImmediate };
for (const [name, clear] of Object.entries(timers)) {
  const begin = globalThis[name as keyof typeof timers] as (...given: unknown[]) => never;
  const keep = (...given: unknown[]) => {
    const timer = begin(...given);
    atEnd(() => clear(timer));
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
