import { createContext } from 'react';
import type { AppContextValue } from './types';

/** What every screen can ask and set. The values here are for a screen outside any provider. */
export const AppContext = createContext<AppContextValue>({
  isInternetConnected: false,
  displayModal: { modal: 'none' },
  setDisplayModal: () => {},
  setAllowModal: () => {},
  displayRedeemedCodeBanner: false,
  setDisplayRedeemCodeBanner: () => {},
});
