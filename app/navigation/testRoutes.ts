import type { PictureOrderRequest } from '@/pictureOrders/selectOrderPhotos';
import { addToTestDevice } from '@/platform/testDevice';
import { changeStack, go, goBack, navigationRef } from './go';
import { titleText } from './headers/HeaderTitles';
import { OnboardingNavigator } from './routes/OnboardingNavigator';
import { routesOf } from './routes/paths';
import { signedInTree } from './routes/signedInTree';
import type { Stack } from './routes/types';

/** The names that lie one inside the other, for every screen of a tree. */
const pathsIn = (stack: Stack, outer: string[] = []): string[][] =>
  routesOf(stack).flatMap(([name, { stack: inner }]) => {
    const path = [...outer, name];
    return inner ? pathsIn(inner, path) : [path];
  });

addToTestDevice({
  go,
  goBack,
  changeStack,
  currentRoute: () => ({
    name: navigationRef.getCurrentRoute()?.name,
    /** '' for a screen without a title in its header. */
    title: titleText((navigationRef.getCurrentOptions() as { title?: string } | undefined)?.title ?? ''),
  }),
  /** For its answer, which screens keep to themselves. */
  choosePhotos: (request: PictureOrderRequest) =>
    import('@/pictureOrders/selectOrderPhotos').then((selector) =>
      selector.handleNativeMomentSelectorForPictureOrderPromise(request),
    ),
  routes: () => ({ signedIn: pathsIn(signedInTree), signIn: pathsIn(OnboardingNavigator) }),
});
