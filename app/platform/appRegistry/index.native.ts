import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import type { Registry } from './types';

export const appRegistry: Registry = {
  register: (name, root) => {
    AppRegistry.registerComponent(name, () => root);
    // The phone projects that Expo generates start the component "main".
    registerRootComponent(root);
  },
};
