import { type ComponentType, useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { appearance } from '@/platform/appearance';
import type { ColorScheme } from '@/platform/appearance/types';
import { screen } from '@/platform/screen';
import { SplashScreen } from './SplashScreen';
import { StartFailed } from './StartFailed';

export interface AppProps {
  colorScheme: ColorScheme;
}

type Loaded = ComponentType<AppProps> | 'failed' | undefined;

/** The store begins to restore, and the texts are set up, as soon as this has loaded. */
const loadApp = async () => {
  // On its way beside the app itself. The app asks for it again, and does without it if need be.
  import('@/core/texts/tableOfDevice').catch(() => {});
  const { App, startUp, prepareFirstScreen } = await import('./App');
  startUp();
  await prepareFirstScreen();
  return App;
};

/**
 * The entry holds only the splash. Everything else loads while it plays, so that something is on the screen as
 * early as on an empty page.
 */
export function AppRoot() {
  const [colorScheme, setColorScheme] = useState<ColorScheme>(() => appearance.current() ?? 'light');
  const [splashFinished, setSplashFinished] = useState(false);
  const [app, setApp] = useState<{ view: Loaded }>({ view: undefined });

  const load = () => {
    setApp({ view: undefined });
    loadApp().then(
      (App) => {
        performance.mark('app-loaded');
        setApp({ view: App });
      },
      () => setApp({ view: 'failed' }),
    );
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: once a program; the listener lives as long as it does
  useEffect(() => {
    screen.lockPortrait();
    // Once the splash is on the screen: what loads now would hold it up.
    requestAnimationFrame(() => setTimeout(load));
    appearance.onChange((scheme) => setColorScheme(scheme === 'light' ? 'light' : 'dark'));
  }, []);

  const content = () => {
    if (!splashFinished || !app.view) {
      return <SplashScreen themeSettings={colorScheme} callback={() => setSplashFinished(true)} />;
    }
    if (app.view === 'failed') return <StartFailed colorScheme={colorScheme} onRetry={load} />;
    return <app.view colorScheme={colorScheme} />;
  };
  return (
    <>
      <StatusBar barStyle={colorScheme === 'dark' ? 'light-content' : 'dark-content'} />
      {content()}
    </>
  );
}
