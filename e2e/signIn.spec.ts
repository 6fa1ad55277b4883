import { expect, type Page, test } from '@playwright/test';
import { startBackend, type TestBackend } from '../backend/testing';
import { device } from './device';

let backend: TestBackend;
test.beforeAll(async () => {
  backend = await startBackend();
});
test.afterAll(() => backend.stop());

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const password = (page: Page) => page.getByLabel('Password', { exact: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

async function openEmail(page: Page, email: string): Promise<void> {
  await button(page, 'sign in with email').click();
  await field(page, 'Email').fill(email);
  await field(page, 'Email').press('Enter');
}

async function signOut(page: Page): Promise<void> {
  await tab(page, 'Profile').click();
  await button(page, 'Sign out').click();
}

/** How often the sign-in screens were through with somebody. */
const completions = async (page: Page) => {
  const events = await device<{ call: string }[]>(page, 'events');
  return events.filter(({ call }) => call === 'onboarding_completed').length;
};

async function memberWith(email: string) {
  const members = await backend.read<Record<string, { profile?: Record<string, string> }>>('tree/user');
  const [uid = '', member] =
    Object.entries(members).find(([, { profile }]) => profile?.email === email) ?? [];
  return { path: `tree/user/${uid}/profile`, profile: member?.profile };
}

test('a new address becomes an account, and the device remembers how its person signs in', async ({
  page,
}) => {
  await page.goto(backend.url);
  await openEmail(page, 'Sophie@Example.com');
  await field(page, 'First name').fill('Sophie');
  await field(page, 'First name').press('Enter');
  await page.keyboard.type('Taylor');
  await page.keyboard.press('Enter');
  await page.keyboard.type('12345');
  await expect(button(page, 'Next')).toBeDisabled();
  // The browser repeats the request by itself, and hears then that there is an account.
  await backend.fault({ method: 'POST', path: '/api/users', cutAnswer: true });
  await page.keyboard.type('6');
  await page.keyboard.press('Enter');
  await expect(tab(page, 'Shop')).toBeVisible();
  expect((await memberWith('sophie@example.com')).profile).toMatchObject({
    name: 'Sophie',
    surname: 'Taylor',
    countryCode: 'GB',
  });

  await signOut(page);
  await expect(page.getByText('Last signed in with Email')).toBeVisible();
  await expect(button(page, 'continue with google')).toHaveCount(0);
  await button(page, 'sign up / log in using other method').click();
  await expect(button(page, 'continue with google')).toBeVisible();
});

test('a wrong password is said, and a new one can be chosen', async ({ page, context }) => {
  await backend.addMember({ email: 'anna@fotella.test', password: 'forgotten' });
  await page.goto(backend.url);
  await openEmail(page, 'anna@fotella.test');
  await password(page).fill('a guess');
  await button(page, 'Next').click();
  await expect(page.getByRole('alert')).toContainText('the password is incorrect');
  await expect(password(page)).toBeFocused();
  await expect(password(page)).toHaveAccessibleDescription(/the password is incorrect/);

  await button(page, 'forgot password?').click();
  await expect(page.getByText('Check your email for instructions')).toBeVisible();
  const mail = await context.newPage();
  await mail.goto(backend.log().match(/anna@fotella\.test: .* at (\S+)/)?.[1] ?? '');
  await mail.getByLabel(/Password for/).fill('remembered');
  await mail.getByRole('button', { name: 'Save' }).click();
  await expect(mail.getByText('Your new password is saved')).toBeVisible();

  await password(page).fill('remembered');
  await button(page, 'Next').click();
  await expect(tab(page, 'Shop')).toBeVisible();
});

test('without a connection every way in says so, and the same press works later', async ({
  page,
  context,
}) => {
  const noConnection = page.getByRole('alert').getByText("We can't reach fotella.");
  const couldNot = page.getByRole('alertdialog', { name: 'Could Not Sign You In' });
  await backend.addMember({ email: 'ben@fotella.test', password: 'secret1' });
  await page.goto(backend.url);
  await button(page, 'sign in with email').click();
  await field(page, 'Email').fill('ben@fotella.test');

  await context.setOffline(true);
  await button(page, 'Next').click();
  await expect(noConnection).toBeVisible();
  await device(page, 'goBack');
  for (const name of ['SKIP', 'continue with google']) {
    await button(page, name).click();
    await couldNot.getByRole('button', { name: 'OK' }).click();
  }
  await expect(noConnection).toBeHidden();
  await context.setOffline(false);
  await openEmail(page, 'ben@fotella.test');
  await password(page).fill('secret1');

  await context.setOffline(true);
  await button(page, 'Next').click();
  await expect(noConnection).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Next').click();
  await expect(tab(page, 'Shop')).toBeVisible();
});

for (const [way, signUp] of Object.entries({
  google: async (page: Page) => {
    await button(page, 'continue with google').click();
    await button(page, /Samuel/).click();
  },
  email: async (page: Page) => {
    await openEmail(page, 'cleo@example.com');
    await password(page).fill('secret1');
    await button(page, 'Next').click();
  },
})) {
  test(`who skipped makes an account with ${way}, and goes on once with what needed it`, async ({ page }) => {
    await page.goto(backend.url);
    await button(page, 'SKIP').click();
    await tab(page, 'Drafts').click();
    await page.evaluate(() => {
      const go = window.device?.go as (route: string, params: object) => void;
      const onAccountSuccess = () => document.body.append('Went on.');
      go('SignUp_Modal', { fromScreen: 'ProductPage', onAccountSuccess });
    });
    await expect(page.getByRole('heading', { name: 'Create an account to buy' })).toBeVisible();
    await signUp(page);
    await expect(page.getByText('Went on.')).toHaveCount(1);
    await expect(tab(page, 'Drafts')).toHaveAttribute('aria-selected', 'true');
    await expect(page.getByRole('heading', { name: 'Create an account to buy' })).toHaveCount(0);
  });
}

for (const { way, person, os } of [
  { way: 'google', person: 'Lotte', os: 'android' },
  { way: 'apple', person: 'Noor', os: 'ios' },
]) {
  test(`a sign-in with ${way} that failed loses no name, and a later one nothing that the member has changed`, async ({
    page,
  }) => {
    const signIn = async () => {
      await button(page, `continue with ${way}`).click();
      await button(page, new RegExp(person)).click();
    };
    await page.goto(`${backend.url}?os=${os}`);
    // Apple tells the names of a person this first time only.
    await backend.fault({ path: '/auth/provider', status: 500 });
    await signIn();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
    await signIn();
    await expect.poll(() => completions(page)).toBe(1);
    const email = `${person.toLowerCase()}@${way}.test`;
    const { path, profile } = await memberWith(email);
    expect(profile).toMatchObject({ name: person, countryCode: 'GB' });

    const changed = { ...profile, name: 'Another', surname: 'Name', countryCode: 'FR' };
    await backend.write(path, changed);
    await signOut(page);
    await backend.fault({ path: '/api/products', status: 404, times: 2 });
    await signIn();
    await expect.poll(() => completions(page)).toBe(2);
    expect((await memberWith(email)).profile).toEqual(changed);
    await expect(tab(page, 'Shop')).toBeVisible();
  });
}

test('an account that is refused is told so, and the screen can be used again', async ({ page }) => {
  await page.goto(`${backend.url}?os=ios`);
  for (const way of ['apple', 'google']) {
    await button(page, `continue with ${way}`).click();
    await button(page, /Refused/).click();
    await page.getByRole('alertdialog').getByRole('button', { name: 'OK' }).click();
  }
  await expect(button(page, 'SKIP')).toBeVisible();
});
