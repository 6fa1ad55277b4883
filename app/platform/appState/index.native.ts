import { AppState } from 'react-native';
import type { AppPhase, AppState as Contract } from './types';

const phase = (state: string): AppPhase =>
  state === 'active' || state === 'inactive' ? state : 'background';

export const appState: Contract = {
  current: () => phase(AppState.currentState),
  hasFocus: () => true,
  onChange: (listener) => {
    const subscription = AppState.addEventListener('change', (state) => listener(phase(state)));
    return () => subscription.remove();
  },
};
