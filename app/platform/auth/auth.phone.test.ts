import { getItem } from 'expo-secure-store';
import { auth } from '.';

jest.mock('expo-secure-store', () => ({
  getItem: jest.fn(() => null),
  setItem() {
    throw new Error('The keychain refuses');
  },
}));

test('a keychain that refuses every write keeps nobody out, and nobody in whom the next start would not find', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('{"uid":"7a"}'));
  await auth.signInAnonymously();
  expect(auth.current()?.uid).toBe('7a');

  jest.mocked(getItem).mockReturnValueOnce('{"uid":"7a"}');
  await expect(auth.signOut()).rejects.toThrow('refuses');
  expect(auth.current()?.uid).toBe('7a');

  jest.mocked(getItem).mockImplementationOnce(() => {
    throw new Error('The key is lost');
  });
  await auth.signOut();
  expect(auth.current()).toBeNull();
});
