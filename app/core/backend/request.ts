import { auth } from '@/platform/auth';
import { type BackoffInterval, backoff } from './backoff';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Answer<Data = unknown> {
  status: number;
  headers: Record<string, string>;
  /** The body without the backend's envelope; null when it was empty, text when it was no JSON. */
  data: Data;
}

/** No connection, or no answer in time. It holds nothing of the request: that carries the member's token. */
export class NoAnswerError extends Error {
  override name = 'NoAnswerError';

  constructor() {
    super('Network Error');
  }
}

function readBody(text: string): unknown {
  if (text === '') return null;
  let body: unknown = text;
  try {
    body = JSON.parse(text);
  } catch {}
  return (body as { data?: unknown } | null)?.data || body;
}

/** Browsers hide a redirect that is not followed. */
const HIDDEN_REDIRECT = 302;

async function send(url: string, init: RequestInit, timeout: number): Promise<Answer> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  let answer: Answer;
  try {
    const response = await fetch(url, { ...init, signal: abort.signal });
    answer = {
      status: response.type === 'opaqueredirect' ? HIDDEN_REDIRECT : response.status,
      headers: Object.fromEntries(response.headers.entries()),
      data: readBody(await response.text()),
    };
  } catch {
    throw new NoAnswerError();
  } finally {
    clearTimeout(timer);
  }
  if (answer.status < 200 || answer.status > 299) throw answer;
  return answer;
}

const TIMEOUT = 20_000;

const describe = (method: Method, data: unknown, token?: string): RequestInit => ({
  method,
  redirect: 'manual',
  headers: {
    'Content-Type': 'application/json',
    Accept: 'application/json',
    ...(token && { authorization: `Bearer ${token}` }),
  },
  body: data === undefined ? undefined : JSON.stringify(data),
});

/** One attempt without the member's token, which only the app's own services may see. */
export const requestWithoutToken = <Data = unknown>(method: Method, url: string, data?: unknown) =>
  send(url, describe(method, data), TIMEOUT) as Promise<Answer<Data>>;

/**
 * The one way to the app's own services: JSON both ways, with the member's token when somebody is signed in.
 * Resolves with the answer; rejects with the failed `Answer`, or with an error when there was none.
 *
 * A failure without an answer may have been carried out. A call that creates or pays is sent with `retry` false,
 * or with an id that the backend knows again.
 */
export async function defaultRequest<Data = unknown>(
  method: Method,
  url: string,
  data?: unknown,
  retry = true,
  tryUntil: BackoffInterval = '10sec',
  timeout = TIMEOUT,
): Promise<Answer<Data>> {
  const token = await auth.current()?.idToken();
  const init = describe(method, data, token);
  const attempt = () => send(url, init, timeout) as Promise<Answer<Data>>;
  return retry ? backoff(attempt, { tryUntil }) : attempt();
}
