import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { Connectivity } from './types';

export const connectivity: Connectivity = {
  subscribe(listener) {
    const report = (state: { isConnected?: boolean }) => listener({ isConnected: state.isConnected ?? null });
    const subscription = addNetworkStateListener(report);
    getNetworkStateAsync().then(report, () => listener({ isConnected: null }));
    return () => subscription.remove();
  },
};
