/*
 * Wraps a screen, keeps its content above the bottom inset and puts a banner on top while the app
 * is offline. Containers can be nested, and two contexts around the children settle who does what:
 * `IsInside` makes an inner one leave out the banner, and the insets handed down have no bottom,
 * so the margin is not added twice.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppContext } from '@/core/appContext/AppContext';
import { translate } from '@/core/texts/translate';
import { device, platformName } from '@/platform/device';
import { PrimaryText } from './Text/PrimaryText';
import { useThemedStyles } from './theme/ThemeProvider';
import type { ThemeTable } from './theme/tables';

interface OfflineBannerContainerProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** For a screen that reaches under the status bar. */
  notchSupport?: boolean;
}

/**
 * False without a container above, which makes the outermost one show the banner.
 */
const IsInside = createContext(false);

/**
 * The outermost view of a screen: it ends above the system's bar, and says so while there is no connection. One inside
 * another leaves both to it.
 */
export function OfflineBannerContainer({
  children,
  style,
  notchSupport = false,
}: OfflineBannerContainerProps) {
  const { isInternetConnected } = useContext(AppContext);
  const isInside = useContext(IsInside);
  const styles = useThemedStyles(createStyles);
  const insets = useSafeAreaInsets();
  // With a bottom inset of 34 the outermost container takes a margin of 34 and an inner one reads
  // 0. The memo keeps the same object until the insets change, so that readers of the context do
  // not render again for nothing.
  const inner = useMemo(() => ({ ...insets, bottom: 0 }), [insets]);
  return (
    <View style={[styles.container, style]}>
      {!isInternetConnected && !isInside && (
        <View role="alert" style={[styles.banner, notchSupport && styles.belowStatusBar]}>
          <PrimaryText type="text" fill="white">
            {translate('app_error:App_internet_error')}
          </PrimaryText>
        </View>
      )}
      <View style={[styles.content, { marginBottom: insets.bottom }]}>
        <SafeAreaInsetsContext value={inner}>
          <IsInside value>{children}</IsInside>
        </SafeAreaInsetsContext>
      </View>
    </View>
  );
}

/**
 * The banner takes up room in the column and pushes the content down by its 44, so nothing is
 * covered. With `notchSupport` the margin is added: 87 on an iPhone with a notch, 63 elsewhere.
 */
const createStyles = (table: ThemeTable) =>
  StyleSheet.create({
    container: { flex: 1 },
    content: { flex: 1 },
    banner: {
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: table['colors-grey'],
      zIndex: 1,
    },
    belowStatusBar: { marginTop: platformName() === 'ios' && device.hasNotch ? 43 : 19 },
  });
