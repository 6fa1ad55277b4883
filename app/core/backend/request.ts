import { i18n } from '@/core/texts/i18n';
import { Abandoned } from '@/platform/cloud/Abandoned';
import { asMember } from '@/platform/cloud/asMember';
import { backoff } from '@/platform/cloud/backoff';
import { ServiceError } from './ServiceError';

export type WriteMethod = 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Answer<Data = unknown> {
  status: number;
  headers: Record<string, string>;
  /** The body without the backend's envelope; null when it was empty, text when it was no JSON. */
  data: Data;
}

/** Pages come from what stands before the service, a proxy for example: no service answers with markup. */
const isPage = (text: string) => /^\s*</.test(text);

const isRecord = (item: unknown) => typeof item === 'object' && item !== null;

function readBody(text: string): unknown {
  if (text === '' || isPage(text)) return null;
  let body: unknown = text;
  try {
    body = JSON.parse(text);
  } catch {}
  const content = (body as { data?: unknown } | null)?.data || body;
  // The services answer lists of records. Anything else among them would be stored, and fail each screen that shows it.
  return Array.isArray(content) ? content.filter(isRecord) : content;
}

/** Browsers hide a redirect that is not followed. */
const HIDDEN_REDIRECT = 302;
const NOT_FOUND = 404;

const TIMEOUT = 20_000;

interface Call {
  method: 'GET' | WriteMethod;
  url: string;
  data?: unknown;
  /** Milliseconds for each attempt. */
  timeout?: number;
}

async function attempt<Data>(
  { method, url, data, timeout = TIMEOUT }: Call,
  token?: string,
): Promise<Answer<Data>> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  let answer: Answer;
  let text: string;
  try {
    const response = await fetch(url, {
      method,
      redirect: 'manual',
      headers: {
        'Content-Type': 'application/json',
        Accept: 'application/json',
        'Accept-Language': i18n.shown,
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: data === undefined ? undefined : JSON.stringify(data),
      signal: abort.signal,
    });
    text = await response.text();
    answer = {
      status: response.type === 'opaqueredirect' ? HIDDEN_REDIRECT : response.status,
      headers: Object.fromEntries(response.headers.entries()),
      data: readBody(text),
    };
  } catch {
    throw new ServiceError();
  } finally {
    clearTimeout(timer);
  }
  const isRefused = answer.status < 200 || answer.status > 299;
  // Whether the service has heard of the request, nobody knows: while it is away, a page may say that nothing was found.
  if (isPage(text) && (!isRefused || answer.status === NOT_FOUND)) throw new ServiceError();
  if (isRefused) throw new ServiceError(answer);
  return answer as Answer<Data>;
}

function attemptsAsMember<Data>(call: Call): () => Promise<Answer<Data>> {
  const next = asMember((token) => attempt<Data>(call, token));
  return () =>
    next().catch((failure) => {
      // Without a connection an old token cannot be renewed either.
      throw failure instanceof ServiceError || failure instanceof Abandoned ? failure : new ServiceError();
    });
}

const untilAnswered = <Data>(call: Call) => backoff(attemptsAsMember<Data>(call), { tryUntil: '10sec' });

// The ways to the app's own services: JSON both ways, with the member's token. Each fails with a `ServiceError`, and
// with `Abandoned` when that member is no longer signed in at the end.

/** Asks for something. Sent again for some seconds while there is no answer. */
export const read = <Data = unknown>(url: string) => untilAnswered<Data>({ method: 'GET', url });

/** Changes something that the backend knows again, so that sending it twice is the same as once. */
export const sendUntilAnswered = <Data = unknown>(
  method: WriteMethod,
  url: string,
  data?: unknown,
  timeout?: number,
) => untilAnswered<Data>({ method, url, data, timeout });

/**
 * Creates something, pays, or ends what cannot be brought back. It may arrive twice all the same: Chromium repeats any
 * request by itself when a connection that it kept breaks. So the backend knows each of them again, and the answer that
 * comes can be that to the repetition.
 */
export const sendOnce = <Data = unknown>(
  method: WriteMethod,
  url: string,
  data?: unknown,
  timeout?: number,
) => attemptsAsMember<Data>({ method, url, data, timeout })();

/** One attempt without the member's token, which only the app's own services may see. */
export const requestWithoutToken = <Data = unknown>(method: Call['method'], url: string, data?: unknown) =>
  attempt<Data>({ method, url, data });
