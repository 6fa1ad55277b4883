/*
 * Builds the root of the kit's page: the providers around it, the sections in one scrolling list,
 * and the sheets and toasts beside that list so that they do not scroll with it. One table of
 * colours, chosen by the appearance, serves both the page and the theme. Loading this module also
 * starts the fonts and, through the import of media, fills window.media.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { loadFonts } from '@/components/fonts/loadFonts';
import { ThemeProvider } from '@/components/theme/ThemeProvider';
import { customDarkTheme, customLightTheme } from '@/components/theme/tables';
import { ToastManager } from '@/components/toasts/ToastManager';
import { AppContextProvider } from '@/core/appContext/AppContextProvider';
import { RootStoreProvider } from '@/core/store/RootStoreProvider';
import { appearance } from '@/platform/appearance';
import './media';
import { Sheets } from './Sheets';
import { sections } from './sections';

loadFonts();

/** Every part of the visual kit in every state, in the browser's own appearance. */
export function AppRoot() {
  const [scheme, setScheme] = useState(appearance.current);
  // The effect returns what onChange returns, which React runs as the cleanup. The empty list
  // keeps it to one subscription.
  useEffect(() => appearance.onChange(setScheme), []);
  // Any value other than dark gets the light table.
  const table = scheme === 'dark' ? customDarkTheme : customLightTheme;
  return (
    <GestureHandlerRootView style={[styles.page, { backgroundColor: table['background-primary'] }]}>
      <SafeAreaProvider>
        <ThemeProvider table={table}>
          <RootStoreProvider>
            <AppContextProvider>
              <ScrollView contentContainerStyle={styles.sections}>
                {sections.map((Part) => (
                  <Part key={Part.name} />
                ))}
              </ScrollView>
              <Sheets />
              <ToastManager />
            </AppContextProvider>
          </RootStoreProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, sections: { padding: 16 } });
