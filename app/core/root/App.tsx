import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { customDarkTheme, customLightTheme } from '@/components/theme/tables';
import { ToastManager } from '@/components/toasts/ToastManager';
import { RootStoreProvider } from '@/core/store/RootStoreProvider';
import { AppNavigationContainer } from '@/navigation/AppNavigationContainer';
import { device } from '@/platform/device';
import { GestureRoot } from '@/platform/gestures';
import type { AppProps } from './AppRoot';
import { ErrorBoundary } from './ErrorBoundary';

export { prepareFirstScreen } from '@/navigation/prepareFirstScreen';
export { startUp } from './startUp';

/** A browser measures only after it has drawn: without this, a blank page stands between splash and app. */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...device.window() },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const App = ({ colorScheme }: AppProps) => (
  <GestureRoot style={{ flex: 1 }}>
    <SafeAreaProvider initialMetrics={initialMetrics}>
      <ThemeProvider table={colorScheme === 'dark' ? customDarkTheme : customLightTheme}>
        <RootStoreProvider>
          <ErrorBoundary colorScheme={colorScheme}>
            <AppNavigationContainer theme={colorScheme} />
          </ErrorBoundary>
          <ToastManager />
        </RootStoreProvider>
      </ThemeProvider>
    </SafeAreaProvider>
  </GestureRoot>
);
