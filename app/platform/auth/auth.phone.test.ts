import { auth } from '.';

jest.mock('expo-secure-store', () => ({
  getItem: () => null,
  setItem() {
    throw new Error('The keychain refuses');
  },
}));

test('a keychain that refuses a write keeps nobody out', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{"uid":"7a"}'));
  await auth.signInAnonymously();
  expect(auth.current()?.uid).toBe('7a');
});
