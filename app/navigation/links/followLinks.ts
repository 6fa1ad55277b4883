import { selectInitialDynamicLink, setInitialDynamicLink } from '@/core/app/slice';
import { store } from '@/core/store';
import { appLinks } from '@/platform/appLinks';
import { monitoring } from '@/platform/watchers';
import { atLaunch } from './atLaunch';
import { handleDeepLink } from './handleDeepLink';

/** The service names the same link at the next start too: the last one is remembered. */
async function openInitialDynamicLink(): Promise<void> {
  const link = await appLinks.initialDynamicLink();
  if (!link || link === selectInitialDynamicLink(store.getState())) return;
  store.dispatch(setInitialDynamicLink(link));
  handleDeepLink(link);
}

/** Begins when there is a first screen: before that a link would lead nowhere. */
export const followLinks = atLaunch(async () => {
  const initialLink = appLinks.initialLink();
  appLinks.onLink(handleDeepLink);
  await openInitialDynamicLink().catch(monitoring.capture);
  handleDeepLink(await initialLink);
});
