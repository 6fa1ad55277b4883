import { buildConfig } from '../buildConfig';

const TIMEOUT = 20_000;

export const NO_CONNECTION = 'network-request-failed';

/** A cloud service refused, or did not answer. */
export class CloudError extends Error {
  constructor(
    /** The service's own word for the reason, as in "permission-denied"; `NO_CONNECTION` without an answer. */
    readonly code: string,
    /** Absent when there was no answer. */
    readonly status?: number,
  ) {
    super(code);
  }
}

/** A proxy or a service in trouble answers with sentences or pages. */
const isCode = (text: string) => /^[\w/-]+$/.test(text);

export function readAnswer<T>(status: number, text: string): T {
  if (status < 200 || status > 299) throw new CloudError(isCode(text) ? text : 'unknown', status);
  return JSON.parse(text);
}

/** One exchange with the cloud services; resolves with the answer's JSON. */
export async function cloudRequest<T>(
  method: string,
  path: string,
  { body, token }: { body?: object; token?: string } = {},
): Promise<T> {
  const deadline = new AbortController();
  const timer = setTimeout(() => deadline.abort(), TIMEOUT);
  try {
    const answer = await fetch(`${buildConfig.get('CLOUD_URL')}/${path}`, {
      method,
      headers: {
        'Content-Type': 'application/json',
        ...(token && { authorization: `Bearer ${token}` }),
      },
      body: body && JSON.stringify(body),
      signal: deadline.signal,
    });
    return readAnswer(answer.status, await answer.text());
  } catch (error) {
    throw error instanceof CloudError ? error : new CloudError(NO_CONNECTION);
  } finally {
    clearTimeout(timer);
  }
}
