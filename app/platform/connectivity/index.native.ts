import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { Connectivity, ConnectivityState } from './types';

/** As it was last told to anybody: the app's root listens all the time. */
let last: ConnectivityState = { isConnected: null };

export const connectivity: Connectivity = {
  isOffline: () => last.isConnected === false,
  subscribe(listener) {
    const report = (state: { isConnected?: boolean }) => {
      last = { isConnected: state.isConnected ?? null };
      listener(last);
    };
    const subscription = addNetworkStateListener(report);
    getNetworkStateAsync().then(report, () => report({}));
    return () => subscription.remove();
  },
};
