import { expect, type Page } from '@playwright/test';
import type { LoggedEvent } from '../app/platform/watchers/eventLog';
import { startBackend, type TestBackend } from '../backend/testing';

interface Credentials {
  email: string;
  password: string;
}

/** Signs the device in as an account that was made long ago; a running app hears of it. */
export async function signIn(page: Page, backend: TestBackend, member: Credentials): Promise<void> {
  const answer = await page.request.post(`${backend.url}/cloud/auth/password`, { data: member });
  const session = { ...(await answer.json()), createdAt: '2024-05-01T12:00:00Z' };
  await page.evaluate((kept) => {
    const text = JSON.stringify({ ...kept, idTokenUntil: Date.now() + kept.idTokenLife });
    localStorage.setItem('fotella.session', text);
    window.dispatchEvent(new StorageEvent('storage', { key: 'fotella.session' }));
  }, session);
}

/** Whom the local backend starts with. */
export const robin = { email: 'demo@fotella.test', password: 'photos4ever' };

/** An account without a membership, for a test to add. */
export const sam = { email: 'sam@fotella.test', password: 'photos4ever', countryCode: 'NL' };

/** Takes back what the app would ask of a member when it starts. */
async function withdrawNotifications(backend: TestBackend): Promise<void> {
  for (const id of Object.keys(await backend.read<object>('tables/documents/notifications'))) {
    await backend.write(`documents/notifications/${id}`, {});
  }
}

/** A backend with the demo member, whom the app asks for nothing when it starts. */
export async function startDemoBackend(): Promise<TestBackend> {
  const backend = await startBackend({ demo: true });
  await withdrawNotifications(backend);
  return backend;
}

interface Start {
  as?: Credentials;
  /** The address that starts the app. */
  link?: string;
}

/** Starts the app on a device that nothing has run on yet. */
export async function startApp(page: Page, backend: TestBackend, { as, link }: Start = {}): Promise<void> {
  // A page of the same origin that runs nothing.
  await page.goto(`${backend.url}/favicon.ico`);
  if (as) await signIn(page, backend, as);
  await page.evaluate((launch) => sessionStorage.setItem('fotella.launch', JSON.stringify(launch)), { link });
  await page.goto(backend.url);
}

/** Calls a method of the device that the page runs on. */
export const device = <Result = void>(page: Page, method: string, ...args: unknown[]): Promise<Result> =>
  page.evaluate(
    ([name, given]) => window.device?.[name as string]?.(...(given as never[])) as Result,
    [method, args],
  );

export const currentRoute = (page: Page) => device<{ name: string; title: string }>(page, 'currentRoute');

export const expectRoute = (page: Page, name?: string) =>
  expect.poll(async () => (await currentRoute(page))?.name, { intervals: [20] }).toBe(name);

/** How often the watchers were told of something. */
export const timesTold = async (page: Page, name: string) =>
  (await device<LoggedEvent[]>(page, 'events')).filter(({ call }) => call === name).length;
