import { startSession } from '@/account/session/session';
import { onSessionChange, sessionState } from '@/account/session/state';
import { updateLocale } from '@/account/user/operations';
import { userIdSelector } from '@/account/user/slice';
import { delay } from '@/core/device/delay';
import { persistor, store } from '@/core/store';
import { until } from '@/core/until';
import { auth } from '@/platform/auth';
import { preload } from './LazyScreen';
import { OnboardingStack } from './routes/OnboardingStack';
import { tabs } from './routes/tabs';

function onStoreOrSession(listener: () => void) {
  const stops = [store.subscribe(listener), onSessionChange(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}

/** Screens and a remembered account come over the network: the splash does not wait for all of that. */
const LONGEST_WAIT = 2000;

/** Who is here decides what is shown. The session reads the stored state, and changes it. */
async function startSessionAfterStore(): Promise<void> {
  await until(persistor.isRestored, persistor.onRestore);
  startSession();
  const isKnown = () => userIdSelector(store.getState()) !== '' || sessionState().phase === 'nobody';
  await Promise.race([until(isKnown, onStoreOrSession), delay(LONGEST_WAIT)]);
}

async function loadFirstScreen(): Promise<void> {
  const first = auth.current() ? tabs.routes.Home_tab : OnboardingStack.routes.Onboarding;
  if (first?.screen) await Promise.race([preload(first.screen), delay(LONGEST_WAIT)]);
}

const speakTheirLanguage = () => Promise.race([updateLocale(), delay(LONGEST_WAIT)]);

/** While the splash plays, so that the first screen stands there when it goes. What fails shows there. */
export const prepareFirstScreen = () =>
  Promise.allSettled([startSessionAfterStore(), loadFirstScreen(), speakTheirLanguage()]);
