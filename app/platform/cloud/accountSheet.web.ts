import { cloudRequest } from './request';
import type { AccountGrant, AccountProvider, SheetAccount } from './types';

const style = `
  .account-sheet {
    box-sizing: border-box; width: min(100%, 390px); max-width: none; margin: auto auto 0; padding: 24px;
    border: 0; border-radius: 16px 16px 0 0; color-scheme: light dark; font: 16px/1.4 system-ui, sans-serif;
    color: light-dark(#1c1c1e, #f2f2f7); background: light-dark(#fff, #2c2c2e);
  }
  .account-sheet::backdrop { background: rgb(0 0 0 / 0.4) }
  .account-sheet h2 { margin: 0; font-size: 20px }
  .account-sheet p { margin: 4px 0 16px; opacity: 0.7 }
  .account-sheet button {
    display: block; width: 100%; min-height: 52px; margin-top: 8px; padding: 8px 16px; border: 0;
    border-radius: 12px; font: inherit; color: inherit; text-align: start; cursor: pointer;
    background: light-dark(#f2f2f7, #3a3a3c);
  }
  .account-sheet small { display: block; opacity: 0.7 }
  .account-sheet .cancel { text-align: center; background: none }
`;

function element<K extends keyof HTMLElementTagNameMap>(
  name: K,
  text = '',
  className = '',
): HTMLElementTagNameMap[K] {
  const made = document.createElement(name);
  made.textContent = text;
  made.className = className;
  return made;
}

function accountButton({ id, givenName, familyName, email }: SheetAccount): HTMLButtonElement {
  const button = element('button', `${givenName} ${familyName}`);
  button.value = id;
  button.append(element('small', email));
  return button;
}

/** Shows the people to choose from; resolves with the chosen one's id, or null when the sheet is left. */
function choose(title: string, accounts: SheetAccount[]): Promise<string | null> {
  const sheet = element('dialog', '', 'account-sheet');
  const form = element('form');
  form.method = 'dialog';
  const heading = element('h2', title);
  sheet.ariaLabel = title;
  const explanation = element('p', 'Choose a test account to continue to Fotella.');
  const cancel = element('button', 'Cancel', 'cancel');
  form.append(heading, explanation, ...accounts.map(accountButton), cancel);
  sheet.append(element('style', style), form);
  document.body.append(sheet);
  sheet.showModal();
  return new Promise((resolve) => {
    sheet.addEventListener('close', () => {
      sheet.remove();
      resolve(sheet.returnValue || null);
    });
  });
}

export const grant = (provider: AccountProvider, id: string, nonce?: string): Promise<AccountGrant> =>
  cloudRequest('POST', `account-sheets/${provider}/grants`, { body: { id, nonce } });

/** The account sheet of an outside service; null when the person leaves it without a choice. */
export async function askForAccount(
  provider: AccountProvider,
  title: string,
  nonce?: string,
): Promise<AccountGrant | null> {
  const id = await choose(title, await cloudRequest('GET', `account-sheets/${provider}`));
  return id === null ? null : grant(provider, id, nonce);
}
