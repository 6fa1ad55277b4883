import type { Address } from '../../app/account/addresses/types';
import type { Country } from '../../app/account/countries/types';
import { idIn, ownMember, readBody, refuse, type Service } from '../requests';

const countries: Country[] = [
  { name: 'Belgium', countryCode: 'BE', campaignCode: 'START10' },
  { name: 'Netherlands', countryCode: 'NL', campaignCode: 'START10' },
  { name: 'France', countryCode: 'FR' },
  { name: 'United Kingdom', countryCode: 'GB' },
  { name: 'Germany', countryCode: 'DE' },
  { name: 'Spain', countryCode: 'ES' },
  { name: 'Luxembourg', countryCode: 'LU' },
  { name: 'Europe', countryCode: 'EU' },
];

const REQUIRED = ['fullname', 'address', 'city', 'zipcode', 'countryCode'] as const;

const isSame = ({ addressId: _, ...stored }: Address, address: object) =>
  JSON.stringify(Object.entries(stored).sort()) === JSON.stringify(Object.entries(address).sort());

/** Address books, and where the shop delivers. */
export const addresses: Service = (routes, context) => {
  const { tree } = context;

  const bookOf = (uid: string) => (tree.get(`Addresses/${uid}`) ?? {}) as Record<string, Address>;

  const check = (address: Partial<Address>) => {
    const missing = REQUIRED.find((field) => !address[field]);
    if (missing) refuse(400, `The address has no ${missing}.`);
    return address as Address;
  };

  routes.get('/addresses/:uid{[^/]*}', (c) =>
    c.json(Object.values(bookOf(ownMember(c, context, c.req.param('uid')).uid))),
  );

  // An address that is sent twice stands in the book once.
  routes.post('/addresses/:uid', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const address = check(await readBody<Address>(c));
    const known = Object.values(bookOf(uid)).find((stored) => isSame(stored, address));
    const saved = known ?? { ...address, addressId: crypto.randomUUID() };
    tree.set(`Addresses/${uid}/${saved.addressId}`, saved);
    return c.json(saved);
  });

  routes.put('/addresses/:uid/:id', async (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    const addressId = c.req.param('id');
    const saved = { ...check(await readBody<Address>(c)), addressId };
    if (!bookOf(uid)[addressId]) refuse(404, 'We cannot find this address.');
    tree.set(`Addresses/${uid}/${addressId}`, saved);
    return c.json(saved);
  });

  routes.delete('/addresses/:uid/:id', (c) => {
    const { uid } = ownMember(c, context, c.req.param('uid'));
    tree.set(`Addresses/${uid}/${idIn(c.req.param('id'))}`, null);
    return c.json({});
  });

  routes.get('/countries', (c) => c.json(countries));

  // Browsers hide where a redirect leads, so the app, which asks for JSON, is told.
  routes.get('/countries/redirect', (c) => {
    const [language = 'en'] = (c.req.query('countryCode') ?? '').split('-');
    const url = `${new URL(c.req.url).origin}/site/${language}/redeem`;
    return c.req.header('accept')?.includes('application/json') ? c.json({ url }) : c.redirect(url);
  });
};
