import { AppRegistry } from 'react-native';
import type { Registry } from './types';

// Of Expo's own entry this page needs only what loads parts of the program later (and fast refresh). The rest
// would put 100 KB in front of the splash. `require`, as its sources do not pass our type check.
require('expo/src/async-require/setup');
require('expo/src/async-require');

type LoadPart = (path: string) => Promise<void>;
const bundler = globalThis as unknown as { __loadBundleAsync: LoadPart };

/** What the parts share runs before the first of them; the build has left its address in the page. */
function loadSharedCodeFirst(load: LoadPart): LoadPart {
  const address = document.getElementById('shared-code')?.getAttribute('href');
  return address ? async (path) => load(address).then(() => load(path)) : load;
}
bundler.__loadBundleAsync = loadSharedCodeFirst(bundler.__loadBundleAsync);

export const appRegistry: Registry = {
  register: (name, root) => {
    AppRegistry.registerComponent(name, () => root);
    AppRegistry.runApplication(name, { rootTag: document.getElementById('root') });
  },
};
