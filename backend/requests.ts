import type { HttpBindings } from '@hono/node-server';
import type { Hono, Context as Request } from 'hono';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Account } from './accounts';
import type { Context } from './context';
import type { RefusalValues } from './refusals';

type Env = { Bindings: HttpBindings };
export type Routes = Hono<Env>;

/** Adds the routes of one area to the base that server.ts gives it. */
export type Service = (routes: Routes, context: Context) => void;

/** Ends a request with a text that the app may show to the member as it is. */
export class Refusal extends HTTPException {
  constructor(
    status: ContentfulStatusCode,
    message: string,
    readonly values?: RefusalValues,
  ) {
    super(status, { message });
  }
}

/** The text is told in the member's language, if refusals.ts has it. */
export function refuse(status: ContentfulStatusCode, message: string, values?: RefusalValues): never {
  throw new Refusal(status, message, values);
}

/** The member whose token came with the request, if one did. */
export function signedIn(request: Request, { accounts, signing }: Context): Account | undefined {
  const token = request.req.header('authorization')?.replace(/^Bearer /, '');
  if (!token) return undefined;
  const claims = signing.read<{ idOf: string }>(token);
  return accounts.get(claims?.idOf ?? '') ?? refuse(401, 'Please sign in again.');
}

/** The member that the path names, who must be the one asking. */
export function ownMember(request: Request, context: Context, uid: string | undefined): Account {
  const account = signedIn(request, context) ?? refuse(401, 'Please sign in again.');
  return account.uid === uid ? account : refuse(403, 'This belongs to another member.');
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return refuse(400, 'The request is not valid JSON.');
  }
}

/** In characters: the largest photo book has less. */
const LONGEST_BODY = 2_000_000;

async function readJson(request: Request): Promise<unknown> {
  const text = await request.req.text();
  if (text.length > LONGEST_BODY) refuse(400, 'The request is too long.');
  // Without its body, the pause of a membership would end it.
  if (!text && Number(request.req.header('content-length'))) refuse(400, 'The sender has broken off.');
  return text ? parseJson(text) : undefined;
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What is a text in every request that has it. */
const TEXTS = ['email', 'password', 'token', 'refreshToken', 'sessionData', 'discountCode'];

/** The record in the body; an empty one when there is none. */
export async function readBody<T extends object>(request: Request): Promise<Partial<T>> {
  const body = ((await readJson(request)) ?? {}) as Record<string, unknown>;
  if (!isRecord(body)) refuse(400, 'The request is no record.');
  const wrong = TEXTS.find((field) => !['string', 'undefined'].includes(typeof body[field]));
  return wrong ? refuse(400, `The ${wrong} is no text.`) : (body as Partial<T>);
}

/** Can be one step of a path: with a slash, or empty, it would lead to something else. */
export const isId = (value: unknown): value is string => typeof value === 'string' && /^[^/]+$/.test(value);

/** An id that a request names. */
export const idIn = (value: unknown) => (isId(value) ? value : refuse(400, 'This is no id.'));

/** The list of texts in the body. */
export async function readTexts(request: Request): Promise<string[]> {
  const body = await readJson(request);
  const isList = Array.isArray(body) && body.every((item) => typeof item === 'string');
  return isList ? body : refuse(400, 'The request is no list of texts.');
}

/** The list of records in the body, each with an id in the field `id`. */
export async function readList<T extends object>(request: Request, id: keyof T & string): Promise<T[]> {
  const body = await readJson(request);
  const isList = Array.isArray(body) && body.every((item) => isRecord(item) && isId(item[id]));
  return isList ? body : refuse(400, 'The request is no list of records.');
}
