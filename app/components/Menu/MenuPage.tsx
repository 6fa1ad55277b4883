import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { menuScrollContainerContent } from '@/components/theme/layoutStyles';
import { useTable } from '@/components/theme/ThemeProvider';

/** A page of `MenuSection`s. */
export const MenuPage = ({ children }: { children: ReactNode }) => (
  <OfflineBannerContainer style={{ backgroundColor: useTable()['expanded-background-color-1'] }}>
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={menuScrollContainerContent}>
      {children}
    </ScrollView>
  </OfflineBannerContainer>
);
