/*
 * Lets someone who forgot a password choose a new one in the browser. Asking with an email address
 * signs a code that is good for an hour and logs a link with it. Opening the link shows a form,
 * and sending the form brings the same code back to be checked again before the password changes.
 * No request is remembered in between: the code itself names the account and its era.
 */
import { html } from 'hono/html';
import type { Account } from '../accounts';
import { hashPassword, SHORTEST_PASSWORD } from '../passwords';
import { readBody, refuse, type Service } from '../requests';

const HOUR = 3_600_000;

/**
 * Pass content made with html``: the tag escapes plain strings, so markup in one would show as
 * text.
 */
const page = (content: unknown) => html`<!doctype html>
<html lang="en">
  <meta name="viewport" content="width=device-width" />
  <title>Fotella: new password</title>
  <style>
    :root { color-scheme: light dark; font: 16px/1.5 system-ui, sans-serif }
    body { max-width: 22rem; margin: 4rem auto; padding: 0 1rem }
    input, button { box-sizing: border-box; width: 100%; min-height: 44px; margin-top: .5rem; font: inherit }
  </style>
  <h1>New password</h1>
  ${content}
</html>`;

/** Nobody sends mail here: the link that a mail would hold is written to the log. */
export const passwordReset: Service = (routes, context) => {
  const { accounts, signing } = context;

  // A code counts only while its era equals the account's, so a link signed in era 3 is dead once
  // the account is in era 4, even within its hour.
  function accountOf(code = ''): Account | undefined {
    const claims = signing.read<{ resetOf: string; era: number }>(code);
    const account = accounts.get(claims?.resetOf ?? '');
    return account?.era === claims?.era ? account : undefined;
  }

  routes.post('/', async (c) => {
    const { email = '' } = await readBody<{ email: string }>(c);
    const account = accounts.byEmail(email) ?? refuse(400, 'auth/user-not-found');
    const code = signing.sign({ resetOf: account.uid, era: account.era }, HOUR);
    // Not the address of the request: whoever asks would choose where the link leads.
    const link = `${context.url}${c.req.path}?code=${code}`;
    console.log(`Mail to ${account.email}: choose a new password at ${link}`);
    return c.json({});
  });

  routes.get('/', (c) => {
    const account = accountOf(c.req.query('code'));
    if (!account)
      return c.html(page(html`<p>This link is no longer good. Ask for a new one in the app.</p>`), 410);
    // The action is relative: the browser puts it in place of the last segment of the page's
    // address. The code travels along in the query because the next request has nothing else to
    // tell the account by.
    return c.html(
      page(html`<form method="post" action="password-reset/new?code=${c.req.query('code')}">
        <label>Password for ${account.email}, at least ${SHORTEST_PASSWORD} characters
          <input type="password" name="password" minlength="${SHORTEST_PASSWORD}" autocomplete="new-password" required />
        </label>
        <button>Save</button>
      </form>`),
    );
  });

  routes.post('/new', async (c) => {
    const account = accountOf(c.req.query('code'));
    const { password } = await c.req.parseBody();
    // The form's minlength binds only the browser, so the length is checked here too. The typeof
    // check turns away a missing field and an uploaded file.
    if (!account || typeof password !== 'string' || password.length < SHORTEST_PASSWORD) {
      return c.html(page(html`<p>The password was not changed. Ask for a new link in the app.</p>`), 400);
    }
    accounts.setPassword(account.uid, await hashPassword(password));
    accounts.endSessions(account.uid);
    return c.html(page(html`<p>Your new password is saved. You can sign in with it in the app.</p>`));
  });
};
