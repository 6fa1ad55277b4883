/*
 * Runs the operations on the address book against a test backend and looks at the store after
 * each. The tests share one store, one backend and one account, and build on each other: the book
 * that one leaves is where the next begins. They must therefore run in this order, with the one
 * that signs out at the end.
 */
import { startBackend, type TestBackend } from '@/../backend/testing';
import { delay } from '@/core/device/delay';
import { store } from '@/core/store';
import { auth } from '@/platform/auth';
import { addUserAddress, deleteUserAddress, getUserAddresses, updateUserAddress } from './operations';
import { setAddresses } from './slice';

const home = {
  fullname: 'Robin Vermeer',
  address: 'Kade 1',
  city: 'Leiden',
  zipcode: '2311 AB',
  countryCode: 'NL',
};

let backend: TestBackend;
/**
 * Reads the store at each call; a list kept from before would not show later changes.
 */
const book = () => store.getState().addresses;

beforeAll(async () => {
  // The backend has to be there before the sign-in.
  backend = await startBackend();
  await auth.signInAnonymously();
});
afterAll(() => backend.stop());

// An empty list and undefined must stay apart: the first says that there are no addresses, the
// second that nobody knows. The stored address also has an id, which toMatchObject passes over.
test('an empty book is an empty list; one that cannot be loaded is none, and what is known stays', async () => {
  expect(await store.dispatch(getUserAddresses())).toEqual([]);
  await store.dispatch(addUserAddress(home));
  await backend.fault({ path: '/api/addresses', status: 403 });
  expect(await store.dispatch(getUserAddresses())).toBeUndefined();
  expect(book()).toMatchObject([home]);
});

test('an address whose answer was lost is in the book once when it is sent again', async () => {
  const other = { ...home, address: 'Kade 2' };
  // The service gets the address, but the sender sees a failure and will try again.
  await backend.fault({ method: 'POST', path: '/api/addresses', cutAnswer: true });
  await expect(store.dispatch(addUserAddress(other))).rejects.toThrow();
  // Brings the address into the store first, so that sending it again could put a second one
  // beside it.
  await store.dispatch(getUserAddresses());
  expect(await store.dispatch(addUserAddress(other))).toMatchObject(other);
  expect(book()).toMatchObject([home, other]);
});

test('a changed address takes the place of the old one, here and at the service', async () => {
  const [address] = book();
  await store.dispatch(updateUserAddress({ ...address!, city: 'Delft' }));
  expect(book()[0]).toMatchObject({ city: 'Delft' });
  // Loads the book anew, which shows that the service has the change and not just the store.
  expect(await store.dispatch(getUserAddresses())).toMatchObject(book());
});

test('an address stays when its deletion fails', async () => {
  // The default satisfies the type; two addresses are in the book by now.
  const [{ addressId } = { addressId: '' }] = book();
  await backend.fault({ method: 'DELETE', path: '/api/addresses', status: 403 });
  await expect(store.dispatch(deleteUserAddress(addressId))).rejects.toThrow();
  expect(book()).toHaveLength(2);
  // The fault has been used up by the first attempt, so this one goes through.
  await store.dispatch(deleteUserAddress(addressId));
  expect(book()).toHaveLength(1);
});

test('an address that is deleted while the book is on its way does not come back', async () => {
  const { addressId } = await store.dispatch(addUserAddress({ ...home, address: 'Kade 3' }));
  // The number without the new address: two in the book make one.
  const others = book().length - 1;
  // The answer is held back for 300 ms and the deletion begins after 100, so the list that arrives
  // can still contain the deleted address.
  await backend.fault({ method: 'GET', path: '/api/addresses', answerDelay: 300 });
  const load = store.dispatch(getUserAddresses());
  await delay(100);
  await store.dispatch(deleteUserAddress(addressId));
  await load;
  expect(book()).toHaveLength(others);
});

test('a book that arrives after its member has gone is not stored', async () => {
  // Empties the store alone. The service still has an address, so a late book that was stored
  // would show.
  store.dispatch(setAddresses([]));
  // The sign-out comes after 200 ms, halfway through this delay. The load must then end without an
  // error, as it is awaited below.
  await backend.fault({ path: '/api/addresses', delay: 400 });
  const load = store.dispatch(getUserAddresses());
  await delay(200);
  await auth.signOut();
  await load;
  expect(book()).toEqual([]);
});
