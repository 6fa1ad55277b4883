import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/indicators/LoadingIndicator';
import { OfflineBannerContainer } from '@/components/OfflineBannerContainer';
import { useTable } from '@/components/theme/ThemeProvider';
import { LoadFailure } from './LoadFailure';

interface MissingContentProps {
  isLoading: boolean;
  onRetry: () => void;
}

/** A screen that has nothing to show yet, or could not load it. */
export function MissingContent({ isLoading, onRetry }: MissingContentProps) {
  const table = useTable();
  if (!isLoading) return <LoadFailure onRetry={onRetry} />;
  return (
    <OfflineBannerContainer style={{ backgroundColor: table['background-primary'] }}>
      <View style={styles.loading}>
        <LoadingIndicator />
      </View>
    </OfflineBannerContainer>
  );
}

const styles = StyleSheet.create({ loading: { flex: 1, justifyContent: 'center' } });
