import type { AccountGrant, AccountProvider, SheetAccount } from '../../app/platform/cloud/types';
import { readBody, refuse, type Service } from '../requests';

type Person = SheetAccount & {
  /** The sign-in service turns this person away. */
  blocked?: true;
};

/** What the sign-in service reads in a token of an account service. */
export interface AccountToken extends Person {
  provider: AccountProvider;
  nonce?: string;
}

const person = (givenName: string, familyName: string, domain: string): Person => {
  const name = givenName.toLowerCase();
  return { id: `${name}-${domain}`, givenName, familyName, email: `${name}@${domain}.test` };
};

const people: Record<AccountProvider, Person[]> = {
  'google.com': [
    person('Lotte', 'de Wit', 'google'),
    person('Samuel', 'Carter', 'google'),
    { ...person('Refused', 'Account', 'google'), blocked: true },
  ],
  'apple.com': [
    person('Noor', 'Jansen', 'apple'),
    person('Louis', 'Martin', 'apple'),
    { ...person('Refused', 'Account', 'apple'), blocked: true },
  ],
};

const MINUTE = 60_000;

/** The other side of the account sheets: a few test accounts for each outside service. */
export const accountSheets: Service = (routes, { signing, table }) => {
  const agreed = table<true>('accountSheetAgreements');

  const peopleOf = (provider: string) =>
    Object.hasOwn(people, provider) ? people[provider as AccountProvider] : refuse(404, 'No such service.');

  routes.get('/:provider', (c) =>
    c.json(peopleOf(c.req.param('provider')).map(({ blocked, ...account }) => account)),
  );

  routes.post('/:provider/grants', async (c) => {
    const provider = c.req.param('provider') as AccountProvider;
    const { id, nonce } = await readBody<{ id: string; nonce: string }>(c);
    const found = peopleOf(provider).find((known) => known.id === id) ?? refuse(404, 'No such account.');
    const { blocked, ...account } = found;
    const known = agreed.get(found.id) !== undefined;
    agreed.set(found.id, true);
    const token = signing.sign({ ...found, provider, nonce } satisfies AccountToken, 5 * MINUTE);
    return c.json({ account, token, known, revoked: blocked ?? false } satisfies AccountGrant);
  });
};
