import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSession } from '@/account/session/session';
import { UpdatedDarkTheme, UpdatedLightTheme } from '@/components/theme/navigationThemes';
import { AppContextProvider } from '@/core/appContext/AppContextProvider';
import type { ColorScheme } from '@/platform/appearance/types';
import { backKey } from '@/platform/backKey';
import { CheckoutContext } from '@/shop/checkout/CheckoutContext';
import { DEFAULT_PAYMENT_CONFIGURATION, PAYMENT_ENVIRONMENT } from '@/shop/payments/configuration';
import { paymentSheet } from '@/shop/payments/sheet/paymentSheet';

import { goBack, navigationRef } from './go';
import { Loading } from './LazyScreen';
import { followLinks } from './links/followLinks';
import { OrderAwareAppNavigator } from './OrderAwareAppNavigator';
import { OnboardingNavigator } from './routes/OnboardingNavigator';
import { StackNavigator } from './StackNavigator';
import './testRoutes';
import { trackFocusedRoute } from './trackFocusedRoute';
import { useAppStart } from './useAppStart';
import { useTree } from './useTree';

/** On phones the library listens too; a press that is used here does not reach it. */
function useBackKey(): void {
  useEffect(
    () =>
      backKey.onBack(() => {
        const canGoBack = navigationRef.isReady() && navigationRef.canGoBack();
        goBack();
        return canGoBack;
      }),
    [],
  );
}

/** The one navigation container, around the tree that the person sees. */
export function AppNavigationContainer({ theme }: { theme?: ColorScheme }) {
  const tree = useTree();
  useBackKey();
  useAppStart();
  return (
    <NavigationContainer
      // Another member without the sign-in screens in between: no page and no sheet of the one before stays.
      key={useSession().changes}
      ref={navigationRef}
      theme={theme === 'light' ? UpdatedLightTheme : UpdatedDarkTheme}
      documentTitle={{ enabled: false }}
      onReady={followLinks}
      onStateChange={trackFocusedRoute}
    >
      <AppContextProvider>
        <CheckoutContext configuration={DEFAULT_PAYMENT_CONFIGURATION} environment={PAYMENT_ENVIRONMENT}>
          {!tree && <Loading />}
          {tree === 'signedIn' && <OrderAwareAppNavigator />}
          {tree === 'signIn' && <StackNavigator stack={OnboardingNavigator} />}
        </CheckoutContext>
        <paymentSheet.PaymentSheetHost />
      </AppContextProvider>
    </NavigationContainer>
  );
}
