import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';

/** A page of `MenuSection`s, whose last one can be scrolled clear of the system's buttons. */
export function MenuPage({ children }: { children: ReactNode }) {
  const backgroundColor = useTable()['expanded-background-color-1'];
  const { bottom } = useSafeAreaInsets();
  return (
    <OfflineBannerContainer style={{ backgroundColor }}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[menuScrollContainerContent, { paddingBottom: 16 + bottom }]}
      >
        {children}
      </ScrollView>
    </OfflineBannerContainer>
  );
}
