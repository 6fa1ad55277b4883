import { ScrollView } from 'react-native';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { DraftsCarousel } from './DraftsCarousel';

/** What the member has begun, and what they might like. */
export function HomeScreen() {
  return (
    <OfflineBannerContainer style={{ backgroundColor: useTable()['background-primary'] }}>
      <ScrollView>
        <DraftsCarousel />
      </ScrollView>
    </OfflineBannerContainer>
  );
}
