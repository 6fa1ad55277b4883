import { pageStorage } from '../cloud/pageStorage';
import { createAuth } from './client';

const KEY = 'fotella.session';

export const auth = createAuth({
  read: () => pageStorage.read(KEY),
  write: (session) => pageStorage.write(KEY, session),
  onOutsideChange: (listener) =>
    window.addEventListener('storage', ({ key }) => {
      if (key === KEY || key === null) listener();
    }),
});
